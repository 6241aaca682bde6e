import { Heading, type HeadingProps } from '#/components/kit';

/** What a page is about, at its top. */
export const PageTitle = (props: Pick<HeadingProps, 'children'>) => (
  <Heading as="h1" fontSize={24} color="$grey1000" textAlign="left" {...props} />
);
