import { render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { HighLightText } from '@/components/search/HighLightText';
import { styleConfig } from '@/components/theme/styleConfig';

type Drawn = { props: { style?: object }; children: Drawn[] | null } | string;

/** The rendered text, with what is red in brackets. */
function textOf(node: Drawn): string {
  if (typeof node === 'string') return node;
  const text = (node.children ?? []).map(textOf).join('');
  const { color } = StyleSheet.flatten(node.props.style ?? {}) as { color?: string };
  return color === styleConfig.text.color.$red ? `[${text}]` : text;
}

test.each([
  ['every occurrence', '暗门在塔下，塔在谷中', '塔', '暗门在[塔]下，[塔]在谷中'],
  ['another letter case', 'Osmareth', 'os', 'Osmareth'],
  ['nothing but the keyword', '塔', '塔', '[塔]'],
  ['no overlaps', 'aaa', 'aa', '[aa]a'],
  ['no keyword', '暗门', '', '暗门'],
])('paints %s', (_, content, keyword, expected) => {
  const drawn = render(<HighLightText content={content} keyword={keyword} />).toJSON();
  expect(textOf(drawn as unknown as Drawn)).toBe(expected);
});
