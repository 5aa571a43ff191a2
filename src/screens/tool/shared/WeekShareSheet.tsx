import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { LinkShareModal } from '@/components/share/LinkShareModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { BUS_EVENT_REFRESH_WEEK_SHARE, BUS_EVENT_SHOW_WEEK_SHARE } from '@/core/eventBus';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { useWeekShare } from '@/data/welfare/queries';
import { weekShareConfig } from '@/data/welfare/weekShareConfig';
import { useRootNavigation } from '@/hooks/useRootNavigation';

const line = <Divider type="solid" height={ws(0.33)} backgroundColor={styleConfig.border.$color} />;

/**
 * The share sheet of the weekly task. A covered screen can't show a sheet, so each screen with a result dialog mounts
 * one, and the focused one opens.
 */
export function WeekShareSheet() {
  const navigation = useRootNavigation();
  const { data, refetch } = useWeekShare();
  const [isOpen, setIsOpen] = useState(false);
  useBusEvent(BUS_EVENT_SHOW_WEEK_SHARE, () => setIsOpen(navigation.isFocused()));
  useBusEvent(BUS_EVENT_REFRESH_WEEK_SHARE, () => void refetch());
  const config = weekShareConfig(data?.shareContent);

  return (
    <LinkShareModal
      isOpen={isOpen}
      onClose={() => setIsOpen(false)}
      shareConfig={config}
      contentChildren={
        <View style={styles.content}>
          <Text.Black size={18} accessibilityRole="header" style={styles.title}>
            分享
          </Text.Black>
          {line}
          <View style={styles.box}>
            <Text.Black textSize="s" numberOfLines={2}>
              {data?.shareContent || `${config.title} ${config.link}`}
            </Text.Black>
          </View>
          {line}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: ws(12) },
  title: { textAlign: 'center' },
  box: { padding: ws(10), backgroundColor: '#BBAD94' },
});
