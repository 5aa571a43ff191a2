import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { BusyRing } from '@/components/icons/BusyRing';
import { CancelButton } from '@/components/overlay/CancelButton';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { DList } from '@/components/overlay/DList';
import { Text } from '@/components/Text';
import { insteadOfFailure } from '@/core/activeLogin';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { isSecretSkillSet } from '@/data/builds/content';
import { deleteSaveRecord, loadSharePayload, removeFavorite } from '@/data/builds/operateBuild';
import { removePost } from '@/data/timeline/operatePost';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getCurrentBD,
  getCurrentSaveItem,
  getOptionOpen,
  onCloseOption,
} from '@/store/slices/bdMyTab';
import { showModal } from '@/store/slices/modal';
import { store } from '@/store/store';

const DELETE_TEXTS = {
  public: { label: '删除', question: '确认删除该配装分享吗？' },
  favorite: { label: '取消收藏', question: '确认取消收藏吗？' },
  save: { label: '删除保存记录', question: '确认删除该配装保存记录吗？' },
};

/** The options of a card in a personal build list. A screen places one, and names it in its cards' `from`. */
export function MyBDModal({ from }: { from: string }) {
  const dispatch = useAppDispatch();
  // The store outlives this screen, and the account: the next one must not find the sheet open.
  useEffect(() => () => void dispatch(onCloseOption()), [dispatch]);
  const isOwn = useAppSelector(getOptionOpen).from === from;
  return isOwn ? <Options /> : null;
}

function Options() {
  const dispatch = useAppDispatch();
  const { isOpen, listType = 'public' } = useAppSelector(getOptionOpen);
  const build = useAppSelector(getCurrentBD);
  const saveRecord = useAppSelector(getCurrentSaveItem);
  const [isAsking, setIsAsking] = useState(false);
  const { run } = useOneAtATime();
  const { label, question } = DELETE_TEXTS[listType];

  const close = () => void dispatch(onCloseOption());

  const ask = () => {
    close();
    setIsAsking(true);
  };
  const send = () => {
    if (listType === 'save') return saveRecord && deleteSaveRecord(saveRecord);
    return build && (listType === 'favorite' ? removeFavorite(build) : removePost(build));
  };
  const confirm = async () => {
    const isGone = await send()?.catch(insteadOfFailure(false));
    if (isGone) setIsAsking(false);
    showToast(isGone ? '删除成功' : '删除失败');
  };

  return (
    <>
      <DActionsheet
        type="s"
        hideDragIndicator
        isOpen={isOpen}
        onClose={close}
        contentChildren={
          <>
            <DList>
              {listType !== 'save' && build && <ShareEntry build={build} onShared={close} />}
              <DList.Item _text={{ style: styles.delete }} _press={{ onPress: ask }}>
                {label}
              </DList.Item>
            </DList>
            <Divider type="gradient" />
            <CancelButton onPress={close} style={styles.cancel} />
          </>
        }
      />
      <ConfirmModal
        isOpen={isAsking}
        contentChildren={question}
        onClose={() => setIsAsking(false)}
        onOk={() => run(confirm)}
      />
    </>
  );
}

function ShareEntry({ build, onShared }: { build: TimelineItem; onShared: () => void }) {
  const dispatch = useAppDispatch();
  const { run, isBusy } = useOneAtATime();

  const share = async () => {
    if (isSecretSkillSet(build)) {
      dispatch(showModal({ modalName: 'ShareMiji', payload: { detail: build } }));
      return onShared();
    }
    const payload = await loadSharePayload(build).catch(() => undefined);
    // The player may have closed the sheet, or opened another build's, while it loaded.
    const now = store.getState();
    if (!getOptionOpen(now).isOpen || getCurrentBD(now) !== build) return;
    if (!payload) return void showToast('出错了');
    dispatch(showModal({ modalName: 'ShareBD', payload }));
    onShared();
  };

  if (!isBusy) return <DList.Item _press={{ onPress: () => void run(share) }}>分享</DList.Item>;
  return (
    <View aria-busy style={styles.loading}>
      <BusyRing size={ws(20)} />
      <Text.Black textSize="l">正在加载</Text.Black>
    </View>
  );
}

const styles = StyleSheet.create({
  // Darker than the palette's red, which can't be read on a light panel.
  delete: { color: '#7a1f0c' },
  cancel: { marginTop: ws(10) },
  loading: {
    height: ws(49),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(6),
  },
});
