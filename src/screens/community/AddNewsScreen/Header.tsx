import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { PublishButton } from '@/components/form/PublishButton';
import { HeaderBar } from '@/components/header/HeaderBar';
import { KeepDraftModal } from '@/components/overlay/KeepDraftModal';
import { NewContentPrivacyModal } from '@/components/overlay/NewContentPrivacyModal';
import { ws } from '@/core/scale';
import { useBackKey } from '@/hooks/useBackKey';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getDraftId, getGallery, resetNewsInfo } from '@/store/slices/newsCreate';
import { store } from '@/store/store';

import { useIsTooShort, usePublish } from './usePublish';

/** The composer's header: the back button, which asks about the draft, and "发布". */
export function Header() {
  const dispatch = useAppDispatch();
  const { navigationGoBack } = useNavigationGoBack();
  const [isLeaving, setIsLeaving] = useState(false);
  const isTooShort = useIsTooShort();
  const hasFiles = useAppSelector(getGallery).length > 0;
  const { publish, isPosting, consent } = usePublish();

  const leave = (keepsDraft: boolean) => {
    const draftId = getDraftId(store.getState());
    setIsLeaving(false);
    navigationGoBack('newsHomeScreen');
    if (!keepsDraft) dispatch(resetNewsInfo(draftId));
  };

  const back = () => {
    Keyboard.dismiss();
    if (isTooShort && !hasFiles) leave(false);
    else setIsLeaving(true);
  };
  useBackKey(useIsFocused(), () => {
    back();
    return true;
  });

  return (
    <>
      <HeaderBar
        title="发动态"
        backHandler={back}
        right={
          <PublishButton
            isActive={!isTooShort}
            isBusy={isPosting}
            onPress={publish}
            style={styles.button}
            textSize={14}
          />
        }
      />
      <KeepDraftModal isOpen={isLeaving} onStay={() => setIsLeaving(false)} onLeave={leave} />
      <NewContentPrivacyModal {...consent} />
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: ws(60), height: ws(30) },
});
