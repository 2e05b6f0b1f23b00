package app.calls;

import com.facebook.react.BaseReactPackage;
import com.facebook.react.bridge.NativeModule;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.module.model.ReactModuleInfo;
import com.facebook.react.module.model.ReactModuleInfoProvider;
import com.oney.WebRTCModule.WebRTCModule;
import com.oney.WebRTCModule.WebRTCModulePackage;
import java.util.Collections;
import java.util.List;

/** The kit's own package creates its module, with a large native library, at every start. This one waits for a call. */
public class CallsPackage extends BaseReactPackage {
  private static final String NAME = "WebRTCModule";

  @Override
  public NativeModule getModule(String name, ReactApplicationContext context) {
    return NAME.equals(name) ? new WebRTCModule(context) : null;
  }

  @Override
  public ReactModuleInfoProvider getReactModuleInfoProvider() {
    ReactModuleInfo info =
        new ReactModuleInfo(NAME, WebRTCModule.class.getName(), false, false, false, false);
    return () -> Collections.singletonMap(NAME, info);
  }

  @Override
  @SuppressWarnings("rawtypes")
  public List createViewManagers(ReactApplicationContext context) {
    return new WebRTCModulePackage().createViewManagers(context);
  }
}
