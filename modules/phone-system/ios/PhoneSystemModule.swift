import ExpoModulesCore
import UserNotifications
import WebKit

public class PhoneSystemModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PhoneSystem")

    // Requests and web views each have a store of their own.
    AsyncFunction("clearCookies") { (promise: Promise) in
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      DispatchQueue.main.async {
        WKWebsiteDataStore.default().removeData(ofTypes: [WKWebsiteDataTypeCookies], modifiedSince: .distantPast) {
          promise.resolve()
        }
      }
    }

    AsyncFunction("areNotificationsAllowed") { (promise: Promise) in
      UNUserNotificationCenter.current().getNotificationSettings { settings in
        let status = settings.authorizationStatus
        promise.resolve(status == .authorized || status == .provisional)
      }
    }
  }
}
