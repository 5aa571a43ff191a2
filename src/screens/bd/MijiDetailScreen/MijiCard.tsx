import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ImageWithBg } from '@/components/build/ImageWithBg';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { colors } from '@/core/colorMarkup/colors';
import type { BdLogInfo } from '@/core/records/builds';
import type { GodSkillEntry } from '@/core/records/config';
import { ws } from '@/core/scale';
import {
  MIJI_CARD_BG_URL,
  MIJI_CARD_EXTRA_FRAME_URL,
  MIJI_CARD_HEADER_URL,
  MIJI_CARD_SKILL_FRAME_URL,
  MIJI_CARD_TITLE_URL,
  MIJI_SKILL_FALLBACK_URL,
  MIJI_TYPE_FALLBACK_URL,
} from '@/core/settings';
import { useMijiInfo } from '@/data/builds/useMijiInfo';

const round = (side: number) => ({ width: ws(side), height: ws(side), borderRadius: ws(side / 2) });

const LOOKS = {
  normal: {
    frameUrl: MIJI_CARD_SKILL_FRAME_URL,
    frame: { width: ws(46), height: ws(46) },
    icon: round(35),
    row: { gap: ws(15), paddingHorizontal: ws(14) },
    color: '#FF9356',
  },
  extra: {
    frameUrl: MIJI_CARD_EXTRA_FRAME_URL,
    frame: { width: ws(68), height: ws(68) },
    icon: round(32),
    row: { gap: ws(4), paddingLeft: ws(5), paddingRight: ws(15) },
    color: '#D8BAFE',
  },
};

/** A set of secret skills: its type, its skills and its special skill. */
export function MijiCard({ set, style }: { set?: BdLogInfo; style?: StyleProp<ViewStyle> }) {
  const { mijiInfo } = useMijiInfo({ extra: { bdLogInfo: set } });
  if (!mijiInfo) return <Text.Secondary style={styles.unknown}>秘技数据获取异常</Text.Secondary>;
  const { godSkillTypeInfo: type, godSkillListInfo: skills, godSkillExtraInfo: extra } = mijiInfo;

  return (
    <View testID="miji-card" style={[styles.card, style]}>
      <Ground uri={MIJI_CARD_BG_URL} />
      <DFastImage
        source={{ uri: MIJI_CARD_HEADER_URL }}
        resizeMode="contain"
        style={styles.ornament}
      />
      <DFastImage
        source={{ uri: type.iconUrl || MIJI_TYPE_FALLBACK_URL }}
        style={styles.typeIcon}
      />
      <Text textSize="xl" style={styles.typeName}>
        {type.name || '默认数据'}
      </Text>
      <Title name="普通技能" />
      {skills.map((skill, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider type="gradientDark" />}
          <SkillRow skill={skill} look="normal" />
        </Fragment>
      ))}
      {extra && (
        <>
          <Title name="特殊技能" />
          <SkillRow skill={extra} look="extra" />
        </>
      )}
    </View>
  );
}

function Ground({ uri }: { uri: string }) {
  return <DFastImage source={{ uri }} resizeMode="stretch" style={StyleSheet.absoluteFill} />;
}

function Title({ name }: { name: string }) {
  return (
    <View style={styles.title}>
      <Ground uri={MIJI_CARD_TITLE_URL} />
      <Text size={13} color="#8A6F5A" accessibilityRole="header">
        {name}
      </Text>
    </View>
  );
}

function SkillRow({ skill, look }: { skill: GodSkillEntry; look: keyof typeof LOOKS }) {
  const { frameUrl, frame, icon, row, color } = LOOKS[look];
  return (
    <View style={[styles.row, row]}>
      <ImageWithBg
        bgSource={{ uri: frameUrl }}
        source={{ uri: skill.iconUrl || MIJI_SKILL_FALLBACK_URL }}
        wrapperStyle={frame}
        imgStyle={icon}
      />
      <View style={styles.lines}>
        <Text size={13} color={color}>
          {skill.name}
        </Text>
        {!!skill.desc && <Desc desc={skill.desc} />}
      </View>
    </View>
  );
}

/** Splitting by it leaves the figures at the odd places. */
const FIGURE = /(\d+(?:\.\d+)?%?)/;

function Desc({ desc }: { desc: string }) {
  return (
    <Text size={13} color={colors['#117'].color} style={styles.desc}>
      {desc.split(FIGURE).map((piece, index) =>
        index % 2 ? (
          <Text key={index} size={13} color={styleConfig.color.$green}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  unknown: { paddingVertical: ws(40), textAlign: 'center' },
  card: { paddingTop: ws(5), paddingBottom: ws(8) },
  ornament: { position: 'absolute', top: ws(5), left: 0, width: '100%', height: ws(99) },
  typeIcon: { ...round(46), alignSelf: 'center', marginTop: ws(7) },
  typeName: {
    marginTop: ws(15),
    marginBottom: ws(25),
    lineHeight: ws(30),
    textAlign: 'center',
    color: '#EB8750',
  },
  title: {
    width: '99.6%',
    height: ws(30),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: ws(10) },
  lines: { flex: 1, gap: ws(3) },
  desc: { lineHeight: ws(19) },
});
