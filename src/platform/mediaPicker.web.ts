import type { MediaFile } from '@/core/mediaFile';
import type { MediaPicker } from '@/platform/mediaPicker.types';

interface Dialog {
  accept: string;
  multiple?: boolean;
  capture?: 'environment';
}

function openFileDialog(dialog: Dialog): Promise<File[]> {
  return new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', ...dialog });
    // Some browsers drop the dialog's result when its input isn't attached to the document.
    input.hidden = true;
    document.body.append(input);
    const finish = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    input.click();
  });
}

type Measures = Pick<MediaFile, 'width' | 'height' | 'duration'>;

/** Nothing for a file that this browser can't read. */
function measure(uri: string, type: string): Promise<Measures> {
  return new Promise((resolve) => {
    if (type.startsWith('video/')) {
      const video = document.createElement('video');
      video.preload = 'metadata';
      video.onloadedmetadata = () =>
        resolve({ width: video.videoWidth, height: video.videoHeight, duration: video.duration });
      video.onerror = () => resolve({});
      video.src = uri;
    } else {
      const picture = new Image();
      picture.onload = () =>
        resolve({ width: picture.naturalWidth, height: picture.naturalHeight });
      picture.onerror = () => resolve({});
      picture.src = uri;
    }
  });
}

async function toMediaFile(file: File): Promise<MediaFile> {
  const uri = URL.createObjectURL(file);
  const { name, size, type } = file;
  return { uri, type, fileName: name, fileSize: size, ...(await measure(uri, type)) };
}

const pick = async (dialog: Dialog) => Promise.all((await openFileDialog(dialog)).map(toMediaFile));

export const mediaPicker: MediaPicker = {
  pickPictures: (limit) => pick({ accept: 'image/*', multiple: limit > 1 }),
  takePicture: () => pick({ accept: 'image/*', capture: 'environment' }),
  pickVideo: () => pick({ accept: 'video/*' }),
};
