/** A promise that is fulfilled when the test says so. */
export function defer<Value = void>() {
  const deferred = {} as { promise: Promise<Value>; resolve: (value: Value) => void };
  deferred.promise = new Promise<Value>((resolve) => {
    deferred.resolve = resolve;
  });
  return deferred;
}
