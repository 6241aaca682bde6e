import type { ComponentProps } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import type { StyleRecord } from './record';
import * as records from './records';
import { type Role, styled } from './styled';

interface IndicatorProps extends Omit<ActivityIndicatorProps, 'style'> {
  style?: StyleProp<TextStyle>;
}

/** An instance gives its colour as a style, records as a property. */
function Indicator({ color, style, ...props }: IndicatorProps) {
  const own = StyleSheet.flatten(style);
  return <ActivityIndicator {...props} style={style} color={own?.color ?? color} />;
}

export const spinnerPart = (record: StyleRecord, role?: Role) =>
  styled(Indicator, [records.Spinner, record], role);

export const Spinner = styled(Indicator, [records.Spinner]);
export type SpinnerProps = ComponentProps<typeof Spinner>;
