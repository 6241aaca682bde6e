export { EVENTS, type EventName } from './events';
