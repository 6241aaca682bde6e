export { contactSellvane, openOutside } from './openOutside';
