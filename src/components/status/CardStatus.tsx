import { StyleSheet, View } from 'react-native';

import { PageErrorIcon } from '@/components/icons/placeholders';
import { Loading } from '@/components/status/Loading';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

export interface CardStatusProps {
  /** Nothing to show yet, or a retry is under way. */
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => unknown;
}

/** A card's own loading and error row: the cards load, and fail, one by one. */
export function CardStatus({ isLoading, hasFailed, onRetry }: CardStatusProps) {
  if (isLoading) {
    return (
      <View style={styles.row}>
        <Loading size={ws(28)} />
      </View>
    );
  }
  if (!hasFailed) return null;
  return (
    <Touchable onPress={() => void onRetry()} style={styles.row}>
      <PageErrorIcon size={ws(20)} color={styleConfig.text.color.$secondary} />
      <Text.Secondary textSize="s">加载失败，点击重试</Text.Secondary>
    </Touchable>
  );
}

interface Query {
  isPending: boolean;
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
}

export const statusOf = ({ isPending, isFetching, isError, refetch }: Query): CardStatusProps => ({
  isLoading: isFetching && (isPending || isError),
  hasFailed: isError,
  onRetry: refetch,
});

const styles = StyleSheet.create({
  row: {
    height: ws(58),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(8),
  },
});
