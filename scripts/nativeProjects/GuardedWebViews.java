package com.tavrin.android;

import android.content.Context;
import android.graphics.Bitmap;
import android.net.Uri;
import android.webkit.GeolocationPermissions;
import android.webkit.PermissionRequest;

import com.facebook.react.ReactPackage;
import com.facebook.react.bridge.NativeModule;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.uimanager.ThemedReactContext;
import com.facebook.react.uimanager.ViewManager;
import com.reactnativecommunity.webview.RNCWebChromeClient;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewManager;
import com.reactnativecommunity.webview.RNCWebViewWrapper;

import java.util.Collections;
import java.util.List;

/**
 * The library's web view lets every page use the camera, the microphone and the location once the app may. This one asks
 * first whether the page is of a site that needs them.
 */
public class GuardedWebViews implements ReactPackage {
  /** In the manifest, with the domains of those sites. */
  private static final String SITES = "com.tavrin.android.VISIT_SITES";

  @Override
  public List<NativeModule> createNativeModules(ReactApplicationContext context) {
    return Collections.emptyList();
  }

  @Override
  @SuppressWarnings("rawtypes")
  public List<ViewManager> createViewManagers(ReactApplicationContext context) {
    return Collections.singletonList(new Manager());
  }

  public static class Manager extends RNCWebViewManager {
    @Override
    protected RNCWebViewWrapper createViewInstance(ThemedReactContext context) {
      RNCWebViewWrapper view = super.createViewInstance(context);
      view.getWebView().setWebChromeClient(new Guard(view.getWebView()));
      return view;
    }

    /** The library makes a new client for it, also at the first drawing of each view. */
    @Override
    public void setHasOnOpenWindowEvent(RNCWebViewWrapper view, boolean value) {
      super.setHasOnOpenWindowEvent(view, value);
      Guard guard = new Guard(view.getWebView());
      guard.setHasOnOpenWindowEvent(value);
      view.getWebView().setWebChromeClient(guard);
    }

    @Override
    public void setAllowsFullscreenVideo(RNCWebViewWrapper view, boolean value) {
      if (value) throw new UnsupportedOperationException("It would put the library's client in the place of the guard");
    }
  }

  private static class Guard extends RNCWebChromeClient {
    private final Context context;

    Guard(RNCWebView view) {
      super(view);
      context = view.getContext();
    }

    @Override
    public void onPermissionRequest(PermissionRequest request) {
      if (isTrusted(request.getOrigin())) super.onPermissionRequest(request);
      else request.deny();
    }

    @Override
    public void onGeolocationPermissionsShowPrompt(String origin, GeolocationPermissions.Callback callback) {
      if (isTrusted(Uri.parse(origin))) super.onGeolocationPermissionsShowPrompt(origin, callback);
      else callback.invoke(origin, false, false);
    }

    /** Without one, a video that has no picture of its own ends the app. */
    @Override
    public Bitmap getDefaultVideoPoster() {
      return Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888);
    }

    private boolean isTrusted(Uri origin) {
      for (String site : AppMetaData.read(context, SITES).split(",")) {
        if (!site.isEmpty() && ("." + origin.getHost()).endsWith("." + site)) return true;
      }
      return false;
    }
  }
}
