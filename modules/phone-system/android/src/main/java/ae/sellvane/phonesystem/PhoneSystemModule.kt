package ae.sellvane.phonesystem

import android.app.NotificationManager
import android.os.Build
import android.webkit.CookieManager
import android.webkit.WebView
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class PhoneSystemModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PhoneSystem")

    // Requests and web views share this store. It answers only on a thread with a looper.
    AsyncFunction("clearCookies") { promise: Promise ->
      val cookies = CookieManager.getInstance()
      cookies.removeAllCookies {
        cookies.flush()
        promise.resolve(null)
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction<Boolean>("areNotificationsAllowed") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      context.getSystemService(NotificationManager::class.java).areNotificationsEnabled()
    }

    // Web views keep their fields above the keyboard since version 139, and only from Android 11 on.
    Function<Boolean>("doWebViewsAvoidKeyboard") {
      Build.VERSION.SDK_INT >= Build.VERSION_CODES.R &&
        (WebView.getCurrentWebViewPackage()?.versionName?.substringBefore('.')?.toIntOrNull() ?: 0) >= 139
    }
  }
}
