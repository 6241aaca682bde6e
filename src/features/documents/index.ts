export { captureStep, nextCaptureScreen, verifyStep, useTrackSetupStep } from './steps';
export { documentFile, useStartAutoAgentWorkflowMutation, useUploadDocumentMutation } from './mutations';
