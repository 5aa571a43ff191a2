import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ShareImageFooter } from '@/components/share/ShareImageFooter';
import { ShareModal } from '@/components/share/ShareModal';

interface ShareImageProps {
  isOpen?: boolean;
  onClose?: () => void;
  /** The picture above its footer, laid out at the screen's width. Mounted only while the sheet is open. */
  children: ReactNode;
  /** The footer's last line. */
  description?: string;
  style?: StyleProp<ViewStyle>;
  /** Rendered in the sheet, below its targets. */
  SheetFooter?: ComponentType;
}

/** Shares a view as a poster that ends with the app's footer. */
export function ShareImage({
  isOpen,
  onClose,
  children,
  description,
  style,
  SheetFooter,
}: ShareImageProps) {
  return (
    <ShareModal
      isOpen={isOpen}
      onClose={onClose}
      Footer={SheetFooter}
      ShootView={
        <View style={[styles.poster, style]}>
          {children}
          <ShareImageFooter description={description} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ poster: { pointerEvents: 'none' } });
