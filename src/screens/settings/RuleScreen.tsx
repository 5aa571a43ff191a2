import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { StarGameBtn } from '@/components/DButton/StarGameBtn';
import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { RuleLines } from '@/components/decor/RuleLines';
import { DFastImage } from '@/components/DFastImage';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ListFailed } from '@/components/list/ListFailed';
import { Empty } from '@/components/status/Empty';
import { LateLoading } from '@/components/status/LateLoading';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import type { RuleGuide, RuleSection } from '@/core/records/rules';
import { ws } from '@/core/scale';
import { useRules } from '@/data/support/useRules';
import { useBarInset } from '@/hooks/useBarInset';
import { useRouteParams } from '@/hooks/useRouteParams';

function Section({ title, desc }: RuleSection) {
  return (
    <View style={styles.entry}>
      {!!title && <DHeading>{title}</DHeading>}
      <RuleLines lines={desc} />
    </View>
  );
}

function GuideStep({ desc, url, number }: RuleGuide & { number: number }) {
  return (
    <View style={styles.entry}>
      <Text style={styles.step}>{`${number}. ${desc}`}</Text>
      {!!url && <DFastImage source={{ uri: url }} resizeMode="cover" style={styles.picture} />}
    </View>
  );
}

/** Explains a feature: the configured rules, then those that the opener passes, then a guide's steps. */
export function RuleScreen() {
  const { title, ruleKey, rules, guides, hideDivider, showStartGame } =
    useRouteParams<'ruleScreen'>();
  const { data: configured, isLoading, isError, refetch } = useRules(ruleKey);
  const inset = useBarInset();
  const entries = [
    ...[...(configured ?? []), ...(rules ?? [])].map((section, place) => (
      <Section key={`section-${place}`} {...section} />
    )),
    ...(guides ?? []).map((guide, place) => (
      <GuideStep key={`step-${place}`} {...guide} number={place + 1} />
    )),
  ];

  let placeholder = <Empty description="这里什么都没有" />;
  if (isLoading) placeholder = <LateLoading />;
  else if (isError) placeholder = <ListFailed onRetry={refetch} />;

  return (
    <View style={flex1}>
      <HeaderBar title={title || '说明'} />
      {!entries.length ? (
        placeholder
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.list, { paddingBottom: ws(15) + inset }]}
        >
          {entries.map((entry, place) => (
            <Fragment key={entry.key}>
              {place > 0 && !hideDivider && <Divider />}
              {entry}
            </Fragment>
          ))}
        </ScrollView>
      )}
      {!!showStartGame && (
        <View style={{ paddingBottom: inset }}>
          <StarGameBtn wrapperStyle={styles.startGame} textStyle={styles.startGameText} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: ws(10), padding: ws(15) },
  entry: { gap: ws(6) },
  step: { lineHeight: ws(20) },
  picture: { width: ws(342), height: ws(160) },
  startGame: { width: ws(200), height: ws(30), marginVertical: ws(10) },
  startGameText: { fontSize: ws(13) },
});
