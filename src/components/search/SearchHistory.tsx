import { memo } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { ChipFrame } from '@/components/decor/ChipFrame';
import { DeleteIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface SearchHistoryProps {
  historyData: readonly string[];
  onClear: () => void;
  onSelectHistory: (text: string) => void;
}

const TAG_HEIGHT = ws(26);

/** What was searched for before, newest first. */
export const SearchHistory = memo(function SearchHistory({
  historyData,
  onClear,
  onSelectHistory,
}: SearchHistoryProps) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.history}>
      <View style={styles.head}>
        <Text textSize="xl" accessibilityRole="header">
          历史搜索
        </Text>
        <Touchable aria-label="清空历史搜索" hitSlop={12} onPress={() => onClear()}>
          <DeleteIcon size={ws(20)} color={styleConfig.text.color.$inactive} />
        </Touchable>
      </View>
      {!historyData.length && <Text.Label>暂无搜索记录</Text.Label>}
      <View style={styles.tags}>
        {historyData.map((text) => (
          <Touchable
            key={text}
            hitSlop={{ top: 6, bottom: 6 }}
            onPress={() => {
              Keyboard.dismiss();
              onSelectHistory(text);
            }}
            style={styles.tag}
          >
            <ChipFrame height={TAG_HEIGHT} />
            <Text size={11} numberOfLines={1} style={styles.text}>
              {text}
            </Text>
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  history: { padding: styleConfig.$appPaddingX },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: ws(14),
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ws(10), rowGap: ws(12) },
  tag: {
    maxWidth: '100%',
    height: TAG_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: ws(12),
  },
  text: { color: styleConfig.text.color.$secondary },
});
