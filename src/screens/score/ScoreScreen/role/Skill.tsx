import { StyleSheet, View } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { SkillDetail } from '@/components/EquipmentDetail/SkillDetail';
import { SkillIcon } from '@/components/EquipmentDetail/tiles/SkillIcon';
import { useSkillsData } from '@/components/EquipmentDetail/useSkillsData';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useDetailSkills } from '@/data/records/roleSheet';

import type { BlockProps } from './sheet';
import { useDetailModal } from './useDetailModal';

export function Skill({ info, shareView }: BlockProps) {
  const { skillList, onPressItem, isOpen, curIndex, onClose } = useSkillsData(info?.skill_list);
  const query = useDetailSkills(isOpen);
  const skills = query.data?.skill_list?.filter((skill) => skill?.id) ?? [];
  const modal = useDetailModal(query, skills);
  return (
    <View style={styles.block}>
      <DHeading>我的技能</DHeading>
      <View style={styles.row}>
        {skillList.map((skill, index) => (
          <SkillIcon key={index} item={skill} onPress={shareView ? undefined : onPressItem} />
        ))}
      </View>
      <SkillDetail
        {...modal}
        isOpen={isOpen}
        onClose={onClose}
        skills={skills}
        defaultIndex={curIndex}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: ws(16), paddingVertical: ws(18), paddingHorizontal: styleConfig.$appPaddingX },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
