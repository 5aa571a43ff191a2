import type { ComponentType } from 'react';

import { images } from '@/assets/images';
import type { ImageSource } from '@/components/DFastImage';
import type { TabName } from '@/core/routes';
import type { TabIconName } from '@/navigation/MainTabStackNavigator/TabIcon';
import { TAB_SCREENS } from '@/navigation/screens';

interface BottomTabRoute {
  name: TabName;
  component: ComponentType;
  iconName: TabIconName;
  badge?: ImageSource;
  options: { title: string };
}

function tab(
  name: TabName,
  title: string,
  iconName: TabIconName,
  badge?: ImageSource,
): BottomTabRoute {
  return { name, component: TAB_SCREENS[name], iconName, badge, options: { title } };
}

/** The main tabs from left to right. */
export const bottomTabRoutes: readonly BottomTabRoute[] = [
  tab('articleScreen', '资讯', 'article'),
  tab('newsHomeScreen', '社区', 'community'),
  tab('bdScreen', '配装', 'bd', images['footerBar/hot'].source),
  tab('toolScreen', '福利', 'tool', images['act/new'].source),
  tab('scoreScreen', '战绩', 'achievement'),
];
