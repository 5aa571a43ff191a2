import { StyleSheet, View } from 'react-native';

import { battleImages } from '@/assets/battleImages';
import { DFastImage } from '@/components/DFastImage';
import { PickerTrigger } from '@/components/form/PickerTrigger';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ArrowUpIcon } from '@/components/icons/arrows';
import { PagedList } from '@/components/list/PagedList';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { BOSS_MAP_URL } from '@/core/settings';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { useDevilChallenge, useDevilLevels } from '@/data/records/scores';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getDevilLevelId,
  getDevilLevelModalOpen,
  setDevilLevelModalOpen,
} from '@/store/slices/score';

import { DevilItem } from '../shared/DevilItem';
import { RankButton } from '../shared/RankButton';
import { HellLevelModal } from './HellLevelModal';

/** Every boss of one difficulty, with the role's first clear of it. */
export function DevilChallengeScreen() {
  const role = useRouteParams<'devilChallengeScreen'>();
  const levels = useDevilLevels(role);
  const chosenId = useAppSelector(getDevilLevelId);
  // Until this role's levels are there, the store holds those of the role before.
  const level = levels.data?.levels?.find((one) => one.level === chosenId);
  const records = useDevilChallenge(role, level?.level);

  return (
    <View style={styles.page}>
      <HeaderBar title="挑战魔神首通记录" />
      <PagedList
        canPull={false}
        showsEnd={false}
        showsVerticalScrollIndicator={false}
        query={level ? records : levels}
        data={records.data?.bosses ?? []}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <DevilItem item={item} />
          </View>
        )}
        ListHeaderComponent={
          <RoleIdContext value={role}>
            <LevelHeader levelName={level?.name} />
          </RoleIdContext>
        }
        ItemSeparatorComponent={Chevron}
        empty={<View />}
        contentContainerStyle={styles.list}
      />
      <HellLevelModal />
    </View>
  );
}

function LevelHeader({ levelName }: { levelName?: string }) {
  const dispatch = useAppDispatch();
  const isPicking = useAppSelector(getDevilLevelModalOpen);
  return (
    <View style={styles.header}>
      <DFastImage source={{ uri: BOSS_MAP_URL }} resizeMode="cover" style={styles.map} />
      <DFastImage source={battleImages['achievement/battle/boss-emblem'].source} size={ws(36)} />
      <PickerTrigger
        label={levelName ?? '-'}
        isOpen={isPicking}
        textProps={{ textSize: 'xl' }}
        onPress={() => levelName && dispatch(setDevilLevelModalOpen(true))}
      />
      <View style={styles.boardButton}>
        <RankButton rankType="devil" />
      </View>
    </View>
  );
}

const Chevron = () => (
  <View style={styles.chevron}>
    <ArrowUpIcon size={ws(16)} color={styleConfig.text.color.$inactive} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: styleConfig.background.$picture },
  list: { paddingBottom: ws(50) },
  card: { paddingHorizontal: styleConfig.$appPaddingX },
  header: {
    height: ws(52),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(8),
    marginBottom: ws(12),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  map: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.25 },
  boardButton: { marginLeft: 'auto' },
  chevron: { alignSelf: 'center', marginVertical: ws(3), transform: [{ rotate: '180deg' }] },
});
