export { Form } from './Form';
export { FormField } from './FormField';
export { FormInput } from './FormInput';
export { fits, isFilled, rulesResolver, type Rules } from './rulesResolver';
