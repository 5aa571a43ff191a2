import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { DarkModal } from '@/components/overlay/DarkModal';
import { Text } from '@/components/Text';
import type { PetFeatureGroup } from '@/core/records/builds';
import { vs, ws } from '@/core/scale';

import { FeatureIcon } from '../rank/FeatureIcon';

interface ModalFeatureProps {
  isOpen: boolean;
  onClose: () => void;
  data?: PetFeatureGroup;
}

/** What each feature of a combination does. */
export function ModalFeature({ isOpen, onClose, data }: ModalFeatureProps) {
  return (
    <DarkModal isOpen={isOpen} onClose={onClose}>
      <PatternBox boxStyle={styles.box}>
        <Text.Main accessibilityRole="header" textSize="xl" style={styles.title}>
          特性加成一览
        </Text.Main>
        <Divider type="gradientDark" />
        <ScrollView style={styles.list}>
          {data?.features.map(({ featureId, icon, name, desc }, place) => (
            <Fragment key={`${name} ${place}`}>
              {place > 0 && <Divider type="gradientDark" />}
              <View style={styles.feature}>
                <FeatureIcon id={featureId} icon={icon} size={40} />
                <View style={styles.texts}>
                  <Text>{name}</Text>
                  <Text.Secondary size={12} style={styles.desc}>
                    {desc}
                  </Text.Secondary>
                </View>
              </View>
            </Fragment>
          ))}
        </ScrollView>
      </PatternBox>
    </DarkModal>
  );
}

const styles = StyleSheet.create({
  box: { width: ws(320), paddingBottom: ws(8) },
  title: { lineHeight: ws(44), textAlign: 'center' },
  list: { flexGrow: 0, maxHeight: vs(420) },
  feature: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(10),
    paddingVertical: ws(12),
    paddingHorizontal: ws(18),
  },
  texts: { flex: 1, gap: ws(4) },
  desc: { lineHeight: ws(17) },
});
