import { ScrollView, StyleSheet, View } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useRouteParams } from '@/hooks/useRouteParams';

import { AttrCell } from './ScoreScreen/role/AttrCell';
import { attrConfig } from './ScoreScreen/role/attrConfig';

const SECTIONS = [
  { title: '基础属性', attrs: attrConfig.base, gap: ws(6) },
  { title: '对抗属性', attrs: attrConfig.confrontation, gap: ws(10) },
  { title: '高级属性', attrs: attrConfig.highLevel, gap: ws(10) },
];

/** Every attribute of a role, as the role sheet handed them over. */
export function SkillDetailScreen() {
  const { roleAttr } = useRouteParams<'skillDetailScreen'>();
  return (
    <View style={styles.page}>
      <HeaderBar title="属性总览" />
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false}>
        {SECTIONS.map(({ title, attrs, gap }, index) => (
          <View key={title}>
            {index > 0 && <Divider type="solid" />}
            <View style={[styles.section, { gap }]}>
              <DHeading>{title}</DHeading>
              {attrs.map((attr) => (
                <AttrCell key={attr.key} itemConfig={attr} value={roleAttr?.[attr.key]} />
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  section: { paddingVertical: ws(16), paddingHorizontal: styleConfig.$appPaddingX },
});
