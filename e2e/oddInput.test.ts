import sharp from 'sharp';

import { uploadedFile } from '../services/media/uploads';
import { expect, test } from './phone';

test('ten photos become nine with a notice, and lose their position but not their orientation', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const buffer = await sharp({ create: { width: 8, height: 4, channels: 3, background: 'red' } })
    .withExif({ IFD0: { Artist: 'at home' }, IFD3: { GPSLatitudeRef: 'N' } })
    .withMetadata({ orientation: 6 })
    .jpeg()
    .toBuffer();
  await phone.startAs(0, '/community/create');
  await page.getByPlaceholder('分享此刻的想法...').fill('十张照片只发九张');
  await page.getByRole('button', { name: '添加图片' }).tap();
  const choosing = page.waitForEvent('filechooser');
  await page.getByText('从手机相册选择').tap();
  const files = [...'0123456789'].map((n) => ({
    name: `${n}.jpg`,
    mimeType: 'image/jpeg',
    buffer,
  }));
  await (await choosing).setFiles(files);
  await expect(page.getByText('最多只能选取9张照片')).toBeVisible();
  await expect(page.getByLabel(/\.jpg$/)).toHaveCount(9);
  await expect(page.getByLabel('上传中')).toHaveCount(0);

  // The service takes the post, but answers too late.
  const copies = () =>
    [...services.world.posts.values()].filter(({ content }) => content === '十张照片只发九张');
  services.world.control.add({ target: '3/7', delay: 3400, times: 1 });
  await phone.publish();
  await expect(page.getByText('动态发布失败')).toBeVisible();
  await expect.poll(copies).toHaveLength(1);
  await phone.publish();
  await expect(page.getByText('动态发布成功')).toBeVisible();
  expect(copies()).toHaveLength(1);

  const { data } = uploadedFile(copies()[0].media_url[0].url.split('/').at(-1)!)!;
  expect([buffer.includes('at home'), data.includes('at home')]).toEqual([true, false]);
  expect((await sharp(data).metadata()).orientation).toBe(6);
});

test('a video whose cover is no text plays without one', async ({ phone, services }) => {
  const post = [...services.world.posts.values()].find(
    ({ category, media_url }) => category === 'community' && media_url[0]?.extra?.videoCover,
  )!;
  Object.assign(post.media_url[0].extra!, { videoCover: { url: 1 } });
  await phone.start(`/community/detail/${post.message_id}`);
  await expect(phone.page.locator('video')).toBeAttached();
  await expect(phone.page.getByText('抱歉，出错啦')).toHaveCount(0);
});

test('a first-party address that redirects shows the third-party page; one that is down shows the error', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  let isDown = true;
  await page.route('**/pages/moved', (route) =>
    isDown
      ? route.abort()
      : route.fulfill({ status: 302, headers: { location: services.foreignUrl } }),
  );
  await phone.startAs(0, `/webview?url=${encodeURIComponent(`${services.url}/pages/moved`)}`);
  await expect(page.getByText(/页面加载失败/)).toBeVisible();
  isDown = false;
  await page.getByRole('button', { name: /重试|重新加载/ }).tap();
  const frame = page.frameLocator('iframe[title="网页"]');
  // A tap lands only once the loading cover has gone.
  await frame.getByText('应用提供的信息').tap();
  await expect(frame.locator('#told')).toHaveText('应用还没有提供登录信息');
});
