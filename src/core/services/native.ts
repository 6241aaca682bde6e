import { TurboModuleRegistry } from 'react-native';

/**
 * Vendor packages are left out of builds that have no key for them, and most of them throw as soon as they are
 * imported without their native side. Ask here first and `require` them only then: a module that throws while it
 * loads ends a release build, even inside a `try`.
 */
export const hasNativeModule = (name: string) => TurboModuleRegistry.get(name) !== null;
