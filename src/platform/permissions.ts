import { platformVersion } from '@/platform/platformName';
import { askPermission, explainPermission, hasPermission } from '@/platform/runtimePermissions';

/** What the player is doing. */
export enum SceneType {
  AVATAR = 'avatar',
  CREATE_BD = 'create_bd',
  CREATE_NEWS = 'create_news',
  SAVE_LOCAL = 'save_local',
}

/** What is needed for it. */
export enum DeviceType {
  PHOTO = 'photo',
  CAMERA = 'camera',
  VIDEO = 'video',
  WRITE_LOCAL = 'write_local',
}

interface PermissionInfo {
  title: string;
  message: string;
  /** Its name in Android. */
  permission: string;
}

/** From this API level on, Android asks for each kind of media separately. */
const MEDIA_KINDS_LEVEL = 33;
const readsByKind = Number(platformVersion) >= MEDIA_KINDS_LEVEL;
const android = (name: string) => `android.permission.${name}`;

const DEVICES: Record<DeviceType, Omit<PermissionInfo, 'message'>> = {
  photo: {
    title: '申请图片访问权限',
    permission: android(readsByKind ? 'READ_MEDIA_IMAGES' : 'READ_EXTERNAL_STORAGE'),
  },
  video: {
    title: '申请视频访问权限',
    permission: android(readsByKind ? 'READ_MEDIA_VIDEO' : 'READ_EXTERNAL_STORAGE'),
  },
  camera: { title: '申请相机访问权限', permission: android('CAMERA') },
  write_local: { title: '申请本地存储访问权限', permission: android('WRITE_EXTERNAL_STORAGE') },
};

const MESSAGES: Record<SceneType, Partial<Record<DeviceType, string>>> = {
  avatar: { photo: '用于选择图片设置头像', camera: '用于拍摄照片设置头像' },
  create_bd: { photo: '用于选择图片发布配装', camera: '用于拍摄照片发布配装' },
  create_news: {
    photo: '用于选择图片发布动态',
    video: '用于选择视频发布动态',
    camera: '用于拍摄照片发布动态',
  },
  save_local: { write_local: '用于将你选中的图片存储至相册' },
};

export function getPermissionInfo(scene: SceneType, device: DeviceType): PermissionInfo {
  const message = MESSAGES[scene]?.[device];
  if (!message) throw new Error(`No permission for ${scene} with ${device}`);
  return { ...DEVICES[device], message };
}

/** Newer systems let the player choose single pictures and videos instead, and then call the rest "denied". */
const SOME_MEDIA = android('READ_MEDIA_VISUAL_USER_SELECTED');

const isHeld = async (permission: string) =>
  (await hasPermission(permission)) ||
  (permission.startsWith(android('READ_MEDIA_')) && (await hasPermission(SOME_MEDIA)));

/** On Android: explains why a permission is needed, then asks for it. False: the player declined. */
export async function dPermissionAndroidRequest(
  scene: SceneType,
  device: DeviceType,
): Promise<boolean> {
  const { title, message, permission } = getPermissionInfo(scene, device);
  // Newer systems never grant it, and save a picture without it.
  if (device === DeviceType.WRITE_LOCAL && readsByKind) return true;
  if (await isHeld(permission)) return true;
  if (!(await explainPermission(title, message))) return false;
  // "Never ask again" counts as a yes: newer systems answer so where no permission is needed.
  return (await askPermission(permission)) !== 'denied' || isHeld(permission);
}
