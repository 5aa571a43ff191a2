import { StackActions, useNavigation } from '@react-navigation/native';
import { createElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { iconList } from '@/components/icons/iconList';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { setStorageItem } from '@/core/storage';
import { STORAGE_KEY_FORCE_UPDATED_VERSION } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';
import { useRouteParams } from '@/hooks/useRouteParams';

import { Gallery } from './gallery/Gallery';

/** Lets the next hot update ask again. */
async function forgetAnsweredUpdate() {
  await setStorageItem(STORAGE_KEY_FORCE_UPDATED_VERSION, '');
  showToast('已删除');
}

/** For developers: all icons, and links to screens that have no other entry point. */
export function IconPreview() {
  const navigation = useNavigation();
  const linkToScreen = useLinkToScreen();
  const { gallery } = useRouteParams<'iconPreviewScreen'>();
  if (gallery) return <Gallery />;

  const actions = [
    { label: '装备百科', onPress: () => linkToScreen({ screen: 'encyclopediaHomeScreen' }) },
    { label: '删除 mainVersion', onPress: () => void forgetAnsweredUpdate() },
    {
      label: '组件',
      onPress: () => navigation.dispatch(StackActions.push('iconPreviewScreen', { gallery: true })),
    },
  ];
  return (
    <View style={styles.screen}>
      <HeaderBar title="icon预览" />
      <FlatList
        style={flex1}
        contentContainerStyle={styles.list}
        data={iconList}
        keyExtractor={([name]) => name}
        ListHeaderComponent={
          <>
            {actions.map(({ label, onPress }) => (
              <Touchable key={label} onPress={onPress} style={styles.row}>
                <Text.Primary textSize="xl">{label}</Text.Primary>
              </Touchable>
            ))}
          </>
        }
        renderItem={({ item: [name, Icon] }) => (
          <View style={styles.row}>
            {createElement(Icon, { size: 34 })}
            <Text style={styles.name}>{name}</Text>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  list: { marginHorizontal: ws(20), paddingBottom: ws(40) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: ws(46) },
  name: { marginLeft: ws(30) },
});
