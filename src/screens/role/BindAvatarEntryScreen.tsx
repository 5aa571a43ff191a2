import { View } from 'react-native';

/** Keeps the route valid for external pages; nothing in the app opens it. */
export function BindAvatarEntryScreen() {
  return <View />;
}
