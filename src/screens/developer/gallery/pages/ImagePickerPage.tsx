import { useState } from 'react';

import { DButton } from '@/components/DButton/DButton';
import { DFastImage } from '@/components/DFastImage';
import { ImagePicker2 } from '@/components/form/ImagePicker2';
import { Text } from '@/components/Text';
import type { MediaFile } from '@/core/mediaFile';
import { ws } from '@/core/scale';
import { SceneType } from '@/platform/permissions';

import { Sample, Samples } from '../Samples';

const SHEETS = {
  配装: { sceneType: SceneType.CREATE_BD, limit: 9 },
  动态: { sceneType: SceneType.CREATE_NEWS, limit: 9, isSupportVideo: true },
  头像: { sceneType: SceneType.AVATAR, isShowHeaderFrameEdit: true },
};

export function ImagePickerPage() {
  const [open, setOpen] = useState<keyof typeof SHEETS>();
  const [files, setFiles] = useState<MediaFile[]>();
  return (
    <Samples>
      <Sample label="ImagePicker2">
        {(Object.keys(SHEETS) as (keyof typeof SHEETS)[]).map((name) => (
          <DButton key={name} type="cancel" onPress={() => setOpen(name)}>
            {name}
          </DButton>
        ))}
      </Sample>
      {files && (
        <Sample label={`${files.length}`} row>
          {files.map(({ uri, ...facts }) => (
            <Sample key={uri} label={JSON.stringify(facts)}>
              <DFastImage source={{ uri }} size={ws(80)} />
            </Sample>
          ))}
          {files.length === 0 && <Text>没有选择</Text>}
        </Sample>
      )}
      <ImagePicker2
        {...(open && SHEETS[open])}
        isShowActionSheet={!!open}
        onClose={() => setOpen(undefined)}
        onPhoto={setFiles}
        onVideo={setFiles}
      />
    </Samples>
  );
}
