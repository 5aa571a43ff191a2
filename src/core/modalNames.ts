/** The global modals that any screen can open through the `modal` slice. */
export const MODAL_NAMES = [
  'RepostNews',
  'ChangeAccount',
  'ShareBD',
  'ShareMiji',
  'ShareArticle',
  'ArticleOperation',
  'AppUpdate',
  'ShieldTimeline',
  'UnbindAvatar',
  'ForceHotfix',
] as const;

export type ModalName = (typeof MODAL_NAMES)[number];
