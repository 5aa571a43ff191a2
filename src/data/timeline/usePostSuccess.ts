import { ActType, ZYZM_CONFIG_KEY } from '@/core/enums/actType';
import type { SpecialPageParams, ZyzmConfig } from '@/core/records/specialTopic';
import type { SpecialRouteName } from '@/core/routeParams';
import {
  SPECIAL_TOPIC_LIST_KEY,
  useSpecialConfigList,
  useSpecialPageConfig,
} from '@/data/specialTopics/queries';

/** The page of each event, which opens after a post for it. */
const createSuccessBackScreens: Record<ActType, SpecialRouteName> = {
  [ActType.INVITE]: 'zyzmScreen',
  [ActType.SEASONAL_PATCH_YURE]: 'newVersionPreheatScreen',
  [ActType.DOUBLE_66]: 'doubleFestivalScreen',
  [ActType.NEW_SERVER_ORDER]: 'newServerReservationScreen',
};

export function usePostSuccess() {
  const { config: zyzm } = useSpecialPageConfig<ZyzmConfig>(ZYZM_CONFIG_KEY);
  const { data } = useSpecialConfigList();
  const events = data?.data?.[SPECIAL_TOPIC_LIST_KEY]?.list ?? [];

  return {
    getPostSuccessBackScreen(actType?: string) {
      const config: Partial<SpecialPageParams> | undefined =
        actType === ActType.INVITE
          ? zyzm && { ...zyzm, configKey: ZYZM_CONFIG_KEY }
          : events.find((event) => String(event.actType) === actType);
      const { configKey, column, category } = config ?? {};
      return {
        screen: createSuccessBackScreens[actType as ActType] as SpecialRouteName | undefined,
        params: config ? { configKey, column, category, actType: config.actType } : {},
      };
    },
  };
}
