import type { BdActCareerSkills, BdActChoices, BdActEntry } from '@/core/records/contest';
import { basePost } from '@/core/request';
import { IMAGE_GENERATION_URL } from '@/core/settings';
import type { BdActPersonInfo } from '@/store/slices/bdAct';

export const getAllSkills = () =>
  basePost<{ cfg?: BdActCareerSkills[] | null }>({ url: 'bdcompetition_atv_allskill' });

export const getPersonInfo = (data: { id: string }) =>
  basePost<Partial<BdActPersonInfo>>({ url: 'bdcompetition_atv_person', data });

export const getFirstReward = (data: { id: string; uid?: number }) =>
  basePost({ url: 'bdcompetition_atv_get_first_reward', data });

export const requestImage = (data: BdActChoices & { id: string }) =>
  basePost<{ token?: string }>({ url: 'bdcompetition_atv_makeimg', data });

export const saveEntry = (data: BdActEntry) => basePost({ url: 'bdcompetition_atv_save', data });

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
