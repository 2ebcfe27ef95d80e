const { withMainActivity } = require('expo/config-plugins');

const replaceCode = require('./replaceCode');

const PLACES = [
  ['import android.os.Build\n', 'import android.content.Intent\nimport android.os.Build\n'],
  [
    /( {2}override fun onCreate\(savedInstanceState: Bundle\?\) \{\n)/,
    `  // Whoever asks later what opened the app learns the newest, not the first.
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

$1    // Android starts an ended app again with the link or message that once opened it. The guest has followed it already.
    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = Intent(intent).setData(null).replaceExtras(null as Bundle?)
    }
`,
  ],
  [
    / {2}override fun invokeDefaultOnBackPressed\(\) \{\n.*?\n {2}\}\n/s,
    `  // The system would end this activity, as another one stands behind the app's icon.
  override fun invokeDefaultOnBackPressed() {
    if (!moveTaskToBack(false)) super.invokeDefaultOnBackPressed()
  }
`,
  ],
];

/** A link or a pressed notification opens its screen once, also after the guest has left with the Back button. */
module.exports = (config) => withMainActivity(config, (file) => replaceCode(file, PLACES));
