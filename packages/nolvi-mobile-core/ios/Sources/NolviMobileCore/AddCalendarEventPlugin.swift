import Capacitor
import EventKit
import EventKitUI

/// Opens the phone's calendar with an event for the guest to keep.
@objc(AddCalendarEventPlugin)
public class AddCalendarEventPlugin: CAPPlugin, CAPBridgedPlugin {
    public let identifier = "AddCalendarEventPlugin"
    public let jsName = "AddCalendarEvent"
    public let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "addEventToCalendar", returnType: CAPPluginReturnPromise)
    ]

    private lazy var store = EKEventStore()
    private var call: CAPPluginCall?

    @objc func addEventToCalendar(_ call: CAPPluginCall) {
        askForAccess { [weak self] isGranted in
            DispatchQueue.main.async {
                guard isGranted else { return call.reject("No access to the calendar") }
                self?.show(call)
            }
        }
    }

    /// Newer phones keep the calendar to themselves, and show the sheet without asking.
    private func askForAccess(_ answer: @escaping (Bool) -> Void) {
        if #available(iOS 17, *) { return answer(true) }
        store.requestAccess(to: .event) { isGranted, _ in answer(isGranted) }
    }

    private func show(_ call: CAPPluginCall) {
        guard let startsAt = call.getDouble("startsAt"), let endsAt = call.getDouble("endsAt") else {
            return call.reject("An event needs startsAt and endsAt")
        }
        guard let screen = bridge?.viewController, screen.presentedViewController == nil else {
            return call.reject("The calendar can't open now")
        }
        let event = EKEvent(eventStore: store)
        event.title = call.getString("title")
        event.location = call.getString("location")
        event.notes = call.getString("notes")
        event.startDate = Date(timeIntervalSince1970: startsAt / 1000)
        event.endDate = Date(timeIntervalSince1970: endsAt / 1000)
        let sheet = EKEventEditViewController()
        sheet.eventStore = store
        sheet.event = event
        sheet.editViewDelegate = self
        // A swipe would close it without a word.
        sheet.modalPresentationStyle = .fullScreen
        self.call = call
        screen.present(sheet, animated: true)
    }
}

extension AddCalendarEventPlugin: EKEventEditViewDelegate {
    public func eventEditViewController(_ controller: EKEventEditViewController, didCompleteWith action: EKEventEditViewAction) {
        controller.dismiss(animated: true)
        if action == .saved { call?.resolve() } else { call?.reject("Cancelled or deleted event") }
        call = nil
    }
}
