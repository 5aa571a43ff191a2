import { Alert, PermissionsAndroid, type Permission } from 'react-native';

// Android's own permissions, as the app asks for them while it runs.

export const hasPermission = (permission: string) =>
  PermissionsAndroid.check(permission as Permission);

export const askPermission = (permission: string) =>
  PermissionsAndroid.request(permission as Permission);

/** Resolves once the player has chosen a button. */
export function explainPermission(title: string, message: string): Promise<boolean> {
  return new Promise((resolve) => {
    Alert.alert(
      title,
      message,
      [
        { text: '取消', style: 'cancel', onPress: () => resolve(false) },
        { text: '确定', onPress: () => resolve(true) },
      ],
      { cancelable: false },
    );
  });
}
