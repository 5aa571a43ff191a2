import {
  AllCareerIcon,
  BelmorosIcon,
  HolgarthIcon,
  KarvethIcon,
  MirendelIcon,
  OstravenIcon,
  QuendirIcon,
  SoluneIcon,
  TassivarIcon,
} from '@/components/icons/careers';
import type { IconProps } from '@/components/icons/Icon';
import { Career, CAREER_ALL } from '@/core/enums/career';

const ICONS: Record<number, typeof AllCareerIcon> = {
  [CAREER_ALL]: AllCareerIcon,
  [Career.CAREER_QUENDIR]: QuendirIcon,
  [Career.CAREER_HOLGARTH]: HolgarthIcon,
  [Career.CAREER_TASSIVAR]: TassivarIcon,
  [Career.CAREER_MIRENDEL]: MirendelIcon,
  [Career.CAREER_OSTRAVEN]: OstravenIcon,
  [Career.CAREER_BELMOROS]: BelmorosIcon,
  [Career.CAREER_KARVETH]: KarvethIcon,
  [Career.CAREER_SOLUNE]: SoluneIcon,
};

interface CareerIconProps extends IconProps {
  careerId?: number | string;
}

/** The emblem of a career, or of all careers; nothing for an unknown one. */
export function CareerIcon({ careerId, color = '#776b59', ...props }: CareerIconProps) {
  const Emblem = ICONS[Number(careerId)];
  return Emblem ? <Emblem {...props} color={color} /> : null;
}
