import { listOf } from '@/core/listOf';

import { useContest } from './contest';

const toOptions = (texts: Record<string, string> = {}) =>
  Object.entries(texts).map(([id, text]) => ({ id, text }));

/** Lookups in the contest's configuration. Choices are named by their display texts. */
export function useBdActCfgParse() {
  const contest = useContest().data;
  const careers = toOptions(contest?.careers);
  const effects = toOptions(contest?.effects);
  const types = listOf(contest?.types);

  const isOfCareer = (name: string) => {
    const id = careers.find(({ text }) => text === name)?.id;
    return ({ career }: { career: number | string }) => String(career) === id;
  };

  const getCareerSkillByCareerName = (name: string) =>
    listOf(contest?.careerSkills.find(isOfCareer(name))?.skills);

  return {
    careers,
    effects,
    getCareerSkillByCareerName,
    getCareerFunctypesByCareerName: (name: string) => {
      const ids = listOf(contest?.careerTypes.find(isOfCareer(name))?.functypeIds);
      return types.filter(({ id }) => ids.includes(id));
    },
    getEffectByFuncType: (typeName: string) => {
      const ids = listOf(types.find(({ name }) => name === typeName)?.supportEffect);
      return effects.filter(({ id }) => ids.includes(id));
    },
    getSkillInfo: (careerName: string, skillName: string) =>
      getCareerSkillByCareerName(careerName).find(({ name }) => name === skillName),
  };
}
