import { HStack, Text, type TextProps } from '#/components/kit';
import { TextLink } from '#/components/TextLink';

interface QuestionLineProps extends Pick<TextProps, 'variant'> {
  question: string;
  answer: string;
  /** Where more than the colour tells the link from the question. */
  answerStyle?: Pick<TextProps, 'fontFamily' | 'variant' | 'color'>;
  testID?: string;
  onPress: () => void;
}

/** A question at the foot of a page, and the link that answers it. */
export function QuestionLine({ question, answer, answerStyle, testID, onPress, variant }: QuestionLineProps) {
  return (
    <HStack flexWrap="wrap" alignItems="center" justifyContent="center">
      <Text variant={variant} color="$grey600">
        {question}{' '}
      </Text>
      <TextLink testID={testID} variant={variant} underline={!answerStyle} {...answerStyle} onPress={onPress}>
        {answer}
      </TextLink>
    </HStack>
  );
}
