import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { LateLoading } from '@/components/status/LateLoading';
import { LoadFailed } from '@/components/status/LoadFailed';
import { Status } from '@/components/status/Status';
import { styleConfig } from '@/components/theme/styleConfig';
import { useDynamicInjectedJavascript } from '@/components/webview/useDynamicInjectedJavascript';
import { usePageMessages } from '@/components/webview/usePageMessages';
import { useIsOpenTab, useWebviewBackHandler } from '@/components/webview/useWebviewBackHandler';
import { ws } from '@/core/scale';
import { getAppUserAgent } from '@/core/userAgent';
import { toWebAddress } from '@/core/webAddress';
import { useLinkParse } from '@/hooks/useLinkParse';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { PageView } from '@/platform/pageView';
import type { PageViewHandle } from '@/platform/pageView.types';
import { isAndroid } from '@/platform/platformName';

/** Above this progress a page has had its first layout; until then web views are white. */
const LAID_OUT_PERCENT = 50;

interface DWebviewProps {
  /** A web address, also an encoded one. */
  url: string;
  onTitleChange?: (title: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A web page inside the app. The app's own pages get the login data and can send requests to the app. */
export function DWebview({ url, ...props }: DWebviewProps) {
  const address = toWebAddress(url);
  if (!address) return <Status type="error" description="这个链接无法打开" />;
  return <Page key={address} {...props} address={address} />;
}

function Page({
  address,
  onTitleChange,
  containerStyle,
}: Omit<DWebviewProps, 'url'> & { address: string }) {
  const view = useRef<PageViewHandle>(null);
  const [percent, setPercent] = useState(0);
  const [isDrawn, setIsDrawn] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const script = useDynamicInjectedJavascript(view);
  const onMessage = usePageMessages();
  const linkParse = useLinkParse();
  const { run } = useOneAtATime();
  const navigation = useNavigation();
  const isOpenTab = useIsOpenTab();
  useWebviewBackHandler(view);

  // A page can follow its links by itself, also behind another screen.
  const openLink = (link: string) => {
    if (isOpenTab && navigation.isFocused()) void run(() => linkParse(link));
  };

  if (hasFailed) return <LoadFailed onRetry={() => setHasFailed(false)} />;
  return (
    <KeyboardAvoidingView
      enabled={isAndroid}
      behavior="height"
      style={[styles.container, containerStyle]}
    >
      <PageView
        ref={view}
        address={address}
        userAgent={`${isAndroid ? 'android/' : 'iphone/ios/'}${getAppUserAgent()}`}
        script={script}
        onProgress={({ title, percent: loaded }) => {
          if (title !== undefined) onTitleChange?.(title);
          setPercent(loaded);
          if (loaded > LAID_OUT_PERCENT) setIsDrawn(true);
        }}
        onMessage={onMessage}
        onAppLink={openLink}
        onFail={() => {
          setIsDrawn(false);
          setHasFailed(true);
        }}
      />
      {!isDrawn && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <LateLoading />
        </View>
      )}
      {percent !== 100 && <View style={[styles.progress, { width: `${percent}%` }]} />}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  cover: { backgroundColor: styleConfig.background.$defaultColor },
  progress: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: ws(1),
    backgroundColor: styleConfig.text.color.$light,
  },
});
