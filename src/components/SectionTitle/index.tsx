import { Heading } from '#/components/kit';
import { type TextKey, translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';

export function SectionTitle({ text }: { text: TextKey }) {
  const isLarge = useIsLargeLayout();
  return (
    <Heading as="h2" fontSize={isLarge ? 20 : 18} textAlign="left">
      {translate(text)}
    </Heading>
  );
}
