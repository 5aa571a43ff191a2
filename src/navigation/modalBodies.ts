import { lazy, type ComponentType } from 'react';

import type { ModalName } from '@/core/modalNames';

function body<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  return lazy<ComponentType>(async () => ({ default: (await load())[name] }));
}

export const MODAL_BODIES: Record<ModalName, ComponentType> = {
  RepostNews: body(() => import('@/screens/community/modals/RepostNews'), 'RepostNews'),
  ChangeAccount: body(() => import('@/screens/role/modals/ChangeAccount'), 'ChangeAccount'),
  ShareBD: body(() => import('@/screens/bd/modals/ShareBD'), 'ShareBD'),
  ShareMiji: body(() => import('@/screens/bd/modals/ShareMiji'), 'ShareMiji'),
  ShareArticle: body(() => import('@/screens/article/modals/ShareArticle'), 'ShareArticle'),
  ArticleOperation: body(
    () => import('@/screens/article/modals/ArticleOperation'),
    'ArticleOperation',
  ),
  AppUpdate: body(() => import('@/screens/update/modals/AppUpdateModal'), 'AppUpdateModal'),
  ShieldTimeline: body(() => import('@/screens/community/modals/ShieldTimeline'), 'ShieldTimeline'),
  UnbindAvatar: body(() => import('@/screens/role/modals/UnbindAvatarModal'), 'UnbindAvatarModal'),
  ForceHotfix: body(() => import('@/screens/update/modals/ForceHotfixModal'), 'ForceHotfixModal'),
};
