import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { Divider } from '@/components/decor/Divider';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { usePush } from '@/hooks/usePush';

export const DESC_HEIGHT = ws(55);

/** The topic whose posts are entries of the build contest. */
const CONTEST_TOPIC = '词条共创';

/** The topic's name over its posts. */
export function TopicDesc({ topicName }: { topicName: string }) {
  const push = usePush();
  return (
    <>
      <View style={styles.block}>
        <Text numberOfLines={1} style={styles.name}>
          {`#${topicName}#`}
        </Text>
        {topicName === CONTEST_TOPIC && (
          <DButton
            bgSize="xs"
            hitSlop={12}
            wrapperStyle={styles.enter}
            onPress={() => push('bdActScreen')}
          >
            前往
          </DButton>
        )}
      </View>
      <Divider type="solid" height={ws(6)} />
    </>
  );
}

const styles = StyleSheet.create({
  block: {
    height: DESC_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: styleConfig.$appPaddingX,
    paddingBottom: ws(10),
  },
  name: { flexShrink: 1, fontSize: ws(18), lineHeight: ws(28) },
  enter: { width: ws(58), height: ws(22), marginBottom: ws(3) },
});
