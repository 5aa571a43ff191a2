import { useQuery } from '@tanstack/react-query';

import { AccountChanged } from '@/core/activeLogin';
import { ECode } from '@/core/enums/replyCode';
import { listOf } from '@/core/listOf';
import type { BdActCareerFuncTypes, BdActConfig, BdActFuncType } from '@/core/records/contest';
import { showToast } from '@/core/toast';
import { getCommonConfigBatch } from '@/data/config/commands';

import { getAllSkills } from './commands';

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

function toasted(text: string) {
  showToast(text);
  return new Error(text);
}

async function loadContest() {
  const [config, skills] = await Promise.all([
    getCommonConfigBatch<ContestConfig>(KEYS),
    getAllSkills(),
  ]).catch((error: unknown) => {
    throw error instanceof AccountChanged ? error : toasted(LOAD_FAILED);
  });
  if (config?.code !== ECode.OK || skills?.code !== ECode.OK) throw toasted(`${LOAD_FAILED}.`);
  const values = config.data;
  if (!values?.all_functype || !values.all_career_functypes) throw toasted(LOAD_FAILED);
  return {
    intro: values.act_bdcompetition?.introCfg,
    careers: values.all_careers ?? {},
    effects: values.all_effect ?? {},
    types: listOf(values.all_functype.cfg),
    careerTypes: listOf(values.all_career_functypes.cfg),
    careerSkills: listOf(skills.data?.cfg),
  };
}

/** The contest's introduction, and what an entry can be made of. */
export const useContest = () =>
  // Several parts of a screen use it, and some of them mount later.
  useQuery({ queryKey: ['contest'], queryFn: loadContest, staleTime: 60_000 });
