import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { SkillDetail } from '@/components/EquipmentDetail/SkillDetail';
import { PickerLabel } from '@/components/form/PickerLabel';
import { InfoIcon } from '@/components/icons/marks';
import { CareerIcon } from '@/components/role/CareerIcon';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useBdActCfgParse } from '@/data/contest/useBdActCfgParse';

import type { EntryForm } from './useBdActCreate';

const { $black, $default, $label } = styleConfig.text.color;

/** The four choices that a picture is made from. Skills and types depend on the career, effects on the type. */
export function Choices({ form }: { form: EntryForm }) {
  const config = useBdActCfgParse();
  const skills = config.getCareerSkillByCareerName(form.career);
  const [card, setCard] = useState({ isOpen: false, index: 0 });

  const careerOptions = config.careers.map(({ id, text }) => ({
    text,
    left: <CareerIcon careerId={id} size={ws(31)} color={$black} />,
  }));
  const skillOptions = skills.map(({ name = '', icon }, index) => ({
    text: name,
    left: <DFastImage source={{ uri: icon }} style={styles.icon} />,
    right: (
      <Touchable
        accessibilityLabel={`查看${name}`}
        hitSlop={ws(12)}
        onPress={() => setCard({ isOpen: true, index })}
      >
        <InfoIcon size={ws(20)} color={$black} />
      </Touchable>
    ),
  }));
  const typeOptions = config.getCareerFunctypesByCareerName(form.career).map(({ name, icon }) => ({
    text: name,
    left: <DFastImage source={{ uri: icon }} style={styles.icon} />,
  }));

  return (
    <>
      <CustomSelect
        title="所选职业"
        subject="职业"
        options={careerOptions}
        value={form.career}
        onChange={form.setCareer}
      />
      <CustomSelect
        title="所选技能"
        subject="技能"
        options={skillOptions}
        value={form.skill}
        onChange={form.setSkill}
      />
      <CustomSelect
        title="功能类型"
        options={typeOptions}
        value={form.type}
        onChange={form.setType}
      />
      <CustomSelect
        title="元素效果"
        options={config.getEffectByFuncType(form.type)}
        value={form.effect}
        onChange={form.setEffect}
      />
      <SkillDetail
        skills={skills}
        isOpen={card.isOpen}
        defaultIndex={card.index}
        onClose={() => setCard({ ...card, isOpen: false })}
      />
    </>
  );
}

interface Option {
  text: string;
  left?: ReactNode;
  right?: ReactNode;
}

interface CustomSelectProps {
  title: string;
  /** What is chosen, for the sheet's title and the placeholder. Default: the title. */
  subject?: string;
  options: Option[];
  value: string;
  onChange: (text: string) => void;
}

const renderOption = ({ text, left, right }: Option) => (
  <View style={styles.option}>
    {left}
    <Text.Black
      textSize="l"
      numberOfLines={1}
      textAlign={left ? 'left' : 'center'}
      style={styles.name}
    >
      {text}
    </Text.Black>
    {right}
  </View>
);

function CustomSelect({ title, subject = title, options, value, onChange }: CustomSelectProps) {
  const label = value || `请选择${subject}`;
  return (
    <View style={styles.row}>
      <Text.Secondary>{title}:</Text.Secondary>
      <PickerLabel
        title={`选择${subject}`}
        options={options}
        valueKey="text"
        value={value}
        onChange={(text) => onChange(text)}
        label={label}
        labelOf={({ text }) => text}
        renderItem={renderOption}
        accessibilityLabel={`${title} ${label}`}
        textProps={{ color: value ? $default : $label }}
        style={styles.box}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(10) },
  box: {
    flex: 1,
    height: ws(34),
    justifyContent: 'space-between',
    paddingHorizontal: ws(10),
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$dark,
  },
  option: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: ws(10) },
  icon: { width: ws(32), height: ws(32), borderRadius: ws(16) },
  name: { flex: 1 },
});
