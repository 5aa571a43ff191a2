import { StyleSheet, View } from 'react-native';

import { campaignImages } from '@/assets/campaignImages';
import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { PagedList } from '@/components/list/PagedList';
import { AddNewsBtn } from '@/components/post/AddNewsBtn';
import { NewsItem } from '@/components/post/NewsItem';
import { CardStatus } from '@/components/status/CardStatus';
import { Empty } from '@/components/status/Empty';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ActType } from '@/core/enums/actType';
import { BUS_EVENT_NEWS_CREATE_SUCCESS } from '@/core/eventBus';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { refreshColumnInfo, useSpecialColumnList } from '@/data/specialTopics/queries';

import { RelateArticle } from './RelateArticle';
import { RuleBox } from './RuleBox';
import { SpecialBanner } from './SpecialBanner';
import { SpecialHeader } from './SpecialHeader';
import { useSpecialPage } from './useSpecialPage';

export const DoubleFestivalScreen = () => <SpecialPage title="他们正在关注" />;
export const NewVersionPreheatScreen = () => <SpecialPage title="他们正在关注" />;
export const NewServerReservationScreen = () => <SpecialPage title="他们已创建备战小队" />;
export const ZyzmScreen = () => <SpecialPage title="他们正在邀请你" />;

/** An event's page: its banner, rules and articles over the posts written for it. `title` heads the posts. */
function SpecialPage({ title }: { title: string }) {
  const { config, configKey, column, actType } = useSpecialPage();
  return (
    <View style={flex1}>
      <SpecialHeader name={config?.name} configKey={configKey} />
      {configKey ? <Posts title={title} /> : <Empty description="专题页不存在" />}
      {actType === ActType.NEW_SERVER_ORDER && (
        <Touchable
          accessibilityLabel="我的小队"
          hitSlop={4}
          onPress={reportSquad}
          style={styles.squad}
        >
          <DFastImage source={campaignImages['specailTopic/squad'].source} size={ws(40)} />
        </Touchable>
      )}
      <AddNewsBtn actId={column} actType={actType} style={styles.add} />
    </View>
  );
}

const reportSquad = () =>
  void userActionReport({ op_type: 'gameSpeicalNewServer', params: { type: 'btnMyTeam' } });

const renderSeparator = () => <Divider type="solid" />;

function Posts({ title }: { title: string }) {
  const {
    config,
    tags,
    isMissing,
    restResState,
    category = '',
    column = '',
    actType,
  } = useSpecialPage();
  const feed = useSpecialColumnList({ category, column });
  const refreshHeader = () => {
    void restResState.refetch();
    void refreshColumnInfo();
  };
  useBusEvent(BUS_EVENT_NEWS_CREATE_SUCCESS, (event) => {
    if (event.actType === actType) void feed.refresh();
  });
  const articleColumn = tags[0]?._id;

  return (
    <PagedList
      query={feed}
      data={feed.posts}
      keyExtractor={({ message_id }) => message_id}
      reuseRows
      renderItem={({ item }) => <NewsItem item={item} from="specialTopic" dividerShow={false} />}
      ItemSeparatorComponent={renderSeparator}
      ListHeaderComponent={
        <>
          {isMissing && !restResState.isFetching && !feed.isError ? (
            <CardStatus isLoading={false} hasFailed onRetry={refreshHeader} />
          ) : (
            <SpecialBanner banner={config?.banner} reward={config?.rewards} style={styles.banner} />
          )}
          <RuleBox rules={config?.rules} title={config?.rulesTitle} />
          {!!articleColumn && <RelateArticle tagId={articleColumn} title={config?.name} />}
          <Divider />
          <DHeading style={styles.heading}>{title}</DHeading>
        </>
      }
      emptyText="暂无更多动态"
      onRefresh={refreshHeader}
    />
  );
}

const margin = styleConfig.$appPaddingX;

const styles = StyleSheet.create({
  banner: { marginBottom: ws(20) },
  heading: { marginTop: ws(14), marginHorizontal: margin },
  add: { bottom: ws(40) },
  squad: { position: 'absolute', right: margin, bottom: ws(90) },
});
