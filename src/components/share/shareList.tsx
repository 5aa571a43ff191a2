import type { ReactNode } from 'react';

import { DownloadIcon } from '@/components/icons/arrows';
import { NoteIcon } from '@/components/icons/marks';
import { QQIcon, TimelineIcon, WeixinIcon } from '@/components/icons/share';
import { ws } from '@/core/scale';
import { ShareChannel } from '@/data/share/channels';

export interface ShareTarget {
  text: string;
  shareChannel: ShareChannel;
  icon: ReactNode;
}

const size = ws(28);

export const shareList: readonly ShareTarget[] = [
  { text: '保存本地', shareChannel: ShareChannel.SAVE_LOCAL, icon: <DownloadIcon size={size} /> },
  { text: '微信好友', shareChannel: ShareChannel.WEIXIN_FRIEND, icon: <WeixinIcon size={size} /> },
  {
    text: '朋友圈',
    shareChannel: ShareChannel.WEIXIN_TIMELINE,
    icon: <TimelineIcon size={size} />,
  },
  { text: 'QQ 好友', shareChannel: ShareChannel.QQ, icon: <QQIcon size={size} /> },
  { text: '复制内容', shareChannel: ShareChannel.TEXT, icon: <NoteIcon size={size} /> },
];
