import type { Skill } from '@/core/records/equipment';

import { BaseDetail, type DetailModalProps } from './BaseDetail';
import { SkillCard } from './cards/SkillCard';

interface SkillDetailProps extends DetailModalProps {
  /** Records without an `id` take no page. */
  skills?: readonly Skill[] | null;
}

/** The carousel of skill cards. A start page that it doesn't have opens the first. */
export function SkillDetail({ skills, defaultIndex = 0, ...modal }: SkillDetailProps) {
  const pages = skills?.filter((skill) => skill?.id) ?? [];
  return (
    <BaseDetail
      {...modal}
      type="skill"
      data={pages}
      defaultIndex={defaultIndex < pages.length ? defaultIndex : 0}
      renderItem={(card) => <SkillCard {...card} />}
    />
  );
}
