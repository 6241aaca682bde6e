import type { ComponentProps } from 'react';
import * as records from './records';
import { styledPressable } from './styledPressable';

export const Pressable = styledPressable([records.Pressable]);
export type PressableProps = ComponentProps<typeof Pressable>;
