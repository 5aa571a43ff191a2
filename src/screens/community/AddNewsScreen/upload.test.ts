import { MEDIA_TYPE } from '@/core/enums/content';
import { showToast } from '@/core/toast';
import { FILE_PICKER_SIZE_LIMIT, newFile, type UploadReply } from '@/core/upload';
import {
  getCreateNewsInfo,
  getDraftId,
  getGallery,
  resetNewsInfo,
} from '@/store/slices/newsCreate';
import { store } from '@/store/store';

import { uploadProblem } from './galleryEntry';
import { addFiles, removeEntry, resumeUploads, uploadEntry } from './upload';

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/core/upload', () => ({
  ...jest.requireActual('@/core/upload'),
  newFile: jest.fn(),
}));

const gallery = () => getGallery(store.getState());
const draft = () => getCreateNewsInfo(store.getState());
const file = (fileName: string, fileSize = 1) => ({
  uri: `file:///${fileName}`,
  type: 'image/png',
  fileName,
  fileSize,
});
const target = () => ({ draftId: getDraftId(store.getState()) });
const pick = (...names: string[]) =>
  addFiles(
    names.map((name) => file(name)),
    MEDIA_TYPE.PICTURE,
    target(),
  );

/** Ends the uploads in the order of the test's choice. */
const endings: ((reply?: UploadReply) => Promise<void>)[] = [];
beforeEach(() => {
  jest.clearAllMocks();
  endings.length = 0;
  jest.mocked(newFile).mockImplementation(
    () =>
      new Promise((resolve) => {
        endings.push(async (reply) => {
          resolve(reply);
          await new Promise(process.nextTick);
        });
      }),
  );
  store.dispatch(resetNewsInfo());
});
const reply = (name: string) => ({ url: `https://files.test/${name}` });

test('two files of one name stay two, in the order shown, and each removes only itself', async () => {
  pick('a.png', 'a.png');
  expect(gallery().map(({ name }) => name)).toEqual(['a.png', '2-a.png']);
  await endings[1](reply('second'));
  await endings[0](reply('first'));
  expect(draft().medias.map(({ url }) => url)).toEqual([reply('first').url, reply('second').url]);
  removeEntry('a.png');
  expect(draft().medias.map(({ name }) => name)).toEqual(['2-a.png']);
  removeEntry('2-a.png');
  expect(draft()).toMatchObject({ medias: [], newsType: MEDIA_TYPE.WORD });
});

test('an upload reports its progress until it ends', async () => {
  pick('a.png', 'b.png');
  jest.mocked(newFile).mock.calls[1][0].onProgress?.(0.404);
  expect(gallery().map(({ sentPercent }) => sentPercent)).toEqual([undefined, 40]);
  await endings[1]();
  expect(gallery()[1]).toMatchObject({ status: 'error', sentPercent: undefined });
});

test('a removed file ends its upload, and never comes back', async () => {
  pick('a.png');
  removeEntry('a.png');
  expect(jest.mocked(newFile).mock.calls[0][0].signal?.aborted).toBe(true);
  await endings[0](reply('a'));
  expect([gallery(), draft().medias]).toEqual([[], []]);
});

test("a removed upload's result is not applied to the same file picked again", async () => {
  pick('a.png');
  removeEntry('a.png');
  pick('a.png');
  await endings[0]();
  expect(gallery()).toMatchObject([{ status: 'loading' }]);
});

test('a failed upload can be retried, and two tries count once', async () => {
  pick('a.png');
  expect(uploadProblem(gallery())).toContain('上传中');
  await endings[0]();
  expect(uploadProblem(gallery())).toContain('上传失败');
  const [entry] = gallery();
  void uploadEntry(entry);
  void uploadEntry(entry);
  await endings[1](reply('a'));
  await endings[2](reply('a'));
  expect(uploadProblem(gallery())).toBe('');
  expect(draft().medias).toHaveLength(1);
});

test('a new visit retries what failed, and nothing else', async () => {
  pick('a.png', 'b.png', 'c.png');
  await endings[0](reply('a'));
  await endings[1]();
  resumeUploads();
  expect(gallery().map(({ status }) => status)).toEqual(['done', 'loading', 'loading']);
  expect(newFile).toHaveBeenCalledTimes(4);
});

test('files that the album returns late join neither another draft nor another kind of file', () => {
  const left = target();
  store.dispatch(resetNewsInfo());
  addFiles([file('late.png')], MEDIA_TYPE.PICTURE, left);
  pick('a.png');
  addFiles([file('late.mp4')], MEDIA_TYPE.VIDEO, target());
  expect(gallery()).toMatchObject([{ name: 'a.png' }]);
  expect(draft().newsType).toBe(MEDIA_TYPE.PICTURE);
});

test('files over the limit wait for the player, and surplus ones are dropped', () => {
  addFiles([file('big.png', FILE_PICKER_SIZE_LIMIT + 1)], MEDIA_TYPE.PICTURE, target());
  expect(newFile).not.toHaveBeenCalled();
  expect(uploadProblem(gallery())).toContain('20M');
  pick(...'123456789');
  expect(gallery()).toHaveLength(9);
  expect(showToast).toHaveBeenCalledWith('最多只能选取9张照片');
});
