import { InviteCard } from '@/components/post/InviteCard';
import { TeamCard } from '@/components/post/TeamCard';
import type { ActInfo, SocialUser } from '@/core/records/social';

interface TeamDetailsProps {
  actInfo?: ActInfo;
  author?: SocialUser;
}

/** What an event post says about the players that it looks for. */
export function TeamDetails({ actInfo, author }: TeamDetailsProps) {
  if (actInfo?.inviteDetail) return <InviteCard cardInfo={actInfo.inviteDetail} />;
  if (!actInfo?.newServerTeamDetail) return null;
  return <TeamCard myAvatarUrl={author?.icon ?? ''} myName={author?.name ?? ''} />;
}
