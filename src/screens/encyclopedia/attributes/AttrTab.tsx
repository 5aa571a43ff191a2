import { useState } from 'react';

import { SwipeTabView } from '@/components/TabView/SwipeTabView';

import { SubTabBar } from '../shared/bars';
import { SuitAttrTab } from './SuitAttrTab';
import { ThreeAndFourWordTab } from './ThreeAndFourWordTab';
import { ZaieAttrTab } from './ZaieAttrTab';

const routes = [
  { key: '3and4', title: '新魔法属性', Scene: ThreeAndFourWordTab },
  { key: 'suit', title: '套装属性', Scene: SuitAttrTab },
  { key: 'zaie', title: '灾厄属性', Scene: ZaieAttrTab },
];

interface AttrTabProps {
  searchValue?: string;
  hideSearch?: boolean;
}

export function AttrTab({ searchValue, hideSearch }: AttrTabProps) {
  const [index, setIndex] = useState(0);
  return (
    <SwipeTabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderTabBar={({ pager }) => (
        <SubTabBar pager={pager} searches="attr" hideSearch={hideSearch} />
      )}
      renderScene={({ route: { Scene } }) => <Scene searchValue={searchValue} />}
    />
  );
}
