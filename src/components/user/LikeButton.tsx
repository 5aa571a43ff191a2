import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { DButton, type DButtonProps } from '@/components/DButton/DButton';
import { CommonModal } from '@/components/overlay/CommonModal';
import { styleConfig } from '@/components/theme/styleConfig';
import { BUS_EVENT_LIKE_UPDATE, EventBus } from '@/core/eventBus';
import { log } from '@/core/log';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { followUser, unFollowUser } from '@/data/social/commands';
import { setFollowed } from '@/data/social/followed';
import { RqSocialRelation } from '@/data/social/relation';
import { useGuest } from '@/hooks/useGuest';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';

/** The relation between the user and another player, in the kit's terms. */
export const FOLLOW_STATUS = {
  NO_RELATION: RqSocialRelation.NONE,
  FOLLOWED_HIM: RqSocialRelation.I_LIKED_HIM,
  FOLLOWED_YOU: RqSocialRelation.HE_LIKE_ME,
  FRIEND: RqSocialRelation.BOTH,
} as const;

const { NO_RELATION, FOLLOWED_HIM, FOLLOWED_YOU, FRIEND } = FOLLOW_STATUS;

const LABELS: Record<string, string> = {
  [NO_RELATION]: '+ 关注',
  [FOLLOWED_HIM]: '已关注',
  [FOLLOWED_YOU]: '+ 回关',
  [FRIEND]: '已互关',
};

const isFollowed = (relation: string) => relation === FOLLOWED_HIM || relation === FRIEND;

interface LikeButtonProps {
  /** The other player's id. */
  target: string;
  relationStatus?: string | number;
  onLike?: () => void;
  onUnlike?: () => void;
  style?: StyleProp<ViewStyle>;
  xs?: boolean;
  /** More props of the button while it offers to follow. */
  likeBtnProps?: DButtonProps;
  /** More props of the button while the player is followed. */
  unlikeBtnProps?: DButtonProps;
}

/** The relation to show: the given one until a command or another button of the same player changes it. */
function useRelation(target: string, given: string) {
  const start = { relation: given, given, target };
  const [state, setState] = useState(start);
  if (state.given !== given || state.target !== target) setState(start);

  useBusEvent(BUS_EVENT_LIKE_UPDATE, ({ target: changed, _relation }) => {
    if (changed !== target) return;
    // The pressed button, as one beside a post, may not know that the player follows back.
    const followsBack = state.relation === FOLLOWED_YOU || state.relation === FRIEND;
    const known = isFollowed(_relation) ? FRIEND : FOLLOWED_YOU;
    setState({ ...state, relation: followsBack ? known : _relation });
  });

  return state.relation;
}

/** Follows another player, and confirms before unfollowing. Renders nothing for the user themself. */
export function LikeButton({
  target,
  relationStatus = NO_RELATION,
  onLike,
  onUnlike,
  style,
  xs,
  likeBtnProps,
  unlikeBtnProps,
}: LikeButtonProps) {
  const ownId = String(useAppSelector(getAppUid) ?? '');
  const { loginPressIntercept } = useGuest();
  const { run } = useOneAtATime();
  const relation = useRelation(target, String(relationStatus));
  /** The player whom the open dialog is about: a refresh can recycle the row under it for another one. */
  const [asked, setAsked] = useState<string>();
  if (asked !== undefined && asked !== target) setAsked(undefined);
  if (ownId && ownId === String(target)) return null;

  const show = (_relation: string) => {
    setFollowed(target, isFollowed(_relation));
    // Every button of this player listens, this one too.
    EventBus.emit(BUS_EVENT_LIKE_UPDATE, { target, _relation });
  };

  const follow = async () => {
    try {
      await followUser(ownId, target);
    } catch (error) {
      log.info('like press error:', error);
      return;
    }
    onLike?.();
    show(relation === NO_RELATION ? FOLLOWED_HIM : FRIEND);
  };

  const stop = async () => {
    setAsked(undefined);
    try {
      await unFollowUser(ownId, target);
    } catch (error) {
      log.info('unlike press error:', error);
      return;
    }
    onUnlike?.();
    show(relation === FOLLOWED_HIM ? NO_RELATION : FOLLOWED_YOU);
  };

  const followed = isFollowed(relation);
  const height = xs ? ws(17) : ws(23.33);
  return (
    <View style={style}>
      {followed && (
        <CommonModal
          title="确认要取消关注吗？"
          isOpen={asked === target}
          onClose={() => setAsked(undefined)}
          onOk={() => run(stop, target)}
        />
      )}
      <DButton
        type={followed ? 'operated' : 'confirm'}
        bgSize={xs ? 'xs' : 's'}
        hitSlop={10}
        wrapperStyle={{ width: xs ? ws(50) : ws(76.67), height }}
        _text={{
          style: {
            color: styleConfig.icon.$defaultColor,
            fontSize: xs ? ws(10) : ws(14),
            lineHeight: height,
          },
        }}
        onPress={() =>
          loginPressIntercept(() => (followed ? setAsked(target) : run(follow, target)))
        }
        {...(followed ? unlikeBtnProps : likeBtnProps)}
      >
        {LABELS[relation] ?? ''}
      </DButton>
    </View>
  );
}
