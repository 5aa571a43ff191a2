import { AuthorInfo } from '@/components/user/AuthorInfo';
import { FOLLOW_STATUS, LikeButton } from '@/components/user/LikeButton';

import { Sample, Samples } from '../Samples';

const extra = '{"roleLevel":60,"roleGodLevel":128}';

export function AuthorInfoPage() {
  return (
    <Samples>
      <Sample label="AuthorInfo">
        <AuthorInfo authorId="1001" authorName="夜巡者阿洛" extra={extra} showLike />
        <AuthorInfo authorId="1002" authorName="铁砧与麦酒" extra={extra} showLike isLikedInitial />
        <AuthorInfo authorId="1003" />
      </Sample>
      {[false, true].map((xs) => (
        <Sample key={String(xs)} label={xs ? 'LikeButton xs' : 'LikeButton'} row>
          {Object.values(FOLLOW_STATUS).map((status) => (
            <LikeButton key={status} target={`2${status}`} relationStatus={status} xs={xs} />
          ))}
        </Sample>
      ))}
    </Samples>
  );
}
