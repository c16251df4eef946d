/** Seats, tickets and what guests redeem for them. */
export const seatsAndTickets: Record<string, string> = {
  "${startsAt|d|ddd D MMM, h:mm A}": "${startsAt|d|ddd D MMM, HH:mm}",
  "This is a wheelchair space. It is not a seat. By accepting, you are confirming that you understand this.":
    "Ceci est un emplacement pour fauteuil roulant, sans siège. En acceptant, vous confirmez l’avoir compris.",
  "Companion seat ${formattedSeatLabel}": "Place d’accompagnant ${formattedSeatLabel}",
  "Normal seat ${formattedSeatLabel}": "Place ${formattedSeatLabel}",
  "Left sofa ${formattedSeatLabel}": "Canapé, côté gauche ${formattedSeatLabel}",
  "Middle sofa ${formattedSeatLabel}": "Canapé, milieu ${formattedSeatLabel}",
  "Right sofa ${formattedSeatLabel}": "Canapé, côté droit ${formattedSeatLabel}",
  "Unavailable seat ${formattedSeatLabel}": "Place prise ${formattedSeatLabel}",
  "Wheelchair space ${formattedSeatLabel}":
    "Emplacement pour fauteuil roulant ${formattedSeatLabel}",
  "Number of seats selected:": "Places choisies :",
  "You must select the associated wheelchair seat for all companion seats":
    "Une place d’accompagnant va avec l’emplacement pour fauteuil roulant à côté",
  "You must select the entire sofa": "Choisissez le canapé entier",
  "You cannot leave a gap between seats you have selected":
    "Ne laissez pas de place vide entre les vôtres",
  "You must select at least one seat": "Choisissez au moins une place",
  "You haven't selected all your seats": "Il vous reste des places à choisir",
  "One or more seats you have chosen are no longer available":
    "Une ou plusieurs de vos places ne sont plus libres",
  "You cannot leave a single seat gap from an aisle":
    "Ne laissez pas une seule place vide au bord de l’allée",
  "You cannot leave a single seat gap from an unavailable seat":
    "Ne laissez pas une seule place vide à côté d’une place prise",
  Companion: "Accompagnant",
  "Normal Seat": "Place normale",
  Selected: "Choisie",
  Unavailable: "Prise",
  "Wheelchair Space": "Fauteuil roulant",
  "The ${areaName} area has ${totalSeatCount} seats across ${rowCount} rows. ${availableSeatCount} seats are currently available, including ${availableWheelchairSeatCount} wheelchair spaces and ${availableCompanionSeatCount} companion seats. Row ${closestRowLabel} is closest to the screen, and row ${furthestRowLabel} is furthest away. Seat ${leftmostSeatLabel} is the leftmost seat, and seat ${rightmostSeatLabel} is the rightmost seat.":
    "La zone ${areaName} compte ${totalSeatCount} places sur ${rowCount} rangs. ${availableSeatCount} places sont libres, dont ${availableWheelchairSeatCount} emplacements pour fauteuil roulant et ${availableCompanionSeatCount} places d’accompagnant. Le rang ${closestRowLabel} est le plus près de l’écran, le rang ${furthestRowLabel} le plus loin. La place ${leftmostSeatLabel} est la plus à gauche, la place ${rightmostSeatLabel} la plus à droite.",
  "${screenName} has ${totalSeatCount} seats across ${areaCount} seating areas. ${availableSeatCount} seats are currently available, including ${availableWheelchairSeatCount} wheelchair spaces and ${availableCompanionSeatCount} companion seats. The ${closestAreaName} area is closest to the screen, and the ${furthestAreaName} area is furthest away.":
    "${screenName} compte ${totalSeatCount} places dans ${areaCount} zones. ${availableSeatCount} places sont libres, dont ${availableWheelchairSeatCount} emplacements pour fauteuil roulant et ${availableCompanionSeatCount} places d’accompagnant. La zone ${closestAreaName} est la plus près de l’écran, la zone ${furthestAreaName} la plus loin.",
  "Failed to reserve selected seats": "Vos places n’ont pas pu être réservées",
  "Sorry, the seats you selected are no longer available. Please try again.":
    "Les places choisies ne sont plus libres. Veuillez réessayer.",
  "Failed to save seat selection!": "Vos places n’ont pas pu être enregistrées",
  "Refresh your app to try loading seat options again.":
    "Actualisez l’application pour revoir les places.",
  "Sorry, this showtime has sold out.": "Cette séance est complète.",
  "Please select a different showtime.": "Veuillez choisir une autre séance.",
  Quantity: "Quantité",
  Subtotal: "Sous-total",
  "Hooray! Your movie is about to start in ${mins} minutes.":
    "Votre film commence dans ${mins} minutes !",
  "Access your ticket here, and remember to start your food and beverage order":
    "Votre billet est ici. Pensez à lancer la préparation de vos snacks",
  "Hooray! ${movie} is about to start in ${mins} minutes, click here to access your digital ticket! If you have ordered food for pick up, remember to start your order on your digital ticket.":
    "${movie} commence dans ${mins} minutes ! Touchez ici pour ouvrir votre billet. Si vous avez commandé des snacks à emporter, lancez leur préparation depuis le billet.",
  "Add voucher or card": "Ajouter un bon ou une carte",
  "You have a ticket for each seat. Remove a ticket to use a voucher for it.":
    "Vous avez un billet par place. Retirez-en un pour utiliser un bon à sa place.",
  "Failed to add card": "Échec de l’ajout de la carte",
  "Card ${maskedCardNumber} could not be added to the order. Please try again.":
    "La carte ${maskedCardNumber} n’a pas pu être ajoutée à la commande. Veuillez réessayer.",
  "Card declined": "Carte refusée",
  "Card ${maskedCardNumber} can't be used for this showtime.":
    "La carte ${maskedCardNumber} ne vaut pas pour cette séance.",
  "Card unavailable": "Carte non valable",
  "Your cards": "Vos cartes",
  "Buy tickets": "Acheter des billets",
  "Buy your tickets now and skip the queue at the cinema.":
    "Achetez vos billets maintenant et évitez la file au cinéma.",
  "Bookings available from ${startsAt|d|ddd D MMM, h:mm A}.":
    "Réservations ouvertes dès le ${startsAt|d|ddd D MMM, HH:mm}.",
  "Tickets available today from ${startsAt|d|h:mm A}.":
    "Billets en vente aujourd’hui dès ${startsAt|d|HH:mm}.",
  "Make a reservation": "Réserver sans payer",
  "Pick and reserve your seats now, then pay for tickets when you arrive at the cinema. You can make reservations up to ${unpaidBookingCutoffTime} minutes before the movie starts.":
    "Choisissez et réservez vos places, puis payez au cinéma. C’est possible jusqu’à ${unpaidBookingCutoffTime} minutes avant le film.",
  "Reservations available from ${startsAt|d|ddd D MMM, h:mm A}.":
    "Réservation sans paiement dès le ${startsAt|d|ddd D MMM, HH:mm}.",
  "Reservations available today from ${startsAt|d|h:mm A}.":
    "Réservation sans paiement aujourd’hui dès ${startsAt|d|HH:mm}.",
  "Order already in progress": "Une commande est en cours",
  "You already have an order in progress. Please return to your order or start a new one.":
    "Vous avez déjà une commande en cours. Reprenez-la, ou commencez-en une autre.",
  "Start new order": "Nouvelle commande",
  Screen: "Salle",
  Seats: "Places",
  Cinema: "Cinéma",
  Showtime: "Séance",
  "Number of tickets selected:": "Billets choisis :",
  "${remainingRedemptions}/${maximumRedemptions} available. Expires ${expiresAt|d|DateLong}":
    "${remainingRedemptions} sur ${maximumRedemptions} disponibles. Expire le ${expiresAt|d|DateLong}",
  "Expires ${expiresAt|d|DateLong}": "Expire le ${expiresAt|d|DateLong}",
  "${remainingRedemptions}/${maximumRedemptions} available":
    "${remainingRedemptions} sur ${maximumRedemptions} disponibles",
  "Failed to load reward tickets": "Vos billets offerts n’ont pas pu être chargés",
  "Refresh to try loading your reward tickets again or try with a different showtime":
    "Actualisez pour revoir vos billets offerts, ou essayez une autre séance",
  "Failed to save ticket selection!": "Vos billets n’ont pas pu être enregistrés",
  "Please try again": "Veuillez réessayer",
  "Not enough seats left!": "Plus assez de places !",
  "Sorry, it looks like we don't have enough seats left in this showtime. Please adjust your order or try another showtime.":
    "Il ne reste pas assez de places à cette séance. Changez votre commande ou essayez une autre séance.",
  "No standard tickets are available for current showtime": "Aucun billet normal pour cette séance",
  "Try signing in or entering a voucher/code.": "Connectez-vous, ou saisissez un bon ou un code.",
  "You must select at least one ticket.": "Choisissez au moins un billet.",
  "This ticket is not available for the applied card.": "Ce billet ne vaut pas avec cette carte.",
  "Your selected tickets do not match your selected seats.":
    "Vos billets ne correspondent pas à vos places.",
  "Your selected tickets count is less than the seats count.":
    "Vous avez moins de billets que de places.",
  "You have too many tickets. Remove tickets or add more seats to your order.":
    "Vous avez trop de billets. Retirez-en, ou ajoutez des places.",
  "plus booking fee of ${bookingFee}": "plus ${bookingFee} de frais de réservation",
  "Refresh your app to try loading ticket options again.":
    "Actualisez l’application pour revoir les billets.",
  "includes booking fee of ${bookingFee}": "dont ${bookingFee} de frais de réservation",
  Item: "Article",
  Price: "Prix",
  "${formattedCodeDetails} (${remainingRedemptions}/${maximumRedemptions} remaining)":
    "${formattedCodeDetails} (${remainingRedemptions} sur ${maximumRedemptions} restants)",
  Voucher: "Bon",
  "Enter a voucher or card number": "Saisissez le numéro d’un bon ou d’une carte",
  "Please enter the number on your voucher or card.":
    "Veuillez saisir le numéro de votre bon ou de votre carte.",
  "The number has at least ${minLength} characters.":
    "Le numéro compte au moins ${minLength} caractères.",
  "Please check the number: something in it does not fit.":
    "Veuillez vérifier le numéro : quelque chose ne va pas.",
  "Select voucher/card": "Choisissez un bon ou une carte",
  "Please select what you have.": "Veuillez choisir ce que vous avez.",
  "Please enter the PIN on your voucher.": "Veuillez saisir le code PIN de votre bon.",
  "The PIN has ${minLength} to ${maxLength} digits.":
    "Le code PIN compte de ${minLength} à ${maxLength} chiffres.",
  "The PIN has only digits.": "Le code PIN n’a que des chiffres.",
  "We could not add your card or voucher. Please try again.":
    "Votre carte ou votre bon n’a pas pu être ajouté. Veuillez réessayer.",
  "Only vouchers can be added now, no cards of other clubs.":
    "Seuls les bons sont acceptés ici, pas les cartes d’autres clubs.",
  "This card has no ticket for this showtime.":
    "Cette carte ne donne aucun billet pour cette séance.",
  "This card was not accepted.": "Cette carte n’a pas été acceptée.",
  "This card is in your order already.": "Cette carte est déjà dans votre commande.",
  "This voucher is used up.": "Ce bon est épuisé.",
  "This voucher does not count for this film.": "Ce bon ne vaut pas pour ce film.",
  "This voucher does not count for this film from ${startDate|d|DateShort} until ${endDate|d|DateShort}.":
    "Ce bon ne vaut pas pour ce film du ${startDate|d|DateShort} au ${endDate|d|DateShort}.",
  "This voucher does not count for this film from ${startDate|d|DateShort}.":
    "Ce bon ne vaut pas pour ce film à partir du ${startDate|d|DateShort}.",
  "This voucher does not count for this film on ${endDate|d|DateShort}.":
    "Ce bon ne vaut pas pour ce film le ${endDate|d|DateShort}.",
  "This voucher does not count for this film until ${endDate|d|DateShort}.":
    "Ce bon ne vaut pas pour ce film jusqu’au ${endDate|d|DateShort}.",
  "This voucher does not count for films of this distributor.":
    "Ce bon ne vaut pas pour les films de ce distributeur.",
  "This voucher does not count on public holidays.": "Ce bon ne vaut pas les jours fériés.",
  "This voucher is in your order already.": "Ce bon est déjà dans votre commande.",
  "This number and PIN don't belong together.": "Ce numéro et ce code PIN ne vont pas ensemble.",
  "This voucher has expired.": "Ce bon a expiré.",
  "This voucher is no longer valid.": "Ce bon n’est plus valable.",
  "This voucher does not fit your order.": "Ce bon ne convient pas à votre commande.",
  "Buy or reserve?": "Acheter ou réserver ?",
  "Good to know": "Bon à savoir",
  "Doors open 20 minutes before the film.\nWhat you may bring along stands in our ":
    "Ouverture des portes 20 minutes avant le film.\nCe que vous pouvez apporter est écrit dans nos ",
  "house rules": "règles de la maison",
  "Choose your seats": "Choisissez vos places",
  "Select tickets": "Choisissez les billets",
  "Choose your tickets": "Choisissez vos billets",
};
