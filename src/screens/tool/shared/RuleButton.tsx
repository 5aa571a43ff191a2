import { InfoIcon } from '@/components/icons/marks';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { RootParamList } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

/** An information icon that opens the rule screen. */
export function RuleButton(params: RootParamList['ruleScreen']) {
  const navigation = useRootNavigation();
  return (
    <Touchable
      aria-label={params.title}
      hitSlop={ws(14)}
      onPress={() => navigation.navigate('ruleScreen', params)}
    >
      <InfoIcon size={ws(16)} color={styleConfig.text.color.$secondary} />
    </Touchable>
  );
}
