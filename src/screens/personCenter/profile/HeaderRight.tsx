import { BusyRing } from '@/components/icons/BusyRing';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { textForPlayer } from '@/core/textForPlayer';
import { showToast } from '@/core/toast';
import { userUpdateInfo } from '@/data/account/commands';
import { storeOwnProfile } from '@/data/account/profile';
import { doEnvSDK } from '@/data/social/commands';
import { REFUSED_WORDS } from '@/data/social/refusedWords';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useRootNavigation } from '@/hooks/useRootNavigation';

interface HeaderRightProps {
  property: 'nickname' | 'signature' | 'gender';
  propertyValue: string;
  disable: boolean;
  /** Runs after the word check, and shows its own toast when it refuses. */
  onValidate?: () => boolean;
}

const { $light, $inactive } = styleConfig.text.color;

/** The "保存" of a profile editor. */
export function HeaderRight({ property, propertyValue, disable, onValidate }: HeaderRightProps) {
  const navigation = useRootNavigation();
  const { run, isBusy } = useOneAtATime();

  const save = async () => {
    if (!(await doEnvSDK({ text: propertyValue }))) return showToast(REFUSED_WORDS);
    if (onValidate && !onValidate()) return;
    storeOwnProfile(await userUpdateInfo(property, propertyValue));
    // The player may have left during a slow reply.
    if (navigation.isFocused()) navigation.goBack();
    showToast('保存成功');
  };
  const press = () => run(save).catch((error) => showToast(textForPlayer(error) || '保存失败'));

  return (
    <Touchable
      aria-label="保存"
      aria-busy={isBusy}
      disabled={disable}
      hitSlop={12}
      onPress={() => void press()}
    >
      {isBusy ? (
        <BusyRing size={ws(20)} />
      ) : (
        <Text textSize="l" color={disable ? $inactive : $light}>
          保存
        </Text>
      )}
    </Touchable>
  );
}
