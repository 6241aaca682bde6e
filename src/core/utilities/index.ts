export * from '#/core/format';
export * from '#/core/storage';
export { changeQueryParam, generateUrlWithParams } from './queries';
export {
  checkLeadsModalAlreadyDisplayedInMonth,
  getISOWeekInMonth,
} from './checkLeadsModalAlreadyDisplayedInMonth';
export { checkPermission } from './checkPermission';
export { deepEqual } from './deepEqual';
export { getChartDomain } from './getChartDomain';
export {
  getSpinPhotographyPayload,
  type PhotographyBookingDetails,
  type PhotographyBookingRequest,
} from './getSpinPhotographyPayload';
export { hidePhoneNumber, isValidEmail } from './contacts';
/** @public */
export { setCookie } from './setCookie';
