import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import { ThemeCfg } from './themeCfg';

type Style = ViewStyle & TextStyle & ImageStyle;
/** A plain value, the name of a theme variable, or a function that yields the value. */
type StyleSpec = { [Property in keyof Style]: Style[Property] | `$${string}` | (() => unknown) };
type StyleSet<Spec> = { [Name in keyof Spec]: Style };

const variables: Record<string, unknown> = ThemeCfg.light;

function resolve(value: unknown): unknown {
  if (typeof value === 'function') return (value as () => unknown)();
  if (typeof value === 'string' && value.startsWith('$')) return variables[value];
  return value;
}

/** Makes a named style set in which theme variables may be used as values. */
export function createStyles<Spec extends Record<string, StyleSpec>>(spec: Spec): StyleSet<Spec> {
  const styles = Object.entries(spec).map(([name, style]) => [
    name,
    Object.fromEntries(
      Object.entries(style).map(([property, value]) => [property, resolve(value)]),
    ),
  ]);
  return StyleSheet.create(Object.fromEntries(styles) as StyleSet<Spec>);
}

/** The value of a theme variable, for use inside a style set or, called, anywhere else. */
export function getStyleValue(expression: string): () => never {
  return () => resolve(expression) as never;
}
