/** Lies above everything while a finger rests on what the hint explains. */
export { Window as HintLayer } from './Window';
