import { findBuild } from '../services/world/game/builds';
import { inventoryDetail } from '../services/world/game/sheets';
import { fingersOn } from './fingers';
import { expect, test } from './phone';

test.use({ env: 'test' });

test("a build's cards open on the tapped item, follow a swipe and hold the score popover", async ({
  phone,
}) => {
  const { page } = phone;
  const { world } = phone.services;
  const items = inventoryDetail(world, findBuild(world, 'b58015')!).inventory_list!;
  const cardAt = (position: number) =>
    page.getByRole('heading', {
      name: items.find((item) => item.inventoryPosition === position)!.inventoryName,
    });
  const [chest, shoulders, legs] = [cardAt(5), cardAt(2), cardAt(13)];
  const isCentred = async () => {
    const box = await legs.boundingBox();
    return Math.abs(box!.x + box!.width / 2 - 375 / 2) < 1;
  };

  await phone.start('/?gallery=BuildCard');
  await page.getByRole('button', { name: '肩膀', exact: true }).first().tap();
  await expect(shoulders).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('已装备', { exact: true })).toHaveCount(3);

  // A drag up scrolls the card and leaves the page; one to the side turns it, also from the scrolling part.
  const fingers = await fingersOn(page);
  const requirement = page.getByText(/^等级限制/).nth(1);
  const topOf = async () => (await requirement.boundingBox())!.y;
  const before = await topOf();
  await fingers.slide([[190, 530]], [[175, 400]]);
  await expect.poll(topOf).toBeLessThan(before - 50);
  await expect(shoulders).toBeVisible();
  await fingers.slide([[260, 480]], [[90, 480]]);
  await expect.poll(isCentred).toBe(true);
  await expect(chest).toHaveCount(0);

  const score = page.getByRole('dialog', { name: '评分详情' });
  await page.getByRole('button', { name: '查看评分详情' }).tap();
  await expect(score).toBeInViewport({ ratio: 1 });
  await page.touchscreen.tap(187, 80);
  await expect(score).toHaveCount(0);
  await expect(legs).toBeVisible();
  // On the same spot it could pass for the second tap of a double tap.
  await page.touchscreen.tap(60, 80);
  await expect(legs).toHaveCount(0);
});
