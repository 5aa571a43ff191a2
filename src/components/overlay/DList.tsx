import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { Text, type TextProps } from '@/components/Text';
import { Box } from '@/components/theme/Box';
import { styleConfig } from '@/components/theme/styleConfig';
import type { StyleProps } from '@/components/theme/styleProps';
import { Touchable, type TouchableProps } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface DListProps extends ViewProps, StyleProps {
  divider?: ReactNode;
}

/** One-line actions below one another, as a sheet holds them. */
export function DList({ divider = <Divider type="gradient" />, children, ...props }: DListProps) {
  return (
    <Box w="100%" {...props}>
      {Children.toArray(children).map((item, place) => (
        <Fragment key={place}>
          {place > 0 && divider}
          {item}
        </Fragment>
      ))}
    </Box>
  );
}

interface DListItemProps {
  _press?: TouchableProps;
  _text?: TextProps;
  children?: ReactNode;
}

function DListItem({ _press, _text, children }: DListItemProps) {
  return (
    <Touchable {..._press}>
      <Text numberOfLines={1} ellipsizeMode="tail" {..._text} style={[styles.text, _text?.style]}>
        {children}
      </Text>
    </Touchable>
  );
}

DList.Item = DListItem;

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: ws(12),
    paddingVertical: ws(16),
    fontSize: ws(15),
    lineHeight: ws(17),
    textAlign: 'center',
    color: styleConfig.text.color.$black,
  },
});
