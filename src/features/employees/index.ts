export * from './employeesApi';
export * from './queries';
export * from './rules';
export { trackUserEvent } from './trackUserEvent';
