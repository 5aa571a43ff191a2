import { ScrollView, StyleSheet, View } from 'react-native';

import { RuleLines } from '@/components/decor/RuleLines';
import { DFastImage } from '@/components/DFastImage';
import { ListFailed } from '@/components/list/ListFailed';
import { LateLoading } from '@/components/status/LateLoading';
import { styleConfig } from '@/components/theme/styleConfig';
import { listOf } from '@/core/listOf';
import { ws } from '@/core/scale';
import { useContest } from '@/data/contest/contest';

import { BDActReward } from './BDActReward';
import { FrameBox, FrameBoxType } from './FrameBox';
import { Steps } from './Steps';

const RULES = [
  [FrameBoxType.make, 'makeImgRule'],
  [FrameBoxType.vote, 'voteRule'],
  [FrameBoxType.rule, 'actRule'],
] as const;

export function IntroTab() {
  const { data, isError, refetch } = useContest();
  if (!data) return isError ? <ListFailed onRetry={refetch} /> : <LateLoading />;
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
      <Intro />
    </ScrollView>
  );
}

/** The content of the first tab, which is also the share picture. */
export function Intro({ isPoster }: { isPoster?: boolean }) {
  const intro = useContest().data?.intro;
  return (
    <>
      <View style={styles.top}>
        <Cover uri={intro?.topImgUrl} />
      </View>
      <View style={styles.sections}>
        <FrameBox type={FrameBoxType.jiangli} contentStyle={styles.prizes}>
          <Cover uri={intro?.rewardIntroImgUrl} />
        </FrameBox>
        <BDActReward isPoster={isPoster} />
        <FrameBox type={FrameBoxType.time} contentStyle={styles.timeline}>
          <Steps steps={listOf(intro?.stepConfig)} />
        </FrameBox>
        {RULES.map(([type, field]) => (
          <FrameBox key={field} type={type}>
            <RuleLines lines={intro?.[field]} textStyle={styles.rule} />
          </FrameBox>
        ))}
      </View>
    </>
  );
}

function Cover({ uri }: { uri?: string }) {
  if (!uri) return null;
  return <DFastImage source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({
  top: { aspectRatio: 339 / 160, backgroundColor: styleConfig.background.$dark },
  sections: { paddingHorizontal: styleConfig.$appPaddingX, paddingBottom: ws(24) },
  prizes: { height: ws(185) },
  timeline: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
  rule: { fontSize: ws(12), color: styleConfig.text.color.$secondary },
});
