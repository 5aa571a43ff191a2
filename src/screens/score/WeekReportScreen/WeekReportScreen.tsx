import { HeaderBar } from '@/components/header/HeaderBar';
import { useRouteParams } from '@/hooks/useRouteParams';

import { EquipmentPage } from './EquipmentPage/EquipmentPage';
import { GemPage } from './GemPage';

/** A role's drop statistics: of normal gems, legendary gems or 3+4 equipment. */
export function WeekReportScreen() {
  const { gemType = 'gem', uid } = useRouteParams<'weekReportScreen'>();
  // A page's choices must not carry over when the route gets other parameters.
  const key = `${gemType}-${uid}`;
  switch (gemType) {
    case 'gem':
    case 'legend':
      return <GemPage key={key} gemType={gemType} />;
    case 'equipment':
      return <EquipmentPage key={key} />;
    default:
      return <HeaderBar title="页面不存在" />;
  }
}
