import { StyleSheet, View } from 'react-native';

import { ArrowRightIcon } from '@/components/icons/arrows';
import { TopicIcon } from '@/components/icons/marks';
import { PostTopicTag } from '@/components/post/PostTopicTag';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { MAX_TOPICS_LENGTH } from '@/data/timeline/postLimits';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCreateNewsInfo, updateNewsInfo } from '@/store/slices/newsCreate';

/** The post's topics, and the button that adds more. */
export function Topics() {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const { topics } = useAppSelector(getCreateNewsInfo);
  const remove = (place: number) =>
    dispatch(updateNewsInfo({ topics: topics.filter((_, index) => index !== place) }));
  return (
    <View style={styles.block}>
      <View style={styles.divider} />
      <Touchable onPress={() => navigation.navigate('addTopicScreen')} style={styles.entry}>
        <TopicIcon size={ws(20)} color={styleConfig.icon.$defaultColor} />
        <Text>添加话题</Text>
        <Text.Label>{`(${topics.length}/${MAX_TOPICS_LENGTH})`}</Text.Label>
        <View style={styles.arrow}>
          <ArrowRightIcon size={ws(16)} color={styleConfig.text.color.$label} />
        </View>
      </Touchable>
      {topics.length > 0 && (
        <View style={styles.chips}>
          {topics.map((topic, place) => (
            <PostTopicTag key={topic.name} data={topic} onClose={() => remove(place)} />
          ))}
        </View>
      )}
      <View style={styles.divider} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: ws(15) },
  divider: { height: ws(0.33), backgroundColor: styleConfig.border.$thinColor },
  entry: { flexDirection: 'row', alignItems: 'center', gap: ws(6), height: ws(44) },
  arrow: { marginLeft: 'auto' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ws(5), paddingBottom: ws(6) },
});
