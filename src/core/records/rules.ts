/** One block of a feature's rules. Its lines are numbered from 1. */
export interface RuleSection {
  title?: string;
  desc?: string[] | null;
}

/** One step of a guide, with the picture that illustrates it. */
export interface RuleGuide {
  desc: string;
  url?: string;
}
