import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

/** Under the words that say what has failed. */
export function Retry({ onPress }: { onPress: () => void }) {
  return (
    <Text.Main accessibilityRole="button" mt={ws(12)} onPress={onPress}>
      重试
    </Text.Main>
  );
}
