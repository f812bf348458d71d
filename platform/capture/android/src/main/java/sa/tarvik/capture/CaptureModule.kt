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

  // A map's texture is drawn into a picture after all else and covers it, unless it is hidden. What it
  // showed stands behind the markers meanwhile: the user sees no difference.
  private fun hold(view: View, isHeld: Boolean) {
    if (view is TextureView) {
      val shown = if (isHeld) view.bitmap else null
      (view.parent as View).background = shown?.let { BitmapDrawable(view.resources, it) }
      view.visibility = if (isHeld) View.INVISIBLE else View.VISIBLE
    } else if (view is ViewGroup) {
      for (index in 0 until view.childCount) hold(view.getChildAt(index), isHeld)
    }
  }
}
