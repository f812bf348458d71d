package sa.tarvik.images

import android.graphics.Bitmap
import android.graphics.Canvas
import android.graphics.Color
import android.graphics.PorterDuff
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.sharedobjects.SharedRef

class ImageOnWhite(bitmap: Bitmap) : SharedRef<Bitmap>(bitmap) {
  override val nativeRefType = "image"
}

class ImagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TarvikImages")

    AsyncFunction("putOnWhite") { image: SharedRef<Bitmap> ->
      if (image.ref.hasAlpha()) ImageOnWhite(putOnWhite(image.ref)) else image
    }

    // Gives the returned image its `release()` in JavaScript.
    Class(ImageOnWhite::class)
  }

  // Paints on a copy, because most images are in the graphics memory, where they can't be changed.
  private fun putOnWhite(image: Bitmap): Bitmap {
    val copy = image.copy(Bitmap.Config.ARGB_8888, true)
    Canvas(copy).drawColor(Color.WHITE, PorterDuff.Mode.DST_OVER)
    return copy
  }
}
