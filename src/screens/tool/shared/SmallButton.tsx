import { StyleSheet } from 'react-native';

import { DButton, type DButtonProps } from '@/components/DButton/DButton';
import { ws } from '@/core/scale';

/** The bordered button at the end of a card's row. */
export function SmallButton({ wrapperStyle, ...props }: DButtonProps) {
  return (
    <DButton bordered _text={{ size: 12 }} {...props} wrapperStyle={[styles.box, wrapperStyle]} />
  );
}

const styles = StyleSheet.create({ box: { width: ws(66), height: ws(22) } });
