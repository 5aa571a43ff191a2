import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { campaignImages } from '@/assets/campaignImages';
import { DButton } from '@/components/DButton/DButton';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { HeaderBar } from '@/components/header/HeaderBar';
import { CommonModal } from '@/components/overlay/CommonModal';
import { SkillDesc } from '@/components/post/SkillDesc';
import { LateLoading } from '@/components/status/LateLoading';
import { LoadFailed } from '@/components/status/LoadFailed';
import { NotLogin } from '@/components/status/NotLogin';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { MakeImgStatus } from '@/core/enums/contest';
import { ws } from '@/core/scale';
import { useSession } from '@/data/account/sessionState';
import { useContest } from '@/data/contest/contest';
import { useBarInset } from '@/hooks/useBarInset';
import { useGuest } from '@/hooks/useGuest';

import { Choices } from './Choices';
import { Description } from './Description';
import { RemainingTimes } from './RemainingTimes';
import { StatusImg } from './StatusImg';
import { UsageStatement } from './UsageStatement';
import { useBdActCreate } from './useBdActCreate';

/** Creates a contest entry: choose, generate a picture, describe, publish. */
export function BDActCreateScreen() {
  const { isGuest } = useGuest();
  return (
    <KeyboardAvoidingView behavior="padding" style={flex1}>
      <HeaderBar title="创作词条" />
      {isGuest ? <NotLogin desc="登录后即可创作词条" /> : <FormLoader />}
    </KeyboardAvoidingView>
  );
}

/** A link opens this screen directly, so the contest and the role that sets the defaults may not be loaded yet. */
function FormLoader() {
  const { data, isFetching, refetch } = useContest();
  const { isLoadingRoles } = useSession();
  const hasConfig = !!data?.careerSkills.length;
  // Never reset: a later reload must not unmount what the player has written.
  const [isReady, setReady] = useState(false);
  if (!isReady && hasConfig && !isLoadingRoles) setReady(true);

  if (isReady) return <BDActCreate />;
  return hasConfig || isFetching ? <LateLoading /> : <LoadFailed onRetry={refetch} />;
}

function BDActCreate() {
  const form = useBdActCreate();
  const barInset = useBarInset();
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <SubTitle num={1} />
        <StatusImg
          makeImgeStatus={form.makeImgeStatus}
          makeImageUrls={form.makeImageUrls}
          onAIImageLoad={(w, h) => form.setMakeImageExta({ w: String(w), h: String(h) })}
        />
        <SkillDesc skillInfo={form.skillInfo} />
        <Choices form={form} />
        <RemainingTimes count={form.remainTimes} />
        <DButton
          bordered
          accessibilityLabel="生成图片"
          isLoading={form.makeImgeStatus === MakeImgStatus.going}
          onPress={form.makeImge}
        >
          生成图片
        </DButton>
        <Divider style={styles.divider} />
        <SubTitle num={2} />
        <Description value={form.desc} onChange={form.setDesc} />
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: ws(10) + barInset }]}>
        <DButton bordered onPress={() => void form.saveLocal()} wrapperStyle={styles.save}>
          保存草稿
        </DButton>
        <DButton
          accessibilityLabel="发布作品"
          type={form.canPublish ? 'confirm' : 'operated'}
          bgSize="l"
          isLoading={form.isLoading}
          onPress={() => void form.publish()}
          wrapperStyle={flex1}
        >
          发布作品
        </DButton>
      </View>
      <UsageStatement />
      <CommonModal
        title="检测到您有本地草稿，需要导入吗?"
        isOpen={form.isShowLocalConfirm}
        onOk={() => void form.onLocalConfirm(true)}
        onClose={() => void form.onLocalConfirm(false)}
        onRequestClose={form.skipDraft}
      />
    </>
  );
}

function SubTitle({ num }: { num: 1 | 2 }) {
  return (
    <DFastImage
      accessibilityLabel={num === 1 ? '生成效果' : '描述词条'}
      source={campaignImages[num === 1 ? 'bdAct/step-picture' : 'bdAct/step-description'].source}
      style={styles.subTitle}
    />
  );
}

const styles = StyleSheet.create({
  content: {
    gap: ws(10),
    paddingTop: ws(10),
    paddingBottom: ws(18),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  subTitle: { width: ws(115), height: ws(35) },
  divider: { marginTop: ws(8) },
  bar: {
    flexDirection: 'row',
    gap: ws(10),
    paddingTop: ws(10),
    paddingHorizontal: styleConfig.$appPaddingX,
    borderTopWidth: ws(0.33),
    borderTopColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$dark,
  },
  save: { width: ws(90) },
});
