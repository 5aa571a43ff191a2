import { ScrollView, View } from 'react-native';

import { ImagePicker2 } from '@/components/form/ImagePicker2';
import { HeaderBar } from '@/components/header/HeaderBar';
import { Avatar } from '@/components/user/Avatar';
import { copyText } from '@/core/copyText';
import { defaultHeaderUrl } from '@/core/defaults';
import { GenderMap, type GENDER } from '@/core/enums/gender';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { useChangeHeader } from '../useChangeHeader';
import { Item } from './Item';
import { profileStyles } from './styles';

export function PersonInfoEditScreen() {
  const navigation = useRootNavigation();
  const { userInfo, avatarUri, onOpen, picker } = useChangeHeader();
  const frame = userInfo?.headPhotoFrame?.itempic;
  const uid = String(userInfo?.appuid);

  return (
    <View style={profileStyles.page}>
      <HeaderBar title="账号资料" />
      {userInfo && (
        <ScrollView>
          <Item title="头像" onPress={onOpen}>
            <Avatar
              size={ws(72)}
              source={{ uri: avatarUri || defaultHeaderUrl }}
              headerFrame={frame ? { uri: frame } : undefined}
            />
          </Item>
          <Item
            title="昵称"
            value={userInfo.nickname}
            onPress={() => navigation.navigate('personNickEditScreen')}
          />
          <Item
            title="性别"
            value={GenderMap[userInfo.gender as GENDER]}
            onPress={() => navigation.navigate('personGenderEditScreen')}
          />
          <Item
            title="UID"
            value={uid}
            isShowArrow={false}
            isShowDivider={false}
            isPressedHighlight
            onPress={() => void copyText(uid, 'UID 已复制到粘贴板')}
          />
          <View style={profileStyles.block}>
            <Item
              title="个性签名"
              value={userInfo.signature || '暂无签名'}
              isShowDivider={false}
              onPress={() => navigation.navigate('personSignatureEditScreen')}
            />
          </View>
        </ScrollView>
      )}
      <ImagePicker2 {...picker} />
    </View>
  );
}
