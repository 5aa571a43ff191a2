import { useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { NewContentPrivacyModal } from '@/components/overlay/NewContentPrivacyModal';
import { RoleInfo } from '@/components/role/RoleInfo';
import { RoleSwitch } from '@/components/role/RoleSwitch';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { BUS_EVENT_PIC_DELETE } from '@/core/eventBus';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { useAvatarBuildSnapshot } from '@/data/builds/snapshot';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getGameIndex,
  getIsCustomTopicActive,
  getIsPublishing,
  removeBdPicture,
} from '@/store/slices/bd';

import { BDCard } from './BDCard';
import { CustomTopic } from './CustomTopic';
import { useDraftRole } from './draft';
import { Header } from './Header';
import { Optional } from './Optional';
import { Title } from './Title';
import { usePublish } from './usePublish';

/** Where a snapshot of one of the player's roles becomes a post. The draft lives in the store. */
export function CreateBDScreen() {
  const dispatch = useAppDispatch();
  const role = useDraftRole();
  const gameIndex = useAppSelector(getGameIndex);
  const isPublishing = useAppSelector(getIsPublishing);
  const isCustomTopicActive = useAppSelector(getIsCustomTopicActive);
  const snapshot = useAvatarBuildSnapshot(role?.uid, gameIndex);
  const cardRef = useRef<View>(null);
  const { publish, consent } = usePublish({
    cardRef,
    snapshotid: snapshot.data?.id,
    role,
    gameIndex,
  });
  useBusEvent(BUS_EVENT_PIC_DELETE, ({ url }) => dispatch(removeBdPicture(url)));

  return (
    <View style={styles.screen}>
      <Header onPublish={publish} />
      {/* The draft can't be edited while it is being sent. */}
      <KeyboardAvoidingView behavior="padding" style={[flex1, isPublishing && styles.publishing]}>
        <ScrollView
          style={flex1}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          <RoleInfo
            role={role}
            avatarProps={{ size: ws(38), showOnline: false }}
            username={<Text textSize="l">{role?.name || '-'}</Text>}
            right={<RoleSwitch form="bdCreate" color={styleConfig.icon.$defaultColor} />}
            wrapperStyle={styles.role}
          />
          <BDCard ref={cardRef} uid={role?.uid} snapshot={snapshot} />
          <Title />
          <Optional />
        </ScrollView>
        {isCustomTopicActive && <CustomTopic />}
      </KeyboardAvoidingView>
      <NewContentPrivacyModal {...consent} confirmText="发布" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  publishing: { pointerEvents: 'none', opacity: 0.6 },
  content: { paddingHorizontal: styleConfig.$appPaddingX, paddingBottom: ws(50) },
  role: { paddingVertical: ws(12) },
});
