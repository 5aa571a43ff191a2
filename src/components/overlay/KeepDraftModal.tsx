import { ConfirmModal } from '@/components/overlay/ConfirmModal';

interface KeepDraftModalProps {
  isOpen: boolean;
  /** Dismissed without an answer. */
  onStay: () => void;
  onLeave: (keepsDraft: boolean) => void;
}

/** Asks a player who leaves an editor whether to keep the draft. */
export const KeepDraftModal = ({ isOpen, onStay, onLeave }: KeepDraftModalProps) => (
  <ConfirmModal
    isOpen={isOpen}
    contentChildren="是否保留此次编辑"
    cancelText="不保留"
    confirmText="保留"
    onRequestClose={onStay}
    onClose={() => onLeave(false)}
    onOk={() => onLeave(true)}
  />
);
