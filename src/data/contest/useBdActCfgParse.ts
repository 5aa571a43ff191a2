import { listOf } from '@/core/listOf';
import { useAppSelector } from '@/store/hooks';
import { getBdActState } from '@/store/slices/bdAct';

const toOptions = (texts: Record<string, string>) =>
  Object.entries(texts).map(([id, text]) => ({ id, text }));

/** Lookups in the contest's configuration. Choices are named by their display texts. */
export function useBdActCfgParse() {
  const { all_careers, all_career_skills, all_career_functypes, all_functype, all_effect } =
    useAppSelector(getBdActState);
  const careers = toOptions(all_careers);
  const effects = toOptions(all_effect);

  const isOfCareer = (name: string) => {
    const id = careers.find(({ text }) => text === name)?.id;
    return ({ career }: { career: number | string }) => String(career) === id;
  };

  const getCareerSkillByCareerName = (name: string) =>
    listOf(all_career_skills.find(isOfCareer(name))?.skills);

  return {
    careers,
    effects,
    getCareerSkillByCareerName,
    getCareerFunctypesByCareerName: (name: string) => {
      const ids = listOf(all_career_functypes.find(isOfCareer(name))?.functypeIds);
      return all_functype.filter(({ id }) => ids.includes(id));
    },
    getEffectByFuncType: (typeName: string) => {
      const ids = listOf(all_functype.find(({ name }) => name === typeName)?.supportEffect);
      return effects.filter(({ id }) => ids.includes(id));
    },
    getSkillInfo: (careerName: string, skillName: string) =>
      getCareerSkillByCareerName(careerName).find(({ name }) => name === skillName),
  };
}
