/*
 * Renders one tab container whose header holds several components of the kit, each with a prop
 * that its type has to accept. Weight, alignment, tab label and ref are also checked at run time;
 * the checkbox label, the layout handler and the backdrop settings just have to compile and render
 * without an error.
 */
import { screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { ScrollView } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { DFastImage } from '@/components/DFastImage';
import { DCheckbox } from '@/components/form/DCheckbox';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { Tabs } from '@/components/TabView/Tabs';
import { Text } from '@/components/Text';
import { renderApp } from '@/testing/renderApp';

// The type check is half of the test.
test('the kit takes composed labels, text styles, refs, layout handlers and backdrop settings', () => {
  const scroller = createRef<ScrollView>();
  renderApp(
    <Tabs.Container
      renderHeader={() => (
        <Tabs.ScrollView ref={scroller}>
          <DHeading fontWeight="400" textAlign="center">
            标题
          </DHeading>
          <DCheckbox label={<Text>协议</Text>} />
          <DFastImage onLayout={() => {}} />
          <DActionsheet backdropProps={{ marginBottom: 50 }} />
        </Tabs.ScrollView>
      )}
    >
      <Tabs.Tab name="a" label={({ index }) => <Text>第 {index + 1} 页</Text>} />
    </Tabs.Container>,
  );
  // A weight is no step of the size scale.
  expect(screen.getByText('标题')).toHaveStyle({ fontWeight: '400', textAlign: 'center' });
  // The label function gets an index that counts from 0, hence 1 for the only tab.
  expect(screen.getByText('第 1 页')).toBeTruthy();
  // Shows that Tabs.ScrollView passes the ref on and doesn't swallow it.
  expect(scroller.current).not.toBeNull();
});
