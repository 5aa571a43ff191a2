import { topicLabel } from './PostTopicTag';

test.each([
  ['一二三四五六七八', '#一二三四五六七...#'],
  ['一二三四五六七a', '#一二三四五六七a#'],
  ['abcdefghijklmnopqrst', '#abcdefghijklmn...#'],
  ['', '##'],
])('the topic "%s" is written %s', (name, label) => expect(topicLabel(name)).toBe(label));
