export { DevModeOverlay } from './DevModeOverlay';
