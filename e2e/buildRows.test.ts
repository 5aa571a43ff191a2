/*
 * Checks that a long list which reuses its rows does not mix up builds. Thirty builds with
 * differing titles, tags, likes and follows are put at the top of the feed; while the page scrolls
 * down and back, each mounted card is compared with the world's state at that moment. `cardOf` and
 * `readCards` give the same shape from the server's side and from the page, so a change to one
 * needs the other changed too.
 */
import type { Page } from '@playwright/test';

import { addPost, findPosts } from '../services/world/posts';
import type { Post, World } from '../services/world/types';
import { button, openTab, text } from './locators';
import { expect, test } from './phone';

const ME = '10001';
const COUNT = 30;
const MALFORMED = 4;
const TITLE = /第\d+套/;

/** Builds at the top of the feed, each unlike its neighbours in all that a card shows. */
function addBuilds(world: World): Post[] {
  const seeded = findPosts(world, { category: 'build' }).filter(({ aid }) => aid !== ME);
  return Array.from({ length: COUNT }, (_, i) => {
    // Leaves out `config_server`, so the new post does not take over that part of the one it is
    // modelled on.
    const { config_server: _counters, ...model } = seeded[i % seeded.length];
    // The number of extra tags runs from 0 to 3: build 4 has none, build 6 has 甲6号 and 乙6号.
    const topics = ['职业', ...['甲', '乙', '丙'].slice(i % 4).map((name) => `${name}${i}号`)];
    const contentInfo = [
      { type: 'title', text: `第${i}套` },
      ...topics.map((name) => ({ type: 'topic', text: name })),
    ];
    const extra = { ...model.extra, contentInfo };
    // Each build is a second older than the one before, so build 0 is the newest and the order in
    // the feed follows `i`.
    const post = addPost(world, { ...model, extra, ts: Date.now() - 1000 * i });
    post.like_count = 100 + i;
    if (i % 3 === 1) post.likedBy.add(ME);
    // An object where a number belongs; the cast gets it past the type checker.
    if (i === MALFORMED) post.comment_count = JSON.parse('{"total":1}') as number;
    return post;
  });
}

/**
 * `slice(2)` skips the title and the '职业' topic, leaving the tags that `readCards` finds by their
 * 号.
 */
const cardOf = (world: World, post: Post) => ({
  title: post.extra.contentInfo![0].text,
  tags: post.extra.contentInfo!.slice(2).map((topic) => topic.text),
  picture: post.media_url[0].url,
  likes: post.like_count,
  isLiked: post.likedBy.has(ME),
  isFollowed: !!world.follows.get(ME)?.has(post.aid),
});

/** The added builds' cards that are mounted. */
const readCards = (page: Page) =>
  page
    .getByTestId('build')
    .filter({ hasText: TITLE })
    .evaluateAll((cards: HTMLElement[]) =>
      cards.map((card) => {
        const like = card.querySelector('[aria-label="点赞"]')!;
        return {
          title: /第\d+套/.exec(card.innerText)![0],
          tags: card.innerText.match(/.\d+号/g) ?? [],
          picture: card.querySelector<HTMLImageElement>('[src*="/build/"]')?.src.split('?')[0],
          likes: Number(like.textContent),
          isLiked: like.ariaPressed === 'true',
          isFollowed: card.innerText.includes('已关注'),
        };
      }),
    );

test('recycled rows show their own build, also after a malformed one and late replies', async ({
  phone,
  services: { world },
}) => {
  const { page } = phone;
  const builds = addBuilds(world);
  const card = (place: number) => page.getByTestId('build').filter({ hasText: `第${place}套` });

  /** Compares the mounted cards with the server's builds on the way; returns how many it met. */
  async function scrollTo(place: number, step: number) {
    const met = new Set<string>();
    await page.mouse.move(180, 500);
    // The first turn reads without scrolling. The limit of 60 turns ends the loop if the wanted
    // build does not appear, and the caller's count then shows it.
    for (let turn = 0; turn < 2 * COUNT && !met.has(`第${place}套`); turn++) {
      if (turn) await page.mouse.wheel(0, step);
      await expect(async () => {
        const cards = await readCards(page);
        // Computed anew at each try, since a delayed like or follow can change the world in
        // between.
        const wanted = builds.map((post) => cardOf(world, post));
        // Reads as "every mounted card equals one of the builds"; builds that are not mounted are
        // allowed, and so is having no card.
        expect(wanted).toEqual(expect.arrayContaining(cards));
        for (const { title } of cards) met.add(title);
      }).toPass({ timeout: 10_000 });
    }
    return met.size;
  }

  await phone.startAs(0, '/bd');
  await expect(button(page, 'Mirendel')).toBeVisible();
  await openTab(page, '推荐');
  await expect(page.getByRole('heading', { name: '大神配装' })).toBeVisible();
  await scrollTo(0, 250);

  // A like and a follow whose replies come when the row shows another build.
  world.control.add({ target: '3/15', delay: 2000 });
  world.control.add({ target: '3/3', delay: 2000 });
  await card(0).getByRole('button', { name: '点赞' }).tap();
  await card(0).getByText('+ 关注').tap();
  // Titles 0 to 29 make 30, less the malformed build, which gets no card: 29.
  expect(await scrollTo(COUNT - 1, 250)).toBe(COUNT - 1);
  await expect
    .poll(() => cardOf(world, builds[0]))
    .toMatchObject({ isLiked: true, isFollowed: true });
  expect(await scrollTo(0, -250)).toBe(COUNT - 1);

  await card(0).getByRole('button', { name: '更多' }).tap();
  await text(page, '举报').tap();
  // The report must carry build 0's id, so the row's actions belong to the build it shows after
  // being reused.
  await expect
    .poll(() => phone.sent('user_report'))
    .toMatchObject([{ message_id: builds[0].message_id }]);
  await card(0).getByText(TITLE).tap();
  await expect(page).toHaveURL(new RegExp(`bd/detail/${builds[0].message_id}\\b`));
});
