import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import { ws } from '@/core/scale';

import { samplePicture } from '../samplePicture';
import { Sample, Samples } from '../Samples';

const source = { uri: defaultHeaderUrl };

export function AvatarPage() {
  return (
    <Samples>
      <Sample label="30 / 46 / 50 / 76" row>
        {[30, 46, 50, 76].map((size) => (
          <Avatar key={size} source={source} size={ws(size)} />
        ))}
      </Sample>
      <Sample label="无头像 / 无头像框 / 背景 / 徽章" row>
        <Avatar />
        <Avatar source={source} hideHeaderFrame />
        <Avatar source={source} showBg hideHeaderFrame size={ws(76)} />
        <Avatar source={source} badgeIcon={samplePicture('badge/official.webp')} size={ws(76)} />
      </Sample>
    </Samples>
  );
}
