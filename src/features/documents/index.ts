export { documentFile } from './documentFile';
export { captureStep, nextCaptureScreen, verifyStep } from './steps';
export { useStartAutoAgentWorkflowMutation } from './useStartAutoAgentWorkflowMutation';
export { useTrackSetupStep } from './useTrackSetupStep';
export { useUploadDocumentMutation } from './useUploadDocumentMutation';
