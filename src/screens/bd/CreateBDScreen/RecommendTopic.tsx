import { StyleSheet, View } from 'react-native';

import { ChipFrame } from '@/components/decor/ChipFrame';
import { Divider } from '@/components/decor/Divider';
import { CloseWithCircleIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { useRecommendedTopics } from '@/data/builds/newBuild';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  addBdTopic,
  getCreatedBdInfo,
  MAX_TOPICS,
  setCreatedBdInfo,
  setCustomTopicActive,
  type BuildTopic,
} from '@/store/slices/bd';

/** The draft's topics, over those that can be added. */
export function RecommendTopic() {
  const dispatch = useAppDispatch();
  const { topics } = useAppSelector(getCreatedBdInfo);
  const recommended = useRecommendedTopics();
  const isFull = topics.length >= MAX_TOPICS;
  const isChosen = ({ name }: BuildTopic) => topics.some((topic) => topic.name === name);

  const add = (topic: BuildTopic) => {
    if (isChosen(topic)) return;
    if (isFull) showToast(`最多只能添加${MAX_TOPICS}个标签`);
    else dispatch(addBdTopic(topic));
  };
  const addCustom = () => {
    if (isFull) showToast(`最多只能选择${MAX_TOPICS}个标签`);
    else dispatch(setCustomTopicActive(true));
  };
  const remove = (place: number) =>
    dispatch(setCreatedBdInfo({ topics: topics.filter((_, index) => index !== place) }));

  return (
    <>
      <Text.Secondary>{`推荐标签 (${topics.length}/${MAX_TOPICS})`}</Text.Secondary>
      <View style={styles.chips}>
        {topics.map(({ name }, place) => (
          <View key={place} style={[styles.chip, styles.chosen]}>
            <ChipFrame height={HEIGHT} />
            <Text size={12}>{name}</Text>
            {/* The first is the career. */}
            {place > 0 && (
              <Touchable
                accessibilityLabel={`移除${name}`}
                hitSlop={8}
                onPress={() => remove(place)}
              >
                <CloseWithCircleIcon size={ws(18)} color={$secondary} />
              </Touchable>
            )}
          </View>
        ))}
      </View>
      <Divider type="solid" height={ws(0.33)} backgroundColor={styleConfig.border.$thinColor} />
      <View style={styles.chips}>
        {recommended.map((topic, place) => (
          <Choice
            key={place}
            label={topic.name}
            isOn={isChosen(topic)}
            onPress={() => add(topic)}
          />
        ))}
        <Choice label="+ 添加自定义标签" color={$dark} onPress={addCustom} />
      </View>
    </>
  );
}

interface ChoiceProps {
  label: string;
  isOn?: boolean;
  color?: string;
  onPress: () => void;
}

function Choice({ label, isOn, color = $default, onPress }: ChoiceProps) {
  return (
    <Touchable
      isOn={isOn}
      hitSlop={4}
      onPress={onPress}
      style={[styles.chip, isOn && styles.chosen]}
    >
      <ChipFrame height={HEIGHT} />
      <Text size={12} color={color}>
        {label}
      </Text>
    </Touchable>
  );
}

const { $default, $secondary, $dark } = styleConfig.text.color;
const HEIGHT = ws(24);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ws(8), paddingVertical: ws(12) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(4),
    height: HEIGHT,
    paddingHorizontal: ws(10),
  },
  chosen: { backgroundColor: '#554C41' },
});
