package app.calls;

import com.facebook.react.BaseReactPackage;
import com.facebook.react.bridge.NativeModule;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.module.model.ReactModuleInfo;
import com.facebook.react.module.model.ReactModuleInfoProvider;
import com.oney.WebRTCModule.WebRTCModule;
import com.oney.WebRTCModule.WebRTCModulePackage;
import java.util.HashMap;
import java.util.List;
import java.util.Map;

/** The kit's own package creates its module, with a large native library, at every start. This one waits for a call. */
public class CallsPackage extends BaseReactPackage {
  private static final String NAME = "WebRTCModule";

  @Override
  public NativeModule getModule(String name, ReactApplicationContext context) {
    if (CallScreen.NAME.equals(name)) return new CallScreen(context);
    return NAME.equals(name) ? new WebRTCModule(context) : null;
  }

  private static ReactModuleInfo describe(String name, Class<?> module) {
    return new ReactModuleInfo(name, module.getName(), false, false, false, false);
  }

  @Override
  public ReactModuleInfoProvider getReactModuleInfoProvider() {
    Map<String, ReactModuleInfo> modules = new HashMap<>();
    modules.put(NAME, describe(NAME, WebRTCModule.class));
    modules.put(CallScreen.NAME, describe(CallScreen.NAME, CallScreen.class));
    return () -> modules;
  }

  @Override
  @SuppressWarnings("rawtypes")
  public List createViewManagers(ReactApplicationContext context) {
    return new WebRTCModulePackage().createViewManagers(context);
  }
}
