import { fireEvent, render, screen } from '@testing-library/react-native';

import { OverlayHost } from '@/components/overlay/OverlayHost';

import { CareerModal } from './CareerModal';

test.each([
  ['sort', undefined, '最多使用', 5],
  ['sort', 'bdAct', '最热', 1],
  ['career', 'bdAct', '全部职业', -1],
] as const)('the %s sheet from %s returns the id of "%s" and closes', (listType, from, row, id) => {
  const told: unknown[] = [];
  render(
    <OverlayHost>
      <CareerModal
        open
        listType={listType}
        from={from}
        onChange={(chosen) => told.push(chosen)}
        onClose={() => told.push('closed')}
      />
    </OverlayHost>,
  );
  expect(screen.queryAllByText(/^最多/)).toHaveLength(from ? 0 : 4);
  fireEvent.press(screen.getByText(row));
  expect(told).toEqual([id, 'closed']);
});
