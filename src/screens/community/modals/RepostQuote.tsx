import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface RepostQuoteProps {
  title: string;
  desc: string;
  thumbImageUrl: string;
}

/** The post that is about to be reposted, in short. */
export function RepostQuote({ title, desc, thumbImageUrl }: RepostQuoteProps) {
  return (
    <View style={styles.card}>
      <DFastImage source={{ uri: thumbImageUrl }} resizeMode="cover" size={ws(80)} />
      <View style={styles.lines}>
        <Text.Main numberOfLines={1}>{title}</Text.Main>
        <Text numberOfLines={2} ellipsizeMode="tail" style={styles.text}>
          {desc}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: ws(80),
    flexDirection: 'row',
    marginBottom: ws(14),
    backgroundColor: styleConfig.background.$defaultColor,
  },
  lines: { flex: 1, justifyContent: 'center', gap: ws(4), paddingHorizontal: ws(12) },
  text: { fontSize: ws(13), lineHeight: ws(18) },
});
