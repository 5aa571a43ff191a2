import { useSimpleCollection } from '@/data/records/roleSheet';

import { QueryPage } from '../QueryPage';
import { Dress } from './Dress';

export function CollectionTab() {
  const query = useSimpleCollection();
  return (
    <QueryPage query={query}>
      <Dress summary={query.data} />
    </QueryPage>
  );
}
