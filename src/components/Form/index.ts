export { Form } from './Form';
export { FormField } from './FormField';
export { FormInput } from './FormInput';
export { schemaResolver } from './schemaResolver';
