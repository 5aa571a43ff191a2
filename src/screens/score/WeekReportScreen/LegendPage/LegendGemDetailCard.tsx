import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Accordion } from '@/components/Accordion';
import { DFastImage } from '@/components/DFastImage';
import { PickerLabel } from '@/components/form/PickerLabel';
import { ArrowUpIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import {
  ALL_KEYSTONES,
  KEYSTONE_MODULE,
  useGetLegendModuleList,
  type ReportRole,
} from '@/data/records/reports';

import { KEYSTONES } from './keystones';
import { LegendGemNum } from './LegendGemNum';
import { RewardRecords } from './RewardRecords';

interface LegendGemDetailCardProps extends ReportRole {
  title: string;
  moduleId: number;
}

/** A source of legendary gems. Its records load when it is first opened. */
export function LegendGemDetailCard({ title, moduleId, ...role }: LegendGemDetailCardProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  return (
    <Accordion
      isOpen={isOpen}
      onPress={(opens) => {
        setIsOpen(opens);
        setWasOpened(true);
      }}
      title={<Text style={styles.title}>{title}</Text>}
      headerIcon={<ArrowUpIcon size={ws(18)} color={styleConfig.icon.$defaultColor} />}
      parentContainerStyles={styles.card}
      headerStyles={[styles.header, isOpen && styles.openHeader]}
    >
      {wasOpened && (
        <View aria-hidden={!isOpen} style={styles.body}>
          {moduleId === KEYSTONE_MODULE ? (
            <KeystoneBody role={role} />
          ) : (
            <RewardRecords role={role} moduleId={moduleId} />
          )}
        </View>
      )}
    </Accordion>
  );
}

function KeystoneBody({ role }: { role: ReportRole }) {
  const [kind, setKind] = useState(ALL_KEYSTONES);
  // The counters don't depend on the filter, so they stay while another kind loads.
  const { data } = useGetLegendModuleList(role, KEYSTONE_MODULE, ALL_KEYSTONES);
  return (
    <>
      {data && <LegendGemNum {...data.pages[0]} />}
      <View style={styles.filterRow}>
        <Text size={15}>钥石使用记录</Text>
        <PickerLabel
          title="筛选钥石"
          options={KEYSTONES}
          valueKey="kind"
          value={kind}
          onChange={setKind}
          labelOf={({ name }) => name}
          textProps={{ size: 11 }}
          arrowSize={ws(14)}
          renderItem={({ name, picture }) => (
            <View style={styles.option}>
              <DFastImage source={picture.source} size={ws(25)} />
              <Text.Black size={15}>{name}</Text.Black>
            </View>
          )}
        />
      </View>
      <RewardRecords key={kind} role={role} moduleId={KEYSTONE_MODULE} kind={kind} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: '#221D18' },
  header: {
    minHeight: ws(44),
    paddingHorizontal: ws(12),
    borderWidth: ws(0.5),
    borderColor: '#6b614e',
  },
  openHeader: { borderColor: styleConfig.text.color.$light },
  title: { flex: 1 },
  body: { gap: ws(12), padding: ws(12) },
  filterRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  option: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: ws(10) },
});
