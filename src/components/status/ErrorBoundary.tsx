import { CommonActions, useNavigation } from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { View } from 'react-native';

import { Status } from '@/components/status/Status';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { Touchable } from '@/components/Touchable';
import { queryClient } from '@/core/queries';
import { reportLog } from '@/core/reportLog';
import { ws } from '@/core/scale';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Rendered in place of the default fallback. A function gets the action of its retry button. */
  fallback?: ReactNode | ((retry: () => void) => ReactNode);
  /** A new value clears the error: the record that a row renders. */
  resetKey?: unknown;
  /** Called after the error was reported. */
  onError?: () => void;
}

/** Keeps content that can't be rendered from crashing the app. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidUpdate(before: ErrorBoundaryProps, { hasError }: { hasError: boolean }) {
    if (hasError && before.resetKey !== this.props.resetKey) this.setState({ hasError: false });
  }

  componentDidCatch(error: unknown) {
    void reportLog({ type: 'reactError', error });
    this.props.onError?.();
  }

  retry = () => {
    // The record that failed is among the data that no screen uses any more. It would fail again.
    void queryClient.resetQueries({ type: 'inactive' });
    this.setState({ hasError: false });
  };

  render() {
    const { children, fallback } = this.props;
    if (!this.state.hasError) return children;
    if (typeof fallback === 'function') return fallback(this.retry);
    return (
      fallback ?? (
        <View style={flex1}>
          <Status
            type="error"
            description="抱歉，出错啦"
            operate={<GoHome onPress={this.retry} />}
          />
        </View>
      )
    );
  }
}

const toArticles = CommonActions.navigate('drawerScreen', {
  screen: 'Main',
  params: { screen: 'articleScreen' },
});

function GoHome({ onPress }: { onPress: () => void }) {
  const navigation = useNavigation();
  return (
    <Touchable
      accessibilityRole="link"
      hitSlop={14}
      onPress={() => {
        navigation.dispatch(toArticles);
        // A bottom tab never unmounts, and may be the home itself.
        onPress();
      }}
      style={{ marginTop: ws(20) }}
    >
      <Text>返回主页</Text>
    </Touchable>
  );
}
