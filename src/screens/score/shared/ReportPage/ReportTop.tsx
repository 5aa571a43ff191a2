import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { useCollapsedHeaderHeight } from '@/components/header/PinnedHeaderBar';
import { RoleInfo } from '@/components/role/RoleInfo';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

export interface ReportHeader {
  title: string;
  subTitle: string;
  /** URL of the picture. */
  bg: string;
}

/** The header bar shows its title and background once the page is scrolled further than this. */
export const BAR_SHOWS_AFTER = 30;

interface HeaderBlockProps {
  header: ReportHeader;
  height: number;
  right?: ReactNode;
}

export function HeaderBlock({ header, height, right }: HeaderBlockProps) {
  return (
    <View style={[styles.block, { height }]}>
      <DFastImage source={{ uri: header.bg }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.titles}>
        <Text size={24}>{header.title}</Text>
        <Text.LabelDark size={11} style={styles.subTitle}>
          {header.subTitle}
        </Text.LabelDark>
      </View>
      {right}
    </View>
  );
}

interface ReportTopProps extends Omit<HeaderBlockProps, 'height'> {
  currentRole?: GameRole;
}

/** What a report page begins with: its picture and title, and the role that it is about. */
export function ReportTop({ currentRole, ...block }: ReportTopProps) {
  const height = ws(117) + useCollapsedHeaderHeight();
  return (
    <>
      <HeaderBlock {...block} height={height} />
      <PatternBox patternSize={ws(40)} boxStyle={styles.role}>
        <RoleInfo
          role={currentRole}
          avatarProps={{ size: ws(51), showOnline: false }}
          descWrapperStyle={styles.facts}
          username={
            <Text textSize="l" numberOfLines={1}>
              {currentRole?.name || '-'}
            </Text>
          }
        />
      </PatternBox>
    </>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: styleConfig.$appPaddingX,
    paddingBottom: ws(14),
  },
  titles: { flex: 1, gap: ws(4) },
  // The line is kept free while its date loads.
  subTitle: { minHeight: ws(16) },
  role: {
    height: ws(70),
    justifyContent: 'center',
    marginHorizontal: styleConfig.$appPaddingX,
    paddingHorizontal: ws(14),
  },
  facts: { gap: 0 },
});
