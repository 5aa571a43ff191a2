import { MEDIA_TYPE } from '../src/core/enums/content';
import { fingersOn } from './fingers';
import { expect, test } from './phone';

test('a picture is zoomed, the next one shown, and the viewer closed by a pull down', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const post = [...services.world.posts.values()].find(
    ({ category, media_type, media_url }) =>
      category === 'community' && media_type === MEDIA_TYPE.PICTURE && media_url.length > 2,
  )!;
  const [first, second] = post.media_url.map(({ url }) => page.locator(`img[src="${url}"]`));
  const widthOf = async (picture: typeof first) => (await picture.boundingBox())?.width;
  await phone.start(`/community/detail/${post.message_id}`);
  await page.getByLabel('查看图片').first().tap();
  await expect.poll(() => widthOf(first)).toBe(375);

  const fingers = await fingersOn(page);
  await fingers.slide(
    [
      [150, 450],
      [220, 450],
    ],
    [
      [40, 450],
      [330, 450],
    ],
  );
  await expect.poll(() => widthOf(first)).toBeGreaterThan(700);
  // Sent together: on a busy machine two taps in turn are too far apart for a double tap.
  await Promise.all([page.touchscreen.tap(180, 450), page.touchscreen.tap(180, 450)]);
  await expect.poll(() => widthOf(first)).toBe(375);

  await fingers.slide([[320, 450]], [[60, 450]]);
  await expect(page.getByText(`2/${post.media_url.length}`)).toBeVisible();
  await expect(second).toBeInViewport();
  await fingers.slide([[180, 400]], [[180, 650]]);
  await expect(page.getByRole('button', { name: '请输入评论' })).toBeVisible();
  await expect(second).toHaveCount(0);
});

test('a tall picture that was refused shows a notice, and a tap closes the viewer', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const post = [...services.world.posts.values()].find(
    ({ category, media_type }) => category === 'community' && media_type === MEDIA_TYPE.PICTURE,
  )!;
  const [picture] = post.media_url;
  picture.url = `${services.url}/img/scene/refused.jpg`;
  Object.assign(picture.extra!, { w: 750, h: 6000 });
  await phone.start(`/community/detail/${post.message_id}`);
  await page.getByLabel('查看图片').first().tap();
  const title = page.getByText(`1/${post.media_url.length}`);
  await expect(title).toBeVisible();
  await expect(page.locator('img[src*="errorImage/fail"]:visible')).toBeInViewport();
  await page.touchscreen.tap(180, 450);
  await expect(title).toHaveCount(0);
});

test('a swipe turns the banners and opens none', async ({ phone }) => {
  const { page } = phone;
  // This turns autoplay off.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await phone.start('/news');
  const banner = (place: number) => page.getByRole('link', { name: `横幅 ${place}/` });
  await expect(banner(1)).toBeInViewport();

  const fingers = await fingersOn(page);
  await fingers.slide([[320, 160]], [[60, 160]]);
  await expect(banner(2)).toBeInViewport();
  // The next swipe would catch a banner that still turns.
  await expect(banner(1)).not.toBeInViewport();
  await fingers.slide([[60, 160]], [[320, 160]]);
  await expect(banner(1)).toBeInViewport();
  await expect(banner(2)).not.toBeInViewport();
});

test('a shared picture needs its app, a saved one the album', async ({ phone, services }) => {
  const { page } = phone;
  const post = [...services.world.posts.values()].find(
    ({ category, media_type }) => category === 'community' && media_type === MEDIA_TYPE.PICTURE,
  )!;
  await phone.start(`/community/detail/${post.message_id}`);
  await page.getByLabel('查看图片').first().tap();
  await page.getByRole('button', { name: '分享' }).tap();
  await page.evaluate('tavkitRecord.installed.QQ = false');
  await page.getByText('QQ 好友').tap();
  await expect(page.getByText('你还没有安装QQ')).toBeVisible();
  await page.getByText('微信好友').tap();
  await expect.poll(() => page.evaluate('tavkitRecord.shares.length')).toBe(1);

  const saving = page.waitForEvent('download');
  await page.getByText('保存本地').tap();
  await saving;
  await expect(page.getByText('图片已保存！')).toBeVisible();
});

test('a video pauses while another screen covers it', async ({ phone, services }) => {
  const { page } = phone;
  const post = [...services.world.posts.values()].find(
    ({ media_type }) => media_type === MEDIA_TYPE.VIDEO,
  )!;
  await phone.start(`/community/detail/${post.message_id}`);
  const isPaused = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.paused);
  await expect.poll(isPaused).toBe(false);
  await page.evaluate("appNavigation.navigate('settingScreen')");
  await expect.poll(isPaused).toBe(true);
  await page.evaluate('appNavigation.goBack()');
  await expect.poll(isPaused).toBe(false);
});
