import { Share2Icon } from '@/components/icons/social';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useGuest } from '@/hooks/useGuest';

/** For the header bar. A guest is sent to the login. */
export function ShareButton({ onPress }: { onPress: () => void }) {
  const { loginPressIntercept } = useGuest();
  return (
    <Touchable
      accessibilityLabel="分享"
      hitSlop={{ top: 13, bottom: 13, left: 13, right: 7 }}
      onPress={() => loginPressIntercept(onPress)}
    >
      <Share2Icon size={ws(18)} color={styleConfig.tabBar.$defaultColor} />
    </Touchable>
  );
}
