/*
 * Builds the four onboarding slides, pairing each picture with the title and description found
 * under the same slide name.
 */
import { images } from '#/components/images';
import type { ImageProps } from '#/components/kit';
import type { FormatMessage } from '#/core/texts';

export interface Slide {
  image: ImageProps['source'];
  title: string;
  description: string;
}

/**
 * The caller passes the formatter in, so the texts are those it gives at the time of the call.
 */
export const slidesOf = (formatMessage: FormatMessage): Slide[] =>
  (['slide1', 'slide2', 'slide3', 'slide4'] as const).map(slide => ({
    image: images.onboarding[slide],
    title: formatMessage(`onboarding.${slide}.title`),
    description: formatMessage(`onboarding.${slide}.description`),
  }));
