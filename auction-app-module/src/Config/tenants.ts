/** Ids of the tenants that a build can be made for. */
export const SELLVANE_TENANT = 'sellvane';
export const QUORRA_AUTOS_TENANT = 'quorra';
export const QUORRA_LB_TENANT = 'QUORRA-LB';
