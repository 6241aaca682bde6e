import { FlashList as PlainFlashList } from '@shopify/flash-list';
import { withFirstTap } from './withFirstTap';

export const FlashList = withFirstTap(PlainFlashList);
