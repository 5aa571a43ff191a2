import { createStyles, getStyleValue } from '@/components/theme/createStyles';

test('theme variable names and functions resolve to their values', () => {
  const styles = createStyles({
    box: { height: 4, color: '$N00', backgroundColor: getStyleValue('$N60') },
  });
  expect(styles.box).toEqual({ height: 4, color: '#FFFFFF', backgroundColor: '#8C8C8C' });
});
