import { battleImages } from '@/assets/battleImages';

/** The pictures' numbers by the quarters of HP left, rounded up. */
const STEPS = ['05', '04', '03', '02', '01'] as const;

/** A tower's picture by its remaining HP, from 0 to 1. There is no picture for more. */
export function getTowerIcon(isMine: boolean, isInner: boolean, hp: number) {
  const step = STEPS[Math.ceil(hp * 4)];
  if (!step) return undefined;
  const name = `${isMine ? 'blue' : 'red'}_${step}${isInner ? '-1' : ''}` as const;
  return battleImages[`achievement/union/ta/gui_icon_map_arma_tower_${name}`].source;
}
