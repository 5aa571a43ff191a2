import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { campaignImages } from '@/assets/campaignImages';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';

export enum FrameBoxType {
  jiangli = 1,
  time,
  make,
  vote,
  rule,
}

const TITLES = {
  [FrameBoxType.jiangli]: ['bdAct/title-jiangli', '活动奖励'],
  [FrameBoxType.time]: ['bdAct/title-time', '活动时间'],
  [FrameBoxType.make]: ['bdAct/title-make', '创作规则'],
  [FrameBoxType.vote]: ['bdAct/title-vote', '投票规则'],
  [FrameBoxType.rule]: ['bdAct/title-rule', '大赛规则'],
} as const;

interface FrameBoxProps {
  type: FrameBoxType;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A section of the introduction, with its title plate on the top edge. */
export function FrameBox({ type, contentStyle, children }: FrameBoxProps) {
  const [picture, title] = TITLES[type];
  return (
    <View style={styles.frame}>
      <PatternBox patternSize={ws(24)} boxStyle={[styles.box, contentStyle]}>
        {children}
      </PatternBox>
      <DFastImage
        accessibilityLabel={title}
        source={campaignImages[picture].source}
        style={styles.title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: ws(20), paddingTop: ws(13) },
  box: {
    minHeight: ws(96),
    paddingTop: ws(24),
    paddingBottom: ws(15),
    paddingHorizontal: ws(15),
    backgroundColor: '#1F1814',
  },
  title: { position: 'absolute', top: 0, left: ws(-3), width: ws(105), height: ws(27) },
});
