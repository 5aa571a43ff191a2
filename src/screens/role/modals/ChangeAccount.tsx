import { SelectRoleModal } from '@/components/role/SelectRoleModal';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useAppDispatch } from '@/store/hooks';
import { chooseRole, type RoleContext } from '@/store/slices/chosenRoles';
import { clearModalConfig, useModalPayload } from '@/store/slices/modal';

/** Switches the role of one context: of the records, of a new build, of a new post … */
export function ChangeAccount() {
  const payload = useModalPayload('ChangeAccount');
  return payload ? <Picker context={payload.form} /> : null;
}

function Picker({ context }: { context: RoleContext }) {
  const dispatch = useAppDispatch();
  return (
    <SelectRoleModal
      isOpen
      initialRole={useCurrentRole(context)}
      showRoleManage={context === 'score'}
      onSelect={({ uid }) => dispatch(chooseRole({ context, uid }))}
      onClose={() => dispatch(clearModalConfig())}
    />
  );
}
