import { View } from 'react-native';

import { ArrowRight2Icon } from '@/components/icons/arrows';
import { NoRoleGuide } from '@/components/role/NoRoleGuide';
import { RoleAvatar } from '@/components/role/RoleAvatar';
import { RoleDesc } from '@/components/role/RoleDesc';
import { RoleInfo } from '@/components/role/RoleInfo';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { samplePicture } from '../samplePicture';
import { Sample, Samples } from '../Samples';

const role = {
  feature: samplePicture('role/4-male.webp'),
  careerId: 4,
  lv: 60,
  godLv: 1200,
  logicName: '烬月一区',
  online: true,
};

export function RoleCardsPage() {
  return (
    <Samples>
      <Sample label="在线 / 离线 / 无肖像 / 无徽章" row>
        <RoleAvatar source={role.feature} online />
        <RoleAvatar source={role.feature} />
        <RoleAvatar />
        <RoleAvatar source={role.feature} size={ws(40)} showOnline={false} />
      </Sample>
      <Sample label="角色行" style={{ marginTop: ws(12) }}>
        <RoleInfo
          role={role}
          username={<Text size={18}>岑灯</Text>}
          right={<ArrowRight2Icon size={ws(20)} />}
        />
        <View style={{ height: ws(14) }} />
        <RoleInfo username={<Text size={18}>没有角色</Text>} />
      </Sample>
      <Sample label="角色信息" style={{ marginTop: ws(14) }}>
        <RoleDesc role={role} prefix="岑灯" />
        <RoleDesc />
      </Sample>
      <Sample label="如何绑定角色">
        <NoRoleGuide />
        <NoRoleGuide hideTitle />
      </Sample>
    </Samples>
  );
}
