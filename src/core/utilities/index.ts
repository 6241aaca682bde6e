export * from '#/core/format';
export * from '#/core/storage';
export { changeQueryParam } from './changeQueryParam';
export { checkLeadsModalAlreadyDisplayedInMonth } from './checkLeadsModalAlreadyDisplayedInMonth';
export { checkPermission } from './checkPermission';
export { deepEqual } from './deepEqual';
export { generateUrlWithParams } from './generateUrlWithParams';
export { getChartDomain } from './getChartDomain';
export { getISOWeekInMonth } from './getISOWeekInMonth';
export {
  getSpinPhotographyPayload,
  type PhotographyBookingDetails,
  type PhotographyBookingRequest,
} from './getSpinPhotographyPayload';
export { hidePhoneNumber } from './hidePhoneNumber';
export { isValidEmail } from './isValidEmail';
/** @public */
export { setCookie } from './setCookie';
