import type { Route } from '../http/route';
import { controlCalls } from './controls';
import { dealerCalls } from './dealer';
import { listingCalls } from './listings';
import { sessionCalls } from './session';

/** Every call of the sandbox. The first route that fits answers. */
export const routes: Route[] = [...controlCalls, ...sessionCalls, ...dealerCalls, ...listingCalls];
