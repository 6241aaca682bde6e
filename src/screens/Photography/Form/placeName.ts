import type { LanguageCode } from '#/core/texts';
import type { Place } from '#/features/photography/photographyApi';

export const placeName = (place: Place, language: LanguageCode) => place[`name_${language}`] || place.name_en;
