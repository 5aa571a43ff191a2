import { useState } from 'react';
import { View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { DTabSelect } from '@/components/TabView/DTabSelect';
import { flex1 } from '@/components/theme/atoms';
import { BDRankColumn, Tabs } from '@/core/enums/buildRank';
import type { RankRow } from '@/core/records/builds';
import { userActionReport } from '@/core/report';
import { useRankConfig } from '@/data/builds/rankEntries';
import { defaultRankFilter, useRankList, type RankFilter } from '@/data/builds/rankList';
import { getNextUpdateTime } from '@/data/builds/rankTexts';
import { useCurrentRole } from '@/hooks/useCurrentRole';

import { renderDivider } from '../../BuildList';
import { RankListHead } from '../../rank/RankListHead';
import { RankFilterBar } from './RankFilterBar';
import { RankItem } from './RankItem';
import { RankModal } from './RankModal';

const { BD, MIJI, PET, PET_SKILL } = BDRankColumn;

const TAB_NAMES = Tabs.map(({ name }) => name);

const NOTES: Partial<Record<BDRankColumn, string[]>> = {
  [PET]: [
    '1.仅在玩家拥有≥2只使魔的情况下，成功通关游戏内主要玩法后才纳入数据统计',
    '2.其中“出战率”的定义为被玩家选中放在使魔出战位的比例',
  ],
  [PET_SKILL]: [
    '每成功通关游戏内主要玩法一次后，使魔战备区已“出战”和“备战”的使魔，给玩家附加已生效的特性效果，才纳入数据统计',
  ],
};

/** The rankings of builds and of what they are made of, one column at a time. */
export function RankTab() {
  const [tabIndex, setTabIndex] = useState(0);
  const [nextUpdate] = useState(getNextUpdateTime);
  const currentRole = useCurrentRole('bdCreate');
  const tab = Tabs[tabIndex];
  // Ahead of the first card.
  useRankConfig();

  return (
    <View style={flex1}>
      <DTabSelect
        tabs={TAB_NAMES}
        value={tabIndex}
        onChangeTab={(index) => {
          setTabIndex(index);
          void userActionReport({ op_type: 'rankTab', params: { tabName: TAB_NAMES[index] } });
        }}
      />
      {/* Another column or role remounts, with its own default filter. */}
      <Ranking
        key={`${tab.id} ${currentRole?.uid}`}
        tab={tab}
        defaultFilter={defaultRankFilter(tab.id, currentRole)}
        emptyText={`上周期数据已重置，新统计周期的数据正在更新中，${nextUpdate}后刷新`}
      />
    </View>
  );
}

interface RankingProps {
  tab: (typeof Tabs)[number];
  defaultFilter: RankFilter;
  emptyText: string;
}

function Ranking({ tab: { id: column, name }, defaultFilter, emptyText }: RankingProps) {
  const [filter, setFilter] = useState(defaultFilter);
  const ranking = useRankList(column, filter);
  // The row stays while the modal fades out.
  const [modal, setModal] = useState<{ isOpen: boolean; row?: RankRow }>({ isOpen: false });
  const titles =
    column === BD || column === MIJI ? {} : { name, amount: column === PET ? '出战率' : '使用数' };

  return (
    <>
      <RankFilterBar column={column} filter={filter} onChange={setFilter} />
      <RankListHead {...titles} notes={NOTES[column]} />
      <PagedList
        key={`${filter.career} ${filter.playType}`}
        query={ranking}
        data={ranking.data}
        keyExtractor={({ message_id }, index) => `${message_id}-${index}`}
        renderItem={({ item, index }) => (
          <RankItem
            item={item}
            index={index}
            column={column}
            onIconPress={() => setModal({ isOpen: true, row: item })}
          />
        )}
        ItemSeparatorComponent={column === BD ? renderDivider : undefined}
        pullsQuietly
        loadingText="加载中..."
        emptyText={emptyText}
      />
      <RankModal
        {...modal}
        column={column}
        career={filter.career}
        onClose={() => setModal({ ...modal, isOpen: false })}
      />
    </>
  );
}
