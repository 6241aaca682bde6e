import { ScrollView as PlainScrollView } from '@sellvane/platform/lists/scrollers';
import type { ComponentProps } from 'react';
import { View as PlainView } from 'react-native';
import * as records from './records';
import { styled } from './styled';

export const Box = styled(PlainView, [records.Box]);
export const Center = styled(PlainView, [records.Center]);
export const HStack = styled(PlainView, [records.HStack]);
export const VStack = styled(PlainView, [records.VStack]);
export const Divider = styled(PlainView, [records.Divider]);
/** @public */
export const View = styled(PlainView, [records.View]);
export const ScrollView = styled(PlainScrollView, [records.ScrollView]);

export type BoxProps = ComponentProps<typeof Box>;
export type VStackProps = ComponentProps<typeof VStack>;
export type ScrollViewProps = ComponentProps<typeof ScrollView>;
