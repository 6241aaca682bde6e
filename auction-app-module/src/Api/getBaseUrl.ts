import { appendParamsInUrl, type Params } from '../Client/performRequest';
import { ConfigManager } from '../Config/ConfigManager';

/** The back office's address, with a "/" at its end. */
export const getBaseUrl = () => ConfigManager.GEARLOFT_API_URL;

export const getBaseUrlWithoutLastSlash = () => getBaseUrl().slice(0, -1);

/** A web page of the back office, such as a receipt. */
export const getUrlForInspectionReport = (path: string) => getBaseUrlWithoutLastSlash() + path;

/** The "/" at the base's end keeps out hosts whose names only begin like the back office's. */
export const isBackOfficeAddress = (address: string) =>
  getBaseUrl() !== '' && address.startsWith(getBaseUrl());

/** @public */
export const getUrlForActionCableHook = (params?: Params) =>
  appendParamsInUrl(`${getBaseUrl()}cable`, params);
