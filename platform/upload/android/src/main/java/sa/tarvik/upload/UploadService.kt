package sa.tarvik.upload

import android.app.Service
import android.content.Intent
import android.content.pm.ServiceInfo
import android.os.IBinder
import android.os.PowerManager
import androidx.core.app.NotificationCompat
import androidx.core.app.ServiceCompat

internal const val EXTRA_TITLE = "title"
private const val NOTIFICATION_ID = 1
private const val MAX_TIME_AWAKE = 3_600_000L

/** Lets uploads continue after the user has left the app. Without a service, Android cuts off the network. */
class UploadService : Service() {
  // Otherwise, the phone could fall asleep during an upload as soon as the screen is off.
  private val wakeLock by lazy {
    (getSystemService(POWER_SERVICE) as PowerManager)
      .newWakeLock(PowerManager.PARTIAL_WAKE_LOCK, "tarvik:upload")
      .apply { setReferenceCounted(false) }
  }

  override fun onBind(intent: Intent?): IBinder? = null

  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    // Fails if the user has already left the app.
    runCatching {
      showInForeground(intent?.getStringExtra(EXTRA_TITLE).orEmpty())
      wakeLock.acquire(MAX_TIME_AWAKE)
    }.onFailure { stopSelf() }
    return START_NOT_STICKY
  }

  override fun onDestroy() = wakeLock.release()

  private fun showInForeground(title: String) {
    createChannel(this, title)
    val notification = NotificationCompat.Builder(this, CHANNEL)
      .setSmallIcon(android.R.drawable.stat_sys_upload)
      .setContentTitle(title)
      .setContentIntent(openApp(this))
      // Android shows the notifications of the uploads instead, if there are any.
      .setGroup(CHANNEL)
      .setGroupSummary(true)
      .build()
    ServiceCompat.startForeground(
      this,
      NOTIFICATION_ID,
      notification,
      ServiceInfo.FOREGROUND_SERVICE_TYPE_DATA_SYNC,
    )
  }

  // Called after six hours a day. Android ends the app if the service continues.
  override fun onTimeout(startId: Int, fgsType: Int) = stopSelf()
}
