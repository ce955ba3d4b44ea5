package com.kirovo.partner

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.File
import java.io.IOException
import java.net.ProtocolException
import java.net.SocketTimeoutException
import okhttp3.Cache
import okhttp3.Connection
import okhttp3.Interceptor
import okhttp3.Protocol
import okhttp3.Response
import okhttp3.internal.http2.ConnectionShutdownException
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException

private const val CACHE_BYTES = 10L * 1024 * 1024
/** After these the client sends the request again, unless the server wants it to wait. */
private val REPEATED_STATUSES = listOf(408, 503)

/**
 * Sends every write only once. Android's HTTP client repeats a request by itself if a reused connection breaks before
 * the response, but the server may have processed the first request: coins were spent twice, and customers got two
 * messages. With this interceptor the request fails instead. Reads are still repeated.
 */
object SendOnce : Interceptor {
  /** Has to be called before the first HTTP client is created. */
  fun install(context: Context) {
    val cache = Cache(File(context.cacheDir, "http-cache"), CACHE_BYTES)
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().cache(cache).addNetworkInterceptor(this).build()
    }
  }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    // The app marks a GET that changes data with `no-store`.
    val isRead = request.method == "GET" && !request.cacheControl.noStore
    // A request on a closed connection was never sent, so it may be repeated on another one.
    if (isRead || chain.connection()!!.isClosedByServer()) return chain.proceed(request)
    try {
      val response = chain.proceed(request)
      if (response.code !in REPEATED_STATUSES) return response
      return response.newBuilder().header("Retry-After", "1").build()
    } catch (lost: IOException) {
      if (lost.isUntouched()) throw lost
      // The client repeats the request after any other `IOException`.
      throw ProtocolException("Sent once, without an answer").apply { initCause(lost) }
    }
  }

  /** Whether an HTTP/2 server has refused the request before processing any of it. */
  private fun IOException.isUntouched() =
    this is ConnectionShutdownException || (this is StreamResetException && errorCode == ErrorCode.REFUSED_STREAM)

  /** Servers close idle connections, which shows only when reading from them. Also closes the phone's end. */
  private fun Connection.isClosedByServer(): Boolean {
    // An HTTP/2 connection is shared by several requests, and the client reads from it all the time.
    if (protocol() == Protocol.HTTP_2) return false
    val socket = socket()
    val timeout = socket.soTimeout
    try {
      socket.soTimeout = 1
      socket.getInputStream().read()
    } catch (_: SocketTimeoutException) {
      socket.soTimeout = timeout
      return false
    } catch (_: IOException) {
      // The connection is closed too.
    }
    socket.close()
    return true
  }
}
