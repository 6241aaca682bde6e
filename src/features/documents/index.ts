export { captureStep, nextCaptureScreen, verifyStep, useTrackSetupStep } from './steps';
export {
  applying,
  documentFile,
  uploadingDocument,
  useStartAutoAgentWorkflowMutation,
  useUploadDocumentMutation,
} from './mutations';
