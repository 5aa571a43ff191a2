import type { StyleProp, ViewStyle } from 'react-native';

import type { ArticleShowType } from '@/components/article/getArticleShowType';
import type { TimelineItem } from '@/core/records/social';

export interface ArticleItemProps {
  item: TimelineItem;
  /** Place in its list. */
  index?: number;
  showType?: ArticleShowType;
  /** Painted red in the title. */
  keyword?: string;
  /** Shows the article's column. */
  isShowTag?: boolean;
  /** Shows the way to the article's operations. */
  showCloseIcon?: boolean;
  /** Draws a line above the card. */
  showDivider?: boolean;
  onItemClick?: () => void;
  onLongPress?: () => void;
  notifyStyle?: { multiImageStyle?: StyleProp<ViewStyle> };
}
