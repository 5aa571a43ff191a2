import dayjs from 'dayjs';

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

function isRunning({ startTime, endTime }: SeasonTheme): boolean {
  // A missing time would be read as now.
  if (!startTime || !endTime) return false;
  const now = dayjs();
  return now.isAfter(startTime) && now.isBefore(endTime);
}

/** Applies the current season's theme, if any. Never throws. */
export async function loadSeasonTheme(): Promise<void> {
  try {
    const reply = await getCommonConfig<SeasonTheme>(KEY);
    const theme = reply.code === ECode.OK && reply.data?.[KEY];
    if (!theme || !isRunning(theme)) return;
    const { startTime: _start, endTime: _end, ...bgTheme } = theme;
    store.dispatch(setBgTheme(bgTheme));
  } catch (error) {
    log.error(KEY, error);
  }
}
