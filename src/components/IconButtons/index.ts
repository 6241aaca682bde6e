export { BackButton } from '#/components/BackButton';
export { CloseButton } from './CloseButton';
export { SocialButton } from './SocialButton';
