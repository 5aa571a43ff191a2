import { useSharedValue } from 'react-native-reanimated';

import { SubTabBar } from '../shared/bars';
import { SuitList } from './SuitList';

const NAME = 'suits';
const ONLY_TAB = {
  tabNames: [NAME],
  tabProps: new Map([[NAME, { name: NAME, label: '套装组合' }]]),
  onTabPress: () => {},
};

/** One sub-tab needs no pager of its own, which would only compete for the swipes. */
export function SuitTab() {
  const index = useSharedValue(0);
  return (
    <>
      <SubTabBar searches="suit" pager={{ ...ONLY_TAB, index, indexDecimal: index }} />
      <SuitList />
    </>
  );
}
