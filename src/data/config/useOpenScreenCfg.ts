import { useEffect, useState } from 'react';

import { ECode } from '@/core/enums/replyCode';
import { log } from '@/core/log';
import type { LinkedPicture } from '@/core/records/config';
import { getOpenScreenConfig } from '@/data/config/commands';

/** The splash picture chosen by the server, once loaded. */
export function useOpenScreenCfg(): { cfg?: LinkedPicture } {
  const [cfg, setCfg] = useState<LinkedPicture>();
  useEffect(() => {
    getOpenScreenConfig().then(
      ({ code, data }) => {
        if (code === ECode.OK && data?.imgUrl) setCfg(data);
      },
      (error) => log.error('get open screen config error:', error),
    );
  }, []);
  return { cfg };
}
