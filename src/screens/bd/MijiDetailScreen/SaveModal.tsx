import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { Text } from '@/components/Text';
import type { BdLogInfo } from '@/core/records/builds';
import { ws } from '@/core/scale';
import { saveSecretSkills } from '@/data/builds/saveToGame';

import { SaveSheet, useSaveSheet } from '../detail/SaveSheet';
import { SuccessTip } from '../detail/SuccessTip';

const SAVED = '巅峰秘技方案保存成功';

interface SaveModalProps {
  isOpen: boolean;
  onClose: () => void;
  messageId: string;
  set?: BdLogInfo;
}

/** Replaces a role's secret skills with a set, after a confirmation. */
export function SaveModal({ isOpen, onClose, messageId, set }: SaveModalProps) {
  const { role, showMessage, confirmSave, run, sheet } = useSaveSheet('mijiDetail');
  const [step, setStep] = useState<'confirm' | 'saved'>();

  const save = async () => {
    if (!role || !set) return;
    const failure = await saveSecretSkills(role.uid, messageId, set);
    if (failure) return showMessage(failure);
    confirmSave(SAVED, () => setStep('saved'));
    onClose();
  };

  return (
    <>
      <SaveSheet
        {...sheet}
        isOpen={isOpen}
        onClose={onClose}
        onSave={() =>
          Array.isArray(set?.activedGodSkillList)
            ? setStep('confirm')
            : showMessage('数据不完整，请重新进入页面后再试')
        }
      />
      <ConfirmModal
        type="l"
        isOpen={step === 'confirm'}
        onClose={() => setStep(undefined)}
        onOk={() => run(save)}
        contentChildren={
          <View style={styles.question}>
            <Text.Black>是否选择存储本套方案至游戏内角色中？</Text.Black>
            <Text.Black size={12}>(存储将会覆盖角色当前的秘技方案)</Text.Black>
          </View>
        }
      />
      <SuccessTip
        isOpen={step === 'saved'}
        onClose={() => setStep(undefined)}
        title={SAVED}
        text="保存操作可能因一些原因失败，如果保存失败我们将会通过Tarnel系统消息告知结果。"
        note="常见失败原因包括：角色不在安全区/角色正在某种玩法内/巅峰点数不够。"
      />
    </>
  );
}

const styles = StyleSheet.create({
  question: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: ws(8),
    marginBottom: ws(16),
    paddingTop: ws(10),
    paddingBottom: ws(16),
    borderBottomWidth: ws(0.33),
    borderBottomColor: '#927D56',
  },
});
