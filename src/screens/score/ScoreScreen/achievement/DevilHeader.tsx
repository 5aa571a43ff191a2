import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArrowRightIcon } from '@/components/icons/arrows';
import { CardStatus, statusOf } from '@/components/status/CardStatus';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { useBestDevilChallenge } from '@/data/records/scores';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

import { DevilItem } from '../../shared/DevilItem';
import { RankButton } from '../../shared/RankButton';

/** How far the role has got in the boss challenge. */
export function DevilHeader() {
  const { roleId, appuid, type } = useContext(RoleIdContext);
  const linkTo = useLinkToScreen();
  const query = useBestDevilChallenge();
  const boss = query.data;
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <Text.Main textSize="xl" numberOfLines={1} flex={1}>
          {boss === undefined ? '当前通关进度: -' : `当前通关进度:[${boss?.gamemode ?? ''}]`}
        </Text.Main>
        <RankButton rankType="devil" />
      </View>
      {boss === undefined && (
        <View style={styles.cardPlace}>
          <CardStatus {...statusOf(query)} />
        </View>
      )}
      {!!boss?.gamemode && <DevilItem item={boss} />}
      <Touchable
        onPress={() =>
          linkTo({ screen: 'devilChallengeScreen', params: { roleId: roleId!, appuid, type } })
        }
        style={styles.link}
      >
        <Text.Secondary textSize="s">查看全部首通记录</Text.Secondary>
        <ArrowRightIcon size={ws(12)} color={styleConfig.text.color.$secondary} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: styleConfig.$appPaddingX,
    borderBottomWidth: ws(0.5),
    borderColor: styleConfig.border.$darkColor,
  },
  title: { height: ws(46), flexDirection: 'row', alignItems: 'center' },
  // As high as the card, so that the rows below don't move when it arrives.
  cardPlace: {
    height: ws(120),
    justifyContent: 'center',
    backgroundColor: styleConfig.background.$dark,
  },
  link: {
    height: ws(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(4),
  },
});
