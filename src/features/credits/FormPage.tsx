import type { ReactNode } from 'react';
import { Heading } from '#/components/kit';
import { Screen } from '#/components/Screen';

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
