import { StyleSheet } from 'react-native';

import { HighLightText } from '@/components/search/HighLightText';
import { safeJSONParse } from '@/core/json';
import type { TimelineExtra, TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { formatContentInfo } from '@/data/builds/content';

interface ArticleTitleProps {
  item: TimelineItem;
  keyword?: string;
}

export function ArticleTitle({ item: { extra, isSetTopByAdmin }, keyword }: ArticleTitleProps) {
  const parsed = extra ? safeJSONParse<TimelineExtra | null>(extra) : null;
  const { title = '' } = formatContentInfo(parsed?.contentInfo);
  return (
    <HighLightText
      content={title}
      keyword={keyword}
      numberOfLines={2}
      isSetTopByAdmin={isSetTopByAdmin}
      style={styles.title}
    />
  );
}

const styles = StyleSheet.create({ title: { fontSize: ws(15), lineHeight: ws(20) } });
