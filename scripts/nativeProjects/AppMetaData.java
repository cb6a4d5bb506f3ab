package com.tavrin.android;

import android.content.Context;
import android.content.pm.PackageManager;

/** What the build has written into the manifest for the other classes here. */
class AppMetaData {
  static String read(Context context, String name) {
    try {
      return context
          .getPackageManager()
          .getApplicationInfo(context.getPackageName(), PackageManager.GET_META_DATA)
          .metaData
          .getString(name, "");
    } catch (PackageManager.NameNotFoundException error) {
      return "";
    }
  }
}
