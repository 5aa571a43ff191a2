import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { BuildRow } from '@/components/build/BuildRow';
import { ImageWithBg } from '@/components/build/ImageWithBg';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import type { GodSkillEntry } from '@/core/records/config';
import type { RankExtra, RankRow } from '@/core/records/builds';
import { ws } from '@/core/scale';
import {
  MIJI_EXTRA_BG_URL,
  MIJI_SKILL_FALLBACK_URL,
  MIJI_STRIP_LONG_URL,
  MIJI_STRIP_SHORT_URL,
  MIJI_TYPE_FALLBACK_URL,
} from '@/core/settings';
import { readExtra } from '@/data/builds/content';
import { trendOf } from '@/data/builds/rankList';
import { useMijiInfo } from '@/data/builds/useMijiInfo';
import { usePush } from '@/hooks/usePush';

import { RankHeader } from '../../rank/RankHeader';

const skillIcon = (skill?: GodSkillEntry) => ({ uri: skill?.iconUrl || MIJI_SKILL_FALLBACK_URL });

interface MijiRankItemProps {
  item: RankRow;
  index: number;
  title: string;
}

/** A ranked set of secret skills; nothing for a set of an unknown type. */
export function MijiRankItem({ item, index, title }: MijiRankItemProps) {
  const push = usePush();
  const extra = readExtra<RankExtra>(item);
  const { mijiInfo } = useMijiInfo({ extra });
  if (!mijiInfo) return null;
  const { godSkillTypeInfo: type, godSkillListInfo: skills, godSkillExtraInfo } = mijiInfo;
  const hasExtra = !!extra.bdLogInfo?.extraGodSkillId;

  return (
    <BuildRow>
      <Touchable
        onPress={() => push('mijiDetailScreen', { id: String(item.message_id) })}
        style={styles.row}
      >
        <RankHeader index={index} trend={trendOf(item)} title={title} placeWidth={ws(88)} />
        <View style={styles.block}>
          <DFastImage
            source={images['bd/peizhuang-diban'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <Text.Primary numberOfLines={1} style={styles.name}>
            {type.name}
          </Text.Primary>
          <View style={styles.band}>
            <View style={[styles.strip, { width: ws(hasExtra ? 316 : 254) }]}>
              <DFastImage
                source={{ uri: hasExtra ? MIJI_STRIP_LONG_URL : MIJI_STRIP_SHORT_URL }}
                resizeMode="stretch"
                style={StyleSheet.absoluteFill}
              />
              <DFastImage
                source={{ uri: type.iconUrl || MIJI_TYPE_FALLBACK_URL }}
                style={styles.type}
              />
              <View style={styles.skills}>
                {skills.map((skill, place) => (
                  <DFastImage key={place} source={skillIcon(skill)} style={styles.skill} />
                ))}
              </View>
              {hasExtra && (
                <ImageWithBg
                  bgSource={{ uri: MIJI_EXTRA_BG_URL }}
                  source={skillIcon(godSkillExtraInfo)}
                  wrapperStyle={styles.extra}
                  imgStyle={styles.skill}
                />
              )}
            </View>
          </View>
        </View>
      </Touchable>
    </BuildRow>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: ws(6) },
  block: { height: ws(139), paddingTop: ws(12) },
  name: { lineHeight: ws(16), textAlign: 'center' },
  band: {
    height: ws(92),
    marginTop: ws(12),
    marginHorizontal: ws(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(17, 13, 7, 0.55)',
  },
  strip: { height: ws(94), flexDirection: 'row', alignItems: 'center' },
  type: { width: ws(42), height: ws(42), marginLeft: ws(8), borderRadius: ws(21) },
  skills: { flex: 1, flexDirection: 'row', gap: ws(13), marginLeft: ws(19) },
  skill: { width: ws(26), height: ws(26), borderRadius: ws(13) },
  extra: { width: ws(50), height: ws(50) },
});
