package nolvi.mobile.core;

import android.content.ActivityNotFoundException;
import android.content.Intent;
import android.provider.CalendarContract;
import androidx.activity.result.ActivityResult;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.ActivityCallback;
import com.getcapacitor.annotation.CapacitorPlugin;

/** Opens the phone's calendar with an event for the guest to keep. */
@CapacitorPlugin(name = "AddCalendarEvent")
public class AddCalendarEventPlugin extends Plugin {

    @PluginMethod
    public void addEventToCalendar(PluginCall call) {
        JSObject event = call.getData();
        Intent intent = new Intent(Intent.ACTION_INSERT, CalendarContract.Events.CONTENT_URI)
            .putExtra(CalendarContract.EXTRA_EVENT_BEGIN_TIME, event.optLong("startsAt"))
            .putExtra(CalendarContract.EXTRA_EVENT_END_TIME, event.optLong("endsAt"))
            .putExtra(CalendarContract.Events.TITLE, event.getString("title"))
            .putExtra(CalendarContract.Events.EVENT_LOCATION, event.getString("location"))
            .putExtra(CalendarContract.Events.DESCRIPTION, event.getString("notes"));
        try {
            startActivityForResult(call, intent, "onCalendarClosed");
        } catch (ActivityNotFoundException error) {
            call.reject("No calendar found", error);
        }
    }

    /** Calendars don't tell whether the event was kept. */
    @ActivityCallback
    private void onCalendarClosed(PluginCall call, ActivityResult result) {
        if (call != null) call.resolve();
    }
}
