import { expect, test, type Phone } from './phone';

/** The post that the feed behind the search shows, too. */
const foundPost = ({ page }: Phone) => page.getByText(/峡谷第三层的暗门找到了/).last();

const field = ({ page }: Phone) => page.getByRole('textbox');

async function search(phone: Phone, text: string) {
  await field(phone).fill(text);
  await field(phone).press('Enter');
}

test.beforeEach(async ({ phone }) => {
  await phone.start();
  await phone.openTab('社区');
  await phone.page.getByRole('search').tap();
});

test('a new search never shows what the one before has found', async ({ phone, services }) => {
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

test('a search that failed says so and can be tried again', async ({ phone, services }) => {
  const { page } = phone;
  services.world.control.add({ target: '3/181', code: 500, times: 1 });
  await search(phone, '霜喉');
  await expect(page.getByText('加载失败')).toBeVisible();
  await page.getByRole('button', { name: '重试' }).tap();
  await expect(foundPost(phone)).toBeVisible();
});
