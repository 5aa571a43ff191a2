import { useState, type ComponentType, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Accordion } from '@/components/Accordion';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ArrowUpIcon } from '@/components/icons/arrows';
import type { IconProps } from '@/components/icons/Icon';
import {
  FishAIcon,
  FishIcon,
  MapIcon,
  MonsterAIcon,
  MonsterBIcon,
  MonsterCIcon,
  MonsterIcon,
} from '@/components/icons/records';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import type { ExploreSection } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { useExplore } from '@/data/records/scores';
import { useRouteParams } from '@/hooks/useRouteParams';

import { NotLoaded } from '../shared/NotLoaded';
import { MapItem, MonsterItem } from './rows';

const GRADE_ICONS = [MonsterCIcon, MonsterBIcon, MonsterAIcon];

/** A role's maps, monsters and fish, one section open at a time. */
export function ExploreProcessScreen() {
  const { type, uid, appuid, userType, process } = useRouteParams<'exploreProcessScreen'>();
  const query = useExplore({ roleId: uid, type: userType, appuid });
  const { data } = query;
  const [openType, setOpenType] = useState(type);

  const section = (name: ExploreSection) => ({
    percent: process && (process[name] ?? 0),
    isOpen: openType === name,
    onPress: () => setOpenType(openType === name ? undefined : name),
  });

  return (
    <View style={flex1}>
      <HeaderBar title="探索收集" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <ExploreItem {...section('map')} Icon={MapIcon} title="地图探索">
          {data?.map?.map((map) => (
            <MapItem key={map.name} {...map} />
          ))}
        </ExploreItem>
        <ExploreItem {...section('monster')} Icon={MonsterIcon} title="怪物图鉴">
          {data?.monster?.map((grade, place) => (
            <MonsterItem key={grade.name} item={grade} Icon={GRADE_ICONS[place] ?? MonsterIcon} />
          ))}
        </ExploreItem>
        <ExploreItem {...section('fish')} Icon={FishIcon} title="鱼类图鉴">
          {data?.fishing?.map((kind) => (
            <MonsterItem key={kind.name} item={kind} Icon={FishAIcon} />
          ))}
        </ExploreItem>
        {data === undefined && <NotLoaded query={query} />}
      </ScrollView>
    </View>
  );
}

interface ExploreItemProps {
  Icon: ComponentType<IconProps>;
  title: string;
  /** Missing when the records tab had not loaded it. */
  percent?: number;
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

function ExploreItem({ Icon, title, percent, isOpen, onPress, children }: ExploreItemProps) {
  return (
    <Accordion
      isOpen={isOpen}
      onPress={onPress}
      headerStyles={[styles.header, isOpen && styles.openHeader]}
      headerIcon={<ArrowUpIcon size={ws(18)} color={styleConfig.text.color.$secondary} />}
      title={
        <View style={styles.title}>
          <Icon size={ws(24)} color={styleConfig.icon.$defaultColor} />
          <Text textSize="l">{title}</Text>
          {percent !== undefined && <Text.Secondary textSize="s">({percent}%)</Text.Secondary>}
        </View>
      }
    >
      <View aria-hidden={!isOpen} style={styles.rows}>
        {children}
      </View>
    </Accordion>
  );
}

const styles = StyleSheet.create({
  page: { gap: ws(12), padding: styleConfig.$appPaddingX, paddingBottom: ws(50) },
  header: {
    height: ws(48),
    paddingHorizontal: ws(14),
    borderWidth: ws(0.67),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$dark,
  },
  openHeader: { borderColor: styleConfig.text.color.$light },
  title: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  rows: { gap: ws(6), paddingTop: ws(6) },
});
