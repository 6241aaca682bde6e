export { SpinPhotographyBookModalContent } from './Confirmation/SpinPhotographyBookModalContent';
export { SpinPhotography } from './Form/SpinPhotography';
