import { View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { PagedList } from '@/components/list/PagedList';
import { flex1 } from '@/components/theme/atoms';
import { useTagList } from '@/data/config/useTagList';
import { useMailList } from '@/data/notify/mails';

import { MailItem } from './MailItem';
import { MarkAllRead } from './MarkAllRead';

export function NotifySystemScreen() {
  const mails = useMailList();
  // The article cards show their column.
  useTagList();
  return (
    <View style={flex1}>
      <HeaderBar title="官方消息" right={<MarkAllRead />} />
      <PagedList
        query={mails}
        data={mails.rows}
        emptyText="您没有未读消息哦"
        keyExtractor={({ mailId }) => String(mailId)}
        renderItem={({ item }) => <MailItem item={item} />}
      />
    </View>
  );
}
