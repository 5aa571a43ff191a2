/*
 * Walks through the campaign pages: a contest with its entries, drafts and reward, special topic
 * pages, and two pages that show posts written from them. Screens are reached by links, by tabs or
 * by `navigate`, which keeps the running app and its loaded lists. Checks are made on the page, on
 * the requests that `phone.sent` and the world's journal have recorded, or on both. Helpers that
 * open a screen wait for a text on it, so the steps after them can tap at once.
 */
import { FESTIVAL } from '../services/seed/gameConfig';
import { button, press, text } from './locators';
import { expect, test, type Phone } from './phone';

const tab = ({ page }: Phone, name: string) => page.getByRole('tab', { name });
/**
 * Tabs that were opened before can stay mounted, so only visible entries count.
 */
const entries = ({ page }: Phone) => page.getByTestId('entry').filter({ visible: true });

/** Opens a screen as a link inside the app does, without a reload. */
const navigate = ({ page }: Phone, screen: string, params?: object) =>
  page.evaluate(`appNavigation.navigate(...${JSON.stringify([screen, params ?? {}])})`);

/**
 * `picker` may be a pattern, as a picker's name includes its present value: /^所选职业/ fits whichever
 * career is set. The wait at the end keeps the closing menu from taking the next tap.
 */
async function choose(phone: Phone, picker: string | RegExp, option: string) {
  await button(phone, picker).tap();
  const row = phone.page.getByRole('menuitem', { name: option });
  await row.tap();
  await expect(row).toHaveCount(0);
}

async function openContest(phone: Phone) {
  await phone.startAs(0, '/tool/bdActScreen');
  await expect(text(phone, '作品征集')).toBeVisible();
}

test('the contest: introduction, entries by career and order, a like, the best entries', async ({
  phone,
}) => {
  await openContest(phone);
  await button(phone, '金币袋 未达成').tap();
  await expect(text(phone, '道具信息')).toBeVisible();
  // A tap beside the dialog closes it.
  await phone.page.touchscreen.tap(20, 780);
  await expect(text(phone, '道具信息')).toHaveCount(0);
  await button(phone, '分享').tap();
  await expect(text(phone, '保存本地')).toBeVisible();
  await press(phone, '分享活动链接');
  await expect(text(phone, '复制内容')).toBeVisible();
  await press(phone, '取消');

  await tab(phone, '发现作品').tap();
  await expect(entries(phone).first()).toContainText('留灯');
  await expect(button(phone, '分享')).toHaveCount(0);
  await choose(phone, '全部职业', 'Holgarth');
  // With an array, `toHaveText` demands exactly this many entries in this order.
  await expect(entries(phone)).toHaveText([/共鸣/, /掉队/]);
  await choose(phone, '最新', '最热');
  await expect(entries(phone)).toHaveCount(2);
  // Both orders show two entries, so the page alone would not prove that the choice was sent; the
  // recorded request bodies do.
  const scans = phone.services.world.control.journal('social').map(({ body }) => body);
  expect(scans).toContainEqual(
    expect.objectContaining({ column: 'COMMUNITY-CAREER-2', option: 1 }),
  );

  // Takes the list as a parameter, so the same entry's like button can be found among all entries
  // and among the best ones.
  const likeOf = (within: ReturnType<typeof entries>) =>
    within.filter({ hasText: '共鸣' }).getByRole('button', { name: '点赞' });
  const like = likeOf(entries(phone));
  // Read before the tap, because the locator shows the new number afterwards.
  const count = Number(await like.innerText());
  await like.tap();
  await expect(like).toHaveText(String(count + 1));

  await tab(phone, '优秀作品').tap();
  // Best entries are told from others by the award picture's alternative text.
  const picks = entries(phone).filter({ has: phone.page.getByAltText('精选作品') });
  await expect(picks).toHaveText([/留灯/, /共鸣/]);
  // The like was given in the other tab, so this list must show it as well.
  await expect(likeOf(picks)).toHaveAttribute('aria-pressed', 'true');
  await picks.first().getByText('留灯').tap();
  await expect(text(phone, /温柔的词条/)).toBeVisible();
});

