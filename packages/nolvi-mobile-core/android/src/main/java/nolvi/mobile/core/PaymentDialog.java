package nolvi.mobile.core;

import android.annotation.SuppressLint;
import android.app.Activity;
import android.content.Intent;
import android.content.res.ColorStateList;
import android.graphics.Color;
import android.graphics.drawable.Drawable;
import android.net.Uri;
import android.view.Gravity;
import android.view.View;
import android.view.ViewGroup.LayoutParams;
import android.view.Window;
import android.view.WindowManager;
import android.webkit.CookieManager;
import android.webkit.WebChromeClient;
import android.webkit.WebResourceError;
import android.webkit.WebResourceRequest;
import android.webkit.WebSettings;
import android.webkit.WebView;
import android.webkit.WebViewClient;
import android.widget.FrameLayout;
import android.widget.LinearLayout;
import android.widget.ProgressBar;
import androidx.activity.ComponentDialog;
import androidx.activity.OnBackPressedCallback;
import androidx.appcompat.app.AlertDialog;
import androidx.appcompat.widget.Toolbar;
import androidx.core.content.ContextCompat;
import androidx.core.graphics.Insets;
import androidx.core.view.ViewCompat;
import androidx.core.view.WindowCompat;
import androidx.core.view.WindowInsetsCompat;
import com.getcapacitor.JSObject;
import com.getcapacitor.util.WebColor;
import java.net.URISyntaxException;

/**
 * A page from outside under a header of the app's, until it comes back or the guest leaves it. Not an activity of
 * its own: the phone would end that when the guest comes back from their bank by the app's icon.
 */
class PaymentDialog extends ComponentDialog {

    /** Told of one end, and no other. */
    interface Listener {
        void onReturn(boolean isSuccess);
        void onLeave();
        /** Before anything could be paid. */
        void onFailure(String message);
        void onLog(String level, String message);
    }

    /** In dp. */
    private static final int HEADER_HEIGHT = 56;

    private final String type;
    private final JSObject texts;
    private final JSObject theme;
    private final Listener listener;
    private final WebView webView;
    private final ProgressBar loadingIndicator;
    private final AlertDialog question;
    private boolean hasShownPage;

    PaymentDialog(Activity app, String type, JSObject texts, JSObject theme, Listener listener) {
        super(app, androidx.appcompat.R.style.Theme_AppCompat_DayNight_NoActionBar);
        this.type = type;
        this.texts = texts;
        this.theme = theme;
        this.listener = listener;
        webView = createWebView(app);
        loadingIndicator = new ProgressBar(getContext());
        question = new AlertDialog.Builder(getContext())
            .setTitle(texts.getString("closeWarningTitle"))
            .setMessage(texts.getString("closeWarningMessage"))
            .setPositiveButton(texts.getString("okLabel"), (dialog, button) -> end(listener::onLeave))
            .setNegativeButton(texts.getString("cancelLabel"), null)
            .create();
        draw();
        getOnBackPressedDispatcher().addCallback(
            new OnBackPressedCallback(true) {
                @Override
                public void handleOnBackPressed() {
                    question.show();
                }
            }
        );
        setOnDismissListener((dialog) -> {
            question.dismiss();
            webView.destroy();
        });
    }

    void load(String url) {
        webView.loadUrl(url);
    }

    private void draw() {
        FrameLayout page = new FrameLayout(getContext());
        page.setBackgroundColor(colorOf("screenBackgroundColor", Color.WHITE));
        page.addView(webView, new FrameLayout.LayoutParams(LayoutParams.MATCH_PARENT, LayoutParams.MATCH_PARENT));
        loadingIndicator.setIndeterminateTintList(ColorStateList.valueOf(colorOf("loadingIndicator", Color.GRAY)));
        page.addView(loadingIndicator, new FrameLayout.LayoutParams(LayoutParams.WRAP_CONTENT, LayoutParams.WRAP_CONTENT, Gravity.CENTER));

        LinearLayout screen = new LinearLayout(getContext());
        screen.setOrientation(LinearLayout.VERTICAL);
        screen.setBackgroundColor(colorOf("headerBackgroundColor", Color.WHITE));
        screen.addView(createHeader(), new LinearLayout.LayoutParams(LayoutParams.MATCH_PARENT, LayoutParams.WRAP_CONTENT));
        screen.addView(page, new LinearLayout.LayoutParams(LayoutParams.MATCH_PARENT, 0, 1));

        // The header's colour goes on behind the status bar; the page ends above the phone's buttons and keyboard.
        Window window = getWindow();
        window.requestFeature(Window.FEATURE_NO_TITLE);
        WindowCompat.setDecorFitsSystemWindows(window, false);
        window.setStatusBarColor(Color.TRANSPARENT);
        window.setSoftInputMode(WindowManager.LayoutParams.SOFT_INPUT_ADJUST_RESIZE);
        ViewCompat.setOnApplyWindowInsetsListener(screen, (view, insets) -> {
            int bars = WindowInsetsCompat.Type.systemBars() | WindowInsetsCompat.Type.displayCutout();
            Insets taken = insets.getInsets(bars | WindowInsetsCompat.Type.ime());
            screen.setPadding(taken.left, taken.top, taken.right, 0);
            page.setPadding(0, 0, 0, taken.bottom);
            return WindowInsetsCompat.CONSUMED;
        });
        setContentView(screen);
        // "Dark" is for a dark header, and asks for light signs.
        WindowCompat.getInsetsController(window, screen).setAppearanceLightStatusBars(!"Dark".equals(theme.getString("statusBarStyle")));
    }

