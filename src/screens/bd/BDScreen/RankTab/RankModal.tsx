import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { GemCard } from '@/components/EquipmentDetail/cards/GemCard';
import { MainEquipmentCard } from '@/components/EquipmentDetail/cards/MainEquipmentCard';
import { NormalGemCard } from '@/components/EquipmentDetail/cards/NormalGemCard';
import { SkillCard } from '@/components/EquipmentDetail/cards/SkillCard';
import { SubEquipmentCard } from '@/components/EquipmentDetail/cards/SubEquipmentCard';
import { SearchIcon } from '@/components/icons/marks';
import { NextPageFailed } from '@/components/list/NextPageFailed';
import { DarkModal } from '@/components/overlay/DarkModal';
import { Loading } from '@/components/status/Loading';
import { BDRankColumn } from '@/core/enums/buildRank';
import { CAREER_ALL } from '@/core/enums/career';
import type { BdRankCommonConfig } from '@/core/records/buildRanks';
import type { RankExtra, RankRow } from '@/core/records/builds';
import { ws } from '@/core/scale';
import { readExtra } from '@/data/builds/content';
import {
  featureEntry,
  legendaryEntry,
  legendGemEntry,
  normalGemEntry,
  petEntry,
  setItemEntry,
  skillEntry,
  suitsOf,
  useRankConfig,
} from '@/data/builds/rankEntries';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { PetDetail } from './PetDetail';
import { PetFeatureDetail } from './PetFeatureDetail';

const BUTTON = {
  bg: '#2e1e16',
  outerBorder: '#5d4c39',
  innerBorder: '#443224',
  textColor: '#F4B66E',
};

interface RankModalProps {
  isOpen: boolean;
  onClose: () => void;
  row?: RankRow;
  column: BDRankColumn;
  /** Whose ranking the row is from. */
  career: number;
}

/** The card of a ranked thing, and a link to the builds or combinations that use it. */
export function RankModal({ isOpen, onClose, row, column, career }: RankModalProps) {
  const navigation = useRootNavigation();
  if (!row) return null;
  const isFeature = column === BDRankColumn.PET_SKILL;

  const showHot = () => {
    const { id } = readExtra<RankExtra>(row);
    if (isFeature) {
      const chosen = career === CAREER_ALL ? undefined : career;
      navigation.navigate('petHotScreen', { column, id, career: chosen });
    } else {
      navigation.navigate('bdHotScreen', { column, id });
    }
    onClose();
  };
  return (
    <DarkModal isOpen={isOpen} onClose={onClose}>
      <View testID="rank-card">
        <Entry row={row} column={column} />
      </View>
      {column !== BDRankColumn.PET && (
        <View style={styles.action}>
          <DButton bordered={BUTTON} onPress={showHot} style={styles.button}>
            {isFeature ? '查看它的热门搭配' : '查看它的热门配装'}
          </DButton>
          <View style={styles.icon}>
            <SearchIcon size={ws(18)} color={BUTTON.textColor} />
          </View>
        </View>
      )}
    </DarkModal>
  );
}

function Entry({ row, column }: { row: RankRow; column: BDRankColumn }) {
  const { data: config, isFetching, isError, refetch } = useRankConfig();
  if (isFetching && !config) return <Loading />;
  return (
    <>
      <EntryCard row={row} column={column} config={config} />
      {isError && <NextPageFailed onRetry={refetch} />}
    </>
  );
}

interface EntryCardProps extends Pick<RankModalProps, 'column'> {
  row: RankRow;
  config?: BdRankCommonConfig;
}

function EntryCard({ row, column, config }: EntryCardProps) {
  switch (column) {
    case BDRankColumn.LInv:
      return <MainEquipmentCard from="bdRank" item={legendaryEntry(row, config)} />;
    case BDRankColumn.GInv:
      return (
        <SubEquipmentCard from="bdRank" item={setItemEntry(row, config)} suits={suitsOf(config)} />
      );
    case BDRankColumn.Skill:
      return <SkillCard item={skillEntry(row, config)} />;
    case BDRankColumn.LGem:
      return <GemCard item={legendGemEntry(row, config)} />;
    case BDRankColumn.NGem:
      return <NormalGemCard item={normalGemEntry(row, config)} />;
    case BDRankColumn.PET:
      return <PetDetail item={petEntry(row, config)} />;
    case BDRankColumn.PET_SKILL:
      return <PetFeatureDetail detail={featureEntry(row, config)} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  action: { width: ws(190), marginTop: ws(16), justifyContent: 'center' },
  button: { paddingLeft: ws(22) },
  icon: { position: 'absolute', left: ws(27), pointerEvents: 'none' },
});
