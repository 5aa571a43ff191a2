import { StyleSheet, View } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { splitArray } from '@/core/splitArray';
import { usePush } from '@/hooks/usePush';

import { AttrCell } from './AttrCell';
import { attrConfig } from './attrConfig';
import type { BlockProps } from './sheet';

export function Attributes({ info, shareView }: BlockProps) {
  const push = usePush();
  const roleAttr = info?.avatarattr;
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <DHeading>我的属性</DHeading>
        {!shareView && (
          <Touchable
            aria-label="更多属性"
            hitSlop={ws(12)}
            disabled={!roleAttr}
            onPress={() => push('skillDetailScreen', { roleAttr })}
            style={styles.more}
          >
            <Text.Label textSize="s">更多</Text.Label>
            <ArrowRight2Icon size={ws(20)} color={styleConfig.text.color.$label} />
          </Touchable>
        )}
      </View>
      {splitArray(attrConfig.base, 2).map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map(
            (attr) =>
              attr && (
                <AttrCell
                  key={attr.key}
                  itemConfig={attr}
                  value={roleAttr?.[attr.key]}
                  style={styles.cell}
                />
              ),
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: ws(10), paddingVertical: ws(20), paddingHorizontal: styleConfig.$appPaddingX },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: ws(8),
  },
  more: { flexDirection: 'row', alignItems: 'center' },
  row: { flexDirection: 'row', gap: ws(6) },
  cell: { flex: 1 },
});
