import { askSandbox } from './askSandbox';

export const signIn = () => askSandbox('Apple');

export const isAuthorized = async () => true;
