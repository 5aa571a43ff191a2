import { useState } from 'react';
import { View } from 'react-native';

import { BDItem } from '@/components/build/BDItem';
import { BuildRow } from '@/components/build/BuildRow';
import { CareerSelect } from '@/components/build/CareerSelect';
import { HeaderBar } from '@/components/header/HeaderBar';
import { flex1 } from '@/components/theme/atoms';
import { CAREER_ALL } from '@/core/enums/career';
import { useBDRank } from '@/data/builds/queries';
import { useRouteParams } from '@/hooks/useRouteParams';

import { BuildList } from './BuildList';

/** The twenty hottest builds of a career. */
export function BDTopScreen() {
  const { careerId = CAREER_ALL } = useRouteParams<'bdTopScreen'>();
  const [career, setCareer] = useState(careerId);
  const top = useBDRank(career);
  return (
    <View style={flex1}>
      <HeaderBar title="大神配装" />
      <CareerSelect hideSort curCareer={career} updateCurCareer={setCareer} />
      <BuildList
        key={career}
        feed={{ ...top, hasNextPage: false }}
        renderCard={(item) => (
          <BuildRow>
            <BDItem item={item} type="topBD" />
          </BuildRow>
        )}
      />
    </View>
  );
}
