import UIKit

enum PaymentType: String, Decodable {
    case embedded = "Embedded"
    case redirect = "Redirect"
    case addMemberPaymentCard = "AddMemberPaymentCard"

    /// Where a page of this type ends. Nothing answers there: the view closes before it asks.
    var returnAddress: String { "https://localhost/payment-view/\(rawValue)" }
}

/// What the app opens the view with.
struct PaymentOptions: Decodable {
    struct Translations: Decodable {
        let okLabel, cancelLabel, closeWarningTitle, closeWarningMessage, connectorName: String?
    }

    struct Theme: Decodable {
        let headerTextColor, headerBackgroundColor, screenBackgroundColor, loadingIndicator, statusBarStyle: String
    }

    let url: URL
    let type: PaymentType
    let translations: Translations
    let memberAuthToken: String?
    let theme: Theme

    /// The web shop takes the member's token encoded twice.
    var address: URL {
        guard let token = memberAuthToken, !token.isEmpty, let encoded = encode(token).flatMap(encode),
              var parts = URLComponents(url: url, resolvingAgainstBaseURL: true) else { return url }
        let query = parts.percentEncodedQuery.map { "\($0)&" } ?? ""
        parts.percentEncodedQuery = "\(query)nolviMemberAuthToken=\(encoded)"
        return parts.url ?? url
    }

    private func encode(_ text: String) -> String? {
        text.addingPercentEncoding(withAllowedCharacters: .alphanumerics.union(CharacterSet(charactersIn: "-_.~")))
    }
}

enum PaymentOutcome {
    case returned(success: Bool)
    case left
    /// Before anything could be paid.
    case failed(String)
}
