/*
 * Wraps the platform's activity indicator so that it takes its look from style records, and builds
 * variants of it with spinnerPart. The size travels through the styled layer as extent and becomes
 * size again at the indicator.
 */
import type { ComponentProps } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { translate } from '#/core/texts';
import type { StyleRecord } from './record';
import * as records from './records';
import { type Role, styled } from './styled';

interface IndicatorProps extends Omit<ActivityIndicatorProps, 'style' | 'size'> {
  extent?: ActivityIndicatorProps['size'];
  style?: StyleProp<TextStyle>;
}

/** An instance gives its colour as a style, records as a property. */
function Indicator({ extent, color, style, ...props }: IndicatorProps) {
  // The style may be nested arrays, so it is flattened before its colour is read.
  const own = StyleSheet.flatten(style);
  return (
    <ActivityIndicator
      accessibilityLabel={translate('loading')}
      {...props}
      size={extent}
      style={style}
      color={own?.color ?? color}
    />
  );
}

/**
 * Makes a new component type with every call, so call it once per part, outside of rendering.
 */
export function spinnerPart(record: StyleRecord, role?: Role) {
  const Dressed = styled(Indicator, [records.Spinner, record], role);
  type Props = Omit<ComponentProps<typeof Dressed>, 'size'> & Pick<ActivityIndicatorProps, 'size'>;
  return ({ size, ...props }: Props) => <Dressed {...props} extent={size} />;
}

export const Spinner = spinnerPart({});
