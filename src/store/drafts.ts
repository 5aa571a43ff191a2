import { CATEGORY, MEDIA_TYPE } from '@/core/enums/content';
import type {
  ActInfo,
  InviteDetail,
  NewServerTeamDetail,
  TimelineItem,
  TimelineMedia,
  TopicInfo,
} from '@/core/records/social';

/** The choices of a post that looks for team mates. */
export const playTimeOptions = ['上午', '下午', '晚间', '深夜'];
export const playModes = ['PVP', 'PVE'];

export interface NewsInfo {
  category: string;
  message_id: string;
  content: string;
  topics: TopicInfo[];
  medias: TimelineMedia[];
  columns: string[];
  newsType: MEDIA_TYPE;
  /** A repost also leaves its text as a comment. */
  isSyncToComment: boolean;
  replyedTimeline: TimelineItem | null;
}

/** A picked file, or one from a link; its upload may run, have failed or be done. */
export interface GalleryEntry extends TimelineMedia {
  status: 'loading' | 'done' | 'error';
  isOverSize: boolean;
  /** How much of the file has been sent, while its upload runs. */
  sentPercent?: number;
}

interface Draft {
  /** Lets an upload or a post that finishes late find its draft, wherever that is by then. */
  draftId: number;
  /** What the composer was opened with: the id of the post to repost, or the text of other parameters. */
  openedWith: string;
  newsInfo: NewsInfo;
  /** Everything that was picked; `medias` holds what has been uploaded. */
  gallery: GalleryEntry[];
  isPosting: boolean;
  /** Open in the composer, or last seen by a guest: it belongs to whoever logs in next. */
  isAtHand: boolean;
  actInfo: ActInfo;
  inviteDetail: InviteDetail;
  newServerTeamDetail: NewServerTeamDetail;
}

export interface NewsCreateState extends Draft {
  /** Drafts that the player left for another one. */
  waitingDrafts: Draft[];
  lastDraftId: number;
}

export const emptyInvite = (): InviteDetail => ({
  roleName: '',
  playTime: playTimeOptions.slice(0, 1),
  playMode: playModes.slice(0, 1),
  inviteCode: '',
  serverName: '',
});

export const emptyTeam = (): NewServerTeamDetail => ({ teamId: '', shareName: '', invite: '' });

export const emptyDraft = (draftId: number, openedWith = ''): Draft => ({
  draftId,
  openedWith,
  newsInfo: {
    category: CATEGORY.NEWS,
    message_id: '',
    content: '',
    topics: [],
    medias: [],
    columns: [],
    newsType: MEDIA_TYPE.WORD,
    isSyncToComment: false,
    replyedTimeline: null,
  },
  gallery: [],
  isPosting: false,
  isAtHand: false,
  actInfo: { actId: '' },
  inviteDetail: emptyInvite(),
  newServerTeamDetail: emptyTeam(),
});

const draftOf = (draft: Draft): Draft => ({
  draftId: draft.draftId,
  openedWith: draft.openedWith,
  newsInfo: draft.newsInfo,
  gallery: draft.gallery,
  isPosting: draft.isPosting,
  isAtHand: draft.isAtHand,
  actInfo: draft.actInfo,
  inviteDetail: draft.inviteDetail,
  newServerTeamDetail: draft.newServerTeamDetail,
});

const isEmpty = ({ newsInfo, gallery, actInfo }: Draft) =>
  !newsInfo.content &&
  !newsInfo.topics.length &&
  !newsInfo.medias.length &&
  !gallery.length &&
  !actInfo.actType;

export const findDraft = (state: NewsCreateState, draftId = state.draftId): Draft | undefined =>
  draftId === state.draftId
    ? state
    : state.waitingDrafts.find((draft) => draft.draftId === draftId);

export function setAside(state: NewsCreateState) {
  if (!isEmpty(state)) state.waitingDrafts.push(draftOf(state));
}

export function beginDraft(state: NewsCreateState, openedWith?: string) {
  state.lastDraftId += 1;
  Object.assign(state, emptyDraft(state.lastDraftId, openedWith));
}

/** The key of the saved draft that a composer with these parameters resumes. */
export function findWaiting(state: NewsCreateState, openedWith: string) {
  const { waitingDrafts, newsInfo } = state;
  if (openedWith) return waitingDrafts.findIndex((draft) => draft.openedWith === openedWith);
  const isFree = isEmpty(state);
  if (!isFree && !newsInfo.replyedTimeline) return -1;
  const post = waitingDrafts.findLastIndex((draft) => !draft.newsInfo.replyedTimeline);
  return post < 0 && isFree ? waitingDrafts.length - 1 : post;
}

export function takeUp(state: NewsCreateState, place: number) {
  if (place < 0) return;
  const [resumed] = state.waitingDrafts.splice(place, 1);
  setAside(state);
  Object.assign(state, resumed);
}

export const findEntry = (state: NewsCreateState, draftId: number | undefined, name: string) =>
  findDraft(state, draftId)?.gallery.find((entry) => entry.name === name);
