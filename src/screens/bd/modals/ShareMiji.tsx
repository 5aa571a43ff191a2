import { StyleSheet } from 'react-native';

import { ShareImage } from '@/components/share/ShareImage';
import type { RankExtra } from '@/core/records/builds';
import { ws } from '@/core/scale';
import { readExtra } from '@/data/builds/content';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig, useShareMiji } from '@/store/slices/modal';

import { MijiCard } from '../MijiDetailScreen/MijiCard';

/** Shares a secret-skill set as a picture. */
export function ShareMiji() {
  const dispatch = useAppDispatch();
  const post = useShareMiji();
  return (
    <ShareImage isOpen onClose={() => dispatch(clearModalConfig())}>
      <MijiCard set={post && readExtra<RankExtra>(post).bdLogInfo} style={styles.card} />
    </ShareImage>
  );
}

const styles = StyleSheet.create({ card: { marginVertical: ws(18), marginHorizontal: ws(10) } });
