import { createElement, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DButton } from '@/components/DButton/DButton';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { DrawerTrigger } from '@/components/header/DrawerTrigger';
import { HeaderBar } from '@/components/header/HeaderBar';
import type { IconProps } from '@/components/icons/Icon';
import { ClockIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { TAB_PATHS } from '@/core/routes';
import { ws } from '@/core/scale';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

interface NoticeProps {
  Icon: ComponentType<IconProps>;
  /** What the player can do meanwhile. */
  children?: ReactNode;
}

function Notice({ Icon, children }: NoticeProps) {
  return (
    <View style={styles.notice}>
      <View style={styles.emblem}>
        <DFastImage source={images['act/jiangli-bg'].source} style={StyleSheet.absoluteFill} />
        <View>{createElement(Icon, { size: ws(40) })}</View>
      </View>
      <Text textSize="xl">敬请期待，此功能即将开放</Text>
      <Divider type="diamondShort" style={styles.divider} />
      <View style={styles.action}>{children}</View>
    </View>
  );
}

/** Stands in for a bottom tab that this version of the app does not have yet. */
export function ComingTab({ title, Icon }: { title: string; Icon: NoticeProps['Icon'] }) {
  const linkToScreen = useLinkToScreen();
  return (
    <View style={styles.screen}>
      <HeaderBar title={title} showThemeBg showBack={false} left={<DrawerTrigger />} />
      <Notice Icon={Icon}>
        <DButton onPress={() => linkToScreen(`/${TAB_PATHS.newsHomeScreen}`)}>先去社区逛逛</DButton>
      </Notice>
    </View>
  );
}

/** The same for a screen. */
export function ComingScreen({ title, children }: { title?: string; children?: ReactNode }) {
  return (
    <View style={styles.screen}>
      <HeaderBar title={title} />
      <Notice Icon={ClockIcon}>{children}</Notice>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: ws(18) },
  emblem: { width: ws(76), height: ws(76), alignItems: 'center', justifyContent: 'center' },
  divider: { width: ws(152.67) },
  action: { width: ws(156), marginTop: ws(10) },
});
