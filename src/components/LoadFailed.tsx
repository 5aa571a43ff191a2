import { DButton } from '@/components/DButton';
import { Status } from '@/components/Status';
import { ws } from '@/core/scale';

const buttonStyle = { width: ws(156), marginTop: ws(18) };

/** In place of a page that the network didn't bring. */
export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <Status
      type="error"
      description="页面加载失败，请检查网络后再试"
      operate={
        <DButton wrapperStyle={buttonStyle} onPress={onRetry}>
          重新加载
        </DButton>
      }
    />
  );
}
