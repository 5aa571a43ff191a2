import { ConfirmModal } from '@/components/overlay/ConfirmModal';

interface DeleteCommentModalProps {
  isOpen: boolean;
  onClose: () => void;
  onDelete: () => Promise<void>;
}

/** Asks before a comment is deleted, and stays until that is done. */
export function DeleteCommentModal({ onDelete, ...dialog }: DeleteCommentModalProps) {
  return (
    <ConfirmModal
      {...dialog}
      contentChildren="删除评论后不可恢复，是否继续？"
      onOk={async () => {
        await onDelete();
        dialog.onClose();
      }}
    />
  );
}
