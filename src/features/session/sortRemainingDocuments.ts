import { DOCUMENTS } from '#/core/vocabulary';

const order: string[] = [DOCUMENTS.EF, DOCUMENTS.EB, DOCUMENTS.TL];

export const sortRemainingDocuments = (first: string, second: string) =>
  order.indexOf(first) - order.indexOf(second);
