import { useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { log } from '@/core/log';
import { report } from '@/core/report';
import { ws } from '@/core/scale';
import { IOS_STORE_URL, IOS_TEST_DOWNLOAD_URL, isTest } from '@/core/settings';
import { showToast } from '@/core/toast';
import { hotUpdate } from '@/platform/hotUpdate';
import { isAndroid } from '@/platform/platformName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearModalConfig, getModalName } from '@/store/slices/modal';
import { getAppUpdateMainfest } from '@/store/slices/runtime';
import { store } from '@/store/store';

import { numberLines, UpdateDialog } from '../UpdateDialog';

/** Offers a newer app: its package on Android, its store page on iOS. */
export function AppUpdateModal() {
  const dispatch = useAppDispatch();
  const manifest = useAppSelector(getAppUpdateMainfest);
  const [percent, setPercent] = useState(0);
  const [isBusy, setIsBusy] = useState(false);
  const close = () => dispatch(clearModalConfig());

  const update = async () => {
    report({ type: 'Update' });
    setIsBusy(true);
    try {
      if (isAndroid) {
        await hotUpdate.downloadAndInstallApk(
          manifest?.downloadUrl ?? '',
          ({ received, total }) => total && setPercent((received * 100) / total),
        );
      } else {
        await Linking.openURL(isTest ? IOS_TEST_DOWNLOAD_URL : IOS_STORE_URL);
      }
      // It may have been left for another modal during the download.
      if (getModalName(store.getState()) === 'AppUpdate') close();
    } catch (error) {
      log.error('app update', error);
      showToast('更新失败，请重试');
    }
    setIsBusy(false);
  };

  return (
    <UpdateDialog
      versions={[`当前版本: ${hotUpdate.packageVersion}`, `最新版本: ${manifest?.version ?? ''}`]}
      fileSize={manifest?.fileSize}
      changes={numberLines(manifest?.updateDesc)}
      confirmText="开始更新"
      isBusy={isBusy}
      onConfirm={() => void update()}
      onLater={close}
      closeOnOverlayClick
      onClose={close}
    >
      <View
        accessibilityRole="progressbar"
        accessibilityValue={{ min: 0, max: 100, now: Math.round(percent) }}
        style={[styles.track, !percent && styles.hidden]}
      >
        <View style={[styles.bar, { width: `${percent}%` }]} />
      </View>
    </UpdateDialog>
  );
}

const styles = StyleSheet.create({
  track: { height: ws(4), marginTop: ws(14), backgroundColor: 'rgba(47,40,34,.3)' },
  hidden: { opacity: 0 },
  bar: { height: '100%', backgroundColor: '#833718' },
});
