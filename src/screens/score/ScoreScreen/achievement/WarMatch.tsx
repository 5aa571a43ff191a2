import { Fragment, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { ArrowRightIcon, ArrowUpIcon } from '@/components/icons/arrows';
import { ClockIcon } from '@/components/icons/marks';
import { User2Icon } from '@/components/icons/menu';
import { TowerIcon } from '@/components/icons/records';
import { AchievementIcon } from '@/components/icons/tabs';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { UnionBattle, UnionMatch } from '@/core/records/guilds';
import { ws } from '@/core/scale';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

import { EnemyRow, MatchHead, opponentOf, type Stage } from './matchParts';

const TO_COME = 1;
const PLAYED = 2;
const WON = 1;
const { $default, $secondary } = styleConfig.text.color;

const TAGS = {
  absent: { Icon: User2Icon, text: '未参加', color: '#4E463D', box: '#2D2622', line: '#4E463D' },
  waiting: { Icon: ClockIcon, text: '待开始', color: $default, box: '#42352E', line: '#504638' },
  present: { Icon: User2Icon, text: '已参加', color: '#AA9770', box: '#311D14', line: '#504638' },
};

interface WarMatchProps {
  stage: Stage;
  match: UnionMatch;
  /** Whether its battles show. */
  isOpen: boolean;
  onToggle: () => void;
}

/** A first match or a final of the guild war. */
export function WarMatch({ stage, match, isOpen, onToggle }: WarMatchProps) {
  const opponent = opponentOf(stage, match.opponentName);
  return (
    <>
      <MatchHead stage={stage} time={match.time}>
        {match.state === TO_COME && <StatusTag status="waiting" />}
        {match.state === PLAYED && <StatusTag status={match.participated ? 'present' : 'absent'} />}
      </MatchHead>
      {opponent && (
        <EnemyRow
          opponentName={opponent}
          isFinish={match.state === PLAYED}
          isWin={match.result === WON}
          aria-expanded={isOpen}
          onPress={onToggle}
          chevron={
            <View style={!isOpen && styles.turned}>
              <ArrowUpIcon size={ws(16)} color={$default} />
            </View>
          }
        />
      )}
      {isOpen && !!match.matchList?.length && (
        <MatchList battles={match.matchList} score={match.score ?? 0} />
      )}
    </>
  );
}

function StatusTag({ status }: { status: keyof typeof TAGS }) {
  const { Icon, text, color, box, line } = TAGS[status];
  return (
    <View style={[styles.tag, { backgroundColor: box, borderColor: line }]}>
      <Icon size={ws(14)} color={color} />
      <Text size={10} color={color}>
        {text}
      </Text>
    </View>
  );
}

function MatchList({ battles, score }: { battles: UnionBattle[]; score: number }) {
  return (
    <PatternBox patternSize={ws(30)} iconColor="#453930" boxStyle={styles.list}>
      <Text.Main size={11} textAlign="center">{`累计积分 ${score}`}</Text.Main>
      <Divider type="diamondShort" style={styles.diamond} />
      {battles.map((battle, index) => (
        <Fragment key={battle._id}>
          {index > 0 && <Divider type="solid" height={ws(0.5)} backgroundColor="#433B2F" />}
          <BattleRow battle={battle} />
        </Fragment>
      ))}
    </PatternBox>
  );
}

function BattleRow({ battle }: { battle: UnionBattle }) {
  const { roleId } = useContext(RoleIdContext);
  const linkTo = useLinkToScreen();
  const score = battle.score ?? 0;
  return (
    <Touchable
      testID="war-battle"
      onPress={() =>
        linkTo({ screen: 'unionDetailScreen', params: { id: battle._id, uid: roleId! } })
      }
      style={styles.battle}
    >
      <Text.Secondary size={11} numberOfLines={1} style={styles.name}>
        {battle.name}
      </Text.Secondary>
      {battle.result === WON ? (
        <Text.Success size={11} style={styles.outcome}>{`胜利 +${score}`}</Text.Success>
      ) : (
        <Text.Fail size={11} style={styles.outcome}>{`失败 ${score}`}</Text.Fail>
      )}
      {!!battle.participated && <User2Icon size={ws(12)} color={$secondary} />}
      <View style={styles.figure}>
        <TowerIcon size={ws(14)} color={$secondary} />
        <Text size={10}>{battle.destroyTowerNum ?? 0}</Text>
      </View>
      <View style={[styles.figure, styles.kills]}>
        <AchievementIcon size={ws(14)} color={$secondary} />
        <Text size={10}>{battle.killNum ?? 0}</Text>
      </View>
      <ArrowRightIcon size={ws(11)} color="#4E463D" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  turned: { transform: [{ rotate: '180deg' }] },
  tag: {
    height: ws(18),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(2),
    paddingHorizontal: ws(4),
    borderWidth: ws(0.5),
  },
  list: {
    paddingHorizontal: ws(14),
    paddingTop: ws(11),
    paddingBottom: ws(6),
    borderColor: '#453930',
    backgroundColor: '#1E1A15',
  },
  diamond: { width: ws(152.67), alignSelf: 'center', marginVertical: ws(4) },
  battle: { height: ws(34), flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  name: { flexShrink: 1 },
  outcome: { flexGrow: 1, flexShrink: 0 },
  figure: { minWidth: ws(26), flexDirection: 'row', alignItems: 'center', gap: ws(2) },
  kills: { minWidth: ws(34) },
});
