package app.network;

import com.facebook.react.modules.network.OkHttpClientFactory;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okhttp3.internal.http2.ErrorCode;
import okhttp3.internal.http2.StreamResetException;
import okio.Buffer;
import okio.BufferedSink;

/**
 * When a connection breaks, Android's requests go out once more by themselves, though the server may have done what they
 * asked for: the second one offers, registers or uses up a code again. Only what merely asks may be repeated.
 */
public final class SendOnce implements OkHttpClientFactory {
  private static final String QUERY = "\"query\":\"";

  /** For the app's own requests, the kits' and the pictures'. */
  @Override
  public OkHttpClient createNewNetworkModuleClient() {
    return OkHttpClientProvider.createClientBuilder()
        .addInterceptor(SendOnce::wrap)
        .addNetworkInterceptor(SendOnce::watch)
        .build();
  }

  private static Response wrap(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    if (body == null || isQuestion(request, body)) return chain.proceed(request);
    return chain.proceed(request.newBuilder().method(request.method(), new Once(body)).build());
  }

  /** The API's questions are posted, too. Their text comes last, after the variables. */
  private static boolean isQuestion(Request request, RequestBody body) throws IOException {
    if (!request.url().encodedPath().endsWith("/graphql") || body.isOneShot()) return false;
    Buffer buffer = new Buffer();
    body.writeTo(buffer);
    String text = buffer.readUtf8();
    return text.startsWith("query ", text.lastIndexOf(QUERY) + QUERY.length());
  }

  /** What the server itself says it hasn't touched may go out again: it gives up connections that were long unused. */
  private static Response watch(Interceptor.Chain chain) throws IOException {
    RequestBody body = chain.request().body();
    if (!(body instanceof Once)) return chain.proceed(chain.request());
    Once once = (Once) body;
    once.isUntouched = false;
    try {
      Response response = chain.proceed(chain.request());
      int code = response.code();
      once.isUntouched = code == 307 || code == 308 || code == 421;
      return response;
    } catch (StreamResetException reset) {
      once.isUntouched = reset.errorCode == ErrorCode.REFUSED_STREAM;
      throw reset;
    }
  }

  private static final class Once extends RequestBody {
    private final RequestBody body;
    private boolean isUntouched;

    Once(RequestBody body) {
      this.body = body;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }

    /** Asked only after something was sent: another address of the same host is tried all the same. */
    @Override
    public boolean isOneShot() {
      return body.isOneShot() || !isUntouched;
    }
  }
}
