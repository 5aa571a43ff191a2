import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { RuleLines } from '@/components/decor/RuleLines';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { getStorageStringItem, setStorageItem } from '@/core/storage';
import { BD_ACT_PERMIT_KEY } from '@/core/storageKeys';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';

const TERMS = [
  '本图片生成功能及其模型的相关权利归本应用的运营方及其合作方所有，运营方及其合作方可自由使用本活动中生成的图片。',
  '生成的图片仅可用于本活动及其宣传，不得用于其他用途。',
  '您输入的内容应当合法合规；因生成内容引起的争议，由您自行承担责任。',
];

/** The terms of the picture service, shown until the player agrees. Declining leaves the screen. */
export function UsageStatement() {
  const { navigationGoBack } = useNavigationGoBack();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    void getStorageStringItem(BD_ACT_PERMIT_KEY).then((permit) => setOpen(!permit));
  }, []);

  return (
    <ConfirmModal
      type="l"
      isOpen={isOpen}
      confirmText="同意"
      cancelText="不同意"
      onOk={() => {
        setOpen(false);
        void setStorageItem(BD_ACT_PERMIT_KEY, '1');
      }}
      onClose={() => {
        setOpen(false);
        navigationGoBack();
      }}
      contentChildren={
        <>
          <Text.Black accessibilityRole="header" size={18}>
            使用声明
          </Text.Black>
          <RuleLines lines={TERMS} style={styles.terms} textStyle={styles.term} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  terms: {
    alignSelf: 'stretch',
    marginTop: ws(12),
    marginBottom: ws(18),
    marginHorizontal: ws(10),
  },
  term: { fontSize: ws(13), color: styleConfig.text.color.$black },
});
