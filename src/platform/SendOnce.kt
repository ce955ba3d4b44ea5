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

private const val CACHE_BYTES = 10L * 1024 * 1024

/**
 * Android's HTTP client repeats a request by itself when a connection that was used before breaks before the answer
 * begins. The server may have acted by then: coins were spent twice, a customer got two messages. Here every write is
 * sent once, and the app hears that there is no answer. Reads are still repeated.
 */
object SendOnce : Interceptor {
  /** Has to come before anything asks for a client. */
  fun install(context: Context) {
    val cache = Cache(File(context.cacheDir, "http-cache"), CACHE_BYTES)
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().cache(cache).addNetworkInterceptor(this).build()
    }
  }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    // A GET that changes something forbids every cache to answer for it.
    val isRead = request.method == "GET" && !request.cacheControl.noStore
    // Nothing is sent over a closed connection, so the client may well take another one.
    if (isRead || chain.connection()!!.isClosedByServer()) return chain.proceed(request)
    try {
      return chain.proceed(request)
    } catch (lost: IOException) {
      // The client takes any other exception for a reason to repeat the request.
      throw ProtocolException("Sent once, without an answer").apply { initCause(lost) }
    }
  }

  /** Servers close idle connections, which nobody notices before reading. Closes the phone's end of it too. */
  private fun Connection.isClosedByServer(): Boolean {
    // Several requests share such a connection; the client reads it all the time.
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
      // Closed as well.
    }
    socket.close()
    return true
  }
}
