import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DButton } from '@/components/DButton/DButton';
import { ArrowUpIcon } from '@/components/icons/arrows';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useGuest } from '@/hooks/useGuest';

import { NewMark } from '../../shared/NewMark';

interface CalendarFooterProps {
  hasClaimable: boolean;
  isClaiming: boolean;
  onAcceptAll: () => void;
  isExpanded: boolean;
  onToggle: () => void;
}

export function CalendarFooter({
  hasClaimable,
  isClaiming,
  onAcceptAll,
  isExpanded,
  onToggle,
}: CalendarFooterProps) {
  const { loginPressIntercept } = useGuest();
  return (
    <View style={styles.footer}>
      <DButton
        disabled={!hasClaimable}
        disableBg={images['confirm/btn_bg_gray'].source}
        isLoading={isClaiming}
        onPress={() => loginPressIntercept(onAcceptAll)}
        wrapperStyle={styles.claim}
        _text={{ textSize: 's' }}
      >
        一键领取奖励
      </DButton>
      <Touchable
        aria-label={isExpanded ? '收起日历' : '展开日历'}
        hitSlop={ws(12)}
        onPress={onToggle}
        style={styles.toggle}
      >
        <View style={!isExpanded && styles.down}>
          <ArrowUpIcon size={ws(20)} color={styleConfig.border.$color} />
        </View>
        {hasClaimable && <NewMark style={styles.mark} />}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { marginTop: ws(4), alignItems: 'center', justifyContent: 'center' },
  claim: { width: ws(160), height: ws(28) },
  toggle: { position: 'absolute', right: ws(10) },
  down: { transform: [{ rotate: '180deg' }] },
  mark: { top: -ws(10), right: -ws(10) },
});
