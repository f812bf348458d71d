package sa.tarvik.network

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.Buffer
import okio.BufferedSink

// A document that only asks. Whatever else is posted changes something.
private val QUESTION = Regex("""^\{"query":"(\\n|\s)*(query\b|\{)""")

// Autolinking finds it by the end of its name.
class NetworkPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(SendOrdersOnce)
}

private object SendOrdersOnce : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    OkHttpClientProvider.setOkHttpClientFactory {
      // Each client has its own: an order closes no connection that pictures come on.
      val kept = ConnectionPool()
      OkHttpClientProvider.createClientBuilder()
        .connectionPool(kept)
        .addInterceptor(OrdersOnce(kept))
        .build()
    }
  }
}

/**
 * When a kept connection breaks, OkHttp sends the request again by itself, though the server may have
 * carried it out: a card would be charged twice.
 */
private class OrdersOnce(private val kept: ConnectionPool) : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body
    if (body == null || body.isOneShot() || !isOrder(body)) return chain.proceed(request)
    // One that the server has closed meanwhile would fail an order that nobody has received.
    kept.evictAll()
    return chain.proceed(request.newBuilder().method(request.method, SentOnce(body)).build())
  }

  private fun isOrder(body: RequestBody) =
    body.contentType()?.subtype == "json" &&
      !QUESTION.containsMatchIn(Buffer().also { body.writeTo(it) }.readUtf8())
}

private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot() = true
}
