import { dateLongFormat } from '#/core/format';
import { AutoAppliesDesc } from './AutoAppliesDesc';
import { ExpiresDesc } from './ExpiresDesc';

interface PeriodLineProps {
  isAutomatic?: boolean;
  /** When it applies itself again. */
  next?: string | null;
  end?: string | null;
}

/** How long a product lasts. */
export function PeriodLine({ isAutomatic, next, end }: PeriodLineProps) {
  if (isAutomatic && next) return <AutoAppliesDesc desc={dateLongFormat(next)} />;
  return end ? <ExpiresDesc desc={dateLongFormat(end)} /> : null;
}
