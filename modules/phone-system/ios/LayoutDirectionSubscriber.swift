import ExpoModulesCore

/// React Native mirrors an app on an Arabic phone by itself. Until a language is chosen in the app, it must not.
public class LayoutDirectionSubscriber: ExpoAppDelegateSubscriber {
  public func appDelegateWillBeginInitialization() {
    UserDefaults.standard.register(defaults: ["RCTI18nUtil_allowRTL": false])
  }
}
