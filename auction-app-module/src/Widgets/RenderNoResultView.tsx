import type { ImageSourcePropType } from 'react-native';
import { IC_NO_RESULT } from '../Assets/Images';
import { NoResults } from './NoResults';

interface RenderNoResultViewProps {
  loading?: boolean;
  icon?: ImageSourcePropType;
  subTitle: string;
}

/** A line may end before the last sentence, a short one, but not within it. */
const keepLastSentence = (text: string) =>
  text.replace(/[^.]+$/, sentence => ` ${sentence.trim().replaceAll(' ', '\u00a0')}`);

/** The empty state of a list. */
export function RenderNoResultView({ loading, icon = IC_NO_RESULT, subTitle }: RenderNoResultViewProps) {
  return loading ? null : <NoResults imageResource={icon} subTitle={keepLastSentence(subTitle)} />;
}
