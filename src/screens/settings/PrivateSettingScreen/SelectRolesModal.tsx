import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { DCheckbox } from '@/components/form/DCheckbox';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { NoRoleOptions } from '@/components/role/NoRoleOptions';
import { OptionLine, RolesByServer } from '@/components/role/RolesByServer';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { useRoles } from '@/hooks/useRoles';

interface PickerProps {
  /** The ids of the roles that are ticked each time the sheet opens. */
  defaultSelect: number[];
  onSelect: (uids: number[]) => void;
  onClose: () => void;
}

/** Lets the player pick the roles whose data is shared. */
export function SelectRolesModal({ isOpen, ...picker }: PickerProps & { isOpen: boolean }) {
  return (
    <DActionsheet
      isOpen={isOpen}
      onClose={picker.onClose}
      type="l"
      hideDragIndicator
      contentChildren={<RolesPicker {...picker} />}
    />
  );
}

function RolesPicker({ defaultSelect, onSelect, onClose }: PickerProps) {
  const { roles, rolesByServer } = useRoles();
  const [ticked, setTicked] = useState(defaultSelect);
  const all = roles.map(({ uid }) => uid);
  // The server's record can still name a role that was unbound since.
  const chosen = all.filter((uid) => ticked.includes(uid));

  const tick = (uid: number, isChecked: boolean) =>
    setTicked(isChecked ? [...chosen, uid] : chosen.filter((other) => other !== uid));

  const confirm = () => {
    if (!chosen.length) return showToast('还没选择任何角色');
    onSelect(chosen);
    onClose();
  };

  return (
    <>
      <Text.Black role="heading" textSize="xl" style={styles.title}>
        选择共享数据角色
      </Text.Black>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.scroller}>
        <Text size={12} style={styles.tip}>
          选择的角色，数据将被共享参与今日排行榜
        </Text>
        {all.length ? (
          <>
            <DCheckbox
              isChecked={chosen.length === all.length}
              onChange={(isChecked) => setTicked(isChecked ? all : [])}
              style={styles.option}
            >
              <Text.Black>全部选择</Text.Black>
            </DCheckbox>
            <OptionLine />
          </>
        ) : (
          <NoRoleOptions />
        )}
        <RolesByServer
          groups={rolesByServer}
          nameSize="l"
          serverStyle={styles.server}
          renderOption={({ uid }, label) => (
            <DCheckbox
              isChecked={chosen.includes(uid)}
              onChange={(isChecked) => tick(uid, isChecked)}
              style={styles.option}
            >
              {label}
            </DCheckbox>
          )}
        />
      </ScrollView>
      <DButtonGroup
        btns={[
          { type: 'cancel', children: '取消', onPress: onClose },
          { children: '确定', onPress: confirm },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: ws(10), textAlign: 'center' },
  scroller: { maxHeight: ws(360), flexGrow: 0, marginBottom: ws(14) },
  tip: { padding: ws(6), textAlign: 'center', backgroundColor: '#3d342b' },
  server: { marginTop: ws(10) },
  option: { minHeight: ws(44), gap: ws(10), paddingVertical: ws(6) },
});
