import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DRadio } from '@/components/form/DRadio';
import { RadioGroup } from '@/components/form/RadioGroup';
import { BusyRing } from '@/components/icons/BusyRing';
import { LockIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import type { GameRole } from '@/core/records/account';
import type { SaveSlot } from '@/core/records/builds';
import { ws } from '@/core/scale';
import { saveBuild, useBuildSlotList } from '@/data/builds/saveToGame';
import { useAppSelector } from '@/store/hooks';
import { getIsStaging } from '@/store/slices/runtime';

import { SaveSheet, useSaveSheet } from '../detail/SaveSheet';
import { SuccessTip } from '../detail/SuccessTip';

/** A role with fewer slots has some left to unlock. */
const ALL_SLOTS = 4;

const SAVED = '配装方案保存成功';

const labelOf = ({ isUsed, name, index }: SaveSlot) =>
  isUsed ? name || `方案 ${index}` : '暂无保存数据';

interface SaveModalProps {
  isOpen: boolean;
  onClose: () => void;
  buildid?: string;
  career?: number | string;
}

/** Saves a build into one of a role's slots in the game. */
export function SaveModal({ isOpen, onClose, buildid, career }: SaveModalProps) {
  const { role, showMessage, confirmSave, run, sheet } = useSaveSheet('bdDetail');
  const isStaging = useAppSelector(getIsStaging);
  const { slots, isLoading, hasFailed, refetch } = useBuildSlotList(role?.uid, isOpen);
  const [chosen, setChosen] = useState('0');
  const [isSaved, setIsSaved] = useState(false);

  const save = async ({ uid, careerId }: GameRole) => {
    if (!career || Number(career) !== Number(careerId)) {
      return showMessage('当前选择角色与配装职业不一致，请选择其他角色');
    }
    if (!buildid) return;
    // A save overwrites a slot, so the player must have seen which.
    if (isLoading || hasFailed) return showMessage('存储方案尚未加载，请稍后重试');
    const failure = await saveBuild({ uid, buildid, index: Number(chosen) });
    if (failure) return showMessage(failure);
    confirmSave(SAVED, () => setIsSaved(true));
    onClose();
  };

  return (
    <>
      <SaveSheet
        {...sheet}
        isOpen={isOpen}
        onClose={onClose}
        onSave={(target) => void run(() => save(target))}
      >
        <Text.Black size={15} style={styles.title}>
          请选择你的存储方案
        </Text.Black>
        <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
          {isLoading && (
            <View style={styles.notice}>
              <BusyRing size={ws(28)} tone="light" />
            </View>
          )}
          {hasFailed && (
            <Touchable onPress={() => void refetch()} style={styles.notice}>
              <Text.Black>加载失败，点击重试</Text.Black>
            </Touchable>
          )}
          <RadioGroup
            accessibilityLabel="存储方案"
            value={chosen}
            onChange={setChosen}
            style={styles.rows}
          >
            {slots.map((slot, position) => (
              <DRadio
                key={position}
                value={String(position)}
                _checked={{ borderColor: '#655841' }}
                borderColor="#655841"
                _text={{ numberOfLines: 1, style: styles.label }}
                style={[styles.slot, String(position) === chosen && styles.chosen]}
              >
                {labelOf(slot)}
              </DRadio>
            ))}
          </RadioGroup>
          {!isLoading && slots.length < ALL_SLOTS && (
            <View accessible accessibilityLabel="未解锁的栏位" style={styles.locked}>
              <LockIcon size={ws(22)} color="#7F6849" />
            </View>
          )}
        </ScrollView>
        {!isStaging && (
          <Touchable
            hitSlop={10}
            onPress={() => showMessage('功能即将开放，敬请期待')}
            style={styles.link}
          >
            <Text size={13} style={styles.linkText}>
              如何解锁更多栏位？
            </Text>
          </Touchable>
        )}
      </SaveSheet>
      <SuccessTip
        isOpen={isSaved}
        onClose={() => setIsSaved(false)}
        title={SAVED}
        text="快前往游戏体验最新配装方案带来的冒险体验吧！（在游戏内-装备库中激活使用）"
        note="(最新保存的方案以及被替换的原有配装方案均可在助手APP中-“我的”-“保存历史”中找回)"
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingVertical: ws(12),
    borderBottomWidth: ws(0.33),
    borderBottomColor: '#927D56',
    textAlign: 'center',
  },
  list: { flexGrow: 0, marginTop: ws(14) },
  rows: { gap: ws(11) },
  notice: { height: ws(44), alignItems: 'center', justifyContent: 'center' },
  slot: { height: ws(38.67), paddingHorizontal: ws(12), backgroundColor: '#A29172' },
  chosen: { backgroundColor: '#8A795B' },
  label: { flex: 1, color: '#1d1a16' },
  locked: {
    height: ws(38),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: ws(0.5),
    borderColor: '#7F6849',
  },
  link: { alignSelf: 'center', marginTop: ws(14) },
  linkText: { color: '#752517', textDecorationLine: 'underline' },
});
