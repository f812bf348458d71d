package sa.tarvik.web

import android.content.Context
import android.graphics.Bitmap
import android.view.ViewGroup
import android.webkit.PermissionRequest
import androidx.core.graphics.Insets
import androidx.core.view.ViewCompat
import androidx.core.view.WindowInsetsCompat
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import expo.modules.kotlin.AppContext
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.views.ExpoView

class DeviceGuardModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TarvikDeviceGuard")

    View(DeviceGuard::class) {}
  }
}

/** Keeps the camera and the microphone from the pages that are shown beside it. */
class DeviceGuard(context: Context, appContext: AppContext) : ExpoView(context, appContext) {
  override fun onAttachedToWindow() {
    super.onAttachedToWindow()
    // What is mounted together with this view is in its place by then, and no page has come yet.
    post { (parent as? ViewGroup)?.let(::guard) }
  }

  private fun guard(views: ViewGroup) {
    for (index in 0 until views.childCount) {
      val view = views.getChildAt(index)
      if (view is RNCWebView) {
        view.webChromeClient = RefusingClient(view)
        keepKeyboardFrom(views)
      } else if (view is ViewGroup) {
        guard(view)
      }
    }
  }

  // Newer web views make room for the keyboard themselves. The app has done that for all of them.
  private fun keepKeyboardFrom(frame: ViewGroup) =
    ViewCompat.setOnApplyWindowInsetsListener(frame) { _, insets ->
      WindowInsetsCompat.Builder(insets).setInsets(WindowInsetsCompat.Type.ime(), Insets.NONE).build()
    }
}

private class RefusingClient(view: RNCWebView) : RNCWebChromeClient(view) {
  override fun onPermissionRequest(request: PermissionRequest) = request.deny()

  // The system's own is missing on some phones, and their web view crashes without one.
  override fun getDefaultVideoPoster(): Bitmap = Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888)
}
