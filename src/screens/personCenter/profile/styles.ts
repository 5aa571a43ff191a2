import { StyleSheet } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

/** The profile screens are lighter blocks on a dark page. */
export const profileStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: styleConfig.background.$dark },
  block: { marginTop: ws(8), backgroundColor: styleConfig.background.$defaultColor },
});
