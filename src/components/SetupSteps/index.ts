export { DocumentType } from './DocumentType';
export { SetupSteps } from './SetupSteps';
