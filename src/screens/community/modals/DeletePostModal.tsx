import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { deletePost } from '@/data/timeline/operatePost';
import { useOneAtATime } from '@/hooks/useOneAtATime';

interface DeletePostModalProps {
  isOpen: boolean;
  post: TimelineItem;
  onClose: () => void;
}

/** Asks before a post is deleted, and stays when that fails. */
export function DeletePostModal({ post, ...dialog }: DeletePostModalProps) {
  const { run } = useOneAtATime();
  const confirm = async () => {
    if (await deletePost(post)) dialog.onClose();
  };
  return (
    <ConfirmModal
      {...dialog}
      contentChildren={post.category === CATEGORY.NEWS ? '确认删除该动态吗？' : '确认删除吗？'}
      onOk={() => run(confirm)}
    />
  );
}
