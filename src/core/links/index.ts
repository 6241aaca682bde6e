export { contactSellvane } from './contactSellvane';
export { openOutside } from './openOutside';
