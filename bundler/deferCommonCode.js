/**
 * Code that several lazy screens share lands in a file of its own, which the page would load at its start although the
 * first screen needs none of it. This leaves it out of the page; `asyncRequire.js` loads it before the first lazy screen.
 */
module.exports = function deferCommonCode(bundle) {
  const scripts = (bundle.artifacts ?? []).filter(({ type }) => type === 'js');
  const common = scripts.find(({ filename }) => filename.includes('/__common-'));
  const entry = scripts.find(({ filename }) => filename.includes('/index-'));
  if (!common || !entry) return bundle;

  common.metadata.isAsync = true;
  entry.source = `globalThis.commonCodePath=${JSON.stringify(`/${common.filename}`)};${entry.source}`;
  // Browsers keep a file for ever under its name, so the name must change with what was written into it.
  const hash = /__common-(\w{8})/.exec(common.filename)[1];
  entry.filename = entry.filename.replace(/\.js$/, `-${hash}.js`);
  return bundle;
};
