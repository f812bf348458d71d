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

/** Denies camera and microphone access to all web views inside the same parent view. */
class DeviceGuard(context: Context, appContext: AppContext) : ExpoView(context, appContext) {
  override fun onAttachedToWindow() {
    super.onAttachedToWindow()
    // Wait until the web views next to this view are mounted. No page has loaded by then.
    post { (parent as? ViewGroup)?.let(::guard) }
  }

  private fun guard(views: ViewGroup) {
    for (index in 0 until views.childCount) {
      val view = views.getChildAt(index)
      if (view is RNCWebView) {
        view.webChromeClient = PermissionDenyingClient(view)
        hideKeyboardInsets(views)
      } else if (view is ViewGroup) {
        guard(view)
      }
    }
  }

  // Hides the keyboard's height from web views. The app already makes room for the keyboard.
  private fun hideKeyboardInsets(frame: ViewGroup) =
    ViewCompat.setOnApplyWindowInsetsListener(frame) { _, insets ->
      WindowInsetsCompat.Builder(insets).setInsets(WindowInsetsCompat.Type.ime(), Insets.NONE).build()
    }
}

private class PermissionDenyingClient(view: RNCWebView) : RNCWebChromeClient(view) {
  override fun onPermissionRequest(request: PermissionRequest) = request.deny()

  // Always return a poster image: some phones have no default image, and their web view would crash.
  override fun getDefaultVideoPoster(): Bitmap = Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888)
}
