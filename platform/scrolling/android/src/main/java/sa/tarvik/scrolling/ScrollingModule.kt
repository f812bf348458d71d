package sa.tarvik.scrolling

import android.view.View
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class ScrollingModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TarvikScrolling")

    AsyncFunction("letPageScroll") { input: Int ->
      appContext.findView<View>(input)?.parent?.requestDisallowInterceptTouchEvent(false)
    }.runOnQueue(Queues.MAIN)
  }
}
