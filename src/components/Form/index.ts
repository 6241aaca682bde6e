// Every start loads this, for the login. What it has no use for is imported from its own file.
export { Form } from './Form';
export { FormField } from './FormField';
export { PasswordField } from './PasswordField';
export { fits, isFilled, rulesResolver, type Rules } from './rulesResolver';
export { TextField } from './TextField';
