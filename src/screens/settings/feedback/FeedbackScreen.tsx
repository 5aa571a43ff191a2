import { ScrollView, StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { FEEDBACK_APP_CARD_URL, FEEDBACK_GAME_CARD_URL, getFeedbackUrl } from '@/core/settings';
import { useLinkParse } from '@/hooks/useLinkParse';
import { useRootNavigation } from '@/hooks/useRootNavigation';

function Card({ caption, uri, onPress }: { caption: string; uri: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <DFastImage source={{ uri }} resizeMode="cover" style={styles.picture} />
      <View style={styles.caption}>
        <Text textSize="l">{caption}</Text>
        <ArrowRight2Icon size={ws(16)} color={styleConfig.icon.$defaultColor} />
      </View>
    </Touchable>
  );
}

/** The choice between feedback on the app and on the game. */
export function FeedbackScreen() {
  const navigation = useRootNavigation();
  const linkParse = useLinkParse();
  return (
    <View style={flex1}>
      <HeaderBar title="意见反馈" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        <Card
          caption="对ZantheTarnel的反馈"
          uri={FEEDBACK_APP_CARD_URL}
          onPress={() => navigation.navigate('feedbackAppScreen')}
        />
        <Card
          caption="对游戏本地的反馈"
          uri={FEEDBACK_GAME_CARD_URL}
          onPress={() => void linkParse(getFeedbackUrl())}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: ws(20), paddingVertical: ws(20), paddingHorizontal: styleConfig.$appPaddingX },
  card: {
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$color,
    backgroundColor: '#1d1a16',
  },
  picture: { width: '100%', height: ws(172) },
  caption: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ws(44),
    paddingHorizontal: ws(14),
    borderTopWidth: ws(0.5),
    borderTopColor: '#55452F',
  },
});
