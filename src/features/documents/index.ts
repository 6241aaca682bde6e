export { captureStep, nextCaptureScreen, verifyStep } from './steps';
export { useStartAutoAgentWorkflowMutation } from './useStartAutoAgentWorkflowMutation';
export { documentFile } from './documentFile';
export { useTrackSetupStep } from './useTrackSetupStep';
export { useUploadDocumentMutation } from './useUploadDocumentMutation';
