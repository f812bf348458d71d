package sa.tarvik.upload

import android.app.NotificationChannel
import android.app.NotificationManager
import android.app.PendingIntent
import android.content.Context
import android.content.Intent
import android.os.Build
import androidx.core.app.NotificationCompat
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

internal const val CHANNEL = "uploads"
private const val ABANDONED_AFTER = 60_000L

internal fun createChannel(context: Context, title: String) {
  if (Build.VERSION.SDK_INT < Build.VERSION_CODES.O) return
  val manager = context.getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager
  if (manager.getNotificationChannel(CHANNEL) != null) return
  manager.createNotificationChannel(
    NotificationChannel(CHANNEL, title, NotificationManager.IMPORTANCE_LOW)
  )
}

// Opens the app like its icon does. Without this, nothing happens when the user presses a notification.
internal fun openApp(context: Context): PendingIntent? =
  context.packageManager.getLaunchIntentForPackage(context.packageName)?.let {
    PendingIntent.getActivity(context, 0, it, PendingIntent.FLAG_IMMUTABLE)
  }

// Shows upload notifications. If they aren't permitted, Android drops them by itself.
class UploadNotificationModule : Module() {
  private val context: Context?
    get() = appContext.reactContext

  private val manager: NotificationManager?
    get() = context?.getSystemService(Context.NOTIFICATION_SERVICE) as? NotificationManager

  override fun definition() = ModuleDefinition {
    Name("TarvikUploadNotification")

    // Shows a notification. A negative `percent` means that the upload has ended.
    Function("show") { id: String, title: String, message: String, percent: Int ->
      show(id, title, message, percent)
    }

    // Users can turn off all notifications of the app, or only those about uploads.
    Function("isAllowed") {
      manager?.areNotificationsEnabled() == true && !isChannelOff()
    }

    Function("clear") { id: String ->
      manager?.cancel(id, 0)
    }

    // Lets uploads continue in the background until `stopService` is called.
    Function("startService") { title: String ->
      context?.let {
        // Fails if the user has already left the app.
        runCatching { it.startService(Intent(it, UploadService::class.java).putExtra(EXTRA_TITLE, title)) }
      }
      Unit
    }

    Function("stopService") { stopService() }

    // Uploads end when the app restarts, for example in another language.
    OnDestroy { stopService() }
  }

  private fun stopService() {
    context?.let { it.stopService(Intent(it, UploadService::class.java)) }
  }

  private fun isChannelOff() =
    Build.VERSION.SDK_INT >= Build.VERSION_CODES.O &&
      manager?.getNotificationChannel(CHANNEL)?.importance == NotificationManager.IMPORTANCE_NONE

  private fun show(id: String, title: String, message: String, percent: Int) {
    val context = context ?: return
    createChannel(context, title)
    val notification = NotificationCompat.Builder(context, CHANNEL)
      // Don't use the app's icon here: it would show as a white square, and it crashes Android 8.0.
      .setSmallIcon(
        if (percent >= 0) android.R.drawable.stat_sys_upload else android.R.drawable.stat_sys_upload_done
      )
      .setContentTitle(title)
      .setContentText(message)
      .setContentIntent(openApp(context))
      .setAutoCancel(percent < 0)
      .setOnlyAlertOnce(true)
    if (percent >= 0) {
      // Remove the notification after a timeout, because nothing updates it if the app's process ends.
      notification.setOngoing(true).setProgress(100, percent, false).setTimeoutAfter(ABANDONED_AFTER)
        // Android removes the group together with the service, so the result of an upload mustn't be in it.
        .setGroup(CHANNEL)
    }
    manager?.notify(id, 0, notification.build())
  }
}
