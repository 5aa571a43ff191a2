/** The global modals that any screen can open through the `modal` slice. */
export type ModalName =
  | 'RepostNews'
  | 'ChangeAccount'
  | 'ShareBD'
  | 'ShareMiji'
  | 'ShareArticle'
  | 'ArticleOperation'
  | 'AppUpdate'
  | 'ShieldTimeline'
  | 'UnbindAvatar'
  | 'ForceHotfix';
