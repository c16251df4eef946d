package nolvi.mobile.core;

import android.content.Intent;
import androidx.activity.result.ActivityResult;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.ActivityCallback;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.util.List;

/** Takes a payment, or a new payment card, on the pages of whoever looks after it. */
@CapacitorPlugin(name = "PaymentView")
public class PaymentViewPlugin extends Plugin {

    private static final String EMBEDDED = "Embedded";
    private static final String REDIRECT = "Redirect";
    private static final String ADD_MEMBER_PAYMENT_CARD = "AddMemberPaymentCard";

    /** Where a page of this type ends. Nothing answers there: the view closes before it asks. */
    static String returnAddressOf(String type) {
        return "https://localhost/payment-view/" + type;
    }

    @PluginMethod
    public void open(PluginCall call) {
        Intent intent = new Intent(getContext(), PaymentActivity.class).putExtra(PaymentActivity.OPTIONS, call.getData().toString());
        startActivityForResult(call, intent, "onViewClosed");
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

    private void resolveReturnAddress(PluginCall call, String type) {
        call.resolve(new JSObject().put("redirectUrl", returnAddressOf(type)));
    }

    @ActivityCallback
    private void onViewClosed(PluginCall call, ActivityResult result) {
        if (call == null) return;
        Intent outcome = result.getData();
        List<String> logs = outcome == null ? null : outcome.getStringArrayListExtra(PaymentActivity.LOGS);
        if (logs != null) for (String entry : logs) notifyListeners("pluginLogging", new JSObject().put("response", entry));

        String response = outcome == null ? null : outcome.getStringExtra(PaymentActivity.RESPONSE);
        if (outcome != null && outcome.hasExtra(PaymentActivity.FAILURE)) {
            call.reject(outcome.getStringExtra(PaymentActivity.FAILURE));
            return;
        }
        if (response == null) {
            notifyListeners("viewDismissed", new JSObject());
        } else {
            boolean isCard = ADD_MEMBER_PAYMENT_CARD.equals(call.getString("type"));
            notifyListeners(isCard ? "addMemberPaymentCardComplete" : "paymentComplete", new JSObject().put("response", response));
        }
        call.resolve();
    }
}
