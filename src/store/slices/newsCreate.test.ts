import type { TimelineItem } from '@/core/records/social';

import reducer, {
  pushNewsInfoMedias,
  resetNewsInfo,
  resumeDraft,
  setGallery,
  updateUpload,
  startDraft,
  updateNewsInfo,
  updateReplyedTimeLine,
} from './newsCreate';

type Action = Parameters<typeof reducer>[1];
const after = (...actions: Action[]) =>
  actions.reduce(reducer, undefined as unknown as ReturnType<typeof reducer>)!;
const write = (content: string) => updateNewsInfo({ content });
const repostOf = (message_id: string) =>
  updateReplyedTimeLine({ message_id } as Partial<TimelineItem> as TimelineItem);

const entry = { name: 'a.png', url: '', status: 'loading', isOverSize: false } as const;
const media = { name: 'a.png', url: 'https://files.test/a' };

test('an upload that finishes late lands in its own draft, and nowhere once that is gone', () => {
  const picked = after(write('post'), setGallery([entry]));
  const { draftId } = picked;
  const late = [
    pushNewsInfoMedias(media, draftId),
    updateUpload({ name: 'a.png', status: 'done' }, draftId),
  ];
  const reposting = [repostOf('m'), ...late].reduce(reducer, picked);
  expect(reposting.newsInfo.medias).toEqual([]);
  const back = reducer(reposting, resumeDraft());
  expect(back).toMatchObject({ newsInfo: { medias: [media] }, gallery: [{ status: 'done' }] });

  const next = [resetNewsInfo(), setGallery([entry]), ...late].reduce(reducer, picked);
  expect(next).toMatchObject({ newsInfo: { medias: [] }, gallery: [{ status: 'loading' }] });
});

test('a posted draft is removed, wherever it is by then', () => {
  const sending = after(write('sent'));
  const writing = [startDraft('link'), write('next')].reduce(reducer, sending);
  const posted = reducer(writing, resetNewsInfo(sending.draftId));
  expect(posted.newsInfo.content).toBe('next');
  expect([resetNewsInfo(), resumeDraft()].reduce(reducer, posted).newsInfo.content).toBe('');
});

test('each entry point of the composer finds the draft that was begun there', () => {
  const state = after(
    write('post'),
    repostOf('m'),
    write('repost of m'),
    startDraft('link'),
    write('link'),
  );
  const open = (openedWith?: string) => reducer(state, resumeDraft(openedWith)).newsInfo.content;
  expect(open('m')).toBe('repost of m');
  expect(open('link')).toBe('link');
  expect(open('another')).toBe('link');
  const free = reducer(state, resetNewsInfo());
  expect(reducer(free, resumeDraft()).newsInfo.content).toBe('post');
});
