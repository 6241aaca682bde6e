export { Form } from './Form';
export { FormField } from './FormField';
export { schemaResolver } from './schemaResolver';
