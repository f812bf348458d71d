package sa.tarvik.upload

import android.app.NotificationChannel
import android.app.NotificationManager
import android.content.Context
import android.os.Build
import androidx.core.app.NotificationCompat
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val CHANNEL = "uploads"
private const val ABANDONED_AFTER = 60_000L

// Android itself drops what is shown without the permission for notifications.
class UploadNotificationModule : Module() {
  private val context: Context?
    get() = appContext.reactContext

  private val manager: NotificationManager?
    get() = context?.getSystemService(Context.NOTIFICATION_SERVICE) as? NotificationManager

  override fun definition() = ModuleDefinition {
    Name("TarvikUploadNotification")

    // `percent` below 0: the upload has ended.
    Function("show") { id: String, title: String, message: String, percent: Int ->
      show(id, title, message, percent)
    }

    // The user may have switched off all that the app shows, or this kind alone.
    Function("isAllowed") {
      manager?.areNotificationsEnabled() == true && !isKindOff()
    }

    Function("clear") { id: String ->
      manager?.cancel(id, 0)
    }
  }

  private fun isKindOff() =
    Build.VERSION.SDK_INT >= Build.VERSION_CODES.O &&
      manager?.getNotificationChannel(CHANNEL)?.importance == NotificationManager.IMPORTANCE_NONE

  private fun show(id: String, title: String, message: String, percent: Int) {
    val context = context ?: return
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O && manager?.getNotificationChannel(CHANNEL) == null) {
      manager?.createNotificationChannel(
        NotificationChannel(CHANNEL, title, NotificationManager.IMPORTANCE_LOW)
      )
    }
    val notification = NotificationCompat.Builder(context, CHANNEL)
      // The app's own icon would be a white square here, and crashes Android 8.0.
      .setSmallIcon(
        if (percent >= 0) android.R.drawable.stat_sys_upload else android.R.drawable.stat_sys_upload_done
      )
      .setContentTitle(title)
      .setContentText(message)
      .setOnlyAlertOnce(true)
    if (percent >= 0) {
      // An upload that ended with the app's process says nothing more.
      notification.setOngoing(true).setProgress(100, percent, false).setTimeoutAfter(ABANDONED_AFTER)
    }
    manager?.notify(id, 0, notification.build())
  }
}
