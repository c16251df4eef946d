package nolvi.mobile.core;

import android.annotation.SuppressLint;
import android.content.ActivityNotFoundException;
import android.content.Intent;
import android.content.res.ColorStateList;
import android.graphics.Bitmap;
import android.graphics.Color;
import android.graphics.drawable.Drawable;
import android.net.Uri;
import android.os.Bundle;
import android.view.Gravity;
import android.view.View;
import android.view.ViewGroup.LayoutParams;
import android.webkit.CookieManager;
import android.webkit.RenderProcessGoneDetail;
import android.webkit.WebChromeClient;
import android.webkit.WebResourceError;
import android.webkit.WebResourceRequest;
import android.webkit.WebSettings;
import android.webkit.WebView;
import android.webkit.WebViewClient;
import android.widget.FrameLayout;
import android.widget.LinearLayout;
import android.widget.ProgressBar;
import androidx.activity.EdgeToEdge;
import androidx.activity.OnBackPressedCallback;
import androidx.appcompat.app.AlertDialog;
import androidx.appcompat.app.AppCompatActivity;
import androidx.appcompat.widget.Toolbar;
import androidx.core.content.ContextCompat;
import androidx.core.graphics.Insets;
import androidx.core.view.ViewCompat;
import androidx.core.view.WindowCompat;
import androidx.core.view.WindowInsetsCompat;
import com.getcapacitor.util.WebColor;
import java.net.URISyntaxException;
import java.util.ArrayList;
import org.json.JSONException;
import org.json.JSONObject;

/** A page from outside under a header of the app's, until it comes back or the guest leaves it. */
public class PaymentActivity extends AppCompatActivity {

    /** What the app asked for, as JSON. */
    static final String OPTIONS = "options";
    /** How the page ended, as JSON; nothing when the guest has left it. */
    static final String RESPONSE = "response";
    /** Why there was no page at all. */
    static final String FAILURE = "failure";
    static final String LOGS = "logs";

    private final ArrayList<String> logs = new ArrayList<>();
    private String type;
    private JSONObject texts;
    private JSONObject theme;
    private WebView webView;
    private ProgressBar loadingIndicator;
    private boolean hasShownPage;

    @Override
    protected void onCreate(Bundle savedState) {
        super.onCreate(savedState);
        try {
            JSONObject options = new JSONObject(getIntent().getStringExtra(OPTIONS));
            type = options.getString("type");
            texts = options.getJSONObject("translations");
            theme = options.getJSONObject("theme");
            draw();
            webView.loadUrl(withMember(options.getString("url"), options.optString("memberAuthToken")));
        } catch (JSONException error) {
            close(new Intent().putExtra(FAILURE, "Payment view needs url, type, translations and theme"));
            return;
        }
        getOnBackPressedDispatcher().addCallback(
            this,
            new OnBackPressedCallback(true) {
                @Override
                public void handleOnBackPressed() {
                    askToLeave();
                }
            }
        );
    }

    @Override
    protected void onDestroy() {
        if (webView != null) webView.destroy();
        super.onDestroy();
    }

    /** The web shop takes the token encoded twice. */
    private static String withMember(String url, String token) {
        if (token.isEmpty()) return url;
        return Uri.parse(url).buildUpon().appendQueryParameter("nolviMemberAuthToken", Uri.encode(token)).build().toString();
    }

    private void draw() {
        Toolbar header = drawHeader();
        FrameLayout page = new FrameLayout(this);
        page.setBackgroundColor(colorOf("screenBackgroundColor", Color.WHITE));
        webView = drawWebView();
        page.addView(webView, new FrameLayout.LayoutParams(LayoutParams.MATCH_PARENT, LayoutParams.MATCH_PARENT));
        loadingIndicator = new ProgressBar(this);
        loadingIndicator.setIndeterminateTintList(ColorStateList.valueOf(colorOf("loadingIndicator", Color.GRAY)));
        page.addView(loadingIndicator, new FrameLayout.LayoutParams(LayoutParams.WRAP_CONTENT, LayoutParams.WRAP_CONTENT, Gravity.CENTER));

        LinearLayout screen = new LinearLayout(this);
        screen.setOrientation(LinearLayout.VERTICAL);
        screen.addView(header, new LinearLayout.LayoutParams(LayoutParams.MATCH_PARENT, LayoutParams.WRAP_CONTENT));
        screen.addView(page, new LinearLayout.LayoutParams(LayoutParams.MATCH_PARENT, 0, 1));

        // The header's colour goes on behind the status bar; the page ends above the phone's buttons and keyboard.
        EdgeToEdge.enable(this);
        ViewCompat.setOnApplyWindowInsetsListener(screen, (view, insets) -> {
            int bars = WindowInsetsCompat.Type.systemBars() | WindowInsetsCompat.Type.displayCutout();
            Insets taken = insets.getInsets(bars | WindowInsetsCompat.Type.ime());
            header.setPadding(taken.left, taken.top, taken.right, 0);
            page.setPadding(taken.left, 0, taken.right, taken.bottom);
            return WindowInsetsCompat.CONSUMED;
        });
        setContentView(screen);
        // "Dark" is for a dark header, and asks for light signs.
        String statusBar = theme.optString("statusBarStyle");
        if (!"Default".equals(statusBar)) WindowCompat.getInsetsController(getWindow(), screen).setAppearanceLightStatusBars(
            "Light".equals(statusBar)
        );
    }

