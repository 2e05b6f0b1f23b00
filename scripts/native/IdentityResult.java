package app.identity;

import android.app.Activity;
import android.content.Context;
import android.content.Intent;
import com.facebook.react.ReactApplication;
import com.facebook.react.ReactHost;
import com.facebook.react.common.LifecycleState;
import java.io.File;
import java.lang.reflect.InvocationHandler;
import java.lang.reflect.Proxy;

/**
 * The identity check has a process of its own and goes on when Android ends the app's. Its result then comes before React
 * Native is ready, which drops it. A file tells the app's code that the photos were handed in.
 */
public final class IdentityResult {
  /** By which the kit knows its own results. */
  private static final int CHECK = 102040;

  private static final String LIBRARY = "com.onfido.android.sdk.capture.Onfido";

  private IdentityResult() {}

  public static void keep(Activity activity, int requestCode, int resultCode, Intent data) {
    if (requestCode != CHECK || hasBeenInFront(activity)) return;
    try {
      read(activity, resultCode, data);
    } catch (ReflectiveOperationException unreadable) {
      // The library throws at results of checks that were cut off: nothing was handed in.
    }
  }

  /** React Native may be there already in an app that has just been restarted. The kit, which would listen, isn't. */
  private static boolean hasBeenInFront(Activity activity) {
    ReactHost host = ((ReactApplication) activity.getApplication()).getReactHost();
    return host != null && host.getLifecycleState() != LifecycleState.BEFORE_CREATE;
  }

  /** By names: beside a library built with a newer Kotlin than React Native's, the app's own code wouldn't compile. */
  private static void read(Activity activity, int resultCode, Intent data) throws ReflectiveOperationException {
    Class<?> factory = Class.forName(LIBRARY + "Factory");
    Object made = factory.getMethod("create", Context.class).invoke(null, activity);
    Object client = factory.getMethod("getClient").invoke(made);

    InvocationHandler mark =
        (proxy, method, values) -> {
          boolean isDone = method.getName().equals("userCompleted");
          if (isDone) new File(activity.getFilesDir(), "identity-photos-handed-in").createNewFile();
          return null;
        };
    Class<?> listener = Class.forName(LIBRARY + "$OnfidoResultListener");
    Object hearing = Proxy.newProxyInstance(listener.getClassLoader(), new Class<?>[] {listener}, mark);
    Class.forName(LIBRARY)
        .getMethod("handleActivityResult", int.class, Intent.class, listener)
        .invoke(client, resultCode, data, hearing);
  }
}
