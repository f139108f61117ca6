package au.com.zerik.phone

import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit.SECONDS
import okhttp3.ConnectionPool
import okhttp3.Dispatcher
import okhttp3.RequestBody
import okio.BufferedSink

/** OkHttp else retries a POST whose connection broke before the reply: the purchase would be made twice. */
private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}

private val pool = ConnectionPool(5, 30, SECONDS)

/** React Native sets no limits. The clients of `fetch`, pictures and invoices are all made here. */
fun setUpNetwork() = OkHttpClientProvider.setOkHttpClientFactory {
  OkHttpClientProvider.createClientBuilder()
    .connectionPool(pool)
    .pingInterval(15, SECONDS) // finds dead connections; 5 broke uploads over slow lines
    .dispatcher(Dispatcher().apply { maxRequestsPerHost = 16 }) // timeouts count while a request is queued
    .addInterceptor { chain ->
      val request = chain.request()
      if (request.body != null) pool.evictAll() // servers drop idle connections, and a POST has no retry
      val sentOnce = request.newBuilder().method(request.method, request.body?.let(::OneShotBody)).build()
      // After the timeout, the server's next address is tried. The invoices' kit overrides the client's own.
      chain.withConnectTimeout(5, SECONDS).proceed(sentOnce)
    }
    .build()
}
