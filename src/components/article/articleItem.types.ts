import type { StyleProp, ViewStyle } from 'react-native';

import type { ArticleShowType } from '@/components/article/getArticleShowType';
import type { TimelineItem } from '@/core/records/social';

export interface ArticleItemProps {
  item: TimelineItem;
  /** Place in its list. */
  index?: number;
  showType?: ArticleShowType;
  /** Highlighted in red within the title. */
  keyword?: string;
  /** Shows the article's column. */
  isShowTag?: boolean;
  /** Shows the article's actions button. */
  showCloseIcon?: boolean;
  /** Renders a line above the card. */
  showDivider?: boolean;
  onItemClick?: () => void;
  onLongPress?: () => void;
  notifyStyle?: { multiImageStyle?: StyleProp<ViewStyle> };
}
