import { ResultComing } from '@/components/icons/placeholders';
import { ListFooterComponent } from '@/components/list/ListFooterComponent';
import { Empty } from '@/components/status/Empty';
import { Loading, LoadingWithe } from '@/components/status/Loading';

import { Sample, Samples } from '../Samples';

export function EmptyPage() {
  return (
    <Samples>
      <Sample label="Loading / LoadingWithe" row>
        <Loading />
        <LoadingWithe />
        <Loading size={24} />
      </Sample>
      <Sample label="Empty">
        <Empty description="这里什么都没有" />
        <Empty description="榜单结算中" Icon={ResultComing} />
      </Sample>
      <Sample label="ListFooterComponent">
        <ListFooterComponent isLoading />
        <ListFooterComponent noMore />
      </Sample>
    </Samples>
  );
}
