import { StyleSheet } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ZYZM_CONFIG_KEY } from '@/core/enums/actType';
import type { ZyzmConfig } from '@/core/records/specialTopic';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useSpecialPageConfig } from '@/data/specialTopics/queries';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

/** The link to the recruitment event, while there is one. */
export function ZyzmBanner() {
  const { config } = useSpecialPageConfig<ZyzmConfig>(ZYZM_CONFIG_KEY);
  const linkToScreen = useLinkToScreen();
  const { category, column, actType, entryBackground, entryForeground } = config ?? {};
  if (!category || !column || !entryBackground) return null;

  const open = () => {
    const params = { category, column, configKey: ZYZM_CONFIG_KEY, actType };
    linkToScreen({ screen: 'zyzmScreen', params });
    void userActionReport({
      op_type: 'gameSpecialEntry',
      params: { configKey: ZYZM_CONFIG_KEY },
    });
  };
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={config?.name}
      onPress={open}
      style={styles.box}
    >
      <DFastImage
        source={{ uri: entryBackground }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      {!!entryForeground && (
        <DFastImage
          source={{ uri: entryForeground }}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    height: ws(90),
    marginTop: ws(12),
    marginHorizontal: styleConfig.$appPaddingX,
    borderWidth: ws(0.33),
    borderColor: '#5B4E41',
    overflow: 'hidden',
  },
});
