/*
 * Checks that a career id, given as number or string, draws its emblem in the default colour, and
 * that unknown or empty ids draw nothing.
 */
import { render } from '@testing-library/react-native';

import { CareerIcon } from '@/components/CareerIcon';
import { AllCareerIcon, TassivarIcon } from '@/components/icons/careers';

/**
 * Comparing serialised trees covers size and colour too.
 */
const draw = (element: React.ReactElement) => JSON.stringify(render(element).toJSON());

test.each([
  ['3', TassivarIcon],
  [3, TassivarIcon],
  [-1, AllCareerIcon],
])('career %p has its emblem', (careerId, Emblem) => {
  expect(draw(<CareerIcon careerId={careerId} size={24} />)).toBe(
    draw(<Emblem size={24} color="#776b59" />),
  );
});

test.each([0, 9, '', 'x', undefined])('career %p draws nothing', (careerId) => {
  expect(render(<CareerIcon careerId={careerId} />).toJSON()).toBeNull();
});
