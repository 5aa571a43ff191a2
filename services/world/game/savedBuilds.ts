import type { GameRole } from '../../../src/core/records/account';
import type { BdLogInfo, SaveHistoryRow, SaveSlot } from '../../../src/core/records/builds';
import { domainData } from '../domainData';
import { newId } from '../newId';
import { addNotice } from '../notices';
import { countUp } from '../posts';
import { NOTIFY, type Player, type Post, type World } from '../types';
import { times } from './numbers';

/** Builds that a player saved into the game, newest first. */
export const savedBuilds = (world: World, aid: string) =>
  domainData<SaveHistoryRow[]>(world, `saved-builds-${aid}`, () => []);

/** The fourth and fifth slot unlock at paragon level 500. */
export const saveSlotsOf = (world: World, role: GameRole) =>
  domainData<SaveSlot[]>(world, `build-slots-${role.uid}`, () =>
    times(role.godLv >= 500 ? 5 : 3, (i) => ({ index: i + 1, name: '', isUsed: false })),
  );

/** The secret skills that were saved to each role. */
export const secretSkillsByRole = (world: World) =>
  domainData(world, 'secret-skills', () => new Map<number, BdLogInfo>());

export function saveBuild(
  world: World,
  player: Player,
  order: { role: GameRole; post: Post; slot: SaveSlot; saveTime?: number },
): void {
  const { role, post, slot } = order;
  const textsOf = (wanted: string) =>
    (post.extra.contentInfo ?? []).filter(({ type }) => type === wanted).map(({ text }) => text);
  const [title = '上榜配装'] = textsOf('title');
  Object.assign(slot, { name: title, isUsed: true });
  savedBuilds(world, player.aid).unshift({
    id: newId(world, 'save'),
    messageId: post.message_id,
    saveTime: order.saveTime ?? Date.now(),
    svrName: role.hostName,
    roleName: role.name,
    title,
    career: post.extra.career ?? 0,
    topics: textsOf('topic').slice(1),
    media: post.media_url[0]?.url ?? '',
  });
  countUp(post, 'save_action_count');
  addNotice(world, post.aid, {
    type: NOTIFY.buildSaved,
    fromAid: player.aid,
    messageId: post.message_id,
    ts: order.saveTime,
  });
}
