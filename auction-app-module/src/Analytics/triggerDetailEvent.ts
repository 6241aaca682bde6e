import { auctionDetailPageEvents } from './carEventParams';
import { triggerEvent } from './triggerEvent';

/** Sends an event about the car of one auction. */
export const triggerDetailEvent = (...facts: Parameters<typeof auctionDetailPageEvents>) =>
  triggerEvent(facts[2], auctionDetailPageEvents(...facts));
