/*
 * Joins listing and photographer purchases under one `buy`, bound to the session's owner and mark.
 */
import { sessionOwner } from '#/core/client';
import { sessionMark } from '#/core/storage';
import { createPurchases } from './createPurchases';
import { listingPurchases } from './listingPurchases';
import { photographers } from './photographers';

export { type AutomaticChoice, listingPurchases } from './listingPurchases';
export { TIME_TO_WORK } from './openPurchases';
export { fetchNewestPayment, VISIT } from './photographers';

/**
 * Each key is the `kind` stored with an open purchase: once renamed, a try kept under the old key
 * is no longer found.
 */
const kinds = { ...listingPurchases, photographers };

/** Buys whatever costs money and could be paid twice. */
export const { buy } = createPurchases(kinds, sessionOwner, sessionMark);
