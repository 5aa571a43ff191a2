import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { DButton } from '@/components/DButton/DButton';
import { DTitleWithRectLine } from '@/components/decor/DTitleWithRectLine';
import { PinnedHeaderBar } from '@/components/header/PinnedHeaderBar';
import { InfoIcon } from '@/components/icons/marks';
import { PagedList } from '@/components/list/PagedList';
import { DModal } from '@/components/overlay/DModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { getReportPictureUrl } from '@/core/settings';
import { splitArray } from '@/core/splitArray';
import { useGet3And4EquipmentList } from '@/data/records/reports';
import { useRouteParams } from '@/hooks/useRouteParams';

import { BAR_SHOWS_AFTER, ReportTop } from '../../shared/ReportPage/ReportTop';
import { useCurRole } from '../../shared/ReportPage/useCurRole';
import { EquipmentListItem } from './EquipmentListItem';
import { EquipmentModal } from './EquipmentModal';
import { useNewEquipment } from './useNewEquipment';

const TITLE = '3+4传奇装备';

/** A role's legendary items with three bonus and four magic attributes. */
export function EquipmentPage() {
  const { uid, appuid, type } = useRouteParams<'weekReportScreen'>();
  const currentRole = useCurRole(appuid, type);
  const name = currentRole?.name ?? '';
  const query = useGet3And4EquipmentList({ uid, appuid });
  const firstPage = query.data?.pages[0];
  const { toItem, shown, open, close } = useNewEquipment({
    uid,
    isOwn: type === 'my',
    firstRows: query.data && (firstPage?.rows ?? []),
  });
  const [today] = useState(() => dayjs().format('YYYY/MM/DD'));
  const scrollY = useSharedValue(0);

  return (
    <View style={styles.fill}>
      <PinnedHeaderBar title={TITLE} scrollY={scrollY} showAfter={BAR_SHOWS_AFTER} fades />
      <PagedList
        query={query}
        data={splitArray(query.rows.map(toItem), 2)}
        keyExtractor={([first]) => (first ? first.id : '')}
        renderItem={({ item: pair }) => (
          <View style={styles.row}>
            {pair.map((item, index) => (
              <View key={index} style={styles.fill}>
                {item && <EquipmentListItem item={item} name={name} onPress={() => open(item)} />}
              </View>
            ))}
          </View>
        )}
        ListHeaderComponent={
          <>
            <ReportTop
              header={{
                title: TITLE,
                subTitle: `更新于${today}`,
                bg: getReportPictureUrl('header-gear'),
              }}
              currentRole={currentRole}
              right={<InfoButton />}
            />
            {query.data && (
              <DTitleWithRectLine style={styles.count}>
                <Text color="#B38C59">共 {firstPage?.total ?? 0} 件</Text>
              </DTitleWithRectLine>
            )}
          </>
        }
        scrollY={scrollY}
        canPull={false}
        emptyText="暂无更多数据"
        endText="无更多数据"
        footerStyle={styles.end}
      />
      {shown.length > 0 && (
        <EquipmentModal inventorys={shown} animated={shown[0].isNew} name={name} onClose={close} />
      )}
    </View>
  );
}

function InfoButton() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable aria-label="统计说明" hitSlop={12} onPress={() => setIsOpen(true)}>
        <InfoIcon size={ws(20)} color={styleConfig.color.$fail} />
      </Touchable>
      <DModal
        type="s"
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        contentInnerStyle={styles.info}
        contentChildren={
          <>
            <Text.Black style={styles.infoText}>
              此处的3+4传奇装备仅统计游戏内角色所获取的加成属性词条数=3、魔法属性词条数=4的传奇装备。
            </Text.Black>
            <DButton bgSize="l" onPress={() => setIsOpen(false)}>
              知道了
            </DButton>
          </>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  count: { height: ws(44), gap: ws(12), marginHorizontal: styleConfig.$appPaddingX },
  row: {
    flexDirection: 'row',
    gap: ws(10),
    paddingBottom: ws(10),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  end: { height: ws(60) },
  info: { width: ws(345), gap: ws(18), paddingVertical: ws(24) },
  infoText: { lineHeight: ws(22) },
});
