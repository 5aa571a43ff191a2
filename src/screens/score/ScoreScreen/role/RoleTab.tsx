import { Divider } from '@/components/decor/Divider';
import { ws } from '@/core/scale';
import { useMySimpleRole } from '@/data/records/roleSheet';

import { QueryPage } from '../QueryPage';
import { Attributes } from './Attributes';
import { Equipment } from './Equipment';
import { MoonEater } from './MoonEater';
import type { BlockProps } from './sheet';
import { Skill } from './Skill';

export function RoleTab() {
  const query = useMySimpleRole();
  return (
    <QueryPage query={query}>
      <RoleSheet info={query.data} />
    </QueryPage>
  );
}

export function RoleSheet(props: BlockProps) {
  return (
    <>
      <Equipment {...props} />
      <Skill {...props} />
      <Divider type="solid" height={ws(16)} />
      <MoonEater {...props} />
      <Divider type="solid" height={ws(8)} />
      <Attributes {...props} />
    </>
  );
}
