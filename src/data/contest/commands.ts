import type {
  BdActCareerSkills,
  BdActChoices,
  BdActEntry,
  BdActPersonInfo,
} from '@/core/records/contest';
import { basePost } from '@/core/request';
import { IMAGE_GENERATION_URL } from '@/core/settings';
import { sendClaim } from '@/data/welfare/commands';

const CONTEST_ID = '082303';

export const getAllSkills = () =>
  basePost<{ cfg?: BdActCareerSkills[] | null }>({ url: 'bdcompetition_atv_allskill' });

export const getPersonInfo = () =>
  basePost<BdActPersonInfo>({ url: 'bdcompetition_atv_person', data: { id: CONTEST_ID } });

/** `uid` is the role that gets the game items. */
export const getFirstReward = (uid?: number) =>
  sendClaim('bdcompetition_atv_get_first_reward', { id: CONTEST_ID, uid });

export const requestImage = (choices: BdActChoices) =>
  basePost<{ token?: string }>({
    url: 'bdcompetition_atv_makeimg',
    data: { ...choices, id: CONTEST_ID },
  });

export const saveEntry = (entry: BdActEntry) =>
  basePost({ url: 'bdcompetition_atv_save', data: { ...entry, id: CONTEST_ID } });

interface ImageProgress {
  /** `done` or `error` of `MakeImgStatus`; anything else means that the service is still working. */
  status: number;
  image_urls?: string[] | null;
}

/** Bypasses the request layer: the image service must not get the app's login headers. */
export async function getImgFromPV({ token }: { token: string }): Promise<ImageProgress> {
  const response = await fetch(`${IMAGE_GENERATION_URL}/api/v1/image`, {
    headers: { Authorization: token },
  });
  return response.json();
}
