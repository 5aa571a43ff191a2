import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { CareerText } from '@/core/enums/career';
import { ws } from '@/core/scale';

import type { AttrLine } from '../attrLines';
import { FormatText } from '../FormatText';
import { ListItem } from '../ListItem';
import type { indicatorList } from '../tables';

interface DescItemProps {
  label?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A labelled block of a card. */
export function DescItem({ label, wrapperStyle, children }: DescItemProps) {
  return (
    <View style={[styles.block, wrapperStyle]}>
      {!!label && <Text.Label size={12}>{label}</Text.Label>}
      {children}
    </View>
  );
}

interface AttrBlockProps extends Omit<DescItemProps, 'children'> {
  lines?: string[] | null;
  /** Keeps the label when there are no lines. */
  showsEmpty?: boolean;
}

/** A block of plain attribute lines. */
export function AttrBlock({ lines, showsEmpty, ...block }: AttrBlockProps) {
  if (!lines?.length && !showsEmpty) return null;
  return (
    <DescItem {...block}>
      {lines?.map((line, index) => (
        <FormatText key={index} content={line} />
      ))}
    </DescItem>
  );
}

interface MarkedLinesProps {
  lines: AttrLine[];
  type?: keyof typeof indicatorList;
  /** Inactive lines differ only in their bullet. */
  keepsColors?: boolean;
}

/** Attribute lines, each behind the mark of its state. */
export function MarkedLines({ lines, type, keepsColors }: MarkedLinesProps) {
  return lines.map(({ text, isActive }, index) => (
    <ListItem key={index} type={type} isActive={isActive}>
      <FormatText content={text} disabled={!isActive && !keepsColors} />
    </ListItem>
  ));
}

interface DescProps {
  desc?: string;
  level?: number;
  godLevel?: number;
  career?: number;
}

/** The description and the requirements at the end of a card. */
export function Desc({ desc, level, godLevel, career }: DescProps) {
  const careerName = career ? CareerText[career] : undefined;
  if (!desc && !level && !careerName) return null;
  return (
    <View style={styles.block}>
      {!!desc && <FormatText content={desc} defaultColor={styleConfig.text.color.$dark} />}
      {!!level && (
        <Text.LabelDark size={13}>
          等级限制：{level}
          {Number(godLevel) > 0 && (
            <Text size={13} color={styleConfig.color.$purple}>
              ({godLevel})
            </Text>
          )}
          级
        </Text.LabelDark>
      )}
      {!!careerName && <Text.LabelDark size={13}>职业要求：{careerName}</Text.LabelDark>}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: ws(2) } });
