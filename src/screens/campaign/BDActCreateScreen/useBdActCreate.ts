import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { CareerText } from '@/core/enums/career';
import { MakeImgStatus } from '@/core/enums/contest';
import { showToast } from '@/core/toast';
import {
  dropDraft,
  EMPTY_DRAFT,
  hasDraft,
  rescueDraft,
  saveDraft,
  takeDraft,
  type BdActDraft,
} from '@/data/contest/draft';
import { generateImage, type ImageResult } from '@/data/contest/generateImage';
import { countPicture, refreshPerson, useContestPerson } from '@/data/contest/person';
import { publishEntry } from '@/data/contest/publishEntry';
import { useBdActCfgParse } from '@/data/contest/useBdActCfgParse';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';

const ENTRIES_TAB = 1;
/** Assumed until the server has said how many are left. */
const DAILY_PICTURES = 5;
const UNMEASURED = { w: '0', h: '0' };

function findObstacle({ skill, type, effect }: BdActDraft, remainTimes: number) {
  if (!skill) return '请选择技能';
  if (!type) return '请选择功能类型';
  if (!effect) return '请选择元素效果';
  return remainTimes > 0 ? undefined : '您今天的体验次数已用完，请明天再来体验';
}

/** The entry that the player is working on, with its picture, its draft and its publishing. Needs the contest loaded. */
export function useBdActCreate() {
  const navigation = useNavigation();
  const person = useContestPerson().data;
  const appuid = useAppSelector(getAppUid);
  const currentRole = useCurrentRole('bdCreate');
  const config = useBdActCfgParse();
  const publishing = useOneAtATime();
  const [entry, setEntry] = useState(EMPTY_DRAFT);
  const [size, setSize] = useState(UNMEASURED);
  const [isShowLocalConfirm, setLocalConfirm] = useState(false);
  const { career, skill, type, effect } = entry;
  const remainTimes = person?.residueImgTimes ?? DAILY_PICTURES;
  const skillInfo = config.getSkillInfo(career, skill);

  const change = (fields: Partial<BdActDraft>) => setEntry((before) => ({ ...before, ...fields }));

  const withType = (name = '') => ({
    type: name,
    effect: config.getEffectByFuncType(name)[0]?.text ?? '',
  });
  const withCareer = (name = '') => ({
    career: name,
    skill: config.getCareerSkillByCareerName(name)[0]?.name ?? '',
    ...withType(config.getCareerFunctypesByCareerName(name)[0]?.name),
  });
  const chooseDefaults = () =>
    change({
      ...withCareer(currentRole && CareerText[currentRole.careerId]),
      effect: config.effects[0]?.text ?? '',
    });

  const open = useEffectEvent((isDraftStored: boolean) =>
    isDraftStored ? setLocalConfirm(true) : chooseDefaults(),
  );
  useEffect(() => {
    void hasDraft().then((isStored) => open(isStored));
  }, []);

  const rescue = useEffectEvent(() => rescueDraft(entry, appuid));
  useEffect(() => () => rescue(), []);

  /** Closes the question without an answer; the draft is offered again next time. */
  const skipDraft = () => {
    setLocalConfirm(false);
    chooseDefaults();
  };
  const onLocalConfirm = async (isAccepted: boolean) => {
    if (!isAccepted) {
      skipDraft();
      return dropDraft();
    }
    setLocalConfirm(false);
    change((await takeDraft()) ?? {});
  };

  // Set while a generation runs. A ref, because a second tap comes before the next render.
  const cancelImage = useRef<() => void>(undefined);
  useEffect(() => () => cancelImage.current?.(), []);

  const finishImage = (result: ImageResult) => {
    cancelImage.current = undefined;
    change({ makeImgeStatus: result.status });
    if (result.status === MakeImgStatus.done) {
      change({ makeImageUrls: result.urls });
      showToast('图片制作成功');
      void countPicture();
    } else if (result.message) {
      showToast(result.message);
    }
  };

  const makeImge = () => {
    const obstacle = cancelImage.current
      ? '图片生成中，请不要重复点击'
      : findObstacle(entry, remainTimes);
    if (obstacle) return void showToast(obstacle);
    change({ makeImgeStatus: MakeImgStatus.going });
    cancelImage.current = generateImage({ career, skill, type, effect }, finishImage);
  };

  const publish = async () => {
    const isPublished = await publishing.run(() => publishEntry({ ...entry, size, skillInfo }));
    if (!isPublished) return;
    // A player who has left meanwhile stays where they are.
    if (navigation.isFocused()) {
      navigation.dispatch(StackActions.popTo('bdActScreen', { tab: ENTRIES_TAB }));
    }
    await refreshPerson();
  };

  return {
    ...entry,
    skillInfo,
    remainTimes,
    canPublish: !!entry.desc && entry.makeImageUrls.length > 0,
    isLoading: publishing.isBusy,
    isShowLocalConfirm,
    onLocalConfirm,
    skipDraft,
    setCareer: (name: string) => change(withCareer(name)),
    setSkill: (name: string) => change({ skill: name }),
    setType: (name: string) => change(withType(name)),
    setEffect: (text: string) => change({ effect: text }),
    setDesc: (desc: string) => change({ desc }),
    setMakeImageExta: setSize,
    makeImge,
    saveLocal: () => saveDraft(entry),
    publish,
  };
}

export type EntryForm = ReturnType<typeof useBdActCreate>;
