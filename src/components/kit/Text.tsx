/*
 * Provides the styled text and heading, which share one set of text variants.
 */
import type { ComponentProps } from 'react';
import { Text as PlainText, type TextProps as PlainTextProps } from 'react-native';
import * as records from './records';
import { styled } from './styled';

export const Text = styled(PlainText, [records.Text, records.textVariants]);
export type TextProps = ComponentProps<typeof Text>;

interface HeadingTextProps extends PlainTextProps {
  as?: 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';
}

/** Screen readers jump from heading to heading; browsers also want to know its level. */
function HeadingText({ as = 'h4', ...props }: HeadingTextProps) {
  // The second character of the tag is its level: 'h3' gives 3, and the default 'h4' gives 4. The
  // caller's props follow and may replace both role and level.
  return <PlainText role="heading" {...{ 'aria-level': Number(as[1]) }} {...props} />;
}

export const Heading = styled(HeadingText, [records.Heading, records.textVariants]);
export type HeadingProps = ComponentProps<typeof Heading>;
