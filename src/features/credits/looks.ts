import { OpVasHistoryIconMapping, VasActionIconsMapping } from '#/core/vocabulary';

export const bucketLook = (slug: string) => VasActionIconsMapping[slug] ?? VasActionIconsMapping.other;

export const productLook = (slug: string) => OpVasHistoryIconMapping[slug] ?? OpVasHistoryIconMapping.other;
