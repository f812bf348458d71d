package sa.tarvik.push

import android.app.NotificationChannel
import android.app.NotificationManager
import android.content.Context
import android.os.Build
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Must match the notification channel in `firebase.json`. */
private const val CHANNEL = "messages"

class MessageChannelModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TarvikMessageChannel")

    // Create the notification channel at start. Without it, Firebase uses a channel named "Miscellaneous".
    OnCreate { createChannel() }
  }

  private fun createChannel() {
    val context = appContext.reactContext ?: return
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.O) return
    val manager = context.getSystemService(Context.NOTIFICATION_SERVICE) as? NotificationManager
    manager?.createNotificationChannel(
      NotificationChannel(
        CHANNEL,
        context.getString(R.string.message_channel),
        NotificationManager.IMPORTANCE_DEFAULT
      )
    )
  }
}
