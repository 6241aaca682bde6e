export { SpinPhotographyContainer } from './SpinPhotographyContainer';
