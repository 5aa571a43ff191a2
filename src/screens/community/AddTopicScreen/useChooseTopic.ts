import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { TopicInfo } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { doEnvSDK } from '@/data/social/commands';
import { REFUSED_WORDS } from '@/data/social/refusedWords';
import { MAX_TOPICS_LENGTH } from '@/data/timeline/postLimits';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';
import { getCreateNewsInfo, updateNewsInfo } from '@/store/slices/newsCreate';
import { store } from '@/store/store';

/** Why the draft can't take the topic, or nothing. */
async function refusal({ name = '' }: TopicInfo) {
  if (!(await doEnvSDK({ text: name }))) return REFUSED_WORDS;
  const { topics } = getCreateNewsInfo(store.getState());
  if (topics.some((topic) => topic.name === name)) return '您已经添加过该标签，无需重复添加';
  return topics.length >= MAX_TOPICS_LENGTH ? `最多只能添加${MAX_TOPICS_LENGTH}个话题` : '';
}

/** Adds a topic to the draft and returns to it, once, however often it is pressed. */
export function useChooseTopic() {
  const navigation = useNavigation();
  const { navigationGoBack } = useNavigationGoBack();
  const isChoosing = useRef(false);
  /** The name that is being checked. */
  const [chosen, setChosen] = useState<string>();

  const choose = async (topic: TopicInfo) => {
    if (isChoosing.current) return;
    isChoosing.current = true;
    setChosen(topic.name);
    const reason = await refusal(topic);
    isChoosing.current = false;
    setChosen(undefined);
    // The player may have left without a topic meanwhile.
    if (!navigation.isFocused()) return;
    if (reason) return showToast(reason);
    const { topics } = getCreateNewsInfo(store.getState());
    store.dispatch(updateNewsInfo({ topics: [...topics, topic] }));
    navigationGoBack('addNewsScreen');
  };
  return { choose, chosen };
}
