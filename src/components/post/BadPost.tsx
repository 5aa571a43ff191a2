import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';

/** In place of a post or a comment that came without an id, or can't be rendered. */
export const BadPost = () => <Text.Label style={styles.text}>错误的数据</Text.Label>;

const styles = StyleSheet.create({ text: { padding: styleConfig.$appPaddingX } });
