import { View } from 'react-native';

/** Keeps its route known to the pages outside; nothing opens it. */
export function BindAvatarEntryScreen() {
  return <View />;
}
