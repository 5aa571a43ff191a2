/*
 * Lays out one row from plain props and keeps no state of its own, so what it shows changes only
 * when the caller passes new values. Presses and drags go straight out through the callbacks, and
 * the caller answers with a new player state or progress. Full screen adds margins, widens the
 * last button and tells the seek bar that it is turned.
 */
import { createElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { FullScreenIcon, ZoomOutIcon } from '@/components/icons/media';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import { getPlayerStateIcon } from './getPlayerStateIcon';
import { humanizeVideoDuration } from './humanizeVideoDuration';
import { PLAYER_STATES } from './playerStates';
import { SeekBar } from './SeekBar';

interface ControlsProps {
  color: string;
  playerState: PLAYER_STATES;
  progress: number;
  /**
   * Seconds; anything below 1 truncates to 0, and the seek bar then takes no drags.
   */
  duration: number;
  isFullScreen?: boolean;
  style?: StyleProp<ViewStyle>;
  onPlayPress: () => void;
  onFullScreenPress: () => void;
  /**
   * Called when a drag starts, so that the owner can keep the row on screen meanwhile.
   */
  onHold: () => void;
  /**
   * Position in seconds, possibly with a fraction: a release halfway along 45 seconds gives 22.5.
   */
  onSeek: (position: number) => void;
}

/** The row below a video: play button, seek bar, times, full-screen button. */
export function Controls({
  color,
  playerState,
  progress,
  duration,
  isFullScreen,
  style,
  onPlayPress,
  onFullScreenPress,
  onHold,
  onSeek,
}: ControlsProps) {
  // A component type, not an element, hence createElement below; it is undefined for a state
  // outside the enum, and the button is then empty.
  const stateIcon = getPlayerStateIcon(playerState);
  // ENDED counts as not playing, so the button offers play after the end too.
  const isPlaying = playerState === PLAYER_STATES.PLAYING;
  return (
    <View style={[styles.row, isFullScreen && styles.lifted, style]}>
      <View style={styles.bar}>
        <Touchable
          accessibilityLabel={isPlaying ? '暂停' : '播放'}
          hitSlop={20}
          onPress={onPlayPress}
          style={[styles.play, isFullScreen && styles.indented]}
        >
          {stateIcon &&
            createElement(stateIcon, {
              size: isPlaying ? '5' : '10',
              color,
              style: !isPlaying && styles.playIcon,
            })}
        </Touchable>
        <SeekBar
          value={Math.trunc(progress)}
          maximum={Math.trunc(duration)}
          color={color}
          isTurned={isFullScreen}
          onHold={onHold}
          onSeek={onSeek}
        />
        <Text numberOfLines={1} style={[styles.times, styles.played]}>
          {humanizeVideoDuration(progress)}/
          <Text style={[styles.time, styles.total]}>{humanizeVideoDuration(duration)}</Text>
        </Text>
      </View>
      <Touchable
        accessibilityLabel={isFullScreen ? '退出全屏' : '全屏'}
        hitSlop={5}
        onPress={onFullScreenPress}
        style={[styles.fullScreen, isFullScreen && styles.wide]}
      >
        {isFullScreen ? (
          <ZoomOutIcon size="8" color={color} />
        ) : (
          <FullScreenIcon size="6" color={color} />
        )}
      </Touchable>
    </View>
  );
}

/**
 * Shared by both text styles, so the nested total lines up with the played time.
 */
const time = { fontSize: ws(15), lineHeight: ws(17) };

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingBottom: ws(5),
    paddingLeft: ws(8),
  },
  lifted: { marginBottom: ws(10) },
  bar: { flex: 1, height: ws(40), flexDirection: 'row', alignItems: 'center' },
  play: { width: ws(34) },
  indented: { marginLeft: ws(15) },
  playIcon: { marginLeft: -ws(8) },
  time,
  times: { ...time, minWidth: ws(90), textAlign: 'center' },
  played: { color: '#fff' },
  total: { color: '#7d7d7d' },
  fullScreen: {
    width: ws(40),
    height: ws(40),
    marginLeft: ws(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  wide: { width: ws(60) },
});
