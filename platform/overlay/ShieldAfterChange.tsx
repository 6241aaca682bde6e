import { useHasJustChanged } from './aimedAt';
import { TapShield } from './TapShield';

/** The last child of what changes by itself: `of` says what it shows, such as the ids of its rows. */
export const ShieldAfterChange = ({ of }: { of: string | number | undefined }) =>
  useHasJustChanged(of) ? <TapShield /> : null;
