import { lazyPart } from '@sellvane/platform/navigation/lazyScreen';
import { useState } from 'react';
import { Box } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import type { PeriodRange } from '#/core/format';
import { useIsLargeLayout } from '#/core/windowSize';
import type { ChartPoint } from './layOutChart';

const AreaChart = lazyPart(() => import('./AreaChart'), 'AreaChart', null, LoadFailure);

const HEIGHT = 280;

/** Limits of the chart's size. The heights hold at the large layout only. */
export interface GraphStyle {
  width?: number;
  svgGraphHeight?: number;
  maxHeight?: number;
}

interface GraphProps {
  data: ChartPoint[];
  period: PeriodRange;
  graphStyle?: GraphStyle;
}

/** The place of the chart. It has its size before the chart's code has come, so that nothing below it moves. */
export function Graph({ data, period, graphStyle = {} }: GraphProps) {
  const isLarge = useIsLargeLayout();
  const [width, setWidth] = useState(0);
  const { svgGraphHeight = HEIGHT, maxHeight = Infinity } = isLarge ? graphStyle : {};
  const height = Math.min(svgGraphHeight, maxHeight);
  return (
    <Box
      testID="performance-graph"
      h={height}
      maxWidth={graphStyle.width}
      my="$5"
      // A hidden screen has no width.
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
    >
      {width ? <AreaChart data={data} period={period} size={{ width, height, isLarge }} /> : null}
    </Box>
  );
}
