const { withMainApplication } = require('expo/config-plugins');

const replaceCode = require('./replaceCode');

const PLACES = [
  [
    'import com.facebook.react.defaults.DefaultNewArchitectureEntryPoint\n',
    `$&import com.facebook.react.modules.network.CustomClientBuilder
import com.facebook.react.modules.network.NetworkingModule
import java.util.concurrent.TimeUnit
import okhttp3.Interceptor
import okhttp3.Protocol
import okhttp3.RequestBody
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException
import okio.BufferedSink
`,
  ],
  [
    '    loadReactNative(this)\n',
    `    NetworkingModule.setCustomClientBuilder(
      CustomClientBuilder { client ->
        client
          .pingInterval(15, TimeUnit.SECONDS)
          .addInterceptor(Interceptor { chain ->
            val request = chain.request()
            val body = request.body?.let(::SingleUseBody)
            val once = request.newBuilder().method(request.method, body).build()
            try {
              chain.proceed(once)
            } catch (failure: StreamResetException) {
              if (failure.errorCode != ErrorCode.REFUSED_STREAM) throw failure
              chain.proceed(once)
            }
          })
          .addNetworkInterceptor(Interceptor { chain ->
            val request = chain.request()
            val isShared = chain.connection()?.protocol() == Protocol.HTTP_2
            chain.proceed(if (isShared) request else request.newBuilder().header("Connection", "close").build())
          })
      }
    )
$&`,
  ],
  [
    /$/,
    `
private class SingleUseBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
`,
  ],
];

/**
 * Android's client goes on as if nothing had happened when a connection is lost:
 *
 * - One that went without a word, as while the phone slept, is used again, and every request times out for a quarter of an
 *   hour. So it asks now and then whether somebody is still there. A short silence, as in a tunnel, breaks nothing off.
 * - An order that is on its way when the connection breaks is sent again, and may book a second room. So it leaves once,
 *   and again only if the server says that it hasn't looked at it, as one that is just closing the connection does.
 * - It doesn't ask whether a connection still stands that was quiet for less than ten seconds, and servers without HTTP/2
 *   may have closed theirs by then. An order would be lost there. So no such connection is used twice.
 */
module.exports = (config) => withMainApplication(config, (file) => replaceCode(file, PLACES));
