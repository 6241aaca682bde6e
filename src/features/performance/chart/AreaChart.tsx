import { Circle, Defs, G, LinearGradient, Path, Stop, Svg, Text } from 'react-native-svg';
import { useDrawingId } from '#/components/icons/useDrawingId';
import { tokens } from '#/components/kit';
import type { PeriodRange } from '#/core/format';
import { type ChartPoint, type ChartSize, layOutChart } from './layOutChart';

const RULE = 'rgba(0, 0, 0, 0.2)';
const FILL = 'rgb(217, 233, 252)';
const OUTLINE = 'rgb(18, 112, 236)';
const GRADIENT = [
  'rgb(98, 160, 242)',
  'rgb(195, 219, 249)',
  FILL,
  'rgb(229, 239, 252)',
  'rgb(255, 255, 255)',
];

/** Of a day whose label had no room. */
const SHORT_TICK = 3;

/** A browser would begin the labels at their right end in Arabic. */
const leftToRight = { writingDirection: 'ltr', userSelect: 'none' } as object;

/** A thin line between two pixels is drawn over both. */
const sharp = (place: number) => Math.floor(place) + 0.5;

interface AreaChartProps {
  data: ChartPoint[];
  period: PeriodRange;
  size: ChartSize;
}

export function AreaChart({ data, period, size }: AreaChartProps) {
  const gradient = useDrawingId();
  const { plot, values, days, dots, curve, tick, valueFont, dayFont } = layOutChart(data, period, size);
  const { left, right, bottom } = plot;
  const onlyDay = dots.length === 1 ? dots[0] : undefined;

  const rules = [
    ...values.filter(({ y }) => y !== bottom).map(({ y }) => `M${left - tick},${sharp(y)}H${right}`),
    `M${left - tick},${sharp(bottom)}H${right}`,
    ...days.map(({ x, label }) => `M${sharp(x)},${bottom}v${label ? tick : SHORT_TICK}`),
  ];

  return (
    <Svg testID="performance-chart" width={size.width} height={size.height} style={leftToRight}>
      <Defs>
        <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
          {GRADIENT.map((color, step) => (
            <Stop key={color} offset={step / (GRADIENT.length - 1)} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d={rules.join('')} stroke={RULE} strokeWidth={1} fill="none" />
      {dots.length > 1 ? (
        <>
          <Path
            d={`${curve}V${bottom}H${left}Z`}
            fill={size.isLarge ? `url(#${gradient})` : FILL}
            fillOpacity={0.6}
          />
          <Path
            d={curve}
            fill="none"
            stroke={OUTLINE}
            strokeWidth={2}
            strokeOpacity={0.7}
            strokeLinejoin="round"
          />
        </>
      ) : null}
      {onlyDay ? <Circle cx={onlyDay[0]} cy={onlyDay[1]} r={5} fill={OUTLINE} /> : null}
      <G fontFamily={tokens.fonts.body} fill={tokens.colors.grey600}>
        {values.map(({ y, label }) => (
          <Text key={y} x={left - tick - 4} y={y + valueFont / 3} fontSize={valueFont} textAnchor="end">
            {label}
          </Text>
        ))}
        {days
          .filter(({ label }) => label)
          .map(({ x, label }) => (
            <Text key={x} x={x} y={bottom + tick + dayFont * 1.2} fontSize={dayFont} textAnchor="middle">
              {label}
            </Text>
          ))}
      </G>
    </Svg>
  );
}
