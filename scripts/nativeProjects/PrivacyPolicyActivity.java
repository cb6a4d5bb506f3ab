package com.tavrin.android;

import android.app.Activity;
import android.content.ActivityNotFoundException;
import android.content.Intent;
import android.net.Uri;
import android.os.Bundle;

/** Health Connect opens this from its question about the member's data, and shows nothing of the app itself. */
public class PrivacyPolicyActivity extends Activity {
  /** In the manifest, with the address of the policy. */
  private static final String ADDRESS = "com.tavrin.android.PRIVACY_POLICY";

  @Override
  protected void onCreate(Bundle savedState) {
    super.onCreate(savedState);
    try {
      startActivity(new Intent(Intent.ACTION_VIEW, Uri.parse(AppMetaData.read(this, ADDRESS))));
    } catch (ActivityNotFoundException error) {
      // A phone without a browser.
    }
    finish();
  }
}
