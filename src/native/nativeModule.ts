import { requireOptionalNativeModule } from 'expo';

/** One of the app's own native modules (modules/). A build that was made without it says so when it is needed. */
export function nativeModule<Module>(name: 'Braintree' | 'RNESimManager'): Module {
  const module = requireOptionalNativeModule<Module>(name);
  if (!module) throw new Error(`This build lacks the native module "${name}"`);
  return module;
}
