import { Text } from '@/components/Text';

/** In place of a post that came without an id. */
export const BadPost = () => <Text.Label>错误的数据</Text.Label>;
