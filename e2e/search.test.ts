import { expect, test, type Phone } from './phone';

/** The post that the feed behind the search shows, too. */
const foundPost = ({ page }: Phone) => page.getByText(/峡谷第三层的暗门找到了/).last();

const field = ({ page }: Phone) => page.getByRole('textbox');

async function search(phone: Phone, text: string) {
  await field(phone).fill(text);
  await field(phone).press('Enter');
}

test.describe('the community search', () => {
  test.beforeEach(async ({ phone }) => {
    await phone.start();
    await phone.openTab('社区');
    await phone.page.getByRole('search').tap();
  });

  test('a new search never shows the previous results', async ({ phone, services }) => {
    const { page } = phone;
    const found = foundPost(phone);
    await expect(page.getByText('暂无搜索记录')).toBeVisible();
    await search(phone, '霜喉');
    await expect(found).toBeVisible();

    services.world.control.add({ target: '3/181', delay: 1500, times: 1 });
    await search(phone, '查无此物');
    await expect(page.getByText('数据装载中')).toBeVisible();
    await expect(found).toBeHidden();
    await expect(page.getByText(/未找到相关内容/)).toBeVisible();

    await field(phone).fill('');
    await page.getByRole('button', { name: '霜喉' }).tap();
    await expect(found).toBeVisible();
    await page.getByRole('button', { name: '更多话题' }).tap();
    await expect(page.getByText('没有更多数据了')).toBeVisible();
  });

  test('a failed search shows an error and can be retried', async ({ phone, services }) => {
    const { page } = phone;
    services.world.control.add({ target: '3/181', code: 500, times: 1 });
    await search(phone, '霜喉');
    await expect(page.getByText('加载失败')).toBeVisible();
    await page.getByRole('button', { name: '重试' }).tap();
    await expect(foundPost(phone)).toBeVisible();
  });
});

/** Opens these searches directly by route. */
async function open({ page }: Phone, screen: string) {
  await expect(page.getByTestId('post').first()).toBeVisible();
  await page.evaluate(`appNavigation.navigate('${screen}')`);
}

test('the global search finds every kind, and keeps its tab for the next text', async ({
  phone,
}) => {
  const { page } = phone;
  const tab = (name: string) => page.getByRole('tab', { name });
  await phone.startAs(0, '/news');
  await open(phone, 'globalSearchScreen');
  await search(phone, '霜喉');
  await expect(page.getByRole('heading', { name: '综合动态' })).toBeVisible();

  for (const [name, found] of [
    ['资讯', '霜喉峡谷全层攻略'],
    ['配装', '三百零一次的经验'],
    ['话题', '讨论度'],
  ]) {
    await tab(name).tap();
    await expect(page.getByText(found).last()).toBeInViewport();
  }
  await tab('综合').tap();
  await page.getByRole('button', { name: '更多用户' }).tap();
  await expect(page.getByText('三百次霜喉').last()).toBeInViewport();

  await search(phone, '查无此人');
  await expect(tab('用户')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(/未找到相关内容/)).toBeInViewport();
});

test('a build that was found is liked in place, and its sheet names it', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0, '/news');
  await open(phone, 'bdSearchScreen');
  await search(phone, '三百零一次');
  await expect(page.getByText('三百零一次的经验')).toBeVisible();
  const like = page.getByRole('button', { name: '点赞' }).last();
  const before = Number(await like.innerText());
  await like.tap();
  await expect(like).toHaveText(String(before + 1));
  await page.getByRole('button', { name: '更多' }).last().tap();
  await expect(page.getByText('霜喉第一冤种:三百零一次的经验')).toBeVisible();
});
