import { waitFor } from '@testing-library/react-native';

import { BDRankColumn } from '@/core/enums/buildRank';
import type { RankRow } from '@/core/records/builds';
import { SocialApi } from '@/data/social/socialApi';
import { fakeServer } from '@/testing/fakeServer';
import { makePost } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';

import { getBDRankList } from './commands';
import { formatContentInfo, readExtra } from './content';
import { defaultRankFilter, reworkRankRows, trendOf, useRankList } from './rankList';

const { BD, MIJI, PET, PET_SKILL, LGem, Skill } = BDRankColumn;
const ALL = { career: -1, level: -1, playType: -1 };

const row = (extra: unknown, score = 0, ...tags: string[]): RankRow =>
  makePost({
    extra: JSON.stringify(extra),
    config_server: { bd_rank_save_action: String(score) },
    tags,
  });
const scores = (rows: RankRow[]) => rows.map((one) => one.config_server?.bd_rank_save_action);

test.each([
  [BD, { career: 3, playType: 8 }, 10, ['TAGS-CAREER-3', 'TAGS-LV-ALL', 'TAGS-PLAYTYPE-8']],
  [LGem, { career: 3, playType: 8 }, 10, ['TAGS-CAREER-ALL', 'TAGS-LV-ALL', 'TAGS-PLAYTYPE-ALL']],
  [PET, { career: 3 }, 10, ['TAGS-CAREER-3', 'TAGS-LV-ALL', 'TAGS-PLAYTYPE-ALL']],
  [PET_SKILL, {}, 210, []],
])('%s with %j asks for %i rows', async (column, filter, limit, find_tags) => {
  const server = fakeServer({}, { [SocialApi.GetCustomRank]: { data: [{ timeline: null }] } });
  const { result } = renderAppHook(() => useRankList(column, { ...ALL, ...filter }));
  await waitFor(() => expect(result.current.data).toEqual([]));
  const rank_name = `r58_build_collocation_scheme_save_action_rank_${column}`;
  expect(server.sent(SocialApi.GetCustomRank)).toEqual([
    { cursor: 0, limit, find_tags, rank_name },
  ]);
});

test('a ranking by win rate is named after its play type', async () => {
  const server = fakeServer({}, { [SocialApi.GetCustomRank]: {} });
  await getBDRankList({ column: BD, sort: 'win_rate', playType: 6, tags: [], cursor: 0, limit: 1 });
  expect(server.sent(SocialApi.GetCustomRank)[0].rank_name).toBe(
    'r58_build_collocation_scheme_win_rate_rank_6_BDRANK-BD',
  );
});

test.each([
  [BD, { careerId: 4, godLv: 799 }, 4, -1],
  [BD, { careerId: 4, godLv: 800 }, 4, 6],
  [MIJI, { careerId: 4, godLv: 800 }, 4, -1],
  [Skill, undefined, -1, -1],
])('%s for the role %j opens on career %i, play type %i', (column, role, career, playType) => {
  expect(defaultRankFilter(column, role)).toEqual({ career, level: -1, playType });
});

test("all careers' pets are merged by weight, each kind on its own, in the order of their first rows", () => {
  const rows = [
    row({ petId: 2, petTag: 1 }, 1000),
    row({ petId: 1, petTag: 1 }, 5000, 'TAGS-CAREER-ALL', 'TAGS-CAREER-6'),
    row({ petId: 1, petTag: 2 }, 9000, 'TAGS-CAREER-8'),
    row({ petId: 1, petTag: 1 }, 3000, 'TAGS-CAREER-1'),
  ];
  expect(scores(reworkRankRows(rows, PET, ALL))).toEqual(['74.60', '2095.20', '0.00']);
  expect(scores(reworkRankRows(rows, PET, { ...ALL, career: 1 }))).toEqual(scores(rows));
});

test("all careers' features are summed and re-sorted, without the trend of one career", () => {
  const rows = [row({ id: 9 }, 60), row({ id: 7 }, 40), row(null, 1), row({ id: 7 }, 35)];
  rows[0].config_server!.rank_now_rank = '4';
  const merged = reworkRankRows(rows, PET_SKILL, ALL);
  expect(scores(merged)).toEqual([75, 60, 1]);
  expect(merged.map(trendOf)).toEqual([0, 0, 0]);
});

test('builds of mixed play types are numbered within their own', () => {
  const rows = [6, 8, 'ALL', 7, 2].map((playType) => row({}, 0, `TAGS-PLAYTYPE-${playType}`));
  const places = (playType: number) =>
    reworkRankRows(rows, BD, { ...ALL, playType }).map(({ playTypeIndex }) => playTypeIndex);
  expect(places(-1)).toEqual([0, 0, 1, 0, undefined]);
  expect(places(6).filter((place) => place !== undefined)).toEqual([]);
});

test.each([
  [0, ['副本', 'PVE']],
  [-1, ['全部玩法']],
  [6, []],
  [undefined, []],
])('a build of play type %s shows the topics %j', (playType, topics) => {
  const [build] = reworkRankRows([row({ playType, career: 3 })], BD, ALL);
  const { contentInfo, career } = readExtra(build);
  expect(formatContentInfo(contentInfo).topics).toEqual(topics);
  expect(career).toBe(3);
});

test.each([
  ['-1', '3', -8],
  ['5', '2', -3],
  ['2', '5', 3],
  ['-3', '4', 4],
  ['', '', 0],
])('from place %s to %s the trend is %i', (rank_last_rank, rank_now_rank, trend) => {
  expect(trendOf(makePost({ config_server: { rank_last_rank, rank_now_rank } }))).toBe(trend);
});
