import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InfoIcon } from '@/components/icons/marks';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { getLastUpdateTime } from '@/data/builds/rankTexts';

/** The width of a ranking's first and last column. */
export const SIDE_COLUMN = ws(100);

const MINUTE_MS = 60_000;

interface RankListHeadProps {
  /** The titles of the middle and the last column. */
  name?: string;
  amount?: string;
  /** How the figures are counted, line by line. */
  notes?: string[];
}

/** Above a ranking: the age of its figures and the titles of its columns. */
export function RankListHead({ name, amount, notes }: RankListHeadProps) {
  const [age, setAge] = useState(getLastUpdateTime);
  useEffect(() => {
    const timer = setInterval(() => setAge(getLastUpdateTime()), MINUTE_MS);
    return () => clearInterval(timer);
  }, []);
  const [showsNotes, setShowsNotes] = useState(false);
  const close = () => setShowsNotes(false);
  return (
    <>
      <View style={styles.update}>
        <Text.LabelDark textSize="xs">{`${age}前更新`}</Text.LabelDark>
        {notes && (
          <Touchable accessibilityLabel="统计说明" hitSlop={14} onPress={() => setShowsNotes(true)}>
            <InfoIcon size={ws(16)} color={styleConfig.text.color.$secondary} />
          </Touchable>
        )}
      </View>
      <View style={styles.titles}>
        <Text.Secondary size={12} style={styles.place}>
          排名
        </Text.Secondary>
        <Text.Secondary size={12} style={styles.name}>
          {name}
        </Text.Secondary>
        <Text.Secondary size={12} style={styles.amount}>
          {amount}
        </Text.Secondary>
      </View>
      <ConfirmModal
        type="l"
        isOpen={showsNotes}
        confirmText="知道了"
        onOk={close}
        onRequestClose={close}
        contentChildren={
          <View style={styles.notes}>
            {notes?.map((line) => (
              <Text.Black key={line} style={styles.note}>
                {line}
              </Text.Black>
            ))}
          </View>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  update: {
    height: ws(28),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  titles: {
    height: ws(30),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$dark,
  },
  place: { width: SIDE_COLUMN },
  name: { flex: 1 },
  amount: { width: SIDE_COLUMN, textAlign: 'center' },
  notes: { width: ws(300), gap: ws(6), marginBottom: ws(20) },
  note: { lineHeight: ws(20) },
});
