/*
 * Gives players their game roles and fills the build rankings. Roles are derived from the build
 * posts already in the world and collected in one list, together with free roles and strangers.
 * Posted builds are then attached to their authors' roles, and ranked builds to the strongest
 * veterans from that list. Ranked posts and secret skill sets share one helper that writes
 * authorless posts.
 */
import { BDRankColumn, PlayType } from '../../src/core/enums/buildRank';
import { CareerText } from '../../src/core/enums/career';
import type { GameRole } from '../../src/core/records/account';
import type { BdLogInfo } from '../../src/core/records/builds';
import { pictureUrl, postPicture } from '../media/catalog';
import { rankTags } from '../world/game/buildRanks';
import { addBuild } from '../world/game/builds';
import { CAREER_IDS } from '../world/game/catalogue';
import { highestFirst } from '../world/game/numbers';
import { randomFor } from '../world/game/randomFor';
import { allRoles, isVeteran } from '../world/game/roles';
import { SECRET_SETS } from '../world/game/texts/secretSkills';
import { addPost, type NewPost } from '../world/posts';
import type { World } from '../world/types';
import { extraSecretSkillId, secretSkillId, seedGameTables } from './gameTables';

const HOUR = 3_600_000;

/** One name for each role of the posting players, in their order. */
const PLAYER_ROLES = (
  '阿洛 麦酒桶 霜喉常客 渡鸦 烛泪 吼一声 老周 歪箭 雾灯 本斯 本斯二号 十金币 未冷 咸鱼翻身 碎晶 苦艾 ' +
  '断剑 沼泽泡泡 北境 北境的旗 灯芯 掐表人 长角 欠弓 黑面包 全满 阿瓜 三更 未命名 晚风 拆招 木桶 潮汐 ' +
  '二狼 空军司令 龙骨 空瓶'
).split(' ');

/** Roles whose players don't use the app. */
const STRANGERS = (
  '孤城落雪 一刀入魂 白夜行舟 南山有鹿 灰港老船长 听雨眠 不渡 醉卧熔炉边 星坠平野 小满 ' +
  '铁骨铮铮 拾荒的月亮 青灯照甲 风起渡鸦岭 半盏流年 今晚不熬夜 折戟 荆棘与歌 雪落无声处 再来一把就睡'
).split(' ');

/**
 * This player is skipped when roles are handed out.
 */
const PLAYER_WITHOUT_ROLE = '20036';

function makeRole(
  world: World,
  role: Pick<GameRole, 'uid' | 'name' | 'careerId' | 'lv' | 'godLv'>,
) {
  // Draws come from a generator keyed by the uid rather than from world.random, so making a role
  // does not shift the draws of other seeders.
  const random = randomFor('role', role.uid);
  const isMale = random.chance(0.55);
  const server = random.pick(world.servers).n;
  return {
    ...role,
    gender: isMale ? '男' : '女',
    feature: pictureUrl(world.baseUrl, 'role', `${role.careerId}-${isMale ? 'male' : 'female'}`),
    hostName: server,
    logicName: server,
    online: random.chance(0.3),
    lastLoginTime: world.startedAt - random.int(1, 9) * HOUR,
  } satisfies GameRole;
}

/**
 * Keeps the order of world.posts. That order decides which career comes first for a player and
 * which build is a role's first one.
 */
const buildPostsOf = (world: World, aid: string) =>
  [...world.posts.values()].filter((post) => post.aid === aid && post.category === 'build');

/** A player gets a role for each career that they posted builds of. */
function seedRoles(world: World): void {
  let count = 0;
  for (const player of world.players.values()) {
    if (Number(player.aid) < 20000 || player.aid === PLAYER_WITHOUT_ROLE) continue;
    // The set drops repeated careers but keeps the order of first appearance, so the career of the
    // first build post found becomes the default role. A player without build posts gets a single
    // career picked by their aid.
    const posted = new Set(buildPostsOf(world, player.aid).map(({ extra }) => extra.career!));
    const careers = posted.size ? [...posted] : [randomFor('career', player.aid).pick(CAREER_IDS)];
    player.roles = careers.map((careerId, i) => {
      // The counter runs on across players, so giving an early player one more role shifts the
      // names of everyone after. When the list is used up, the nickname stands in.
      const name = PLAYER_ROLES[count++] ?? player.profile.nickname;
      // Reserves ten uids for each player: aid 20005 has 62200050 for the first role and 62200051
      // for the second. More than ten roles would run into the next player's numbers.
      const uid = 62_000_000 + Number(player.aid) * 10 + i;
      // Further roles are weaker: a player at 900 gets roles of 900, 450 and 300.
      const godLv = Math.round(player.godLevel / (i + 1));
      const role = makeRole(world, { uid, name, careerId, lv: player.level, godLv });
      // The first role is the default one. Each further role was last used a day earlier still,
      // which makes the default the most recently played.
      return { ...role, defaultRole: !i, lastLoginTime: role.lastLoginTime - i * 24 * HOUR };
    });
  }
  // Strangers' uids start at 63500100, above the players' range as long as aids stay below 150010.
  // Careers cycle from 1 to 8, so these twenty names put at least two strangers in each career.
  const strangers = STRANGERS.map((name, i) => {
    const godLv = randomFor('level', name).int(240, 1380);
    return makeRole(world, {
      uid: 63_500_100 + i * 37,
      name,
      careerId: (i % 8) + 1,
      lv: 60,
      godLv,
    });
  });
  // Appends to the shared list in place. The ranked builds below read it, and a second run would
  // add every role twice.
  allRoles(world).push(
    ...[...world.players.values()].flatMap(({ roles }) => roles),
    ...world.freeRoles.map(({ role }) => role),
    ...strangers,
  );
}

