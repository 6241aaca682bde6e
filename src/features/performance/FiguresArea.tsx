import type { ReactNode } from 'react';
import { Center } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import type { FiguresQuery } from './useFiguresQuery';

interface FiguresAreaProps<Figures> {
  query: FiguresQuery<Figures>;
  children: (figures: Figures) => ReactNode;
}

/** The figures of the chosen period. Those that could not be loaded are never shown as zeros. */
export function FiguresArea<Figures>({ query, children }: FiguresAreaProps<Figures>) {
  if (query.data) return children(query.data);
  return <Center h={300}>{query.isLoading ? <Loader /> : <LoadFailure />}</Center>;
}
