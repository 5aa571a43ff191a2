import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { personImages } from '@/assets/personImages';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { timeAgo } from '@/core/format/time';
import { ws } from '@/core/scale';

interface MailCardProps {
  sentAt: number;
  isTall?: boolean;
  /** Grows with its text, and leads nowhere. */
  isText?: boolean;
  showsUnread?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** The time and the frame that every official mail has. */
export function MailCard({
  sentAt,
  isTall,
  isText,
  showsUnread,
  onPress,
  children,
}: MailCardProps) {
  const frame = personImages[isTall ? 'personCenter/mail-frame-tall' : 'personCenter/mail-frame'];
  return (
    <Touchable testID="mail" onPress={onPress} style={styles.card}>
      <Text style={styles.time}>{sentAt ? timeAgo(sentAt) : ''}</Text>
      <View>
        {isText ? (
          <PatternBox patternSize={ws(24)} boxStyle={styles.text}>
            {children}
          </PatternBox>
        ) : (
          <View style={{ height: ws(isTall ? 196 : 145) }}>
            <DFastImage
              source={frame.source}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
            <View style={styles.body}>{children}</View>
            <View style={styles.foot}>
              <Text.Secondary textSize="s">查看详情</Text.Secondary>
              <ArrowRight2Icon size={ws(16)} color={styleConfig.text.color.$secondary} />
            </View>
          </View>
        )}
        {showsUnread && <View aria-label="未读" style={styles.dot} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: styleConfig.$appPaddingX },
  time: {
    marginVertical: ws(14),
    textAlign: 'center',
    fontSize: ws(12),
    color: styleConfig.text.color.$inactive,
  },
  text: { gap: ws(8), padding: styleConfig.$appPaddingX },
  // The card is one touch target, whatever its body could do by itself.
  body: { flex: 1, justifyContent: 'center', pointerEvents: 'box-only' },
  foot: {
    height: ws(45),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  dot: {
    position: 'absolute',
    top: ws(-2),
    right: ws(-2),
    width: ws(8),
    height: ws(8),
    borderRadius: ws(4),
    borderWidth: ws(0.5),
    borderColor: '#776B59',
    backgroundColor: '#752517',
  },
});
