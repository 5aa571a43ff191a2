import { SelectRoleModal } from '@/components/role/SelectRoleModal';
import { useAppDispatch } from '@/store/hooks';
import { setCurrentRoleIndex as setBdRole, setGameIndex } from '@/store/slices/bd';
import { setCurrentRoleIndex as setBdDetailRole } from '@/store/slices/bdDetail';
import { setCurrentRoleIndex as setMijiDetailRole } from '@/store/slices/mijiDetail';
import { clearModalConfig, useModalPayload, type ChangeAccountForm } from '@/store/slices/modal';
import { setCurrentRoleIndex as setNewsCreateRole } from '@/store/slices/newsCreate';
import { setCurrentRoleIndex as setScoreRole } from '@/store/slices/score';
import { setCurrentRoleIndex as setWeekReportRole } from '@/store/slices/weekReport';

/** Where each context keeps its current role. */
const SET_ROLE = {
  score: setScoreRole,
  bdCreate: setBdRole,
  bdDetail: setBdDetailRole,
  mijiDetail: setMijiDetailRole,
  communityCreate: setNewsCreateRole,
  weekReport: setWeekReportRole,
} satisfies Record<ChangeAccountForm, unknown>;

/** Switches the role of one context: of the records, of a new build, of a new post … */
export function ChangeAccount() {
  const dispatch = useAppDispatch();
  const payload = useModalPayload('ChangeAccount');
  if (!payload) return null;
  const { form, currentRoleIndex } = payload;
  const close = () => void dispatch(clearModalConfig());
  const change = (index: number) => {
    const setRole = SET_ROLE[form];
    if (setRole) dispatch(setRole(index));
    // The chosen build belongs to the role before.
    if (form === 'bdCreate') dispatch(setGameIndex(undefined));
  };
  return (
    <SelectRoleModal
      isOpen
      defaultIndex={currentRoleIndex}
      showRoleManage={form === 'score'}
      onSelect={(_role, index) => change(index)}
      onClose={close}
    />
  );
}
