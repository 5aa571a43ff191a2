import type { ModalName } from '@/core/modalNames';
import { createLoader, type Loadable } from '@/navigation/loadable';
import { ModalFailed } from '@/navigation/ModalFailed';

const body = createLoader({ Loading: () => null, Failed: ModalFailed });

export const MODAL_BODIES: Record<ModalName, Loadable> = {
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
