import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { ws } from '@/core/scale';

interface ShareImageFooterProps {
  description?: string;
}

/** Ends every picture that players share: what the app is and how to get it. */
export function ShareImageFooter({
  description = '查看你的游戏战绩，获得更多游戏乐趣',
}: ShareImageFooterProps) {
  return (
    <View style={styles.band}>
      <DFastImage
        source={images['share/footer-bg'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <DFastImage
        source={images['share/app-download'].source}
        size={ws(60)}
        style={styles.download}
      />
      <View style={flex1}>
        <Text.Black textSize="xs">扫一扫下载</Text.Black>
        <Text textSize="xs" style={styles.name}>
          VorhalZantheTarnel
        </Text>
        <Text.Black textSize="xs">{description}</Text.Black>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    width: '100%',
    height: ws(90),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: ws(20),
  },
  download: { marginRight: ws(14), backgroundColor: '#D8CAAD' },
  name: { marginVertical: ws(3), color: '#99351e' },
});
