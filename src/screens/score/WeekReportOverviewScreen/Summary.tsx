import { StyleSheet, View } from 'react-native';

import { reportImages } from '@/assets/reportImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { WeeklyReportSummary } from '@/core/records/reports';
import { ws } from '@/core/scale';
import { getReportPictureUrl } from '@/core/settings';

import { ReportHeading } from '../shared/ReportHeading';
import { Plate } from './Plate';
import { RadarChart } from './RadarChart';

const large = reportImages['achievement/report/shadow-l'];
const small = reportImages['achievement/report/shadow-s'];
const { $lighter, $light, $default } = styleConfig.text.color;

/** By importance: the first tag in the middle, the others in the corners. */
const TAG_PLACES = [
  { size: 27, color: $lighter, picture: large, corner: undefined },
  { size: 20, color: $light, picture: small, corner: { top: 0, left: 0 } },
  { size: 20, color: $light, picture: small, corner: { bottom: 0, right: 0 } },
  { size: 15, color: $default, picture: small, corner: { top: 0, right: 0 } },
  { size: 15, color: $default, picture: small, corner: { bottom: 0, left: 0 } },
];

const Ground = ({ name }: { name: string }) => (
  <DFastImage
    source={{ uri: getReportPictureUrl(name) }}
    resizeMode="cover"
    style={StyleSheet.absoluteFill}
  />
);

/** The week in five tags and a radar chart. */
export function Summary({ tags, radar }: WeeklyReportSummary) {
  const values = new Map(radar?.map(({ name, value }) => [name, (value ?? 0) / 100]));
  return (
    <>
      {!!tags?.length && (
        <>
          <ReportHeading title="一周总结" style={styles.tagsHeading} />
          <View style={styles.tagsBox}>
            <Ground name="tags-box" />
            <View style={styles.tags}>
              {TAG_PLACES.slice(0, tags.length).map(({ picture, corner, ...text }, index) => (
                <Plate key={index} picture={picture} style={corner && [styles.corner, corner]}>
                  <Text {...text} numberOfLines={1}>
                    {tags[index]}
                  </Text>
                </Plate>
              ))}
            </View>
          </View>
        </>
      )}
      {!!radar && (
        <View style={styles.radarBox}>
          <Ground name="radar-box" />
          <ReportHeading title="数据雷达图" style={styles.radarHeading} />
          <View style={styles.radar}>
            <DFastImage
              source={{ uri: getReportPictureUrl('radar-base') }}
              size={ws(260)}
              style={styles.dial}
            />
            {values.size > 0 && (
              <RadarChart graphSize={ws(320)} scaleCount={10} numberInterval={2} data={values} />
            )}
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tagsHeading: { marginBottom: ws(20) },
  tagsBox: { height: ws(469), justifyContent: 'flex-end' },
  tags: {
    height: ws(140),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: ws(60),
    marginHorizontal: ws(32),
  },
  corner: { position: 'absolute', maxWidth: '50%' },
  radarBox: { height: ws(343), marginTop: ws(18), overflow: 'hidden' },
  radarHeading: { marginTop: ws(40), marginBottom: ws(10) },
  radar: { height: ws(300), alignItems: 'center', justifyContent: 'center' },
  dial: { position: 'absolute' },
});
