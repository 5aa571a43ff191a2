/*
 * Fills the inboxes: social notices for the two login accounts, then mails built from information
 * articles and a few reminders. Both parts read posts and players, so these have to be seeded
 * first.
 */
import { addMail } from '../world/mails';
import { addNotice } from '../world/notices';
import { findPosts, timelineItem } from '../world/posts';
import { NOTIFY, type World } from '../world/types';

const MINUTE = 60_000;

/** Likes, follows and favourites that came in for the players whom one can log in as. */
function seedNotices(world: World): void {
  const { random, startedAt } = world;
  const others = [...world.players.keys()].filter((aid) => Number(aid) > 20000);
  for (const aid of ['10001', '10002']) {
    const posts = findPosts(world, { authors: [aid] }).filter(
      ({ category }) => category === 'community' || category === 'build',
    );
    for (let i = 0; i < 34; i++) {
      const post = random.pick(posts);
      const build = post.category === 'build';
      // The kinds offered depend on the post: only builds can be saved or favourited, and a follow
      // is drawn only beside a community post.
      const type = random.pick(
        build ? [NOTIFY.favourite, NOTIFY.buildSaved, NOTIFY.like] : [NOTIFY.like, NOTIFY.follow],
      );
      const about = type === NOTIFY.follow ? {} : { messageId: post.message_id };
      // The gaps widen with age: the first notice is under 22 minutes old, the second 22 to about
      // 67 minutes, and the last a little over four days at most.
      const ts = startedAt - (i + random.next()) ** 1.6 * 22 * MINUTE;
      const fromAid = random.pick(others);
      // A follow notice is backed by a real entry in the sender's follows, so the two lists agree.
      if (type === NOTIFY.follow) world.follows.get(fromAid)?.add(aid);
      addNotice(world, aid, { type, fromAid, ts: Math.round(ts), ...about });
    }
  }
}

function seedMails(world: World): void {
  const at = (hours: number) => world.startedAt - hours * 60 * MINUTE;
  // Nine articles at most, sent 3, 32, 61 and so on up to 235 hours ago. The content is the whole
  // timeline item as JSON, whereas the reminders below hold plain text.
  for (const [i, article] of findPosts(world, { category: 'information' }).slice(0, 9).entries()) {
    const item = timelineItem(world, article);
    addMail(world, '', {
      title: item.title!,
      content: JSON.stringify(item),
      send_at: at(3 + i * 29),
    });
  }
  const reminder = { type: 'playNotify' };
  addMail(world, '', {
    title: '余烬宝匣还没有领取，今晚二十四点过期。',
    content: '前往福利页领取。',
    extra: reminder,
    send_at: at(1),
  });
  addMail(world, '10001', {
    title: '工会战报名已通过，周六晚八点见。',
    content: '记得提前十分钟进入战场。',
    extra: reminder,
    send_at: at(40),
  });
  // Older ones were read long ago.
  for (const mail of world.mails) {
    // The limit of 30 hours leaves the reminder and the newest article unread; the other mails
    // above are marked as read for every player.
    if (mail.send_at < at(30)) for (const aid of world.players.keys()) mail.readBy.add(aid);
  }
}

export function seedMessages(world: World): void {
  seedNotices(world);
  seedMails(world);
}
