import { isWeb } from '@sellvane/platform/device';
import { Spoken } from '@sellvane/platform/Spoken';
import type { ReactNode } from 'react';
import { Icon } from '#/components/Icon';
import { Center, Heading, HStack, ScrollView, Text, type VStackProps } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { type TextKey, translate } from '#/core/texts';

interface FormPageProps {
  title: string;
  /** The detail modal has no header, so the page draws its title itself. */
  isModalView?: boolean;
  children: ReactNode;
}

/** The page around the calculator's form, and the photographers'. */
export function FormPage({ title, isModalView, children }: FormPageProps) {
  return (
    <Screen px={isModalView ? '$6' : '$4'} pt="$0" pb="$0">
      {isModalView ? (
        <Heading as="h1" variant="title" mb="$2">
          {title}
        </Heading>
      ) : null}
      {children}
    </Screen>
  );
}

/** A form's choices side by side. A finger draws the row along; for a mouse, which cannot, it wraps. */
export function ChoiceRow({ children }: { children: ReactNode }) {
  const row = (
    <HStack flexWrap={isWeb ? 'wrap' : 'nowrap'} gap="$2" py={6} my={isWeb ? -2 : 0}>
      {children}
    </HStack>
  );
  if (isWeb) return row;
  return (
    // What sticks out of it cannot be pressed: the chips have the room of 44.
    <ScrollView horizontal my={-2} showsHorizontalScrollIndicator={false}>
      {row}
    </ScrollView>
  );
}

interface FailurePanelProps extends VStackProps {
  text?: TextKey;
}

/** In a sheet, in place of what a request should have brought. */
export function FailurePanel({ text, ...panel }: FailurePanelProps) {
  const words = text ? translate(text) : `${translate('oops')}!`;
  return (
    <Center minH={125} p="$4" gap="$2" borderRadius="$md" bg="$orange100" {...panel}>
      <Icon name="error" size="lg" color="$orange600" />
      <Spoken text={words}>
        <Text variant="large" color="$grey900" textAlign="center">
          {words}
        </Text>
      </Spoken>
    </Center>
  );
}
