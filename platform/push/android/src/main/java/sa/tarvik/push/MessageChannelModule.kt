package sa.tarvik.push

import android.app.NotificationChannel
import android.app.NotificationManager
import android.content.Context
import android.os.Build
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** As firebase.json names it. */
private const val CHANNEL = "messages"

class MessageChannelModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TarvikMessageChannel")

    // Firebase shows messages on a channel that is there, or else on one called "Miscellaneous".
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