    private Toolbar drawHeader() {
        Toolbar header = new Toolbar(this);
        int color = colorOf("headerTextColor", Color.BLACK);
        header.setBackgroundColor(colorOf("headerBackgroundColor", Color.WHITE));
        header.setTitle(texts.optString("connectorName"));
        header.setTitleTextColor(color);
        Drawable close = ContextCompat.getDrawable(this, R.drawable.close);
        if (close != null) close.mutate().setTint(color);
        header.setNavigationIcon(close);
        header.setNavigationContentDescription(texts.optString("okLabel"));
        header.setNavigationOnClickListener((view) -> askToLeave());
        return header;
    }

    @SuppressLint("SetJavaScriptEnabled")
    private WebView drawWebView() {
        WebView view = new WebView(this);
        WebSettings settings = view.getSettings();
        settings.setJavaScriptEnabled(true);
        settings.setDomStorageEnabled(true);
        settings.setAllowFileAccess(false);
        // Banks ask for a code in a frame of their own.
        CookieManager.getInstance().setAcceptThirdPartyCookies(view, true);
        view.setWebChromeClient(new WebChromeClient());
        view.setWebViewClient(new PageClient());
        return view;
    }

    private int colorOf(String name, int otherwise) {
        try {
            return WebColor.parseColor(theme.optString(name).trim());
        } catch (IllegalArgumentException | StringIndexOutOfBoundsException error) {
            return otherwise;
        }
    }

    private void askToLeave() {
        new AlertDialog.Builder(this)
            .setTitle(texts.optString("closeWarningTitle"))
            .setMessage(texts.optString("closeWarningMessage"))
            .setPositiveButton(texts.optString("okLabel"), (dialog, button) -> close(new Intent()))
            .setNegativeButton(texts.optString("cancelLabel"), null)
            .show();
    }

    private void close(Intent outcome) {
        if (isFinishing()) return;
        setResult(RESULT_OK, outcome.putStringArrayListExtra(LOGS, logs));
        finish();
    }

    /** Closes the view when its page has come back. */
    private boolean isReturn(Uri address) {
        String expected = PaymentViewPlugin.returnAddressOf(type);
        if (!address.isHierarchical() || !expected.equals(address.buildUpon().clearQuery().fragment(null).build().toString())) return false;
        // Providers of redirect payments give a token with a payment that went well, and none otherwise.
        boolean success = !"Redirect".equals(type) || address.getQueryParameter("token") != null;
        try {
            close(new Intent().putExtra(RESPONSE, new JSONObject().put("type", type).put("success", success).toString()));
        } catch (JSONException error) {
            throw new IllegalStateException(error);
        }
        return true;
    }

    /** Banks confirm in apps of their own. */
    private boolean isForOtherApp(Uri address) {
        String scheme = address.getScheme();
        if (scheme == null || scheme.matches("https?|about|data|blob|javascript")) return false;
        try {
            Intent intent = Intent.parseUri(address.toString(), Intent.URI_INTENT_SCHEME).addCategory(Intent.CATEGORY_BROWSABLE);
            // A page may ask for an app that offers itself to pages, and for no other.
            intent.setComponent(null);
            intent.setSelector(null);
            startActivity(intent);
        } catch (URISyntaxException | ActivityNotFoundException | SecurityException error) {
            log("warn", "No app for " + scheme);
        }
        return true;
    }

    private void log(String level, String message) {
        try {
            logs.add(new JSONObject().put("level", level).put("message", message).toString());
        } catch (JSONException error) {
            throw new IllegalStateException(error);
        }
    }

    private class PageClient extends WebViewClient {

        @Override
        public boolean shouldOverrideUrlLoading(WebView view, WebResourceRequest request) {
            return (request.isForMainFrame() && isReturn(request.getUrl())) || isForOtherApp(request.getUrl());
        }

        /** Pages that come back by a form aren't asked about before. */
        @Override
        public void onPageStarted(WebView view, String url, Bitmap icon) {
            if (isReturn(Uri.parse(url))) view.stopLoading();
        }

        @Override
        public void onPageFinished(WebView view, String url) {
            hasShownPage = true;
            loadingIndicator.setVisibility(View.GONE);
        }

        @Override
        public void onReceivedError(WebView view, WebResourceRequest request, WebResourceError error) {
            if (!request.isForMainFrame() || isFinishing()) return;
            String message = "Failed to load a page of " + request.getUrl().getHost() + ": " + error.getDescription();
            log("error", message);
            // Nothing was paid yet, so the app can say so and offer to try again.
            if (!hasShownPage) close(new Intent().putExtra(FAILURE, message));
        }

        @Override
        public boolean onRenderProcessGone(WebView view, RenderProcessGoneDetail detail) {
            log("error", "The page's process has ended");
            close(new Intent());
            return true;
        }
    }
}
