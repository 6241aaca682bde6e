import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { IC_NO_RESULT } from '../Assets/Images';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { CustomFontTextView } from './CustomFontTextView';
import { Icon } from './Icon';

interface NoResultsProps {
  imageResource: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  title?: string;
  subTitle?: string;
  /** The background colour. */
  color?: string;
  /** What the user can do about it. */
  children?: ReactNode;
}

/** A line may end before a short last sentence ("Check back later"), but not within it. */
const keepLastSentence = (text: string) =>
  text.replace(/\. [^.]{1,20}$/, ending => `. ${ending.slice(2).replaceAll(' ', '\u00a0')}`);

export function NoResults({ imageResource, imageStyle, title, subTitle, color, children }: NoResultsProps) {
  const { height } = useWindowDimensions();
  return (
    <View
      testID="auction-no-results"
      style={[styles.block, { minHeight: height / 1.7, backgroundColor: color ?? Colors.calenderEmptyColor }]}
    >
      <Icon img={imageResource} size={200} style={imageStyle} />
      {title ? <CustomFontTextView style={styles.title}>{title}</CustomFontTextView> : null}
      {subTitle ? (
        <CustomFontTextView style={styles.subTitle}>{keepLastSentence(subTitle)}</CustomFontTextView>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  title: {
    marginTop: -20,
    marginBottom: MetricsSizes.small,
    fontSize: FontSize.large,
    fontFamily: FontFamily.semiBold,
    textAlign: 'center',
  },
  subTitle: { maxWidth: '85%', color: '#9F9F9F', textAlign: 'center' },
});

interface RenderNoResultViewProps {
  loading?: boolean;
  icon?: ImageSourcePropType;
  subTitle: string;
}

/** The empty state of a list. */
export function RenderNoResultView({ loading, icon = IC_NO_RESULT, subTitle }: RenderNoResultViewProps) {
  return loading ? null : <NoResults imageResource={icon} subTitle={subTitle} />;
}
