const { withAppDelegate } = require('expo/config-plugins');

const replaceCode = require('./replaceCode');

const PLACE = '  // Linking API\n';

const CODE = `  // Requests that are on their way when the guest leaves the app.
  private var lateAnswers = UIBackgroundTaskIdentifier.invalid

  override func applicationDidEnterBackground(_ application: UIApplication) {
    lateAnswers = application.beginBackgroundTask { [weak self] in self?.endLateAnswers() }
    super.applicationDidEnterBackground(application)
  }

  override func applicationWillEnterForeground(_ application: UIApplication) {
    endLateAnswers()
    super.applicationWillEnterForeground(application)
  }

  private func endLateAnswers() {
    guard lateAnswers != .invalid else { return }
    UIApplication.shared.endBackgroundTask(lateAnswers)
    lateAnswers = .invalid
  }

`;

/**
 * Without it iOS halts the app a few seconds after its guest has left, and drops its connections: who looks into another
 * app after "Book Now" would never learn that the room is booked. So it runs on for the half minute that iOS allows.
 */
module.exports = (config) => withAppDelegate(config, (file) => replaceCode(file, [[PLACE, CODE + PLACE]]));
