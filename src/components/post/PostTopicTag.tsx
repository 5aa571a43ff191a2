import { TopicTag } from '@/components/decor/TopicTag';
import { getStrCharacterLength, sliceStrCharacter } from '@/core/format/text';
import type { TopicInfo } from '@/core/records/social';
import { usePush } from '@/hooks/usePush';
import { useRouteParams } from '@/hooks/useRouteParams';

/** Lengths in which a Chinese character counts twice. */
const LONG = 16;
const CUT = 14;

export const topicLabel = (name = '') =>
  getStrCharacterLength(name) >= LONG ? `#${sliceStrCharacter(name, CUT)}...#` : `#${name}#`;

interface PostTopicTagProps {
  data: Pick<TopicInfo, 'name'>;
  /** Shows the close mark. */
  onClose?: () => void;
  size?: 'default' | 's';
}

/** A post's topic; it opens the topic's screen. */
export function PostTopicTag({
  data: { name = '' },
  onClose,
  size = 'default',
}: PostTopicTagProps) {
  const push = usePush();
  const params = useRouteParams<'topicScreen'>();
  return (
    <TopicTag
      content={topicLabel(name)}
      size={size === 's' ? 's' : 'm'}
      onClose={onClose}
      onPress={() => {
        if (params.topicName !== name) push('topicScreen', { topicName: name });
      }}
    />
  );
}
