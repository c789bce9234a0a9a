import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const START = '    loadReactNative(this)\n';

const FACTORY = `    OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory {
      val connections = ConnectionPool()
      // Without a disk cache: the API's answers do not belong there, and no two clients may share a folder.
      OkHttpClientProvider.createClientBuilder()
        .connectionPool(connections)
        // The app gives up after 30 s. Unless OkHttp does so before, it keeps a dead connection.
        .readTimeout(28, TimeUnit.SECONDS)
        .addInterceptor(SentOnce(connections))
        .build()
    })
`;

const SENT_ONCE = `
/** By itself, OkHttp sends a payment again when the line breaks before the answer. */
private class SentOnce(private val connections: ConnectionPool) : Interceptor {
  @Volatile private var isHttp1 = false

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body?.let(::OneShot)
    // Over HTTP/1.1, the server may have closed an idle connection: what is sent there is lost.
    if (body != null && isHttp1) connections.evictAll()
    val once = request.newBuilder().method(request.method, body).build()
    val response =
      try {
        chain.proceed(once)
      } catch (failure: StreamResetException) {
        // A server that ends a connection of HTTP/2 tells what it has not read.
        if (failure.errorCode != ErrorCode.REFUSED_STREAM) throw failure
        chain.proceed(once)
      }
    isHttp1 = response.protocol == Protocol.HTTP_1_1
    return response
  }
}

private class OneShot(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
`;

const IMPORTS = `import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.Protocol
import okhttp3.RequestBody
import okhttp3.Response
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException
import okio.BufferedSink
`;

/** Keeps Android from sending a change twice: the app itself checks whether it has arrived. */
export const withAndroidRequests: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(START))
      throw new Error('The main application has no place for requests');
    mod.modResults.contents =
      contents.replace(START, FACTORY + START).replace('import ', `${IMPORTS}import `) + SENT_ONCE;
    return mod;
  });
