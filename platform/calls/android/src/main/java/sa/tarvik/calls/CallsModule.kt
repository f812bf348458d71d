package sa.tarvik.calls

import android.content.Context
import android.os.Build
import android.os.Handler
import android.os.Looper
import android.telephony.PhoneStateListener
import android.telephony.TelephonyCallback
import android.telephony.TelephonyManager
import androidx.annotation.RequiresApi
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val EVENT = "onCallState"

class CallsModule : Module() {
  private var isOffHook = false
  private var stopListening: (() -> Unit)? = null

  override fun definition() = ModuleDefinition {
    Name("TarvikCalls")

    Events(EVENT)

    OnStartObserving { onMainThread { start() } }
    OnStopObserving { onMainThread { stop() } }
    OnDestroy { onMainThread { stop() } }
  }

  // Before Android 12, the thread that registers a call listener needs a looper. The main thread has one.
  private fun onMainThread(action: () -> Unit) {
    Handler(Looper.getMainLooper()).post(action)
  }

  private fun start() {
    val context = appContext.reactContext ?: return
    val telephony = context.getSystemService(Context.TELEPHONY_SERVICE) as? TelephonyManager ?: return
    if (stopListening != null) return
    try {
      stopListening = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) {
        listen(context, telephony)
      } else {
        listenBeforeAndroid12(telephony)
      }
    } catch (_: SecurityException) {
      // Without the permission READ_PHONE_STATE, no call is reported.
    }
  }

  private fun stop() {
    stopListening?.invoke()
    stopListening = null
    isOffHook = false
  }

  @RequiresApi(Build.VERSION_CODES.S)
  private fun listen(context: Context, telephony: TelephonyManager): () -> Unit {
    val callback = object : TelephonyCallback(), TelephonyCallback.CallStateListener {
      override fun onCallStateChanged(state: Int) = report(state)
    }
    telephony.registerTelephonyCallback(context.mainExecutor, callback)
    return { telephony.unregisterTelephonyCallback(callback) }
  }

  @Suppress("DEPRECATION")
  private fun listenBeforeAndroid12(telephony: TelephonyManager): () -> Unit {
    val listener = object : PhoneStateListener() {
      @Deprecated("Replaced in Android 12")
      override fun onCallStateChanged(state: Int, phoneNumber: String?) = report(state)
    }
    telephony.listen(listener, PhoneStateListener.LISTEN_CALL_STATE)
    return { telephony.listen(listener, PhoneStateListener.LISTEN_NONE) }
  }

  // Reports "disconnected" only after "offhook": a call that nobody answered isn't reported.
  private fun report(state: Int) {
    if (state == TelephonyManager.CALL_STATE_OFFHOOK) {
      isOffHook = true
      sendEvent(EVENT, mapOf("state" to "offhook"))
    } else if (state == TelephonyManager.CALL_STATE_IDLE && isOffHook) {
      isOffHook = false
      sendEvent(EVENT, mapOf("state" to "disconnected"))
    }
  }
}
