package sa.tarvik.network

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.net.Inet6Address
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Dns
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.Buffer
import okio.BufferedSink

// Matches GraphQL queries. All other JSON requests count as mutations.
private val GRAPHQL_QUERY = Regex("""^\{"query":"(\\n|\s)*(query\b|\{)""")

// Autolinking finds this class only because its name ends with "Package".
class NetworkPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(HttpClientSetup)
}

private object HttpClientSetup : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    OkHttpClientProvider.setOkHttpClientFactory {
      // Each HTTP client has its own connections, so that a mutation doesn't close those that load images.
      val connectionPool = ConnectionPool()
      OkHttpClientProvider.createClientBuilder()
        .connectionPool(connectionPool)
        .dns(Ipv4First)
        .connectTimeout(20, TimeUnit.SECONDS)
        .addInterceptor(SingleMutationInterceptor(connectionPool))
        .build()
    }
  }
}

/**
 * Returns IPv4 addresses first, because IPv6 is broken in some networks. OkHttp tries one address after
 * another. Without a timeout, it waits two minutes for each, and the app aborts the request before that.
 */
private object Ipv4First : Dns {
  override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
}

/**
 * Keeps OkHttp from sending a mutation twice. When a reused connection breaks, OkHttp repeats the request by
 * itself, even if the server has already handled it. A card could be charged twice.
 */
private class SingleMutationInterceptor(private val connectionPool: ConnectionPool) : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body
    if (body == null || body.isOneShot() || !isMutation(body)) return chain.proceed(request)
    // Close idle connections: if the server has already closed one, the mutation would fail without arriving.
    connectionPool.evictAll()
    return chain.proceed(request.newBuilder().method(request.method, OneShotBody(body)).build())
  }

  private fun isMutation(body: RequestBody) =
    body.contentType()?.subtype == "json" &&
      !GRAPHQL_QUERY.containsMatchIn(Buffer().also { body.writeTo(it) }.readUtf8())
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot() = true
}
