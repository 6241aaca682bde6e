import { createContext, use } from 'react';
import { View as PlainView, type ViewProps } from 'react-native';
import * as records from './records';
import { type Styled, styled } from './styled';

const ShareContext = createContext(0);

const Track = styled(PlainView, [records.Progress], { isWhole: true });

export interface ProgressProps extends Styled<typeof PlainView> {
  value: number;
  min?: number;
  max?: number;
}

export function Progress({ value, min = 0, max = 100, ...props }: ProgressProps) {
  const share = max > min ? Math.min(Math.max((value - min) / (max - min), 0), 1) : 0;
  return (
    <ShareContext value={share}>
      <Track role="progressbar" aria-valuemin={min} aria-valuemax={max} aria-valuenow={value} {...props} />
    </ShareContext>
  );
}

function Filled({ style, ...props }: ViewProps) {
  const share = use(ShareContext);
  return <PlainView {...props} style={[style, { width: `${share * 100}%` }]} />;
}

export const ProgressFilledTrack = styled(Filled, [records.ProgressFilledTrack], { part: '_filledTrack' });
