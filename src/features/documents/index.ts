export { captureStep, nextCaptureScreen, verifyStep, useTrackSetupStep } from './steps';
export { useStartAutoAgentWorkflowMutation, documentFile, useUploadDocumentMutation } from './mutations';
