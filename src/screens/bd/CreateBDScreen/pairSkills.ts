import type { Skill } from '@/core/records/equipment';

export interface SkillEntry extends Skill {
  /** The skill's share of its row's width. */
  flex: number;
}

const wordsOf = (skill: Skill) => skill.equAdd?.length ?? 0;

/** The rows of the card: the skill with the most legendary words beside the one with the fewest. */
export function pairSkills(list?: Skill[] | null): SkillEntry[][] {
  const all = list ?? [];
  // The first of five is the basic attack.
  const kept = all.length > 4 ? all.slice(1, 5) : all;
  const skills = kept.filter(Boolean).sort((a, b) => wordsOf(b) - wordsOf(a));
  const isWide = skills.length > 0 && wordsOf(skills[0]) >= 3;

  return Array.from({ length: Math.ceil(skills.length / 2) }, (_, row) => {
    const partner = skills.length - 1 - row;
    if (partner === row) return [{ ...skills[row], flex: 1 }];
    return [
      { ...skills[row], flex: isWide ? 3 : 1 },
      { ...skills[partner], flex: isWide ? 2 : 1 },
    ];
  });
}
