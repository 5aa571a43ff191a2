import { MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineMedia } from '@/core/records/social';

import { ArticleShowType, getArticleShowType } from './getArticleShowType';

const entry = {} as TimelineMedia;

test.each([
  [MEDIA_TYPE.VIDEO, [entry], 'LARGE_IMAGE'],
  [MEDIA_TYPE.VIDEO, [], 'TEXT'],
  [MEDIA_TYPE.PICTURE, [entry, entry], 'MULTI_IMAGE'],
  [MEDIA_TYPE.PICTURE, [entry], 'SINGLE_IMAGE'],
  [MEDIA_TYPE.VIDEO, undefined, 'SINGLE_IMAGE'],
])('media type %p with %j is laid out as %s', (media_type, media_url, layout) => {
  expect(ArticleShowType[getArticleShowType({ media_type, media_url })]).toBe(layout);
});
