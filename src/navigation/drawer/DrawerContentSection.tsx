import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { CustomDrawerItem } from '@/navigation/drawer/CustomDrawerItem';
import type { DrawerItem } from '@/navigation/drawer/drawerItem';
import { useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';

/** A group of rows, rendered as one block. */
export function DrawerContentSection({ config }: { config: DrawerItem[] }) {
  const isLoggedIn = !!useAppSelector(getAppUid);
  const items = config.filter(({ needLogin }) => !needLogin || isLoggedIn);
  if (!items.length) return null;
  return (
    <View style={styles.block}>
      {items.map((item, place) => (
        <Fragment key={item.label}>
          {place > 0 && <Divider type="angle" mx={styleConfig.$appPaddingX} />}
          <CustomDrawerItem config={item} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: ws(8), backgroundColor: styleConfig.background.$dark },
});
