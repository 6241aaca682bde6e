export { CreditsInfo } from './account/CreditsInfo';
export { OnePackageHelpCenter } from './account/OnePackageHelpCenter';
export { Stats } from './Stats';
