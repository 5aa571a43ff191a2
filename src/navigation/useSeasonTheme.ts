import dayjs from 'dayjs';
import { useEffect } from 'react';

import { ECode } from '@/core/enums/replyCode';
import { log } from '@/core/log';
import type { BgTheme } from '@/core/records/config';
import { getCommonConfig } from '@/data/config/commands';
import { setBgTheme } from '@/store/slices/runtime';
import { store } from '@/store/store';

const KEY = 'newcareer_theme_config';

interface SeasonTheme extends BgTheme {
  startTime?: string | number;
  endTime?: string | number;
}

async function loadSeasonTheme(): Promise<void> {
  const reply = await getCommonConfig<SeasonTheme>(KEY);
  const theme = reply.code === ECode.OK && reply.data?.[KEY];
  if (!theme) return;
  const { startTime, endTime, ...bgTheme } = theme;
  // A missing time would be read as now.
  if (!startTime || !endTime) return;
  const now = dayjs();
  if (now.isAfter(startTime) && now.isBefore(endTime)) store.dispatch(setBgTheme(bgTheme));
}

/** Dresses the app in the look of the season, if one is running when the main screen comes up. */
export function useSeasonTheme(): void {
  useEffect(() => {
    loadSeasonTheme().catch((error: unknown) => log.error(KEY, error));
  }, []);
}
