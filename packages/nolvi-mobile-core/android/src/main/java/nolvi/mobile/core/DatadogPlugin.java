package nolvi.mobile.core;

import com.datadog.android.Datadog;
import com.datadog.android.DatadogSite;
import com.datadog.android.core.configuration.Configuration;
import com.datadog.android.privacy.TrackingConsent;
import com.datadog.android.rum.Rum;
import com.datadog.android.rum.RumConfiguration;
import com.getcapacitor.Logger;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.io.ByteArrayOutputStream;
import java.io.IOException;
import java.io.InputStream;
import java.util.Locale;
import org.json.JSONException;
import org.json.JSONObject;

/** Reports crashes outside the web view, once the chain has allowed it. */
@CapacitorPlugin(name = "Datadog")
public class DatadogPlugin extends Plugin {

    @Override
    public void load() {
        try {
            JSONObject tenant = new JSONObject(readAsset("public/tenant-mobile-config.json"));
            JSONObject settings = tenant.optJSONObject("datadogConfig");
            if (settings != null) start(settings, tenant.getJSONObject("domain").getString("environmentName"));
        } catch (IOException | JSONException error) {
            Logger.error(getLogTag(), "Failed to start Datadog", error);
        }
    }

    @PluginMethod
    public void updateConsent(PluginCall call) {
        Datadog.setTrackingConsent("granted".equals(call.getString("consent")) ? TrackingConsent.GRANTED : TrackingConsent.NOT_GRANTED);
        call.resolve();
    }

    private void start(JSONObject settings, String environmentName) throws JSONException {
        String environment = environmentName.trim().toLowerCase(Locale.ROOT).replaceAll("\\s+", "-");
        Configuration configuration = new Configuration.Builder(settings.getString("clientToken"), environment, "", "nolvi-mobile")
            .useSite(DatadogSite.EU1)
            .build();
        Datadog.initialize(getContext(), configuration, TrackingConsent.PENDING);
        Rum.enable(new RumConfiguration.Builder(settings.getString("applicationId")).build());
    }

    private String readAsset(String name) throws IOException {
        try (InputStream asset = getContext().getAssets().open(name)) {
            ByteArrayOutputStream content = new ByteArrayOutputStream();
            byte[] part = new byte[8192];
            for (int length = asset.read(part); length >= 0; length = asset.read(part)) content.write(part, 0, length);
            return content.toString("UTF-8");
        }
    }
}
