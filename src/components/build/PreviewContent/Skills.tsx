import { StyleSheet, View } from 'react-native';

import { DetailFailed } from '@/components/EquipmentDetail/DetailFailed';
import { SkillDetail } from '@/components/EquipmentDetail/SkillDetail';
import { SkillIcon } from '@/components/EquipmentDetail/tiles/SkillIcon';
import { Title } from '@/components/EquipmentDetail/Title';
import { useSkillsData } from '@/components/EquipmentDetail/useSkillsData';
import type { Skill } from '@/core/records/equipment';
import { ws } from '@/core/scale';
import { useBuildSkills } from '@/data/builds/detailQueries';

interface SkillsProps {
  skills?: Skill[] | null;
  buildId?: string;
  shareView?: boolean;
}

/** A build's skills. Their cards are fetched at the first tap on one. */
export function Skills({ skills, buildId, shareView }: SkillsProps) {
  const { skillList, onPressItem, isOpen, curIndex, onClose } = useSkillsData(skills);
  const detail = useBuildSkills({ buildid: buildId });
  const open = (skill: (typeof skillList)[number]) => {
    detail.request();
    onPressItem(skill);
  };
  return (
    <View>
      <Title title="技能" />
      <View style={styles.row}>
        {skillList.map((skill, index) => (
          <SkillIcon
            key={index}
            item={skill}
            onPress={skill.icon && !shareView ? open : undefined}
          />
        ))}
      </View>
      {!shareView && (
        <SkillDetail
          isOpen={isOpen}
          isLoading={detail.isLoading}
          defaultIndex={curIndex}
          skills={detail.data?.skill_list}
          footerNode={detail.isError && <DetailFailed onRetry={detail.request} />}
          onClose={onClose}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', height: ws(50) },
});
