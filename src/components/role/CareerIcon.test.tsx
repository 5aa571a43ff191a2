import { render } from '@testing-library/react-native';

import { AllCareerIcon, TassivarIcon } from '@/components/icons/careers';
import { CareerIcon } from '@/components/role/CareerIcon';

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

test.each([0, 9, '', 'x', undefined])('career %p renders nothing', (careerId) => {
  expect(render(<CareerIcon careerId={careerId} />).toJSON()).toBeNull();
});