test('an entry is created, kept as a draft, published, and its reward claimed', async ({
  phone,
}) => {
  const { page, services } = phone;
  await openContest(phone);
  // The list is loaded before the entry exists, so it has to refresh on return.
  await tab(phone, '发现作品').tap();
  await expect(entries(phone).first()).toContainText('留灯');
  await tab(phone, '趣味创作').tap();
  await navigate(phone, 'bdActCreateScreen');
  // Refusing must leave the creation screen; it is opened again to accept.
  await press(phone, '不同意');
  await expect(text(phone, '创作词条')).toHaveCount(0);
  await navigate(phone, 'bdActCreateScreen');
  await press(phone, '同意');
  await expect(button(phone, '所选职业 Mirendel')).toBeVisible();
  await choose(phone, /^所选职业/, 'Tassivar');
  await button(phone, /^所选技能/).tap();
  // The third skill's details are opened here, and the third skill is chosen below once they are
  // closed. Looking at the details must not choose or close the menu.
  await button(phone, /^查看/).nth(2).tap();
  await expect(text(phone, /^冷却时间/).first()).toBeVisible();
  await page.touchscreen.tap(187, 60);
  await expect(text(phone, /^冷却时间/)).toHaveCount(0);
  await page.getByRole('menuitem').nth(2).tap();
  await choose(phone, /^功能类型/, '召唤造物');
  await choose(phone, '元素效果 烈焰', '寒冰');

  // Only the first attempt gets the bad status, so the same button works the second time.
  services.world.control.add({ target: 'image', data: { status: -1 }, times: 1 });
  await button(phone, '生成图片').tap();
  await expect(text(phone, '数据访问失败，请稍候再试')).toBeVisible();
  await button(phone, '生成图片').tap();
  const picture = page.getByLabel('查看效果图').locator('img');
  // The stand-in names a picture after the career, the skill's symbol, the type and the effect.
  await expect(picture).toHaveAttribute('src', /3-flame-4-2-/);
  await expect(text(phone, '当前剩余生成图片次数：4次')).toBeVisible();
  const description = page.getByPlaceholder('请简单介绍你创作的词条效果');
  await description.fill('火球落地后留下一座冰雕');
  await button(phone, '保存草稿').tap();
  await expect(text(phone, '草稿保存成功')).toBeVisible();

  await phone.goBack();
  // The form must be gone before it is opened again, or the checks below could pass on the old one
  // without any draft being restored.
  await expect(description).toHaveCount(0);
  await navigate(phone, 'bdActCreateScreen');
  await press(phone, '确定');
  await expect(description).toHaveValue('火球落地后留下一座冰雕');
  await expect(button(phone, '元素效果 寒冰')).toBeVisible();
  await expect(text(phone, '当前剩余生成图片次数：4次')).toBeVisible();
  // A natural width of 678 shows that the picture really loaded, not just that its address was
  // restored.
  await expect(picture).toHaveJSProperty('naturalWidth', 678);

  // Keeps the first request open while the second click arrives.
  services.world.control.add({ target: 'bdcompetition_atv_save', delay: 1000 });
  await button(phone, '发布作品').dblclick();
  await expect(entries(phone).first()).toContainText('火球落地后留下一座冰雕');
  await expect(entries(phone).first()).toBeInViewport();
  // An array with one element also fixes the number of requests: two saves would fail. The size
  // has to be sent as text.
  expect(phone.sent('bdcompetition_atv_save')).toMatchObject([
    { media_url: [{ extra: { w: '678', h: '298' } }] },
  ]);

  await tab(phone, '趣味创作').tap();
  await button(phone, '金币袋 可领取').tap();
  await page.getByRole('radio', { name: /岑夜/ }).tap();
  await press(phone, '确定');
  await expect(button(phone, '金币袋 已领取')).toBeVisible();
  // `toEqual` allows no further fields and no second claim.
  expect(phone.sent('bdcompetition_atv_get_first_reward')).toEqual([
    { id: '082303', uid: 58210107 },
  ]);
});

