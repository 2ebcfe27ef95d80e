const asyncRequire = require('expo/internal/async-require-module');

let common;

/** The code that lazy screens share, loaded before the first of them. */
function loadCommonCode() {
  const path = globalThis.commonCodePath;
  if (!path) return undefined;
  common ??= globalThis[`${__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`](path).catch((error) => {
    common = undefined; // the next screen tries again
    throw error;
  });
  return common;
}

/** What `import()` becomes. */
module.exports = Object.assign(
  (...target) => loadCommonCode()?.then(() => asyncRequire(...target)) ?? asyncRequire(...target),
  asyncRequire,
);
