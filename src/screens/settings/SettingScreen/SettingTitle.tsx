import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';
import { getStorageStringItem, setStorageItem } from '@/core/storage';
import { STORAGE_KEY_AUDIT_ARTICLE_OPEN } from '@/core/storageKeys';

import { SettingSwitch } from '../SettingSwitch';

const TAPS_TO_REVEAL = 5;

/** The screen's title. Five taps reveal the editors' switch for articles that await review. */
export function SettingTitle() {
  const [taps, setTaps] = useState(0);
  const [showsReviewList, setShowsReviewList] = useState(false);

  useEffect(() => {
    void getStorageStringItem(STORAGE_KEY_AUDIT_ARTICLE_OPEN).then((stored) =>
      setShowsReviewList(!!stored),
    );
  }, []);

  const toggle = (value: boolean) => {
    setShowsReviewList(value);
    void setStorageItem(STORAGE_KEY_AUDIT_ARTICLE_OPEN, value ? '1' : '');
  };

  return (
    <>
      <Pressable role="heading" onPress={() => setTaps((count) => count + 1)} style={styles.title}>
        <Text textSize="xl" numberOfLines={1} selectable={false}>
          设置
        </Text>
      </Pressable>
      <ConfirmModal
        isOpen={taps >= TAPS_TO_REVEAL}
        cancelText="关闭弹窗"
        onClose={() => setTaps(0)}
        contentChildren={
          <View style={styles.line}>
            <Text.Black>是否展示资讯审核列表：</Text.Black>
            <SettingSwitch label="展示资讯审核列表" value={showsReviewList} onChange={toggle} />
          </View>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: ws(10), paddingHorizontal: ws(18) },
  line: { flexDirection: 'row', alignItems: 'center', marginBottom: ws(20) },
});
