package sa.tarvik.web

import android.content.Context
import android.graphics.Bitmap
import android.view.ViewGroup
import android.webkit.PermissionRequest
import android.webkit.WebResourceRequest
import android.webkit.WebView
import androidx.core.graphics.Insets
import androidx.core.view.ViewCompat
import androidx.core.view.WindowInsetsCompat
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewClient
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

/**
 * Denies camera and microphone access to all web views inside the same parent view, and keeps their pages
 * when they open another app.
 */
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
        view.setWebViewClient(PageKeepingClient())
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

// URLs that a page can navigate to. All others belong to other apps.
private val PAGE_SCHEMES = setOf("http", "https", "about", "data", "blob")

/**
 * Never loads the URL of another app, such as the bank's. The library does so if JavaScript needs more than
 * 250 ms to open that app, and then an error replaces the page.
 */
private class PageKeepingClient : RNCWebViewClient() {
  override fun shouldOverrideUrlLoading(view: WebView, request: WebResourceRequest) =
    super.shouldOverrideUrlLoading(view, request) || request.url.scheme !in PAGE_SCHEMES
}
