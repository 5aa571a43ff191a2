import { StyleSheet, View } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { UserItem } from '@/components/user/UserItem';
import type { SocialUser } from '@/core/records/social';
import { ws } from '@/core/scale';

/** A player that a search has found. */
export function UserResult({ user, keyword }: { user: SocialUser; keyword: string }) {
  return (
    <View style={styles.row}>
      <UserItem user={user} keyword={keyword} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: ws(10),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$defaultColor,
  },
});
