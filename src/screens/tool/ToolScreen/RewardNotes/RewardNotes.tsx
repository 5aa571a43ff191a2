import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { StarGameBtn } from '@/components/DButton/StarGameBtn';
import { DHeading } from '@/components/decor/DHeading';
import { PenIcon } from '@/components/icons/marks';
import { CardStatus, statusOf } from '@/components/status/CardStatus';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { BUS_EVENT_PLAYER_REWORD_SETTING_CHANGE, BUS_TOOL_HOME_REFRESH } from '@/core/eventBus';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { useGameRewards } from '@/data/welfare/queries';
import { useCurrentRole } from '@/hooks/useCurrentRole';

import { Card } from '../../shared/Card';
import { RuleButton } from '../../shared/RuleButton';
import { NotesSetActionsheet } from './NotesSetActionsheet';
import { PlayRewardItem } from './PlayRewardItem';
import { PLAY_RULES, PlayUpdateModal } from './PlayUpdateModal';

/** What the current role can still collect in the game. */
export function RewardNotes() {
  const progress = useGameRewards(useCurrentRole('score')?.uid);
  const { data, refresh } = progress;
  useBusEvent(BUS_TOOL_HOME_REFRESH, refresh);
  useBusEvent(BUS_EVENT_PLAYER_REWORD_SETTING_CHANGE, refresh);
  // The first reply decides about the note; another role's doesn't bring it back.
  const [showNotify, setShowNotify] = useState<boolean>();
  if (data && showNotify === undefined) setShowNotify(!!data.showNotify);

  const items = data?.items ?? [];
  const keys = [...new Set(items.map(({ key }) => key))];

  return (
    <Card>
      <View style={[styles.row, styles.header]}>
        <View style={flex1}>
          <View style={styles.row}>
            <DHeading>奖励备忘</DHeading>
            <RuleButton {...PLAY_RULES} />
          </View>
          <Text.Secondary size={11}>游戏内可快速获取的每日奖励</Text.Secondary>
        </View>
        <StarGameBtn reportParams={{ page: 'welfare' }} />
      </View>
      {keys.map((key) => (
        <PlayRewardItem key={key} item={items.filter((item) => item.key === key)} />
      ))}
      <CardStatus {...statusOf(progress)} />
      <NotesSettingBtn />
      {showNotify !== undefined && <PlayUpdateModal showNotify={showNotify} />}
    </Card>
  );
}

function NotesSettingBtn() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable onPress={() => setIsOpen(true)} style={[styles.row, styles.settings]}>
        <PenIcon size={ws(14)} />
        <Text.Main size={12}>设置奖励追踪项</Text.Main>
      </Touchable>
      <NotesSetActionsheet isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(6) },
  header: { paddingHorizontal: ws(2) },
  settings: {
    height: ws(34),
    marginBottom: ws(4),
    justifyContent: 'center',
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$thinColor,
  },
});
