package ae.sellvane.phonesystem

import android.app.NotificationManager
import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.media.AudioManager
import android.os.Build
import android.webkit.CookieManager
import android.webkit.WebView
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val HEADPHONES_GONE = "headphonesGone"

class PhoneSystemModule : Module() {
  private val headphones = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      sendEvent(HEADPHONES_GONE)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("PhoneSystem")

    Events(HEADPHONES_GONE)

    OnStartObserving(HEADPHONES_GONE) {
      val gone = IntentFilter(AudioManager.ACTION_AUDIO_BECOMING_NOISY)
      appContext.reactContext?.registerReceiver(headphones, gone)
    }

    OnStopObserving(HEADPHONES_GONE) {
      appContext.reactContext?.unregisterReceiver(headphones)
    }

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
