package app.network;

import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientFactory;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.Buffer;
import okio.BufferedSink;

/**
 * When a connection breaks, Android's requests go out once more by themselves, though the server may have done what they
 * asked for: the second one offers, registers or uses up a code again. Only what merely asks may be repeated.
 */
public final class SendOnce implements Interceptor, OkHttpClientFactory {
  private final Context context;

  public SendOnce(Context context) {
    this.context = context;
  }

  @Override
  public OkHttpClient createNewNetworkModuleClient() {
    return OkHttpClientProvider.createClientBuilder(context).addInterceptor(this).build();
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    if (body == null || isQuestion(request, body)) return chain.proceed(request);
    return chain.proceed(request.newBuilder().method(request.method(), new Once(body)).build());
  }

  /** The API's questions are posted, too. */
  private static boolean isQuestion(Request request, RequestBody body) throws IOException {
    if (!request.url().encodedPath().endsWith("/graphql")) return false;
    Buffer text = new Buffer();
    body.writeTo(text);
    return text.readUtf8().contains("\"query\":\"query ");
  }

  private static final class Once extends RequestBody {
    private final RequestBody body;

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

    /** It may still look for another way as long as nothing has been sent. */
    @Override
    public boolean isOneShot() {
      return true;
    }
  }
}
