import { cloth, helmet, leg, mainHand, offHand, shoulder } from './equipmentDrawings';
import { icon } from './Icon';
import { nail } from './shapes';

export const AllEquipmentIcon = icon({
  line: 'M3.4,3.4H10.2V10.2H3.4ZM13.8,3.4H20.6V10.2H13.8ZM3.4,13.8H10.2V20.6H3.4ZM13.8,13.8H20.6V20.6H13.8Z',
  solid: nail(12, 12, 3, 0.9, 0.4),
});
export const HelmetIcon = icon(helmet);
export const ClothIcon = icon(cloth);
export const ShoulderIcon = icon(shoulder);
export const LegIcon = icon(leg);
export const MainHeadIcon = icon(mainHand);
export const AssistanceHandIcon = icon(offHand);
