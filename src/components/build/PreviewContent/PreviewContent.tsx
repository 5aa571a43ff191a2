import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { equipmentImages } from '@/assets/equipmentImages';
import { DFastImage } from '@/components/DFastImage';
import { BaseEquipmentDetail } from '@/components/EquipmentDetail/BaseEquipmentDetail';
import { DetailFailed } from '@/components/EquipmentDetail/DetailFailed';
import { styleConfig } from '@/components/theme/styleConfig';
import type { BuildInfo } from '@/core/records/equipment';
import { ws } from '@/core/scale';
import { useBuildDetail } from '@/data/builds/detailQueries';

import { getDetailPages, getTiles, hasTwoWeaponSets, type PageType } from './buildLists';
import { RoleRow } from './RoleRow';
import { AmuletSection, Equipments, Gems, LegendaryEquipment } from './sections';
import { Skills } from './Skills';

interface PreviewContentProps {
  buildInfo: BuildInfo;
  buildId?: string;
  /** The post that shares the build. */
  messageId?: string;
  /** Rendered into a picture: nothing opens. */
  shareView?: boolean;
  /** A ranked build belongs to no role: it has no role row, gems or talisman. */
  isBdRank?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The card of a build. The details of its items are fetched at the first tap on one. */
export function PreviewContent({
  buildInfo,
  buildId,
  messageId,
  shareView,
  isBdRank,
  style,
}: PreviewContentProps) {
  const [opened, setOpened] = useState<{ type: PageType; index: number }>();
  const detail = useBuildDetail({ buildid: buildId, messageId });

  const isDouble = hasTwoWeaponSets(buildInfo.avatar);
  const tiles = getTiles(buildInfo.inventory_list, isDouble);
  const open = shareView
    ? undefined
    : (type: PageType, index: number) => {
        detail.request();
        setOpened({ type, index });
      };

  return (
    <View testID="build-card" style={[styles.card, style]}>
      {!isBdRank && <RoleRow avatar={buildInfo.avatar} />}
      <View>
        <DFastImage
          source={equipmentImages['bd/peizhuang-beijingtu'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.sections}>
          <Skills buildId={buildId} skills={buildInfo.skill_list} shareView={shareView} />
          <LegendaryEquipment list={tiles.main} onPress={open} />
          <Equipments list={tiles.sub} suits={buildInfo.suits} onPress={open} />
          {!isBdRank && <Gems list={tiles.gem} onPress={open} />}
          {!isBdRank && <AmuletSection amulet={buildInfo.tailsman} onPress={open} />}
        </View>
      </View>
      {!shareView && (
        <BaseEquipmentDetail
          isOpen={!!opened}
          isLoading={detail.isLoading}
          type={opened?.type ?? 'main'}
          defaultIndex={opened?.index}
          inventorys={opened && getDetailPages(detail.data, isDouble)[opened.type]}
          suits={detail.data?.suits}
          footerNode={detail.isError && <DetailFailed onRetry={detail.request} />}
          onClose={() => setOpened(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: ws(4), paddingHorizontal: styleConfig.$appPaddingX },
  sections: { paddingHorizontal: ws(14), paddingBottom: ws(20) },
});
