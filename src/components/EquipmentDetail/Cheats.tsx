/*
 * Shows the secret skill and the peak point attributes of a role in two forms: a compact row, and
 * a modal that adds the list of skills and the attribute grid. Both read the same CheatsInfo, in
 * which each field may be missing. The only state is the tip of the modal, which names the skill
 * that was pressed.
 */
import { StyleSheet, View } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { DarkModal } from '@/components/overlay/DarkModal';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { ws } from '@/core/scale';
import { useShowTip } from '@/hooks/useShowTip';

import { FormatText } from './FormatText';
import { equipmentPicture } from './tables';
import { SkillIcon } from './tiles/SkillIcon';
import { Title } from './Title';

/** How a role has spent its peak points: the chosen secret skill, and attributes against players. */
export interface CheatsInfo {
  /**
   * Also tells whether a skill is chosen: if it is missing or empty, the row shows a notice
   * instead of name and description, and the modal shows "-".
   */
  name?: string;
  icon?: string;
  /**
   * May hold colour codes, as it is drawn by FormatText. Only the row shows it.
   */
  desc?: string;
  /**
   * A locked skill is merely dimmed to 0.4 opacity; pressing it still brings up its name.
   */
  skills?: { name: string; icon: string; isLocked?: boolean }[];
  /**
   * `value` is printed behind a plus sign, so 120 reads "+120" and a string should come without a
   * sign of its own.
   */
  attrs?: { name: string; icon: string; value: number | string; points: number }[];
}

/** The chosen secret skill in a row. */
export function Cheats({ info }: { info?: CheatsInfo }) {
  // The icon stands beside either text, and gets an empty object while there is no `info`.
  return (
    <View style={styles.row}>
      <SkillIcon item={info ?? {}} />
      {info?.name ? (
        <View style={flex1}>
          <Text.Primary>{info.name}</Text.Primary>
          <Divider type="diamondShort" />
          <FormatText content={info.desc} />
        </View>
      ) : (
        <Text.Secondary>暂未勾选秘技</Text.Secondary>
      )}
    </View>
  );
}

interface CheatsDetailProps {
  info?: CheatsInfo;
  isOpen?: boolean;
  onClose?: () => void;
}

/**
 * Without `info` the headings stay and both lists are empty, so the modal can be mounted before
 * the data is there.
 */
export function CheatsDetail({ info = {}, isOpen, onClose }: CheatsDetailProps) {
  // One tip serves the whole list. Pressing skill 2 while the tip of skill 0 is up moves it, since
  // a name is drawn only where the index matches. Nothing here sets `show` back to false; hiding
  // is left to the hook.
  const { showTip, setShowTip } = useShowTip();
  return (
    <DarkModal isOpen={isOpen} onClose={onClose} contentStyle={styles.modal}>
      <PatternBox boxStyle={styles.box}>
        <DHeading textAlign="center">巅峰点数属性分配</DHeading>
        <Title title="秘技属性" />
        <View style={styles.row}>
          <SkillIcon item={info} />
          <Text.Primary>{info.name || '-'}</Text.Primary>
        </View>
        <View style={[styles.row, styles.skills]}>
          {info.skills?.map((skill, index) => (
            <View key={index} style={styles.skill}>
              <SkillIcon
                item={skill}
                onPress={() => setShowTip({ index, show: true })}
                style={[styles.small, skill.isLocked && styles.locked]}
              />
              {showTip.show && showTip.index === index && (
                <Text size={10} style={styles.tip}>
                  {skill.name}
                </Text>
              )}
            </View>
          ))}
        </View>
        <Title title="对抗属性" />
        <View style={styles.grid}>
          {info.attrs?.map(({ icon, name, value, points }, index) => (
            <View key={index} style={styles.attr}>
              <DFastImage source={{ uri: icon }} size={ws(28)} />
              <View style={flex1}>
                <Text size={12}>{name}</Text>
                <Text.Success size={12}>+{value}</Text.Success>
              </View>
              <DFastImage source={equipmentPicture('icon/dot-yellow')} size={ws(10)} />
              <Text.Secondary size={12}>{points}</Text.Secondary>
            </View>
          ))}
        </View>
      </PatternBox>
    </DarkModal>
  );
}

/**
 * The tip is positioned absolutely above its icon, so that showing it doesn't push the other
 * skills aside. Attributes stand two to a row: 2 * 47% leaves 6% between them, and a third no
 * longer fits.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(10) },
  modal: { width: '90%' },
  box: { alignSelf: 'stretch', padding: ws(18) },
  skills: { flexWrap: 'wrap', marginTop: ws(14) },
  skill: { alignItems: 'center' },
  small: { width: ws(34), height: ws(34) },
  locked: { opacity: 0.4 },
  tip: {
    position: 'absolute',
    top: -ws(16),
    width: ws(64),
    textAlign: 'center',
    backgroundColor: '#110D07',
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: ws(8) },
  attr: { flexDirection: 'row', alignItems: 'center', gap: ws(5), width: '47%' },
});