test('a guest who follows the link to the creation screen logs in and gets the form', async ({
  phone,
}) => {
  await phone.start('/bdActCrerateScreen');
  await button(phone, '立即登录').tap();
  // The login must lead back to the creation screen by itself, since nothing here opens it again.
  await phone.pickAccount(0);
  await press(phone, '同意');
  await expect(button(phone, '所选职业 Mirendel')).toBeVisible();
  await expect(button(phone, '所选技能 速射')).toBeVisible();
});

test('the special topic pages show their rules, articles and posts', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0);
  await page.getByRole('link', { name: '烬月预热' }).tap();
  await expect(text(phone, '1. 发布带有赛季心愿的动态，即可参与每日抽取。')).toBeVisible();
  await page.getByRole('link', { name: '更多', exact: true }).tap();
  await expect(text(phone, '烬月将至专题页资讯')).toBeVisible();
  await phone.goBack();
  await text(phone, '他们正在关注').scrollIntoViewIfNeeded();
  await expect(text(phone, /预热地图的月亮/)).toBeVisible();
  await phone.goBack();

  await page.getByRole('link', { name: '归途指南' }).tap();
  await expect(text(phone, '活动奖励预览')).toBeVisible();
  await tab(phone, '赛季日历').tap();
  await expect(page.locator('iframe[src*="/pages/calendar"]')).toBeInViewport();

  // The festival's settings are spread first, so the `configKey` given here wins over one among
  // them.
  await navigate(phone, 'doubleFestivalScreen', {
    ...FESTIVAL,
    configKey: 'game_special_topic_festival',
  });
  await expect(text(phone, '1. 活动期间每日登录即可领取节日汤圆。')).toBeVisible();
  await text(phone, '他们正在关注').scrollIntoViewIfNeeded();
  await expect(text(phone, /王城的灯全点上了/)).toBeVisible();
});

/**
 * Returns the text field once it holds the page's default text. Filling it earlier could have the
 * default overwrite the test's words.
 */
async function openComposer(phone: Phone, defaultContent: RegExp) {
  await expect(text(phone, '相关资讯')).toBeVisible();
  await button(phone, '发布动态').tap();
  const field = phone.page.getByRole('textbox').first();
  await expect(field).toHaveValue(defaultContent);
  return field;
}

/**
 * The heading is scrolled to first, so that the posts below it are in view; the poll allows for
 * the list still refreshing.
 */
async function expectFirstPost(phone: Phone, heading: string, words: string) {
  await text(phone, heading).scrollIntoViewIfNeeded();
  await expect.poll(async () => (await phone.readPosts())[0]).toContain(words);
}

test('a post written from the new-server page appears on it', async ({ phone }) => {
  await phone.startAs(0);
  await phone.page.getByRole('link', { name: '新服预约' }).tap();
  await expect(button(phone, '我的小队')).toBeVisible();
  const field = await openComposer(phone, /新服开门那一刻/);
  await field.clear();
  // A filled-in team link must not stay in the field: the default text has to come back before the
  // real words are written.
  await field.fill('https://game.test/team?teamId=9&shareName=dawn&invite=T9');
  await expect(field).toHaveValue(/新服开门那一刻/);
  await field.fill('开服当晚八点，三缺一');
  await phone.publish();
  await expectFirstPost(phone, '他们已创建备战小队', '开服当晚八点，三缺一');
});

test('a post written from the recruit page appears on it', async ({ phone }) => {
  await phone.startAs(0);
  await phone.openTab('社区');
  await phone.page.getByLabel('挚友召募').tap();
  const field = await openComposer(phone, /等你回来/);
  await field.fill('老朋友，回来看看吧');
  // The invitation code is shown beside the text, so replacing the field's words must not remove
  // it.
  await expect(text(phone, /^我的邀请码：\w+/)).toBeVisible();
  await phone.publish();
  await expectFirstPost(phone, '他们正在邀请你', '老朋友，回来看看吧');
});
