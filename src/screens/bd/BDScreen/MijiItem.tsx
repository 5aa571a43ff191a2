import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { BuildRow } from '@/components/build/BuildRow';
import { ImageWithBg } from '@/components/build/ImageWithBg';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import type { RankExtra } from '@/core/records/builds';
import type { GodSkillEntry } from '@/core/records/config';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import {
  MIJI_EXTRA_BG_URL,
  MIJI_SKILL_FALLBACK_URL,
  MIJI_STRIP_LONG_URL,
  MIJI_STRIP_SHORT_URL,
  MIJI_TYPE_FALLBACK_URL,
} from '@/core/settings';
import { readExtra } from '@/data/builds/content';
import { useMijiInfo } from '@/data/builds/useMijiInfo';
import { usePush } from '@/hooks/usePush';

const skillIcon = (skill?: GodSkillEntry) => ({ uri: skill?.iconUrl || MIJI_SKILL_FALLBACK_URL });

interface MijiItemProps {
  item: TimelineItem;
  header?: ReactNode;
  footer?: ReactNode;
}

/** A set of secret skills in a list; nothing for a set of an unknown type. */
export function MijiItem({ item, header, footer }: MijiItemProps) {
  const push = usePush();
  const extra = readExtra<RankExtra>(item);
  const { mijiInfo } = useMijiInfo({ extra });
  if (!mijiInfo) return null;
  const { godSkillTypeInfo: type, godSkillListInfo: skills, godSkillExtraInfo } = mijiInfo;
  const hasExtra = !!extra.bdLogInfo?.extraGodSkillId;

  return (
    <BuildRow>
      <Touchable
        role="article"
        onPress={() => push('mijiDetailScreen', { id: String(item.message_id) })}
        style={styles.row}
      >
        {header}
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
        {!!footer && <View style={styles.footer}>{footer}</View>}
      </Touchable>
    </BuildRow>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: ws(6) },
  block: { height: ws(139), paddingTop: ws(12) },
  footer: { marginTop: ws(10) },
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
