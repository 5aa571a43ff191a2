import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';

/** Keeps a status-bar style while the screen is focused. */
export function useStatusBar(style: StatusBarStyle) {
  useFocusEffect(
    useCallback(() => {
      StatusBar.setBarStyle(style, true);
      return () => StatusBar.setBarStyle('light-content', true);
    }, [style]),
  );
}
