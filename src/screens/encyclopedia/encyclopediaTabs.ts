import { encyclopediaPicture } from './shared/encyclopediaPicture';

const tab = <Key extends 'equipment' | 'suit' | 'attr' | 'gem'>(key: Key, title: string) => ({
  key,
  title,
  defaultIcon: encyclopediaPicture(key),
  activeIcon: encyclopediaPicture(`${key}-active`),
});

/** A tab's index is the `tab` parameter of the tabbed screen and of the search. */
export const encyclopediaTabs = [
  tab('equipment', '传奇装备'),
  tab('suit', '套装'),
  tab('attr', '属性词条'),
  tab('gem', '传奇宝石'),
];

export type EncyclopediaTab = (typeof encyclopediaTabs)[number];
export type TabKey = EncyclopediaTab['key'];
