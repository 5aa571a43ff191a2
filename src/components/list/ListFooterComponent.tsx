import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Loading } from '@/components/status/Loading';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

interface ListFooterComponentProps {
  isLoading?: boolean;
  noMore?: boolean;
  endText?: string;
  /** Passed by lists; the footer doesn't show it. */
  isError?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Ends every list that loads page by page. */
export function ListFooterComponent({
  isLoading,
  noMore,
  endText = '没有更多数据了',
  style,
}: ListFooterComponentProps) {
  return (
    <View style={[styles.footer, style]}>
      {isLoading && <Loading />}
      {noMore && <Text.Label>{endText}</Text.Label>}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { height: ws(80), alignItems: 'center', justifyContent: 'center' },
});
