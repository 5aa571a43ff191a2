import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { EmptyIcon, PageErrorIcon } from '@/components/icons/placeholders';
import { Loading } from '@/components/status/Loading';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface StatusProps {
  type: 'loading' | 'error' | 'empty';
  description?: string;
  /** Rendered under the text. */
  operate?: ReactNode;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

const { $label } = styleConfig.text.color;

/** Fills the place of a page that is loading, failed or empty. */
export function Status({ type, description, operate, iconSize = ws(52), style }: StatusProps) {
  return (
    <View style={[styles.page, style]}>
      {type === 'loading' && <Loading />}
      {type === 'error' && <PageErrorIcon size={iconSize} color={$label} />}
      {type === 'empty' && <EmptyIcon size={iconSize} color={$label} />}
      <Text style={styles.description}>{description}</Text>
      {operate}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    paddingTop: '25%',
    backgroundColor: styleConfig.background.$defaultColor,
  },
  description: { marginTop: ws(10), textAlign: 'center', color: $label },
});
