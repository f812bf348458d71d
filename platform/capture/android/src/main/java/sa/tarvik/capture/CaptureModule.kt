package sa.tarvik.capture

import android.graphics.drawable.BitmapDrawable
import android.view.TextureView
import android.view.View
import android.view.ViewGroup
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class CaptureModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TarvikCapture")

    AsyncFunction("holdMaps") { area: Int, areHeld: Boolean ->
      val view = appContext.findView<View>(area)
      if (view != null) hold(view, areHeld)
    }.runOnQueue(Queues.MAIN)
  }

  // Hides each map and shows a still image of it behind its markers. A visible map would be drawn last into
  // the captured image, and cover everything else. The user sees no difference.
  private fun hold(view: View, isHeld: Boolean) {
    if (view is TextureView) {
      val stillImage = if (isHeld) view.bitmap else null
      (view.parent as View).background = stillImage?.let { BitmapDrawable(view.resources, it) }
      view.visibility = if (isHeld) View.INVISIBLE else View.VISIBLE
    } else if (view is ViewGroup) {
      for (index in 0 until view.childCount) hold(view.getChildAt(index), isHeld)
    }
  }
}
