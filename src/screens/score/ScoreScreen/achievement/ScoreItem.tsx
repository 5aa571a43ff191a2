import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { achievementImages } from '@/assets/achievementImages';
import { DFastImage } from '@/components/DFastImage';
import { ArrowRightIcon } from '@/components/icons/arrows';
import { MoreDotIcon } from '@/components/icons/marks';
import { MultiUserIcon, UserIcon } from '@/components/icons/menu';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { secondFormat, timeAgo } from '@/core/format/time';
import type { CopyRecord } from '@/core/records/scores';
import { ws } from '@/core/scale';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { gamemodeLabel } from '@/data/records/runs';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';
import { useAppDispatch } from '@/store/hooks';
import { showCopyRewordInfo } from '@/store/slices/score';

import { DropTile } from './DropTile';

const SHOWN_DROPS = 3;
const FACT_COLOR = '#776B59';
const TILE = ws(22);
const ARROW = ws(12);
const GAP = ws(6);

/** One run: of a dungeon with `isCopy`, else against a boss. */
export function ScoreItem({ item, isCopy }: { item: CopyRecord; isCopy: boolean }) {
  const { roleId } = useContext(RoleIdContext);
  const linkTo = useLinkToScreen();
  const dispatch = useAppDispatch();
  const drops = item.drop_inventory_list ?? [];
  const hasMore = drops.length > SHOWN_DROPS;
  return (
    <View testID="run">
      <Touchable
        onPress={() =>
          linkTo({ screen: 'copyDetailScreen', params: { id: item._id, isCopy, uid: roleId! } })
        }
        style={styles.row}
      >
        <View style={styles.picture}>
          {!!item.dungeon_icon && (
            <DFastImage source={{ uri: item.dungeon_icon }} resizeMode="cover" size={ws(37)} />
          )}
        </View>
        <View style={styles.about}>
          <Text textSize="xl" numberOfLines={1}>
            {item.dungeon_name}
          </Text>
          <Facts item={item} />
        </View>
        <View style={styles.result}>
          <View style={styles.line}>
            {!!item.isTheBest && (
              <DFastImage
                accessibilityLabel="最佳"
                source={achievementImages['achievement/records/best-icon'].source}
                resizeMode="stretch"
                style={styles.best}
              />
            )}
            <Text.LabelDark size={16} style={styles.duration}>
              {item.use_time ? secondFormat(item.use_time) : '-- : --'}
            </Text.LabelDark>
          </View>
          {drops.length > 0 && (
            <View style={styles.line}>
              {drops.slice(0, SHOWN_DROPS).map((drop, index) => (
                <DropTile key={index} color={drop.inventoryColor} size={TILE} />
              ))}
              {hasMore && <View style={styles.placeOfMore} />}
            </View>
          )}
        </View>
        <ArrowRightIcon size={ARROW} color={styleConfig.text.color.$label} />
      </Touchable>
      {/* Laid over the row: inside it, a screen reader could not reach it. */}
      {hasMore && (
        <Touchable
          accessibilityLabel="全部掉落"
          hitSlop={ws(11)}
          onPress={() => dispatch(showCopyRewordInfo({ showAllRewords: true, rewordList: drops }))}
          style={styles.more}
        >
          <MoreDotIcon size={ws(16)} color={styleConfig.text.color.$secondary} />
        </Touchable>
      )}
    </View>
  );
}

function Facts({ item }: { item: CopyRecord }) {
  const members = item.member_num ?? 0;
  const MembersIcon = members > 1 ? MultiUserIcon : UserIcon;
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={[styles.fact, styles.mode]}>
        {gamemodeLabel(item.gamemode)}
      </Text>
      <View style={styles.bar} />
      <View style={styles.members}>
        {members > 0 && <MembersIcon size={ws(12)} color={FACT_COLOR} />}
        <Text style={styles.fact}>{`${members || 1}人`}</Text>
      </View>
      <View style={styles.bar} />
      <Text style={styles.fact}>{item.start_time ? timeAgo(item.start_time * 1000) : '-'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(64),
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$dark,
  },
  picture: { width: ws(37), height: ws(37), backgroundColor: styleConfig.background.$picture },
  about: { flex: 1, gap: ws(2), marginLeft: ws(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
  fact: { flexShrink: 0, fontSize: ws(11), color: FACT_COLOR },
  mode: { flexShrink: 1 },
  members: { flexDirection: 'row', alignItems: 'center' },
  bar: { width: ws(0.5), height: ws(9), backgroundColor: FACT_COLOR },
  result: { alignItems: 'flex-end', gap: ws(4) },
  best: { width: ws(36), height: ws(14) },
  duration: { lineHeight: ws(18), textAlign: 'right' },
  placeOfMore: { width: TILE },
  more: {
    position: 'absolute',
    right: styleConfig.$appPaddingX + ARROW + GAP,
    bottom: ws(10),
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: ws(0.5),
    borderColor: styleConfig.text.color.$label,
  },
});
