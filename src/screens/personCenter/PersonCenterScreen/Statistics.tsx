import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface StatisticsProps {
  data: { label: string; value: number | string }[];
  goFansPage: (index: number) => void;
}

export function Statistics({ data, goFansPage }: StatisticsProps) {
  return (
    <View style={styles.row}>
      {data.map(({ label, value }, index) => (
        <Fragment key={label}>
          {index > 0 && <View style={styles.bar} />}
          <Touchable
            aria-label={`${label} ${value}`}
            onPress={() => goFansPage(index)}
            style={styles.item}
          >
            <Text textSize="xl" color="#d8b983">
              {value}
            </Text>
            <Text.LabelDark size={12}>{label}</Text.LabelDark>
          </Touchable>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(44),
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    marginTop: ws(15),
  },
  item: { alignItems: 'center', gap: ws(2), paddingHorizontal: ws(22) },
  bar: { width: ws(1), height: ws(24), backgroundColor: '#47413b' },
});
