import { StarGameBtn } from '@/components/DButton/StarGameBtn';
import { HeaderBar } from '@/components/header/HeaderBar';

export function SpecialHeader({ name = '', configKey }: { name?: string; configKey?: string }) {
  return <HeaderBar title={name} right={<StarGameBtn reportParams={{ page: configKey }} />} />;
}
