import { AccountChanged } from '@/core/activeLogin';
import { ECode } from '@/core/enums/replyCode';
import { reportLog } from '@/core/reportLog';
import { showToast } from '@/core/toast';
import { userReport } from '@/data/support/commands';

/** Reports a post, or a comment on it, and shows whether the report was accepted. */
export async function reportContent(ids: Parameters<typeof userReport>[0]): Promise<void> {
  if (!ids.message_id) return;
  try {
    const { code } = await userReport(ids);
    showToast(code === ECode.OK ? '举报成功' : '举报失败，请重试');
  } catch (error) {
    if (error instanceof AccountChanged) return;
    showToast('举报失败，请重试');
    void reportLog({ type: 'requestError', error, rest: { errorMsg: '举报异常' } });
  }
}
