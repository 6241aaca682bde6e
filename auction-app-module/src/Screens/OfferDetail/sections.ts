import { PICTURE_HEIGHT } from '../../Helpers/pictures';

/** The blocks of the report that have a tab, in their order. */
export const SECTIONS = ['carInfo', 'carFeatures', 'exteriorCondition', 'comments'] as const;
export type Section = (typeof SECTIONS)[number];

/** The top of each block that is drawn, counted from the lower edge of the pictures. */
export type SectionPositions = Partial<Record<Section, number>>;

/** The header is in its place once the pictures have left. */
export const HEADER_THRESHOLD_DISTANCE = PICTURE_HEIGHT;

/** The offset that puts a block's heading just under the header. */
export const getOffsetOf = (top = 0) => top + HEADER_THRESHOLD_DISTANCE - 70;

/** The tab to light up at a scroll offset; nothing leaves it as it is. */
export function getActiveSection(offset: number, tops: SectionPositions): Section | undefined {
  'worklet';
  const { carInfo, carFeatures, exteriorCondition, comments } = tops;
  const afterFeatures = exteriorCondition || comments;
  const afterInfo = carFeatures || afterFeatures;
  if (carInfo && afterInfo && offset < afterInfo) return 'carInfo';
  if (carFeatures && offset > carFeatures && offset <= (afterFeatures || Infinity)) return 'carFeatures';
  if (exteriorCondition && offset <= (comments || Infinity)) return 'exteriorCondition';
  return comments && offset >= comments ? 'comments' : undefined;
}
