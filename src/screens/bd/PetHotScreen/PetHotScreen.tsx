import { useState } from 'react';
import { View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { PagedList } from '@/components/list/PagedList';
import { flex1 } from '@/components/theme/atoms';
import type { PetFeatureGroup } from '@/core/records/builds';
import { ws } from '@/core/scale';
import { useHotFeatureGroups } from '@/data/builds/hotLists';
import { useRouteParams } from '@/hooks/useRouteParams';

import { RankListHead } from '../rank/RankListHead';
import { ModalFeature } from './ModalFeature';
import { PetSkillRankItem } from './PetSkillRankItem';

const NOTES = [
  '1.每成功通关游戏内主要玩法一次后，玩家身上已生效的特性效果组合，才纳入数据统计',
  '2.仅排序和展示组合中前4的核心特性搭配',
  '3.前4的来源优先级为：重复触发次数多的优先；其次是输出类词条效果优先',
];

const renderGap = () => <Divider type="solid" height={ws(3)} />;

/** The most used combinations that hold a pet feature. */
export function PetHotScreen() {
  const { id, career } = useRouteParams<'petHotScreen'>();
  const groups = useHotFeatureGroups(id, career);
  // The group stays while the modal fades out.
  const [modal, setModal] = useState<{ isOpen: boolean; data?: PetFeatureGroup }>({
    isOpen: false,
  });
  return (
    <View style={flex1}>
      <HeaderBar title="使魔特性热门组合搭配推荐" />
      <RankListHead amount="使用数" notes={NOTES} />
      <PagedList
        query={groups}
        data={groups.data}
        keyExtractor={({ groupKey }) => groupKey}
        renderItem={({ item, index }) => (
          <PetSkillRankItem
            item={item}
            index={index}
            onPress={() => setModal({ isOpen: true, data: item })}
          />
        )}
        ItemSeparatorComponent={renderGap}
        pullsQuietly
        loadingText="加载中..."
      />
      <ModalFeature {...modal} onClose={() => setModal({ ...modal, isOpen: false })} />
    </View>
  );
}
