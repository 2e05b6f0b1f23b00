package app.identity;

import android.app.Activity;
import android.content.Intent;
import com.facebook.react.ReactApplication;
import com.facebook.react.ReactHost;
import com.facebook.react.common.LifecycleState;
import com.onfido.android.sdk.capture.ExitCode;
import com.onfido.android.sdk.capture.Onfido;
import com.onfido.android.sdk.capture.OnfidoFactory;
import com.onfido.android.sdk.capture.errors.OnfidoException;
import com.onfido.android.sdk.capture.upload.Captures;
import java.io.File;
import java.io.IOException;

/**
 * The identity check has a process of its own and goes on when Android ends the app's. Its result then comes before React
 * Native is ready, which drops it. A file tells the app's code that the photos were handed in.
 */
public final class IdentityResult implements Onfido.OnfidoResultListener {
  /** By which the kit knows its own results. */
  private static final int CHECK = 102040;

  private final File mark;

  private IdentityResult(File mark) {
    this.mark = mark;
  }

  public static void keep(Activity activity, int requestCode, int resultCode, Intent data) {
    if (requestCode != CHECK || hasBeenInFront(activity)) return;
    File mark = new File(activity.getFilesDir(), "identity-photos-handed-in");
    try {
      OnfidoFactory.create(activity).getClient().handleActivityResult(resultCode, data, new IdentityResult(mark));
    } catch (RuntimeException unreadable) {
      // The kit throws at results of checks that were cut off: nothing was handed in.
    }
  }

  /** React Native may be there already in an app that has just been restarted. The kit, which would listen, isn't. */
  private static boolean hasBeenInFront(Activity activity) {
    ReactHost host = ((ReactApplication) activity.getApplication()).getReactHost();
    return host != null && host.getLifecycleState() != LifecycleState.BEFORE_CREATE;
  }

  @Override
  public void userCompleted(Captures captures) {
    try {
      mark.createNewFile();
    } catch (IOException full) {
      // The person is asked for the photos again.
    }
  }

  @Override
  public void userExited(ExitCode exitCode) {}

  @Override
  public void onError(OnfidoException exception) {}
}
