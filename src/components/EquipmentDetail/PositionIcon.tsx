/*
 * Looks up the icon component for an equipment position and draws it in the given size and colour,
 * or draws nothing if the position has none.
 */
import type { ComponentType } from 'react';

import {
  AssistanceHandIcon,
  ClothIcon,
  HelmetIcon,
  LegIcon,
  MainHeadIcon,
  ShoulderIcon,
} from '@/components/icons/equipment';
import type { IconProps } from '@/components/icons/Icon';
import { EquipmentType } from '@/core/enums/equipment';
import { ws } from '@/core/scale';

/**
 * Both weapon sets share their icons. `Partial` makes a lookup possibly undefined, which forces
 * the check before rendering.
 */
const positionToIcon: Partial<Record<number, ComponentType<IconProps>>> = {
  [EquipmentType.Helmet]: HelmetIcon,
  [EquipmentType.Shoulder]: ShoulderIcon,
  [EquipmentType.Cloth]: ClothIcon,
  [EquipmentType.MainHand]: MainHeadIcon,
  [EquipmentType.AssistanceHand]: AssistanceHandIcon,
  [EquipmentType.Leg]: LegIcon,
  [EquipmentType.MainHand_2]: MainHeadIcon,
  [EquipmentType.AssistanceHand_2]: AssistanceHandIcon,
};

const DEFAULT_SIZE = ws(13);

interface PositionIconProps {
  /** An EquipmentType. Only the places of legendary items have an icon. */
  position: number;
  /**
   * Already scaled, like the default; it reaches the icon unchanged.
   */
  size?: number;
  color?: string;
}

export function PositionIcon({
  position,
  size = DEFAULT_SIZE,
  color = '#6E5139',
}: PositionIconProps) {
  const Icon = positionToIcon[position];
  return Icon ? <Icon size={size} color={color} /> : null;
}
