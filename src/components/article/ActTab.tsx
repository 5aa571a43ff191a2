import { use } from 'react';

import { Tabs } from '@/components/TabView/Tabs';
import { TabPageContext } from '@/components/TabView/tabsContext';
import { DWebview } from '@/components/webview/DWebview';
import type { ColumnTab } from '@/core/records/config';

/** A page of `Tabs.Container` that shows a web page in place of a list. */
export function ActTab({ tab }: { tab: Pick<ColumnTab, 'link'> }) {
  const page = use(TabPageContext);
  return (
    <Tabs.ScrollView>
      {/* The scroller hides the page from its content, but the web view may take the back key only while its page is in focus. */}
      <TabPageContext value={page}>
        <DWebview url={tab.link ?? ''} />
      </TabPageContext>
    </Tabs.ScrollView>
  );
}
