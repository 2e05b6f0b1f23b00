package app.launch;

import android.app.Activity;
import android.content.Intent;
import android.os.Bundle;

/**
 * What the app's icon opens. The app's own activity would end whatever lies over it: the bank's page of a payment, the
 * identity check, the camera. So this one only starts the app, or hands a pressed notification on to it.
 */
public class LaunchActivity extends Activity {
  @Override
  protected void onCreate(Bundle savedInstanceState) {
    super.onCreate(savedInstanceState);
    Intent intent = getIntent();
    // The kits' notifications open the app as its icon does, and put into the intent what was pressed.
    boolean bringsNews = intent.getExtras() != null || intent.getData() != null;
    if (isTaskRoot() || bringsNews) {
      startActivity(new Intent(intent).setClassName(this, getPackageName() + ".MainActivity"));
    }
    finish();
  }
}
