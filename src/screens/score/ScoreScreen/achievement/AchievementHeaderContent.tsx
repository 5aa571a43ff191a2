import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { achievementImages } from '@/assets/achievementImages';
import { DHeading } from '@/components/decor/DHeading';
import { DFastImage } from '@/components/DFastImage';
import { ArrowRightIcon } from '@/components/icons/arrows';
import { MapIcon } from '@/components/icons/records';
import { CardStatus, statusOf } from '@/components/status/CardStatus';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { clear3And4RedDot, use3And4Entry, useSimpleExplore } from '@/data/records/scores';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

import { GemNumItem, pictureTile } from '../../shared/GemNumItem';

const REPORTS = [
  { period: 'day', name: '数据日报', screen: 'dayReportOverviewScreen' },
  { period: 'week', name: '数据周报', screen: 'weekReportOverviewScreen' },
] as const;

const EXPLORATION = [
  { key: 'map', name: '地图探索' },
  { key: 'monster', name: '怪物图鉴' },
  { key: 'fish', name: '鱼类图鉴' },
] as const;

type ExploreKind = (typeof EXPLORATION)[number];

/** The tiles above the records. In a share picture they take no touches. */
export function AchievementHeaderContent({ shareView }: { shareView?: boolean }) {
  const { type, roleId } = useContext(RoleIdContext);
  return (
    <View style={[styles.block, shareView && styles.inert]}>
      {type === 'my' && !!roleId && <Reports uid={roleId} />}
      <Exploration shareView={shareView} />
    </View>
  );
}

function Reports({ uid }: { uid: number }) {
  const linkTo = useLinkToScreen();
  const entry = use3And4Entry();
  const hasNewGear = !!entry.data?.reddot;

  const openTopGear = () => {
    linkTo({ screen: 'weekReportScreen', params: { uid, type: 'my', gemType: 'equipment' } });
    if (hasNewGear) clear3And4RedDot(uid);
    void userActionReport({ op_type: 'scoreDiaoluo', params: { target: 'equipment' } });
  };

  return (
    <>
      <View style={styles.tiles}>
        {REPORTS.map(({ period, name, screen }) => (
          <Touchable
            key={period}
            accessibilityLabel={name}
            onPress={() => linkTo({ screen, params: { uid, type: 'my' } })}
            style={pictureTile}
          >
            <DFastImage
              source={achievementImages[`achievement/records/${period}-bg`].source}
              resizeMode="cover"
              style={StyleSheet.absoluteFill}
            />
            <DFastImage
              source={achievementImages[`achievement/records/${period}-title`].source}
              resizeMode="contain"
              style={StyleSheet.absoluteFill}
            />
          </Touchable>
        ))}
      </View>
      <DHeading mt={ws(4)}>极品装备统计</DHeading>
      <View style={styles.tiles}>
        <GemNumItem
          title="3+4传奇装备"
          bgSource={achievementImages['achievement/records/top-gear'].source}
          badge={hasNewGear ? '新增装备' : undefined}
          onPress={openTopGear}
        />
      </View>
    </>
  );
}

function Exploration({ shareView }: { shareView?: boolean }) {
  const { roleId, type, appuid = 0 } = useContext(RoleIdContext);
  const linkTo = useLinkToScreen();
  const query = useSimpleExplore();
  const { data } = query;
  // Unknown until a reply has come: zeros would pass for the role's progress.
  const process =
    data === undefined
      ? undefined
      : {
          map: data?.map?.progress ?? 0,
          monster: data?.monster?.progress ?? 0,
          fish: data?.fishing?.progress ?? 0,
        };

  const open = (kind?: ExploreKind) => {
    linkTo({
      screen: 'exploreProcessScreen',
      params: { type: kind?.key, uid: roleId!, appuid, userType: type, process },
    });
    void userActionReport({ op_type: 'scoreDiscoveryList', params: { tabName: kind?.key ?? '' } });
    void userActionReport(
      kind
        ? { op_type: 'scoreDiscoveryList', params: { tabName: kind.name } }
        : { op_type: 'scoreAchievementMore' },
    );
  };

  return (
    <>
      <View style={[styles.spread, type === 'my' && styles.laterSection]}>
        <DHeading>探索收集</DHeading>
        {!shareView && (
          <Touchable hitSlop={ws(10)} onPress={() => open()} style={styles.spread}>
            <Text.Label textSize="s">更多</Text.Label>
            <ArrowRightIcon size={ws(12)} color={styleConfig.text.color.$label} />
          </Touchable>
        )}
      </View>
      <View style={styles.spread}>
        {EXPLORATION.map((kind) => (
          <Touchable key={kind.key} onPress={() => open(kind)} style={styles.exploreTile}>
            <DFastImage
              source={achievementImages[`achievement/records/${kind.key}`].source}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
            <View>
              <MapIcon size={ws(31)} color={styleConfig.icon.$defaultColor} />
            </View>
            <Text textSize="s">{kind.name}</Text>
            <Text.Secondary size={13}>{process ? `${process[kind.key]}%` : '-'}</Text.Secondary>
          </Touchable>
        ))}
      </View>
      {query.isLoadingError && <CardStatus {...statusOf(query)} />}
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: ws(10), paddingHorizontal: styleConfig.$appPaddingX, paddingVertical: ws(14) },
  inert: { pointerEvents: 'none' },
  tiles: { flexDirection: 'row', gap: ws(8) },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  laterSection: { marginTop: ws(4) },
  exploreTile: {
    width: '32%',
    height: ws(85),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$thinColor,
  },
});
