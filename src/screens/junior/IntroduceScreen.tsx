import { ScrollView, StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { RuleLines } from '@/components/decor/RuleLines';
import { HeaderBar } from '@/components/header/HeaderBar';
import { JuniorProtectIcon } from '@/components/icons/menu';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useBarInset } from '@/hooks/useBarInset';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppSelector } from '@/store/hooks';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';

const RULES = [
  '开启青少年模式时，监护人需设置监护密码。退出青少年模式时需要验证监护密码。',
  '在青少年模式下，我们对应用内不适宜青少年的内容进行了过滤。',
  '青少年模式中，仅可使用被过滤后的功能和内容。其他功能将被屏蔽无法使用。',
  '青少年模式是为青少年健康成长做出的尝试，我们也将持续对更多使用场景进行体验优化。',
];

/** Explains the junior mode and leads to the PIN that turns it on or off. */
export function IntroduceScreen() {
  const navigation = useRootNavigation();
  const isOn = useAppSelector(getJuniorProtectEnabled);
  const inset = useBarInset();

  return (
    <View style={flex1}>
      <HeaderBar />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <JuniorProtectIcon size={ws(56)} color={styleConfig.icon.$defaultColor} />
          <Text.Primary size={22} role="heading">
            {isOn ? '青少年模式已开启' : '青少年模式'}
          </Text.Primary>
          <Divider type="diamondShort" style={styles.divider} />
        </View>
        <Text style={styles.text}>
          为呵护未成年人健康成长，Tarnel推出青少年模式。该模式下部分功能将受到限制。
        </Text>
        <PatternBox patternSize={ws(24)} boxStyle={styles.box}>
          <RuleLines lines={RULES} style={styles.rules} textStyle={styles.text} />
        </PatternBox>
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: ws(14) + inset }]}>
        <DButton
          bgSize="l"
          onPress={() => navigation.navigate(isOn ? 'closeScreen' : 'passwordScreen')}
        >
          {isOn ? '关闭青少年模式' : '开启青少年模式'}
        </DButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: ws(18), padding: styleConfig.$appPaddingX },
  head: { alignItems: 'center', gap: ws(12), marginTop: ws(22) },
  divider: { width: ws(152.67) },
  text: { lineHeight: ws(22) },
  box: { padding: ws(18) },
  rules: { gap: ws(12) },
  bar: { paddingTop: ws(10), paddingHorizontal: styleConfig.$appPaddingX },
});
