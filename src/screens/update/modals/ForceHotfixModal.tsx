import { reportLog } from '@/core/reportLog';
import { writeStorage } from '@/core/storage';
import { STORAGE_KEY_FORCE_UPDATED_VERSION } from '@/core/storageKeys';
import type { HotfixMetaInfo } from '@/hooks/useHotfixCheckUpdate';
import { accountBridge } from '@/platform/accountBridge';
import { hotUpdate } from '@/platform/hotUpdate';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig, useModalPayload } from '@/store/slices/modal';

import { numberLines, UpdateDialog } from '../UpdateDialog';

const DEFAULT_CHANGES = ['1.优化部分功能体验', '2.修补部分已知bug'];

/** Asks whether to restart into a downloaded over-the-air update. */
export function ForceHotfixModal() {
  const dispatch = useAppDispatch();
  const payload = useModalPayload('ForceHotfix');
  if (!payload) return null;
  const { mainVersion, fileSize, updateDesc } = payload.metaInfo as HotfixMetaInfo;
  const close = () => dispatch(clearModalConfig());
  const rememberAnswer = () =>
    writeStorage(STORAGE_KEY_FORCE_UPDATED_VERSION, String(mainVersion ?? ''));

  const switchNow = async () => {
    let device: object | undefined;
    try {
      device = await accountBridge.getTavkitProps();
      await rememberAnswer();
      await hotUpdate.switchVersion(payload.hash);
      close();
    } catch (error) {
      void reportLog({ type: 'pushyError', error, rest: device });
    }
  };
  const later = async () => {
    try {
      await rememberAnswer();
      close();
    } catch (error) {
      void reportLog({ type: 'pushyError', error });
    }
  };

  return (
    <UpdateDialog
      fileSize={fileSize}
      changes={updateDesc?.length ? numberLines(updateDesc) : DEFAULT_CHANGES}
      confirmText="立即体验"
      onConfirm={() => void switchNow()}
      onLater={() => void later()}
      onClose={close}
    />
  );
}
