export { documentFile } from './documentFile';
export { captureStep, nextDocument, verifyStep } from './steps';
export { useStartAutoAgentWorkflowMutation } from './useStartAutoAgentWorkflowMutation';
export { useUploadDocumentMutation } from './useUploadDocumentMutation';
