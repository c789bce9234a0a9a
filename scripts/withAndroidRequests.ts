import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const START = '    loadReactNative(this)\n';

const FACTORY = `    OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder(this).addInterceptor(SentOnce).build()
    })
`;

const SENT_ONCE = `
/** By itself, OkHttp sends a payment again when the line breaks before the answer. */
private object SentOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    val once = object : RequestBody() {
      override fun contentType() = body.contentType()
      override fun contentLength() = body.contentLength()
      override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
      override fun isOneShot() = true
    }
    return chain.proceed(request.newBuilder().method(request.method, once).build())
  }
}
`;

const IMPORTS = `import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink
`;

/** Has Android send each change once, as iPhones do: the app itself finds out whether it arrived. */
export const withAndroidRequests: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(START))
      throw new Error('The main application has no place for requests');
    mod.modResults.contents =
      contents.replace(START, FACTORY + START).replace('import ', `${IMPORTS}import `) + SENT_ONCE;
    return mod;
  });
