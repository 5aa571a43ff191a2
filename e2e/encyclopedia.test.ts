import { fingersOn } from './fingers';
import { text } from './locators';
import { expect, test, type Phone } from './phone';

const NO_MATCH = '没有找到相关信息，请尝试其他筛选条件';

const button = ({ page }: Phone, name: string | RegExp) => page.getByRole('button', { name });
const tab = ({ page }: Phone, name: string) => page.getByRole('tab', { name, exact: true });
const expectTab = (phone: Phone, name: string) =>
  expect(tab(phone, name)).toHaveAttribute('aria-selected', 'true');

async function openEncyclopedia(phone: Phone) {
  await phone.start();
  await phone.openTab('福利');
  await button(phone, '前往装备百科').tap();
}

const openRow = (phone: Phone, name: string) =>
  phone.page.getByRole('button', { name, exact: true }).tap();

async function pick(phone: Phone, picker: string, name: string) {
  await button(phone, picker).tap();
  const option = phone.page.getByRole('menuitem', { name });
  await option.tap();
  await expect(option).toHaveCount(0);
}

/** Checks what the open modal shows, then taps its backdrop. */
async function closeModal({ page }: Phone, words: string) {
  const modal = page.locator('[aria-modal=true]');
  await expect(modal).toContainText(words);
  await page.touchscreen.tap(20, 400);
  // It blocks touches until it has faded out.
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
}

async function search({ page }: Phone, words: string) {
  const field = page.getByPlaceholder('请输入关键字搜索');
  await field.fill(words);
  await field.press('Enter');
}

test('each row opens its tab; pickers filter, cards open, and swipes cross both pagers', async ({
  phone,
  page,
}) => {
  await openEncyclopedia(phone);
  for (const name of ['套装', '属性词条', '传奇宝石']) {
    await openRow(phone, name);
    await expectTab(phone, name);
    await phone.goBack();
  }
  await openRow(phone, '传奇装备');
  await pick(phone, '全部职业', 'Mirendel');
  await pick(phone, '全部部位', '主手');
  const items = button(phone, /传奇属性/);
  await expect(items).toHaveText([/^长明/, /^霜月/]);
  await items.first().tap();
  await closeModal(phone, '职业要求：Mirendel');

  await tab(phone, '套装').tap();
  await button(phone, '逐风护手').tap();
  await closeModal(phone, '2件：移动速度提高15%。');

  const finger = await fingersOn(page);
  const swipeTo = async (name: string, words: string) => {
    await finger.slide([[330, 400]], [[40, 400]]);
    await expectTab(phone, name);
    await expect(text(phone, words).first()).toBeInViewport({ ratio: 1 });
    // Waits until the page has come to rest.
    await text(phone, words).first().tap({ trial: true });
  };
  await swipeTo('属性词条', '惩击');
  await swipeTo('套装属性', '【霜喉守望】');
  await text(phone, '【霜喉守望】').tap();
  await closeModal(phone, '霜喉臂环');
  await swipeTo('灾厄属性', '【焚身】');
  await expectTab(phone, '属性词条');
  await swipeTo('传奇宝石', '全部星级');

  await pick(phone, '全部星级', '5星');
  await expect(button(phone, /\d\/\d星/)).toHaveCount(5);
  await button(phone, '烬月之泪').tap();
  await closeModal(phone, '镶孔类型：传奇');

  await tab(phone, '传奇装备').tap();
  await expect(items).toHaveText([/^长明/, /^霜月/]);
  await button(phone, '数据反馈').tap();
  await expect(page.getByRole('textbox')).toBeVisible();
});

test('each search finds without asking the server again, and keeps its own history over a restart', async ({
  phone,
  services,
}) => {
  const forms = [
    { name: '传奇装备', words: '誓盔', found: '白塔誓盔', empty: NO_MATCH },
    {
      name: '套装',
      words: '荒骨长靴',
      found: '白骨荒原的誓言',
      empty: '换个关键词试试？未找到相关内容',
    },
    { name: '属性词条', words: '寻宝', found: /^寻宝几率提高/, empty: NO_MATCH },
    { name: '传奇宝石', words: '之泪', found: '烬月之泪', empty: NO_MATCH },
  ];
  const openSearch = async (name: string) => {
    await openRow(phone, name);
    await button(phone, '搜索').tap();
  };

  await openEncyclopedia(phone);
  for (const { name, words, found, empty } of forms) {
    await openSearch(name);
    await expect(text(phone, '暂无搜索记录')).toBeVisible();
    await search(phone, words);
    await expect(text(phone, found)).toBeInViewport();
    await search(phone, '无此物');
    await expect(text(phone, empty)).toBeVisible();
    await phone.goBack();
    await phone.goBack();
  }
  const commands = services.world.control.journal('command');
  expect(commands.filter(({ name }) => name === 'get_equipment_config')).toHaveLength(1);

  await openEncyclopedia(phone);
  for (const { name, words, found } of forms) {
    await openSearch(name);
    await button(phone, words).tap();
    await expect(text(phone, found)).toBeInViewport();
    await phone.goBack();
    await phone.goBack();
  }
});

test('a failed table is retried; of 1,000 items only a screenful is rendered', async ({
  phone,
  services,
}) => {
  const list = Array.from({ length: 1000 }, (_, id) => ({
    id,
    name: `遗物${id}`,
    career: id < 500 ? 1 : 4,
    pos: 1,
    attrs: ['伤害提高@#1005%#E'],
  }));
  const { control } = services.world;
  control.add({ target: 'get_equipment_config', mode: 'drop' });
  await openEncyclopedia(phone);
  await openRow(phone, '传奇装备');
  await expect(text(phone, '加载失败')).toBeVisible();

  control.add({ target: 'get_equipment_config', code: 200, data: { list }, delay: 500 });
  await button(phone, '重试').tap();
  await expect(text(phone, '加载中')).toBeVisible();
  await expect(text(phone, '遗物0')).toBeVisible();
  await phone.page.mouse.move(187, 500);
  await phone.page.mouse.wheel(0, 3000);
  await expect(text(phone, '遗物0')).toHaveCount(0);

  await pick(phone, '全部职业', 'Mirendel');
  await expect(text(phone, '遗物500')).toBeInViewport();
  expect(await text(phone, /^遗物/).count()).toBeLessThan(30);

  // The last career is below the end of the sheet's list.
  await pick(phone, 'Mirendel', 'Solune');
  await button(phone, /Solune/).tap();
  await expect(phone.page.getByRole('menuitem', { name: 'Solune' })).toBeInViewport({ ratio: 0.9 });
});
