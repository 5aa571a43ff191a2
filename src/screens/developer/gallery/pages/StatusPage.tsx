import { View } from 'react-native';

import { Status } from '@/components/status/Status';
import { flex1 } from '@/components/theme/atoms';

export function StatusPage() {
  return (
    <View style={flex1}>
      <Status type="loading" description="加载中..." />
      <Status type="error" description="出错了..." />
      <Status type="empty" description="暂无数据..." />
    </View>
  );
}
