import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';

const defaultPicture = images['components/theme-header-bg'].source;

/** The season's picture behind a header, or the app's own. */
export function ThemeBgHeader({ bgHeader }: { bgHeader?: string }) {
  return (
    <DFastImage
      source={bgHeader ? { uri: bgHeader, priority: 'high' } : defaultPicture}
      defaultSource={defaultPicture}
      resizeMode="cover"
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, width: ws(375), height: ws(240) },
});
