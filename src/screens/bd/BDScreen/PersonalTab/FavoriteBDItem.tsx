import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { BaseBDItem } from '@/components/build/BaseBDItem';
import { BuildRow } from '@/components/build/BuildRow';
import { MyBDFooter } from '@/components/build/MyBDFooter';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { SocialAvatar } from '@/components/user/SocialAvatar';
import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { isSecretSkillSet } from '@/data/builds/content';

import { MijiItem } from '../MijiItem';

/** A build, or a set of secret skills, that the player keeps as a favourite. */
export function FavoriteBDItem({ item }: { item: TimelineItem }) {
  const footer = <MyBDFooter item={item} listType="favorite" from="bd" />;
  if (isSecretSkillSet(item)) return <MijiItem item={item} footer={footer} />;
  // A ranked build has neither an author nor a title.
  const isRanked = item.category === CATEGORY.BDRANK;
  return (
    <BuildRow>
      <BaseBDItem
        item={item}
        showTitle={!isRanked}
        header={() =>
          !isRanked && (
            <View style={styles.header}>
              <SocialAvatar user={item.user} size={ws(24)} />
              <Text.LabelDark numberOfLines={1} style={styles.name}>
                {item.user?.name}
              </Text.LabelDark>
              <DFastImage source={images['bd/badge/peizhuang-huizhang'].source} size={ws(21.33)} />
            </View>
          )
        }
        footer={() => footer}
      />
    </BuildRow>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: ws(6), paddingBottom: ws(6) },
  name: { flexShrink: 1 },
});
