import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ws } from '@/core/scale';

interface FactLineProps {
  children: ReactNode;
  dividerColor: string;
  /** Room on either side of a divider. */
  room: number;
}

/** Facts of a role side by side, with a thin upright line between them. */
export function FactLine({ children, dividerColor, room }: FactLineProps) {
  const divider = { marginHorizontal: room, backgroundColor: dividerColor };
  return (
    <View style={styles.line}>
      {Children.toArray(children).map((fact, place) => (
        <Fragment key={place}>
          {place > 0 && <View style={[styles.divider, divider]} />}
          {fact}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  divider: { width: ws(0.67), height: ws(9) },
});
