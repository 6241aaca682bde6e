export function initAppsFlyer() {}
