import { useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { TextInput } from '@/components/TextInput';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { MAX_LENGTH } from '@/data/timeline/postLimits';
import { useBarInset } from '@/hooks/useBarInset';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getActInfo,
  getCreateNewsInfo,
  getIsPosting,
  updateNewsInfo,
} from '@/store/slices/newsCreate';

import { Header } from './Header';
import { ImageGallery, type GalleryHandle } from './ImageGallery';
import { InviteEntry } from './InviteEntry';
import { NewServerTeamEntry } from './NewServerTeamEntry';
import { ReplyCard } from './ReplyCard';
import { ToolBar } from './ToolBar';
import { Topics } from './Topics';
import { useOpening } from './useOpening';
import { useStrategy } from './useStrategy';

/** Where a post, a repost or an event's post is written. */
export function AddNewsScreen() {
  const params = useRouteParams<'addNewsScreen'>();
  const dispatch = useAppDispatch();
  const inset = useBarInset();
  const { content, replyedTimeline } = useAppSelector(getCreateNewsInfo);
  const { actType } = useAppSelector(getActInfo);
  const isPosting = useAppSelector(getIsPosting);
  const refInput = useRef<TextInput>(null);
  const gallery = useRef<GalleryHandle>(null);
  const { gameSpecialInit } = useStrategy({ refInput });
  useOpening(params, gameSpecialInit);

  const changeText = (text: string) => {
    // A link may bring a text over the limit; it can still be shortened.
    if (text.length > Math.max(MAX_LENGTH, content.length))
      return showToast(`最长支持${MAX_LENGTH}个字符`);
    dispatch(updateNewsInfo({ content: text }));
    gameSpecialInit({ content: text, isAddedTo: !!content });
  };

  return (
    <View style={styles.screen}>
      <Header />
      {/* The bar's bottom safe-area inset goes behind the keyboard. */}
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={-inset}
        // The draft can't be edited while it is being sent.
        style={[flex1, isPosting && styles.posting]}
      >
        <ScrollView
          style={flex1}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          <TextInput
            ref={refInput}
            multiline
            autoCapitalize="none"
            enablesReturnKeyAutomatically
            returnKeyLabel="确定"
            returnKeyType="done"
            placeholder="分享此刻的想法..."
            value={content}
            onChangeText={changeText}
            style={styles.input}
          />
          {replyedTimeline ? <ReplyCard item={replyedTimeline} /> : <ImageGallery ref={gallery} />}
          <InviteEntry />
          <NewServerTeamEntry />
          {!actType && <Topics />}
          <View style={styles.end} />
        </ScrollView>
        <ToolBar onShowImagePicker={() => gallery.current?.openPicker()} />
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  posting: { pointerEvents: 'none', opacity: 0.6 },
  content: { paddingHorizontal: styleConfig.$appPaddingX },
  input: {
    height: ws(140),
    marginBottom: ws(10),
    paddingVertical: ws(14),
    fontSize: ws(16),
    lineHeight: ws(24),
    textAlignVertical: 'top',
  },
  end: { height: ws(44) },
});
