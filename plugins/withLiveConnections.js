const { withMainApplication } = require('expo/config-plugins');

const PLACES = [
  [
    'import com.facebook.react.defaults.DefaultNewArchitectureEntryPoint\n',
    `$&import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
`,
  ],
  [
    '    loadReactNative(this)\n',
    `    OkHttpClientProvider.setOkHttpClientFactory(
      OkHttpClientFactory {
        OkHttpClientProvider.createClientBuilder(this).pingInterval(10, TimeUnit.SECONDS).build()
      }
    )
$&`,
  ],
];

/**
 * Phones lose connections without a word while they sleep or change networks. Android goes on using a lost one, and every
 * request times out for a quarter of an hour: unless it asks now and then whether somebody is still there.
 */
module.exports = (config) =>
  withMainApplication(config, (application) => {
    for (const [place, code] of PLACES) {
      if (!application.modResults.contents.includes(place)) throw new Error(`MainApplication lacks ${place}`);
      application.modResults.contents = application.modResults.contents.replace(place, code);
    }
    return application;
  });
