import { useState } from 'react';

import type { Skill } from '@/core/records/equipment';

import { withDetailIndex } from './slots';

/** Numbers a row of skill icons and holds which of them the skill carousel is open on. */
export function useSkillsData(skills?: readonly Skill[] | null) {
  const [isOpen, setOpen] = useState(false);
  const [curIndex, setCurIndex] = useState(0);
  return {
    skillList: withDetailIndex(skills ?? [], (skill) => skill?.icon),
    isOpen,
    curIndex,
    onPressItem: ({ detailIndex }: { detailIndex: number }) => {
      if (detailIndex === -1) return;
      setCurIndex(detailIndex);
      setOpen(true);
    },
    onClose: () => setOpen(false),
  };
}
