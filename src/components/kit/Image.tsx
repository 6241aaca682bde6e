import { Image as Picture } from 'expo-image';
import type { ComponentProps } from 'react';
import * as records from './records';
import { styled } from './styled';

export const Image = styled(Picture, [records.Image]);
export type ImageProps = ComponentProps<typeof Image>;
