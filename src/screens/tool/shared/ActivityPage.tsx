import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { RefreshControl } from '@/components/list/RefreshControl';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface ActivityPageProps {
  banner?: string;
  refreshing: boolean;
  onRefresh: () => void;
  children: ReactNode;
}

/** The scrolling body of an activity: its banner, then its cards. */
export function ActivityPage({ banner, refreshing, onRefresh, children }: ActivityPageProps) {
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    >
      <View style={styles.banner}>
        {!!banner && (
          <DFastImage source={{ uri: banner }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        )}
      </View>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: ws(24) },
  banner: { height: ws(165), backgroundColor: styleConfig.background.$dark },
});
