/** The order: its costs, the guest who pays, vouchers and the time that remains. */
export const order: Record<string, string> = {
  "Change tip": "Changer le pourboire",
  "Booking fee": "Frais de réservation",
  "Did you mean ${suggestedEmail}?": "Vouliez-vous dire ${suggestedEmail} ?",
  "Estimated tax": "Taxe estimée",
  "Includes booking fee": "Frais de réservation compris",
  "Booking fee (non-refundable)": "Frais de réservation (non remboursables)",
  "Please complete the verification check. Can't see it? ":
    "Veuillez terminer la vérification. Vous ne la voyez pas ? ",
  "Click here to reload": "Touchez ici pour la recharger",
  "Subtotal (Incl. booking fee of ${bookingFee})":
    "Sous-total (dont ${bookingFee} de frais de réservation)",
  Tax: "Taxe",
  Tip: "Pourboire",
  "Tip (${tipPercentage})": "Pourboire (${tipPercentage})",
  Total: "Total",
  "Total refundable": "Total remboursable",
  "Total refunded": "Total remboursé",
  "Your savings": "Vos économies",
  "No tip": "Sans pourboire",
  "Not on your watchlist": "Pas encore dans votre liste",
  "We could not add ${filmTitle}. Please try again.":
    "${filmTitle} n’a pas pu être ajouté. Veuillez réessayer.",
  "Still on your watchlist": "Toujours dans votre liste",
  "We could not remove ${filmTitle}. Please try again.":
    "${filmTitle} n’a pas pu être retiré. Veuillez réessayer.",
  "Food & drink order": "Commande de snacks",
  "Same as delivery address": "Identique à l’adresse de livraison",
  "Admitting now": "Entrée en cours",
  "Enjoy the show!": "Bonne séance !",
  "Now playing": "Le film a commencé",
  "Refresh your app to try saving again.": "Actualisez l’application pour réessayer d’enregistrer.",
  "Your details": "Vos coordonnées",
  "Up next | ${startsAt|d|ddd D MMM}": "Prochaine | ${startsAt|d|ddd D MMM}",
  "Today | ${startsAt|d|h:mm a}": "Aujourd’hui | ${startsAt|d|HH:mm}",
  "Add voucher": "Ajouter un bon",
  "Deal vouchers": "Bons de réduction",
  Cart: "Panier",
  "Close cart": "Fermer le panier",
  "Open cart": "Ouvrir le panier",
  "Available from ${nextAvailableAt|d|dddd}": "Disponible ${nextAvailableAt|d|dddd}",
  "Available from ${nextAvailableAt|d|h:mm A}": "Disponible dès ${nextAvailableAt|d|HH:mm}",
  Free: "Gratuit",
  "Postage fee": "Frais de port",
  "You have reached the maximum number of items allowed in an order.":
    "Vous avez atteint le nombre maximal d’articles par commande.",
  "You have reached the maximum number of items available for this price.":
    "Vous avez atteint le nombre maximal d’articles à ce prix.",
  "You have added the maximum number of items that can be added to this order. Please remove existing items from your order to add new items.":
    "Vous avez atteint le nombre maximal de cet article par commande. Retirez-en pour en ajouter d’autres.",
  "Save ${discount}": "${discount} d’économie",
  "Sold out": "Épuisé",
  "Not available for this showtime": "Indisponible pour cette séance",
  "Change details": "Modifier les informations",
  "Given name": "Prénom",
  "Please enter your given name.": "Veuillez saisir votre prénom.",
  "The given name you entered has an invalid format.": "Ce prénom n’a pas un format valable.",
  "Your given name must contain less than ${maxLength} characters.":
    "Votre prénom doit compter moins de ${maxLength} caractères.",
  "Family name": "Nom",
  "Please enter your family name.": "Veuillez saisir votre nom.",
  "The family name you entered has an invalid format.": "Ce nom n’a pas un format valable.",
  "Your family name must contain less than ${maxLength} characters.":
    "Votre nom doit compter moins de ${maxLength} caractères.",
  "Email address": "Adresse e-mail",
  "Please enter your email address.": "Veuillez saisir votre adresse e-mail.",
  "The email address you entered has an invalid format.":
    "Cette adresse e-mail n’a pas un format valable.",
  "Your email address must contain less than ${maxLength} characters.":
    "Votre adresse e-mail doit compter moins de ${maxLength} caractères.",
  "Phone number": "Téléphone",
  "Please enter your phone number.": "Veuillez saisir votre numéro de téléphone.",
  "The phone number you entered has an invalid format.":
    "Ce numéro de téléphone n’a pas un format valable.",
  "Your phone number must contain less than ${maxLength} characters.":
    "Votre numéro de téléphone doit compter moins de ${maxLength} caractères.",
  "Tax name": "Nom fiscal",
  "Please enter your tax name": "Veuillez saisir votre nom fiscal",
  "The tax name you entered has an invalid format": "Ce nom fiscal n’a pas un format valable",
  "Tax name must contain ${maxLength} characters":
    "Le nom fiscal doit compter ${maxLength} caractères",
  "Tax number": "Numéro fiscal",
  "Please enter your tax number": "Veuillez saisir votre numéro fiscal",
  "The tax number you entered has an invalid format": "Ce numéro fiscal n’a pas un format valable",
  "Tax number must contain ${maxLength} characters":
    "Le numéro fiscal doit compter ${maxLength} caractères",
  Address: "Adresse",
  "Please enter an address.": "Veuillez saisir une adresse.",
  "The address you entered has an invalid format.": "Cette adresse n’a pas un format valable.",
  "The address name must contain less than ${maxLength} characters.":
    "L’adresse doit compter moins de ${maxLength} caractères.",
  City: "Ville",
  "Please enter a city.": "Veuillez saisir une ville.",
  "The city you entered has an invalid format.": "Cette ville n’a pas un format valable.",
  "The city name must contain less than ${maxLength} characters.":
    "La ville doit compter moins de ${maxLength} caractères.",
  "Company name": "Entreprise",
  "Please enter a company name.": "Veuillez saisir le nom d’une entreprise.",
  "The company name you entered has an invalid format.":
    "Ce nom d’entreprise n’a pas un format valable.",
  "The company name must contain less than ${maxLength} characters.":
    "Le nom de l’entreprise doit compter moins de ${maxLength} caractères.",
  Country: "Pays",
  "Please enter a country.": "Veuillez saisir un pays.",
  "The country you entered has an invalid format.": "Ce pays n’a pas un format valable.",
  "The country name must contain less than ${maxLength} characters.":
    "Le pays doit compter moins de ${maxLength} caractères.",
  "Please enter a post code.": "Veuillez saisir un code postal.",
  "The post code you entered has an invalid format.": "Ce code postal n’a pas un format valable.",
  "The post code name must contain less than ${maxLength} characters.":
    "Le code postal doit compter moins de ${maxLength} caractères.",
  "Please enter a state.": "Veuillez saisir une région.",
  "The state you entered has an invalid format.": "Cette région n’a pas un format valable.",
  "The state name must contain less than ${maxLength} characters.":
    "La région doit compter moins de ${maxLength} caractères.",
  Suburb: "Quartier",
  "Please enter a suburb.": "Veuillez saisir un quartier.",
  "The suburb you entered has an invalid format.": "Ce quartier n’a pas un format valable.",
  "The suburb name must contain less than ${maxLength} characters.":
    "Le quartier doit compter moins de ${maxLength} caractères.",
  "Failed to save details!": "Vos informations n’ont pas pu être enregistrées",
  "Voucher code": "Code du bon",
  "Enter your voucher code": "Saisissez le code de votre bon",
  "You must enter a voucher code": "Veuillez saisir le code d’un bon",
  "The linked deal is not available": "L’offre de ce bon n’est pas disponible",
  "Your voucher could not be added": "Votre bon n’a pas pu être ajouté",
  "Your voucher could not be removed from your order. Please try again.":
    "Votre bon n’a pas pu être retiré de la commande. Veuillez réessayer.",
  "This voucher has no redemptions left": "Ce bon est épuisé",
  "The voucher you entered has already been added to your order":
    "Ce bon est déjà dans votre commande",
  "The voucher number or PIN you entered was incorrect":
    "Le numéro ou le code PIN du bon n’est pas le bon",
  "This voucher has expired": "Ce bon a expiré",
  "This voucher is not valid for this order": "Ce bon ne vaut pas pour cette commande",
  "This voucher cannot be used": "Ce bon n’est pas utilisable",
  "You must enter a PIN": "Veuillez saisir un code PIN",
  "${maskedBarcode} not applied": "${maskedBarcode} non utilisé",
  "Voucher added successfully": "Bon ajouté",
  "Add more": "Ajouter d’autres articles",
  Items: "Articles",
  "Remove item": "Retirer l’article",
  Edit: "Modifier",
  Tickets: "Billets",
  "Showtime not yet available": "Séance pas encore disponible",
  "This is an advance booking showtime. Tickets on sale from ${bookingPeriodStartsAt|d|Do of MMMM, h:mm A}.":
    "Les billets pour cette séance sont en vente à partir du ${bookingPeriodStartsAt|d|D MMMM, HH:mm}.",
  "This is an advance booking showtime. Tickets on sale today from ${bookingPeriodStartsAt|d|h:mm A}.":
    "Les billets pour cette séance sont en vente aujourd’hui à partir de ${bookingPeriodStartsAt|d|HH:mm}.",
  "Showtime unavailable": "Séance indisponible",
  "We can't access this showtime at the moment. Please try again soon.":
    "Cette séance n’est pas accessible pour le moment. Veuillez réessayer bientôt.",
  "Time remaining: ${minutes}:${seconds}": "Temps restant : ${minutes}:${seconds}",
  "Session expired": "Temps écoulé",
  "Your time to complete this booking has been exceeded":
    "Le temps prévu pour cette réservation est écoulé",
  "Restart booking": "Recommencer la réservation",
  "Return to home": "Revenir à l’accueil",
  "Still here?": "Toujours là ?",
  "The time to complete your booking will expire soon, would you like to continue? (${minutes}:${seconds})":
    "Le temps prévu pour votre réservation est bientôt écoulé. Voulez-vous continuer ? (${minutes}:${seconds})",
  "Extend my order time": "Prolonger ma réservation",
  "Cancel order": "Annuler la commande",
  "You may have paid already": "Vous avez peut-être déjà payé",
  "Look for your tickets in your orders, or contact cinema support, before you pay again":
    "Cherchez vos billets dans vos commandes, ou contactez le cinéma, avant de payer de nouveau",
  "Something went wrong. Your booking time has not been extended":
    "Un problème est survenu. Votre réservation n’a pas été prolongée",
  "You must accept the terms and conditions": "Veuillez accepter les conditions générales",
  "Your order": "Votre commande",
  "Could not save customer details.": "Vos coordonnées n’ont pas pu être enregistrées.",
  "Your order couldn't be completed. Please try again.":
    "Votre commande n’a pas pu être finalisée. Veuillez réessayer.",
  "We got no answer, so we don't know whether your order was completed. Please try again.":
    "Nous n’avons pas reçu de réponse et ne savons donc pas si votre commande a été finalisée. Veuillez réessayer.",
  "Order confirmation": "Confirmation",
  "This order can't be saved on this device. Take a screenshot before you close the app.":
    "Cette commande ne peut pas être enregistrée sur cet appareil. Faites une capture d’écran avant de fermer l’application.",
  "Back to home": "Retour à l’accueil",
};
