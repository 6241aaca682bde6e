import type { ImageSourcePropType } from 'react-native';
import { IC_NO_RESULT } from '../Assets/Images';
import { NoResults } from './NoResults';

interface RenderNoResultViewProps {
  loading?: boolean;
  icon?: ImageSourcePropType;
  subTitle: string;
}

/** The empty state of a list. */
export function RenderNoResultView({ loading, icon = IC_NO_RESULT, subTitle }: RenderNoResultViewProps) {
  return loading ? null : <NoResults imageResource={icon} subTitle={subTitle} />;
}
