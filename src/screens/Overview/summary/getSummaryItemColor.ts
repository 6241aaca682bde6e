import type { ColorToken } from '#/components/kit';

const colors: Record<string, ColorToken> = {
  is_high_performing: '$green500',
  is_average_performing: '$yellow500',
  is_low_performing: '$primary500',
};

export const getSummaryItemColor = (slug: string) => colors[slug] ?? '$grey500';
