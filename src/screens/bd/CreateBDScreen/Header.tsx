import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { PublishButton } from '@/components/form/PublishButton';
import { HeaderBar } from '@/components/header/HeaderBar';
import { KeepDraftModal } from '@/components/overlay/KeepDraftModal';
import { useBackKey } from '@/hooks/useBackKey';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getIsPublishing, resetCreatedBdInfo } from '@/store/slices/bd';

import { getIsPristine } from './draft';

/** The back button, which asks about the draft, and "发布". */
export function Header({ onPublish }: { onPublish: () => void }) {
  const dispatch = useAppDispatch();
  const { navigationGoBack } = useNavigationGoBack();
  const isPristine = useAppSelector(getIsPristine);
  const isPublishing = useAppSelector(getIsPublishing);
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = (keepsDraft: boolean) => {
    setIsLeaving(false);
    navigationGoBack('bdScreen');
    if (!keepsDraft) dispatch(resetCreatedBdInfo());
  };

  const back = () => (isPristine ? navigationGoBack() : setIsLeaving(true));
  useBackKey(useIsFocused(), () => {
    back();
    return true;
  });

  return (
    <>
      <HeaderBar
        title="创建我的配装方案"
        backHandler={back}
        right={<PublishButton isActive={!isPristine} isBusy={isPublishing} onPress={onPublish} />}
      />
      <KeepDraftModal isOpen={isLeaving} onStay={() => setIsLeaving(false)} onLeave={leave} />
    </>
  );
}
