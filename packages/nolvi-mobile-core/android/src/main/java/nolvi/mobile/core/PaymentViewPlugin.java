package nolvi.mobile.core;

import android.net.Uri;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;

/** Takes a payment, or a new payment card, on the pages of whoever looks after it. */
@CapacitorPlugin(name = "PaymentView")
public class PaymentViewPlugin extends Plugin {

    private static final String EMBEDDED = "Embedded";
    private static final String REDIRECT = "Redirect";
    private static final String ADD_MEMBER_PAYMENT_CARD = "AddMemberPaymentCard";

    private PaymentDialog view;

    /** Where a page of this type ends. Nothing answers there: the view closes before it asks. */
    static String returnAddressOf(String type) {
        return "https://localhost/payment-view/" + type;
    }

    @PluginMethod
    public void open(PluginCall call) {
        String url = call.getString("url");
        String type = call.getString("type");
        JSObject texts = call.getObject("translations");
        JSObject theme = call.getObject("theme");
        if (url == null || type == null || texts == null || theme == null) {
            call.reject("Payment view needs url, type, translations and theme");
            return;
        }
        getActivity().runOnUiThread(() -> {
            if (view != null && view.isShowing()) {
                call.reject("A payment view is open already");
                return;
            }
            view = new PaymentDialog(getActivity(), type, texts, theme, new Answer(call));
            view.show();
            view.load(withMember(url, call.getString("memberAuthToken", "")));
        });
    }

    @PluginMethod
    public void getEmbeddedPaymentRedirectUrl(PluginCall call) {
        resolveReturnAddress(call, EMBEDDED);
    }

    @PluginMethod
    public void getRedirectPaymentRedirectUrl(PluginCall call) {
        resolveReturnAddress(call, REDIRECT);
    }

    @PluginMethod
    public void getAddMemberPaymentCardRedirectUrl(PluginCall call) {
        resolveReturnAddress(call, ADD_MEMBER_PAYMENT_CARD);
    }

    @Override
    protected void handleOnDestroy() {
        if (view != null) view.dismiss();
    }

    private void resolveReturnAddress(PluginCall call, String type) {
        call.resolve(new JSObject().put("redirectUrl", returnAddressOf(type)));
    }

    /** The web shop takes the token encoded twice. */
    private static String withMember(String url, String token) {
        if (token.isEmpty()) return url;
        return Uri.parse(url).buildUpon().appendQueryParameter("nolviMemberAuthToken", Uri.encode(token)).build().toString();
    }

    /** An event and an end of the call that has opened the view, or a failure of that. */
    private class Answer implements PaymentDialog.Listener {

        private final PluginCall call;

        Answer(PluginCall call) {
            this.call = call;
        }

        @Override
        public void onReturn(boolean isSuccess) {
            String type = call.getString("type");
            String event = ADD_MEMBER_PAYMENT_CARD.equals(type) ? "addMemberPaymentCardComplete" : "paymentComplete";
            notify(event, new JSObject().put("type", type).put("success", isSuccess));
            call.resolve();
        }

        @Override
        public void onLeave() {
            notifyListeners("viewDismissed", new JSObject());
            call.resolve();
        }

        @Override
        public void onFailure(String message) {
            call.reject(message);
        }

        @Override
        public void onLog(String level, String message) {
            notify("pluginLogging", new JSObject().put("level", level).put("message", message));
        }

        private void notify(String event, JSObject response) {
            notifyListeners(event, new JSObject().put("response", response.toString()));
        }
    }
}
