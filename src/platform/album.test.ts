import { album } from './album';

const mockSaved: string[] = [];
let mockContent: number[];
jest.mock('expo-media-library', () => ({
  requestPermissionsAsync: async () => ({ granted: true }),
  Asset: { create: async (uri: string) => ({ id: mockSaved.push(uri) }) },
}));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: Object.assign(
    function File(folder: string, name: string) {
      return {
        name,
        uri: '',
        open: () => ({ readBytes: () => mockContent, close() {} }),
        rename(newName: string) {
          this.uri = `${folder}/${newName}`;
        },
      };
    },
    { downloadFileAsync: async () => {} },
  ),
}));

test.each([
  ['jpg', [0xff]],
  ['png', [0x89]],
  ['webp', [0x52]],
])('a remote picture is saved as the %s that it is', async (extension, content) => {
  mockContent = content;
  await album.savePicture('https://files.test/picture.png?type=any');
  expect(mockSaved.pop()).toMatch(new RegExp(`^file:///cache/\\d+\\.${extension}$`));
});