/** A role wears the first build that its player posted for it. */
function seedPostedBuilds(world: World): void {
  for (const { aid, roles } of world.players.values()) {
    for (const role of roles) {
      // Variants count from 0 within each role, so a role with three posted builds gets 0, 1 and
      // 2. They need to stay below FIRST_RANKED_VARIANT to keep clear of the ranked ones.
      buildPostsOf(world, aid)
        .filter(({ extra }) => extra.career === role.careerId)
        .forEach(({ extra }, variant) => addBuild(world, extra.buildid!, role, variant));
    }
  }
}

/** The game itself posts these, so they have no author. */
function addRankedPost(
  world: World,
  post: Pick<NewPost, 'columns' | 'content' | 'media_url' | 'extra' | 'tags'> & {
    messageId: string;
  },
): void {
  const random = randomFor('ranked', post.messageId);
  // Drawn once and used twice, as text in config_server and as a number on the post, so that both
  // show the same count.
  const favourites = random.int(20, 900);
  const added = addPost(world, {
    ...post,
    aid: '',
    category: 'bdrank',
    media_type: post.media_url.length ? 2 : 1,
    ts: world.startedAt - random.int(6 * HOUR, 30 * HOUR),
    config_server: {
      save_action_count: String(random.int(300, 6000)),
      favourite_count: String(favourites),
    },
  });
  added.favourite_count = favourites;
  added.like_count = random.int(30, 1500);
}

const { TIAOZHANMIJING_NEW: RIFT, TIAOZHANMIJING_ZAIE: MASTER, SHENGJIZHANGE_NEW: PVP } = PlayType;
/**
 * The position in this list also sets the build's id, its role and its variant, so reordering
 * changes more than the play type.
 */
const RANKED_PLAY_TYPES = [RIFT, PVP, RIFT, MASTER, PVP, RIFT, PVP, MASTER, RIFT];
/** Variants below this one are a role's own builds and libraries. */
const FIRST_RANKED_VARIANT = 10;

function seedRankedBuilds(world: World): void {
  for (const career of CAREER_IDS) {
    // At least one veteran is needed in each career. With an empty list the index below would be
    // NaN and addBuild would receive no role.
    const roles = highestFirst(
      allRoles(world).filter((role) => role.careerId === career && isVeteran(role)),
      ({ godLv }) => godLv,
    );
    RANKED_PLAY_TYPES.forEach((play, i) => {
      const buildid = `r${career}0${i + 1}`;
      // Veterans take turns from the strongest down. With four of them, the fifth build goes back
      // to the first one with variant 14, distinct from the 10 it already has.
      addBuild(world, buildid, roles[i % roles.length], FIRST_RANKED_VARIANT + i);
      // The post's extra knows only two play types, so RIFT and MASTER are both stored as
      // TIAOZHANMIJING. The difference between them survives only in the tags.
      addRankedPost(world, {
        messageId: `ranked${career}0${i + 1}`,
        columns: [BDRankColumn.BD],
        content: '',
        media_url: [postPicture(world.baseUrl, buildid, 'build')],
        extra: {
          buildid,
          career,
          playType: play === PVP ? PlayType.SHENGJIZHANGE : PlayType.TIAOZHANMIJING,
          contentInfo: [{ type: 'topic', text: CareerText[career] }],
        },
        tags: rankTags(career, play),
      });
    });
  }
}

function seedSecretSkillSets(world: World): void {
  [RIFT, PVP, RIFT, MASTER, PVP, RIFT].forEach((play, i) => {
    const type = (i % SECRET_SETS.length) + 1;
    const { name, skills } = SECRET_SETS[type - 1];
    // The skill order is rotated by i so that the posts differ. The second post has type 2 and,
    // with four skills, lists 202, 203, 204, 201. Only the first three posts include the extra
    // skill.
    const bdLogInfo: BdLogInfo = {
      godSkillType: type,
      activedGodSkillList: skills.map((_, j) => secretSkillId(type, (i + j) % skills.length)),
      extraGodSkillId: i < 3 ? extraSecretSkillId(type) : undefined,
    };
    addRankedPost(world, {
      messageId: `miji${i + 1}`,
      columns: [BDRankColumn.MIJI],
      content: name,
      media_url: [],
      extra: { bdLogInfo },
      tags: rankTags('ALL', play),
    });
  });
}

/** Only the roles and posts are seeded; what a role wears and did is derived when it is asked for. */
export function seedGame(world: World): void {
  seedGameTables(world);
  // Roles must exist before the two build steps that read them. The players' build posts have to
  // be in the world even earlier, or nobody gets a role for a career they posted.
  seedRoles(world);
  seedPostedBuilds(world);
  seedRankedBuilds(world);
  seedSecretSkillSets(world);
}
