import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { Status } from '@/components/status/Status';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface RoleErrorBoundaryProps {
  children?: ReactNode;
  fallback?: ReactNode;
  /** The role data could not be loaded. */
  isError?: unknown;
  /** Rendered at the top of the fallback. */
  HeaderBar?: ReactNode;
  refresh?: () => void;
  refreshing?: boolean;
}

/** Guards content that needs the player's roles against render errors and a failed role list. */
export function RoleErrorBoundary({
  children,
  fallback,
  isError,
  HeaderBar,
  refresh,
  refreshing,
}: RoleErrorBoundaryProps) {
  const renderFailure = (retry?: () => void) =>
    fallback ?? (
      <View style={styles.page}>
        {HeaderBar}
        <View style={styles.content}>
          <Status
            type="error"
            iconSize={ws(80)}
            description=""
            operate={
              <Reload
                refresh={() => {
                  refresh?.();
                  retry?.();
                }}
                refreshing={refreshing}
              />
            }
          />
        </View>
      </View>
    );
  if (isError) return renderFailure();
  return <ErrorBoundary fallback={renderFailure}>{children}</ErrorBoundary>;
}

function Reload({ refresh, refreshing }: Pick<RoleErrorBoundaryProps, 'refresh' | 'refreshing'>) {
  return (
    <View style={styles.reasons}>
      <Text.Label style={styles.text}>
        抱歉，由于网络原因，角色数据当前显示异常，请稍后再试！
      </Text.Label>
      <Text.Label style={styles.text}>你也可以通过反馈界面或官方客服与我们进行反馈！</Text.Label>
      <Touchable hitSlop={ws(12)} onPress={() => refresh?.()} style={styles.reload}>
        <Text.Main>{refreshing ? '重新获取数据中...' : '点此刷新试试'}</Text.Main>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  content: { flex: 1, marginTop: '20%', paddingHorizontal: styleConfig.$appPaddingX },
  // Lines of about the same length.
  reasons: { maxWidth: ws(244), gap: ws(8) },
  text: { lineHeight: ws(20), textAlign: 'center' },
  reload: { alignSelf: 'center', marginTop: ws(2) },
});
