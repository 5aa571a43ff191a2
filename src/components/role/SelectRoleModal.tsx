import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { DRadio } from '@/components/form/DRadio';
import { RadioGroup } from '@/components/form/RadioGroup';
import { CheckIcon } from '@/components/icons/marks';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { NoRoleOptions } from '@/components/role/NoRoleOptions';
import { RolesByServer } from '@/components/role/RolesByServer';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { GameRole } from '@/core/records/account';
import type { PlainRouteName } from '@/core/routeParams';
import { vs, ws } from '@/core/scale';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';
import { useRoles } from '@/hooks/useRoles';

interface PickerProps {
  onClose: () => void;
  /** Not called when there is no role to choose. */
  onSelect: (role: GameRole) => void;
  /** Default: the first one. */
  initialRole?: GameRole;
  title?: string;
  /** Also links to the user's role list. */
  showRoleManage?: boolean;
}

/** Lets the player pick one of the user's roles. */
export function SelectRoleModal({ isOpen, ...picker }: PickerProps & { isOpen: boolean }) {
  return (
    <DActionsheet
      isOpen={isOpen}
      onClose={picker.onClose}
      type="l"
      hideDragIndicator
      contentChildren={<RolePicker {...picker} />}
    />
  );
}

function RolePicker({
  onClose,
  onSelect,
  initialRole,
  title = '切换角色',
  showRoleManage,
}: PickerProps) {
  const linkToScreen = useLinkToScreen();
  const { roles, rolesByServer } = useRoles();
  const [chosen, setChosen] = useState('');
  const role = roles.find((one) => uidOf(one) === chosen) ?? initialRole ?? roles[0];

  const leaveFor = (screen: PlainRouteName) => {
    linkToScreen({ screen });
    onClose();
  };
  const confirm = () => {
    if (role) onSelect(role);
    onClose();
  };

  return (
    <>
      <View style={styles.head}>
        <Text.Black accessibilityRole="header" style={styles.title}>
          {title}
        </Text.Black>
        {showRoleManage && (
          <Touchable
            accessibilityRole="link"
            hitSlop={ws(12)}
            onPress={() => leaveFor('myAvatarScreen')}
            style={styles.manage}
          >
            <Text.Black size={12} style={styles.link}>
              角色管理
            </Text.Black>
          </Touchable>
        )}
      </View>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.scroller}>
        {showRoleManage && (
          <Text size={12} style={styles.tip}>
            社区内仅外显默认角色的数据；可点“角色管理”切换
          </Text>
        )}
        <RadioGroup accessibilityLabel={title} value={uidOf(role)} onChange={setChosen}>
          <RolesByServer groups={rolesByServer} renderOption={renderRadio} />
        </RadioGroup>
        {!roles.length && <NoRoleOptions />}
      </ScrollView>
      <Text size={12} style={styles.bind}>
        {'想要绑定其他角色? '}
        <Text.Black
          size={12}
          accessibilityRole="link"
          suppressHighlighting
          onPress={() => leaveFor('bindAvatarScreen')}
          style={styles.link}
        >
          {'前往绑定>'}
        </Text.Black>
      </Text>
      <DButtonGroup
        btns={[
          { type: 'cancel', children: '取消', onPress: onClose },
          { children: '确定', onPress: confirm },
        ]}
      />
    </>
  );
}

const uidOf = (role?: GameRole) => (role ? String(role.uid) : '');

const renderRadio = (role: GameRole, label: ReactNode) => (
  <DRadio
    value={uidOf(role)}
    borderColor="#6d5c3f"
    _checked={{ borderColor: '#5b2513' }}
    style={styles.option}
  >
    {label}
    {role.defaultRole && (
      <View style={styles.default}>
        <CheckIcon size={ws(16)} color={styleConfig.text.color.$black} />
        <Text.Black size={12}>默认角色</Text.Black>
      </View>
    )}
  </DRadio>
);

const styles = StyleSheet.create({
  head: { justifyContent: 'center', marginBottom: ws(10) },
  title: { fontSize: ws(16), textAlign: 'center' },
  manage: { position: 'absolute', right: 0 },
  link: { textDecorationLine: 'underline' },
  scroller: { maxHeight: vs(360), flexGrow: 0 },
  tip: {
    paddingVertical: ws(6),
    paddingHorizontal: ws(10),
    textAlign: 'center',
    color: styleConfig.text.color.$default,
    backgroundColor: '#3d342b',
  },
  option: { paddingVertical: ws(10) },
  default: { flexDirection: 'row', alignItems: 'center', gap: ws(2) },
  bind: { paddingVertical: ws(14), textAlign: 'center', color: '#40372e' },
});
