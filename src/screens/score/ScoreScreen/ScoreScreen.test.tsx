import { act, fireEvent, screen } from '@testing-library/react-native';

import { EquipmentType } from '@/core/enums/equipment';
import { queryClient } from '@/core/queries';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { useMySimpleRole } from '@/data/records/roleSheet';
import { fakeServer, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { CollectionListScreen } from '../CollectionListScreen/CollectionListScreen';
import { SkillDetailScreen } from '../SkillDetailScreen';
import { RoleSheet } from './role/RoleTab';

const worn = (inventoryPosition: number, inventoryName: string) => ({
  inventoryId: inventoryName,
  inventoryPosition,
  inventoryName,
});
const HELMET = worn(EquipmentType.Helmet, '霜冠');

function Sheet() {
  const { data, isSuccess } = useMySimpleRole();
  return isSuccess && <RoleSheet info={data} />;
}

async function renderSheet(info: unknown, details = {}) {
  const server = fakeServer({ avatar_my_simple_info: ok(info), ...details });
  renderApp(
    <RoleIdContext value={{ type: 'my', roleId: 701 }}>
      <Sheet />
    </RoleIdContext>,
  );
  await screen.findByText('我的装备');
  return server;
}

describe('the role sheet', () => {
  test.each([
    [90.04, /90\.0%.*冠绝群雄/],
    [90.06, /90\.1%.*超凡入圣/],
    [10, /10\.0%.*刚刚起步/],
    [null, /器0\.0%.*刚刚起步/],
  ])('words a share of %s as it is shown', async (inventoryRankPercent, text) => {
    await renderSheet({ inventoryRankPercent });
    expect(screen.getByText(text)).toBeTruthy();
  });

  test.each([
    ['no data', null, 13],
    [
      'null lists',
      {
        weaonPose: 1,
        inventory_list: null,
        skill_list: null,
        ziTai: null,
        tailsman: null,
        avatarattr: null,
        shiyuemoxia: { items: null },
      },
      17,
    ],
    [
      'null entries',
      { weaonPose: 1, inventory_list: [null], ziTai: [null], avatarattr: { attStr: null } },
      17,
    ],
    ['a locked second weapon', { weaonPose: -2 }, 13],
    ['an unlocked but empty one', { weaonPose: -1 }, 17],
  ])('has empty places for %s', async (_case, info, places) => {
    await renderSheet(info);
    expect(screen.getAllByLabelText(/未装备$/)).toHaveLength(places);
    expect(screen.getByText('当前暂未携带魔匣')).toBeTruthy();
  });

  test('a null in the box is an empty place', async () => {
    await renderSheet({ shiyuemoxia: { items: [null, { inventoryIcon: 'loot' }] } });
    expect(screen.getByLabelText('魔匣物品，未装备')).toBeTruthy();
  });

  test('names an empty place, and offers a retry for refused details', async () => {
    const server = await renderSheet(
      { inventory_list: [HELMET] },
      { avatar_my_inventory_detail: { code: 701 } },
    );
    fireEvent.press(screen.getByLabelText('衣服，未装备'));
    expect(screen.getByText('衣服')).toBeTruthy();
    expect(server.sent('avatar_my_inventory_detail')).toEqual([]);

    fireEvent.press(screen.getByLabelText('头'));
    const retry = await screen.findByText('重试');
    server.commands.avatar_my_inventory_detail = ok({ inventory_list: [HELMET] });
    fireEvent.press(retry);
    expect(await screen.findByText('霜冠')).toBeTruthy();
  });

  test('shows no outdated card after a refresh, and opens on the tapped item', async () => {
    const refresh = () =>
      act(async () => {
        await queryClient.refetchQueries({ queryKey: ['avatar_my_simple_info'] });
        // The cache tells the screen in a timer.
        await new Promise((resolve) => setTimeout(resolve));
      });
    const before = { inventory_list: [HELMET] };
    const server = await renderSheet(before, { avatar_my_inventory_detail: ok(before) });
    fireEvent.press(screen.getByLabelText('头'));
    await screen.findByText('霜冠');
    await refresh();
    expect(screen.getByText('霜冠')).toBeOnTheScreen();
    expect(server.sent('avatar_my_inventory_detail')).toHaveLength(1);

    const after = ok({
      // The necklace's page comes before the helmet's.
      inventory_list: [worn(EquipmentType.Necklace, '坠子'), worn(EquipmentType.Helmet, '烬盔')],
      inventoryRankPercent: 55,
    });
    Object.assign(server.commands, {
      avatar_my_simple_info: after,
      avatar_my_inventory_detail: after,
    });
    await refresh();
    await screen.findByText('55.0%');
    fireEvent.press(screen.getByLabelText('头'));
    expect(screen.queryByText('霜冠')).toBeNull();
    expect(await screen.findByText('烬盔')).toBeTruthy();
  });
});

test.each([
  [{ criRate: 0.5 }, '暴击率 50%'],
  [{ criRate: 0.2534 }, '暴击率 25.3%'],
  [{ criRate: 0.07 }, '暴击率 7.0%'],
  [{ criRate: 0.0025 }, '暴击率 0.3%'],
  [{ resonanceValue: 1234.9 }, '共鸣度 1234'],
  [undefined, '暴击率 0%'],
])('the attribute overview shows %j as %s', (roleAttr, cell) => {
  renderApp(<SkillDetailScreen />, { route: 'skillDetailScreen', params: { roleAttr } });
  expect(screen.getByLabelText(cell)).toBeTruthy();
});

test.each([
  [ok(null), '暂无更多藏品'],
  [ok({ collections: null }), '暂无更多藏品'],
  [{ code: 701 }, '出错了啦'],
  [ok({ collections: [{ name: '守夜礼装', children: null }] }), '守夜礼装'],
  [ok({ collections: [null, { name: '守夜礼装', children: [null] }] }), '守夜礼装'],
])('another player’s collection answered with %j shows %s', async (reply, text) => {
  const server = fakeServer({ avatar_other_collection_kind_detail: reply });
  const params = {
    item: { kind: 3, name: '时装', maxNum: 0 },
    type: 'other',
    uid: 9,
    appuid: 8,
    size: 'l',
  };
  renderApp(<CollectionListScreen />, { route: 'collectionListScreen', params });
  expect(await screen.findByText(text)).toBeTruthy();
  expect(screen.getByText('时装')).toBeTruthy();
  expect(server.sent('avatar_other_collection_kind_detail')).toEqual([
    { uid: 9, appuid: 8, kind: 3 },
  ]);
});
