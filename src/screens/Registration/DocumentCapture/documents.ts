/** The part of the catalogue that speaks of a document. */
export type DocumentSegment = 'emirates_id_front' | 'emirates_id_back' | 'trade_license';
