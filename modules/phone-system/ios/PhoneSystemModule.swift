import AVFoundation
import ExpoModulesCore
import UserNotifications
import WebKit

private let headphonesGone = "headphonesGone"

public class PhoneSystemModule: Module {
  private var headphones: NSObjectProtocol?

  public func definition() -> ModuleDefinition {
    Name("PhoneSystem")

    Events(headphonesGone)

    OnStartObserving(headphonesGone) {
      self.headphones = NotificationCenter.default.addObserver(
        forName: AVAudioSession.routeChangeNotification,
        object: nil,
        queue: nil
      ) { [weak self] change in
        let reason = change.userInfo?[AVAudioSessionRouteChangeReasonKey] as? UInt
        if reason == AVAudioSession.RouteChangeReason.oldDeviceUnavailable.rawValue {
          self?.sendEvent(headphonesGone)
        }
      }
    }

    OnStopObserving(headphonesGone) {
      if let headphones = self.headphones {
        NotificationCenter.default.removeObserver(headphones)
      }
      self.headphones = nil
    }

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
