const { withAndroidManifest } = require('expo/config-plugins');

/** Android 16 turns apps on tablets whatever they ask for, unless they say this too. */
module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    manifest.modResults.manifest.application[0].property = [
      {
        $: { 'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY', 'android:value': 'true' },
      },
    ];
    return manifest;
  });
