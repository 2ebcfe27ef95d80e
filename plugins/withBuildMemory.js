const { withGradleProperties } = require('expo/config-plugins');

const key = 'org.gradle.jvmargs';

/** The Android build runs out of memory with the template's allowance. */
module.exports = (config) =>
  withGradleProperties(config, (gradle) => {
    gradle.modResults = gradle.modResults.filter((entry) => entry.key !== key);
    gradle.modResults.push({ type: 'property', key, value: '-Xmx4096m -XX:MaxMetaspaceSize=1024m' });
    return gradle;
  });
