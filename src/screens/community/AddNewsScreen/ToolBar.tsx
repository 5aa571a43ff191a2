import { StyleSheet, View } from 'react-native';

import { DCheckbox } from '@/components/form/DCheckbox';
import { PicIcon, TopicIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { MAX_LENGTH, MIN_LENGTH } from '@/data/timeline/postLimits';
import { useBarInset } from '@/hooks/useBarInset';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCreateNewsInfo, updateNewsInfo } from '@/store/slices/newsCreate';

const COLOR = '#7F6849';

/** Sits above the keyboard, or at the bottom of the screen. */
export function ToolBar({ onShowImagePicker }: { onShowImagePicker: () => void }) {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const inset = useBarInset();
  const { content, replyedTimeline, isSyncToComment } = useAppSelector(getCreateNewsInfo);
  const { length } = content;
  return (
    <View style={[styles.bar, { paddingBottom: inset }]}>
      <View style={styles.row}>
        {replyedTimeline && (
          <DCheckbox
            label="同时评论"
            isChecked={isSyncToComment}
            onChange={(isChecked) => dispatch(updateNewsInfo({ isSyncToComment: isChecked }))}
          />
        )}
        <Touchable
          accessibilityLabel="添加话题"
          hitSlop={8}
          onPress={() => navigation.navigate('addTopicScreen')}
        >
          <TopicIcon size={ws(28)} color={COLOR} />
        </Touchable>
        {!replyedTimeline && (
          <Touchable accessibilityLabel="选择图片" hitSlop={8} onPress={onShowImagePicker}>
            <PicIcon size={ws(28)} color={COLOR} />
          </Touchable>
        )}
        {length > 0 && (
          <View style={styles.counter}>
            <View style={styles.divider} />
            <Text
              accessibilityLabel={`${length}个字符`}
              style={[styles.length, (length > MAX_LENGTH || length < MIN_LENGTH) && styles.wrong]}
            >
              {length}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: '#221D18', borderTopWidth: ws(0.33), borderTopColor: '#46413A' },
  row: {
    height: ws(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(33.33),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  counter: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  divider: { width: ws(0.67), height: ws(28), backgroundColor: COLOR },
  length: { minWidth: ws(40), fontSize: ws(11), textAlign: 'right', color: COLOR },
  wrong: { color: styleConfig.text.color.$red },
});
