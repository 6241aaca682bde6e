export * from './accounts';
export * from './credits';
export * from './documents';
export * from './productIcons';
export * from './products';
export * from './ratings';
export * from './screenParams';
export * from './statistics';
