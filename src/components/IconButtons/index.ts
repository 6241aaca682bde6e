export { BackButton } from './BackButton';
export { CloseButton } from './CloseButton';
export { SocialButton } from './SocialButton';
