import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { AchievementIcon, ArticleIcon, BDIcon, BoxIcon, TorchIcon } from '@/components/icons/tabs';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

const SIZE = ws(31);

const ICONS = {
  article: { Icon: ArticleIcon, active: images['footerBar/article-active'].source },
  bd: { Icon: BDIcon, active: images['footerBar/bd-active'].source },
  achievement: { Icon: AchievementIcon, active: images['footerBar/achievement-active'].source },
  community: { Icon: TorchIcon, active: images['footerBar/community-active'].source },
  tool: { Icon: BoxIcon, active: images['footerBar/fuli-active'].source },
};

export type TabIconName = keyof typeof ICONS;

interface TabIconProps {
  name: TabIconName;
  focused: boolean;
}

export function TabIcon({ name, focused }: TabIconProps) {
  const { Icon, active } = ICONS[name];
  return (
    <View>
      {/* The same drawing as the picture over it, which takes a moment to appear. */}
      <Icon size={SIZE} color={styleConfig.footerBar.$iconDefaultColor} />
      {focused && (
        <DFastImage
          source={active}
          size={SIZE}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
