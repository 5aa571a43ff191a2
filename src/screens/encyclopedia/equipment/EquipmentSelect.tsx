import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PickerLabel } from '@/components/form/PickerLabel';
import {
  AllEquipmentIcon,
  AssistanceHandIcon,
  ClothIcon,
  HelmetIcon,
  LegIcon,
  MainHeadIcon,
  ShoulderIcon,
} from '@/components/icons/equipment';
import { CareerIcon } from '@/components/role/CareerIcon';
import { Text } from '@/components/Text';
import { careerSelectList } from '@/core/enums/career';
import { EquipmentType } from '@/core/enums/equipment';
import { ws } from '@/core/scale';
import { ALL, type EquipmentFilter } from '@/data/encyclopedia/filters';

import { FilterBar } from '../shared/bars';

const equipmentList = [
  { id: ALL, text: '全部部位', Icon: AllEquipmentIcon },
  { id: EquipmentType.Helmet, text: '头部', Icon: HelmetIcon },
  { id: EquipmentType.Cloth, text: '衣服', Icon: ClothIcon },
  { id: EquipmentType.Shoulder, text: '肩膀', Icon: ShoulderIcon },
  { id: EquipmentType.Leg, text: '裤子', Icon: LegIcon },
  { id: EquipmentType.MainHand, text: '主手', Icon: MainHeadIcon },
  { id: EquipmentType.AssistanceHand, text: '副手', Icon: AssistanceHandIcon },
];

const ICON_COLOR = '#776b59';

interface EquipmentSelectProps {
  value: EquipmentFilter;
  onChange: (filter: EquipmentFilter) => void;
}

export function EquipmentSelect({ value, onChange }: EquipmentSelectProps) {
  return (
    <FilterBar searches="equipment">
      <PickerLabel
        title="选择职业"
        options={careerSelectList}
        valueKey="id"
        value={value.career}
        onChange={(career) => onChange({ ...value, career })}
        labelOf={({ text }) => text}
        renderItem={({ id, text }) => (
          <Option
            text={text}
            icon={<CareerIcon careerId={id} size={ws(31)} color={ICON_COLOR} />}
          />
        )}
      />
      <PickerLabel
        title="选择部位"
        options={equipmentList}
        valueKey="id"
        value={value.pos}
        onChange={(pos) => onChange({ ...value, pos })}
        labelOf={({ text }) => text}
        renderItem={({ Icon, text }) => (
          <Option text={text} icon={<Icon size={ws(28)} color={ICON_COLOR} />} />
        )}
      />
    </FilterBar>
  );
}

function Option({ icon, text }: { icon: ReactNode; text: string }) {
  return (
    <View style={styles.option}>
      {icon}
      <Text.Black size={16}>{text}</Text.Black>
    </View>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
});
