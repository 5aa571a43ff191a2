import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { SelectActionsheet } from '@/components/overlay/SelectActionsheet';
import { CareerIcon } from '@/components/role/CareerIcon';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { BD_SORT_TYPE, BD_SORT_TYPE_TEXT } from '@/core/enums/bdSortType';
import { careerSelectList } from '@/core/enums/career';
import { ws } from '@/core/scale';

const SORTS = Object.entries(BD_SORT_TYPE_TEXT).map(([id, text]) => ({ id: Number(id), text }));
/** The contest can't be ranked by counts. */
const CONTEST_SORTS = SORTS.filter(({ id }) => id < BD_SORT_TYPE.COMMENT);

interface CareerModalProps {
  open?: boolean;
  onClose?: () => void;
  curActive?: number;
  onChange?: (id: number) => void;
  listType?: 'career' | 'sort';
  from?: string;
}

/** Lets the player choose a career, or the order of a list of builds. */
export const CareerModal = memo(function CareerModal({
  open,
  onClose,
  curActive,
  onChange,
  listType,
  from,
}: CareerModalProps) {
  const isCareer = listType === 'career';
  const sorts = from === 'bdAct' ? CONTEST_SORTS : SORTS;
  return (
    <SelectActionsheet
      isOpen={open}
      onClose={onClose}
      title={isCareer ? '选择职业' : '排序方式'}
      options={isCareer ? careerSelectList : sorts}
      valueKey="id"
      value={curActive}
      onChange={(id) => {
        onChange?.(id);
        onClose?.();
      }}
      renderItem={({ id, text }) => (
        <View style={styles.row}>
          {isCareer && <CareerIcon careerId={id} size={ws(31)} color="#776b59" />}
          <Text style={styles.label}>{text}</Text>
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  label: { fontSize: ws(16), lineHeight: ws(20), color: styleConfig.text.color.$black },
});
