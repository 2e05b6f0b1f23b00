package app.launch;

import android.app.Activity;
import android.content.Intent;
import android.os.Bundle;

/**
 * What the app's icon opens. The app's own activity would end whatever lies over it: the bank's page of a payment, the
 * identity check, the camera. So the icon starts it only where there is none yet.
 */
public class LaunchActivity extends Activity {
  @Override
  protected void onCreate(Bundle savedInstanceState) {
    super.onCreate(savedInstanceState);
    // Else the app lies right below, as it was left.
    if (isTaskRoot()) startActivity(new Intent().setClassName(this, getPackageName() + ".MainActivity"));
    finish();
  }
}
