import { useEffect, useState } from 'react';

import { ECode } from '@/core/enums/replyCode';
import { listOf } from '@/core/listOf';
import type { BdActCareerFuncTypes, BdActConfig, BdActFuncType } from '@/core/records/contest';
import { showToast } from '@/core/toast';
import { getCommonConfigBatch } from '@/data/config/commands';
import { setBdActState } from '@/store/slices/bdAct';
import { store } from '@/store/store';

import { getAllSkills } from './commands';
import { atvPersonCall } from './person';

interface ContestConfig {
  act_bdcompetition: BdActConfig;
  all_careers: Record<string, string>;
  all_functype: { cfg?: BdActFuncType[] };
  all_career_functypes: { cfg?: BdActCareerFuncTypes[] };
  all_effect: Record<string, string>;
}

const KEYS: (keyof ContestConfig)[] = [
  'act_bdcompetition',
  'all_careers',
  'all_functype',
  'all_career_functypes',
  'all_effect',
];

const LOAD_FAILED = '服务数据获取失败，请稍后再试';

async function loadContest() {
  const [config, skills] = await Promise.all([
    getCommonConfigBatch<ContestConfig>(KEYS),
    getAllSkills(),
  ]);
  if (config.code !== ECode.OK || skills.code !== ECode.OK)
    return void showToast(`${LOAD_FAILED}.`);
  const values = config.data;
  if (!values?.all_functype || !values.all_career_functypes) return void showToast(LOAD_FAILED);
  store.dispatch(
    setBdActState({
      config: values.act_bdcompetition ?? {},
      all_careers: values.all_careers ?? {},
      all_effect: values.all_effect ?? {},
      all_functype: listOf(values.all_functype.cfg),
      all_career_functypes: listOf(values.all_career_functypes.cfg),
      all_career_skills: listOf(skills.data?.cfg),
    }),
  );
}

/** Loads the contest and the player's state in it into the store, once per mount. */
export function useBdActInit() {
  const [attempt, setAttempt] = useState(0);
  const [endedAttempt, setEndedAttempt] = useState<number>();
  useEffect(() => {
    void loadContest()
      .catch(() => showToast(LOAD_FAILED))
      .then(() => setEndedAttempt(attempt));
    void atvPersonCall();
  }, [attempt]);
  return { isLoading: endedAttempt !== attempt, retry: () => setAttempt(attempt + 1) };
}
