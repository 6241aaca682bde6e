import { Image as Picture, type ImageProps as PictureProps } from 'expo-image';
import type { ComponentProps } from 'react';
import * as records from './records';
import { styled } from './styled';

/** In browsers the package names a picture by its label only; one without a name is decoration. */
export const NamedPicture = ({ alt = '', ...props }: PictureProps) => (
  <Picture accessibilityLabel={alt} {...props} />
);

export const Image = styled(NamedPicture, [records.Image]);
export type ImageProps = ComponentProps<typeof Image>;