    private Toolbar createHeader() {
        Toolbar header = new Toolbar(getContext());
        int color = colorOf("headerTextColor", Color.BLACK);
        header.setMinimumHeight(Math.round(HEADER_HEIGHT * getContext().getResources().getDisplayMetrics().density));
        header.setTitle(texts.getString("connectorName"));
        header.setTitleTextColor(color);
        Drawable close = ContextCompat.getDrawable(getContext(), R.drawable.close);
        if (close != null) close.mutate().setTint(color);
        header.setNavigationIcon(close);
        header.setNavigationContentDescription(texts.getString("okLabel"));
        header.setNavigationOnClickListener((view) -> question.show());
        return header;
    }

    @SuppressLint("SetJavaScriptEnabled")
    private WebView createWebView(Activity app) {
        WebView view = new WebView(app);
        WebSettings settings = view.getSettings();
        settings.setJavaScriptEnabled(true);
        settings.setDomStorageEnabled(true);
        settings.setAllowFileAccess(false);
        // Banks ask for a code in a frame of their own.
        CookieManager.getInstance().setAcceptThirdPartyCookies(view, true);
        view.setBackgroundColor(Color.TRANSPARENT);
        view.setWebChromeClient(new WebChromeClient());
        view.setWebViewClient(new PageClient());
        return view;
    }

    /** Three digits stand for six, as on the web. */
    private int colorOf(String name, int otherwise) {
        try {
            return WebColor.parseColor(theme.getString(name, "").trim().replaceFirst("^#(.)(.)(.)$", "#$1$1$2$2$3$3"));
        } catch (IllegalArgumentException | StringIndexOutOfBoundsException error) {
            return otherwise;
        }
    }

    /** Once: a page may come back while the guest leaves it. */
    private void end(Runnable answer) {
        if (!isShowing()) return;
        dismiss();
        answer.run();
    }

    /** Closes the view when its page has come back. */
    private boolean isReturn(Uri address) {
        String expected = PaymentViewPlugin.returnAddressOf(type);
        if (!address.isHierarchical() || !expected.equals(address.buildUpon().clearQuery().fragment(null).build().toString())) return false;
        // Providers of redirect payments give a token with a payment that went well, and none otherwise.
        boolean isSuccess = !"Redirect".equals(type) || address.getQueryParameter("token") != null;
        end(() -> listener.onReturn(isSuccess));
        return true;
    }

    /** Banks confirm in apps of their own. */
    private boolean isForOtherApp(WebResourceRequest request) {
        String scheme = request.getUrl().getScheme();
        if (scheme == null || scheme.matches("https?|about|data|blob|javascript")) return false;
        String pageWithoutApp = null;
        try {
            Intent intent = Intent.parseUri(request.getUrl().toString(), Intent.URI_INTENT_SCHEME);
            pageWithoutApp = intent.getStringExtra("browser_fallback_url");
            // A page may ask for an app that offers itself to pages, and for no other.
            intent.addCategory(Intent.CATEGORY_BROWSABLE).setComponent(null);
            intent.setSelector(null);
            getContext().startActivity(intent.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK));
        } catch (URISyntaxException | RuntimeException error) {
            listener.onLog("warn", "No app for " + scheme);
            boolean hasPage = pageWithoutApp != null && pageWithoutApp.matches("https?:.*");
            // A frame's would take the place of the payment around it.
            if (hasPage && request.isForMainFrame()) webView.loadUrl(pageWithoutApp);
        }
        return true;
    }

    private class PageClient extends WebViewClient {

        @Override
        public boolean shouldOverrideUrlLoading(WebView view, WebResourceRequest request) {
            return (request.isForMainFrame() && isReturn(request.getUrl())) || isForOtherApp(request);
        }

        @Override
        public void onPageCommitVisible(WebView view, String url) {
            hasShownPage = true;
            // Pages that set no ground of their own count on this one.
            view.setBackgroundColor(Color.WHITE);
        }

        @Override
        public void onPageFinished(WebView view, String url) {
            loadingIndicator.setVisibility(View.GONE);
        }

        @Override
        public void onReceivedError(WebView view, WebResourceRequest request, WebResourceError error) {
            // A page that comes back by a form isn't asked about before, and finds nobody there.
            if (!request.isForMainFrame() || isReturn(request.getUrl())) return;
            String message = "Failed to load a page of " + request.getUrl().getHost() + ": " + error.getDescription();
            listener.onLog("error", message);
            // Nothing was paid yet, so the app can say so and offer to try again.
            if (!hasShownPage) end(() -> listener.onFailure(message));
        }
    }
}
