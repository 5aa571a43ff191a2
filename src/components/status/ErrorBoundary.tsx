import { CommonActions, useNavigation } from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { View } from 'react-native';

import { Status } from '@/components/status/Status';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { Touchable } from '@/components/Touchable';
import { reportLog } from '@/core/reportLog';
import { ws } from '@/core/scale';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Rendered in place of the default fallback. */
  fallback?: ReactNode;
  /** For a recycled row: a new value resets the error. */
  resetKey?: unknown;
  /** Called after the error was reported. */
  onError?: () => void;
}

/** Keeps a failed screen from crashing the app. It stays failed until it is left. */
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

  render() {
    const { children, fallback } = this.props;
    if (!this.state.hasError) return children;
    return (
      fallback ?? (
        <View style={flex1}>
          <Status type="error" description="抱歉，出错啦" operate={<GoHome />} />
        </View>
      )
    );
  }
}

const toArticles = CommonActions.navigate('drawerScreen', {
  screen: 'Main',
  params: { screen: 'articleScreen' },
});

function GoHome() {
  const navigation = useNavigation();
  return (
    <Touchable
      accessibilityRole="link"
      hitSlop={14}
      onPress={() => navigation.dispatch(toArticles)}
      style={{ marginTop: ws(20) }}
    >
      <Text>返回主页</Text>
    </Touchable>
  );
}
