import { useState } from 'react';

import type { MediaFile } from '@/core/mediaFile';
import { textForPlayer } from '@/core/textForPlayer';
import { showToast } from '@/core/toast';
import { newFile } from '@/core/upload';
import { userUpdateInfo } from '@/data/account/commands';
import { storeOwnProfile } from '@/data/account/profile';
import { SceneType } from '@/platform/permissions';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/slices/user';

/** The newest pick on any screen: the slower upload of an earlier one must not replace it. */
let lastPicked: MediaFile | undefined;

async function saveAvatar(media: MediaFile) {
  lastPicked = media;
  const file = await newFile({ media });
  if (!file || media !== lastPicked) return;
  const profile = await userUpdateInfo('headurl', file.url);
  if (media === lastPicked) storeOwnProfile(profile);
}

/** Changes the user's avatar. Spread `picker` over an `ImagePicker2`. */
export function useChangeHeader() {
  const userInfo = useAppSelector(getUserInfo);
  const [isOpen, setIsOpen] = useState(false);
  const [uploading, setUploading] = useState<MediaFile>();

  const updateHeadUrl = async (media: MediaFile) => {
    setUploading(media);
    await saveAvatar(media).catch((error) => showToast(textForPlayer(error) || '头像更新失败'));
    setUploading((shown) => (shown === media ? undefined : shown));
  };

  return {
    userInfo,
    /** The picked picture while it is being saved, else the stored one. */
    avatarUri: uploading?.uri ?? userInfo?.headurl ?? '',
    onOpen: () => setIsOpen(true),
    picker: {
      isShowActionSheet: isOpen,
      isShowHeaderFrameEdit: true,
      sceneType: SceneType.AVATAR,
      onClose: () => setIsOpen(false),
      onPhoto: ([picture]: MediaFile[]) => void (picture && updateHeadUrl(picture)),
    },
  };
}
