import { collectionSummary, explorationSummary } from '../services/world/game/collections';
import { loadoutOf } from '../services/world/game/loadouts';
import { sampleBattles, sampleOtherPlayer, sampleOwnRole } from '../services/world/game/samples';
import { roleSheet } from '../services/world/game/sheets';
import { socialUser } from '../services/world/players';
import { FESTIVAL, NEW_SERVER, RECRUIT, SEASON } from '../services/seed/gameConfig';
import type { World } from '../services/world/types';
import type { PlainRouteName } from '../src/core/routeParams';
import type { RouteName } from '../src/core/routes';

const picture = (world: World, name: string) => ({
  name,
  url: `${world.baseUrl}/img/scene/${name}.jpg`,
});

const mostCommented = (world: World, category: string) =>
  [...world.posts.values()]
    .filter((post) => post.category === category)
    .sort((a, b) => b.comment_count - a.comment_count)[0];

/** The longest thread under the posts of a category. */
function thread(world: World, category: string) {
  const [comment] = [...world.comments.values()]
    .filter(({ message_id }) => world.posts.get(message_id)?.category === category)
    .sort((a, b) => b.reply_count - a.reply_count);
  const user = socialUser(world, comment.aid);
  return { messageId: comment.message_id, comment: { ...comment, user } };
}

function battle(world: World, kind: 'dungeon' | 'match' | 'guildWar' | 'tower') {
  const battles = sampleBattles(world);
  return { id: battles[kind], uid: battles.uid };
}

type Sample = (world: World) => object;
type Samples = Record<Exclude<RouteName, PlainRouteName>, Sample> &
  Partial<Record<PlainRouteName, Sample>>;

/** Working parameters, from the seeded world, for each route that needs some. */
export const ROUTE_SAMPLES: Samples = {
  // Shell and community
  webviewScreen: (world) => ({ url: `${world.baseUrl}/pages/agreement` }),
  imagePreviewScreen: (world) => ({ pics: [picture(world, 'chest-moss')] }),
  showPicsScreen: (world) => ({
    pics: [picture(world, 'chest-moss'), picture(world, 'boss-king')],
    canShare: true,
  }),
  newsDetailScreen: (world) => ({ id: mostCommented(world, 'community').message_id }),
  newsCommentsScreen: (world) => thread(world, 'community'),
  topicScreen: () => ({ topicName: '萌新求助' }),
  // Articles and encyclopedia
  articleDetailScreen: () => ({ id: 'article19' }),
  articleCommentDetailScreen: (world) => thread(world, 'information'),
  encyclopediaScreen: () => ({ tab: 0 }),
  encyclopediaSearchScreen: () => ({ tab: 0 }),
  // Builds
  bdDetailScreen: () => ({ id: 'build16' }),
  bdCommentsScreen: (world) => thread(world, 'build'),
  bdPreviewScreen: () => ({ buildId: 'b58015' }),
  mijiDetailScreen: () => ({ id: 'miji1' }),
  bdHotScreen: () => ({ column: 'BDRANK-LINV', id: 210401 }),
  petHotScreen: () => ({ id: 71524, career: 4 }),
  // Records
  dayReportOverviewScreen: (world) => ({ uid: sampleOwnRole(world).uid, type: 'my' }),
  weekReportScreen: (world) => ({ uid: sampleOwnRole(world).uid, type: 'my', gemType: 'legend' }),
  copyDetailScreen: (world) => ({ ...battle(world, 'dungeon'), isCopy: true }),
  hollyDetailScreen: (world) => battle(world, 'match'),
  unionDetailScreen: (world) => battle(world, 'guildWar'),
  zaieDetailScreen: (world) => battle(world, 'tower'),
  scoreRankScreen: (world) => ({ uid: sampleOwnRole(world).uid, userType: 'my', rankType: 'holy' }),
  exploreProcessScreen: (world) => {
    const role = sampleOwnRole(world);
    const { map, monster, fishing } = explorationSummary(world, role);
    const process = { map: map?.progress, monster: monster?.progress, fish: fishing?.progress };
    return { uid: role.uid, userType: 'my', type: 'map', process };
  },
  devilChallengeScreen: (world) => ({ roleId: sampleOwnRole(world).uid, type: 'my' }),
  otherUserScoreScreen: (world) => {
    const { appuid, role } = sampleOtherPlayer(world);
    return { appuid, uid: role.uid, gender: role.gender, career: role.careerId };
  },
  collectionListScreen: (world) => {
    const role = sampleOwnRole(world);
    return { item: collectionSummary(world, role).other![0], type: 'my', uid: role.uid, size: 's' };
  },
  skillDetailScreen: (world) => ({
    roleAttr: roleSheet(world, loadoutOf(world, sampleOwnRole(world))).avatarattr,
  }),
  // Personal centre and settings
  personCenterScreen: () => ({ appuid: '10002' }),
  personFansScreen: (world) => ({
    index: 1,
    user: world.players.get('10002')!.profile,
    isSelf: false,
  }),
  ruleScreen: () => ({ title: '签到积分说明', ruleKey: 'act_check_in_card_desc' }),
  // Welfare and campaigns
  zyzmScreen: () => ({ ...RECRUIT, configKey: 'game_special_topic_zyzm' }),
  newVersionPreheatScreen: () => ({ ...SEASON, configKey: 'game_special_topic_season' }),
  doubleFestivalScreen: () => ({ ...FESTIVAL, configKey: 'game_special_topic_festival' }),
  newServerReservationScreen: () => ({ ...NEW_SERVER, configKey: 'game_special_topic_newserver' }),
  backGuideScreen: () => ({ configKey: 'game_special_topic_guide' }),
  specialArticleScreen: () => ({ column: 'event', title: '烬月将至' }),
  inviteListScreen: (world) => ({
    list: ['20005', '20017', '10003'].map((aid) => ({ userinfo: world.players.get(aid)!.profile })),
  }),
};
