import { NativeModule, requireOptionalNativeModule } from 'expo';

declare class MemoryWarning extends NativeModule<{ memoryWarning: () => void }> {}

/** This system's warnings come through the app's own native module, in the folder `modules`. */
const native = requireOptionalNativeModule<MemoryWarning>('MemoryWarning');

export function subscribeToMemoryWarning(onWarning: () => void): () => void {
  const listener = native?.addListener('memoryWarning', onWarning);
  return () => listener?.remove();
}
