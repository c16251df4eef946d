/** The ticket on the phone and the states of an order: collected, changed, refunded. */
export const completedOrder: Record<string, string> = {
  Comment: "Commentaire",
  Delivery: "Livraison",
  "Order now and your food will be prepared immediately and delivered to your seat":
    "Commandez maintenant : nous préparons tout de suite et livrons à votre place",
  "Order now and your food will be prepared immediately":
    "Commandez maintenant : nous préparons tout de suite",
  Pickup: "À emporter",
  "NETWORK OFFLINE": "HORS LIGNE",
  "REFRESH TO UPDATE": "À ACTUALISER",
  UPDATING: "MISE À JOUR",
  "Thank you for your answer!": "Merci pour votre réponse !",
  "Gift shop order": "Commande de la boutique",
  "Order details": "Votre commande",
  "Order ${orderIndex} of ${orderCount}": "Commande ${orderIndex} sur ${orderCount}",
  "Booking ID: ${bookingId}": "N° de réservation : ${bookingId}",
  "Transaction ID: ${transactionNumber}": "N° de transaction : ${transactionNumber}",
  TICKETS: "BILLETS",
  ITEMS: "ARTICLES",
  REFUNDS: "REMBOURSEMENTS",
  "DELIVERY ADDRESS": "ADRESSE DE LIVRAISON",
  "BILLING ADDRESS": "ADRESSE DE FACTURATION",
  "Sorry, we cannot access your details at this time":
    "Vos coordonnées ne sont pas accessibles pour le moment",
  Collected: "Retirée",
  Pending: "En attente",
  Refunded: "Remboursée",
  "You don't have any upcoming orders.": "Vous n’avez aucune commande à venir.",
  "${startsAt|d|ddd D MMM} | ${startsAt|d|h:mm A}": "${startsAt|d|ddd D MMM} | ${startsAt|d|HH:mm}",
  Unpaid: "À payer",
  "Today | ${startsAt|d|h:mm A}": "Aujourd’hui | ${startsAt|d|HH:mm}",
  "Starting soon | ${days}d ${hours}h ${minutes}m ${seconds}s":
    "Bientôt | ${days} j ${hours} h ${minutes} min ${seconds} s",
  "Starting soon | ${hours}h ${minutes}m ${seconds}s":
    "Bientôt | ${hours} h ${minutes} min ${seconds} s",
  "Starting soon | ${minutes}m ${seconds}s": "Bientôt | ${minutes} min ${seconds} s",
  "Starting soon | ${seconds}s": "Bientôt | ${seconds} s",
  SCREEN: "SALLE",
  SEATS: "PLACES",
  SHOWTIME: "SÉANCE",
  "Food & drink status": "Vos snacks et boissons",
  "ORDER CANCELLED": "COMMANDE ANNULÉE",
  "Sorry, we had to cancel your order. Please contact cinema staff for assistance.":
    "Nous avons dû annuler votre commande. Adressez-vous au personnel du cinéma.",
  "ORDER EXPIRED": "COMMANDE EXPIRÉE",
  "Your order has expired. Please contact cinema staff for assistance.":
    "Votre commande a expiré. Adressez-vous au personnel du cinéma.",
  "COUNTER PICK UP": "RETRAIT AU COMPTOIR",
  "Scan your QR code at the front counter to collect your order.":
    "Scannez votre code QR au comptoir pour retirer votre commande.",
  "TABLE DELIVERY": "LIVRAISON À TABLE",
  "Your order will be delivered to your table when it's ready.":
    "Votre commande arrivera à votre table dès qu’elle sera prête.",
  "We're delivering your order to your table now.": "Votre commande arrive à votre table.",
  "IN-SEAT DELIVERY": "LIVRAISON À LA PLACE",
  "Make sure you check in to have your order delivered to your seat.":
    "Présentez-vous à l’entrée pour être livré à votre place.",
  "Your order will be delivered to your seat when it's ready":
    "Votre commande arrivera à votre place dès qu’elle sera prête",
  "Your order is scheduled for ${deliveryWindowStartsAt|d|h:mm a}":
    "Votre commande est prévue pour ${deliveryWindowStartsAt|d|HH:mm}",
  "We're delivering your order to your seat now": "Votre commande arrive à votre place",
  "PICK UP - SERVICE AREA": "RETRAIT AU POINT DE SERVICE",
  "PICK UP - ${serviceAreaName}": "RETRAIT : ${serviceAreaName}",
  "Scan your QR code at the front counter to start preparing your order.":
    "Scannez votre code QR au comptoir pour lancer la préparation.",
  "Your pickup number will be announced when your order is ready":
    "Votre numéro sera appelé quand votre commande sera prête",
  "Your order is ready for collection": "Votre commande est prête",
  "Let us know when to start preparing your order": "Dites-nous quand préparer votre commande",
  Start: "Lancer",
  "Prepare order": "Lancer la préparation",
  "Are you sure? We'll start preparing your order immediately.":
    "Lancer la préparation ? Nous commençons tout de suite.",
  "Start now": "Lancer maintenant",
  "We can start preparing your order from ${availableAt|d|ddd D MMM, h:mm A}":
    "Nous pouvons préparer votre commande à partir du ${availableAt|d|ddd D MMM, HH:mm}",
  "We can start preparing your order from ${availableAt|d|h:mm A}":
    "Nous pouvons préparer votre commande à partir de ${availableAt|d|HH:mm}",
  "We can start preparing the rest of your order from ${availableAt|d|ddd D MMM, h:mm A}":
    "Nous pouvons préparer le reste de votre commande à partir du ${availableAt|d|ddd D MMM, HH:mm}",
  "We can start preparing the rest of your order from ${availableAt|d|h:mm A}":
    "Nous pouvons préparer le reste de votre commande à partir de ${availableAt|d|HH:mm}",
  "Sorry, it's too late to start your items - see a staff member for help":
    "Il est trop tard pour lancer la préparation : adressez-vous au personnel",
  "Request failed": "La demande a échoué",
  "Sorry, something went wrong. Please try again or ask a staff member for assistance.":
    "Un problème est survenu. Réessayez, ou adressez-vous au personnel.",
  "Add food": "Ajouter des snacks",
  "Order food": "Commander des snacks",
  "Choose pickup or delivery. Menu items may differ depending on the option you select.":
    "À emporter ou livré : la carte peut changer selon votre choix.",
  "Order now and let us know when to prepare your order":
    "Commandez maintenant et dites-nous plus tard quand préparer",
  "Order now and your food will be prepared immediately and delivered to your table":
    "Commandez maintenant : nous préparons tout de suite et livrons à votre table",
  "Order now and your food will be prepared and delivered to your seat later":
    "Commandez maintenant : nous préparons et livrons plus tard à votre place",
  "Add to calendar": "Ajouter à l’agenda",
  "Failed to add your calendar event": "La séance n’a pas pu être ajoutée à l’agenda",
  "Your Apple Wallet pass failed to load": "Votre billet pour Apple Wallet n’a pas pu être chargé",
  "Your Google Wallet pass failed to load":
    "Votre billet pour Google Wallet n’a pas pu être chargé",
  "Sorry, you cannot perform this action while offline. Please check your internet connection and try again.":
    "Impossible hors ligne. Vérifiez votre connexion et réessayez.",
  "Change seats": "Changer de places",
  "Your seats:": "Vos places :",
  "Some of the seats you selected are no longer available. Please try again":
    "Certaines des places choisies ne sont plus libres. Veuillez réessayer",
  "We're having trouble loading seat data. Try again later":
    "Les places n’ont pas pu être chargées. Réessayez plus tard",
  "Success!": "C’est fait !",
  "Your seats have been changed successfully. See you soon!":
    "Vos places sont changées. À bientôt !",
  "Change unavailable": "Changement impossible",
  "Change seats unavailable": "Changement de places impossible",
  "Sorry, you can't change your seats as your order includes in-seat deliveries":
    "Vos places ne peuvent pas changer : votre commande y est livrée",
  "Sorry, you can't change your seats as your order includes package tickets":
    "Vos places ne peuvent pas changer : elles font partie d’une formule",
  "Sorry, you can't change your seats. This showtime has sold out":
    "Vos places ne peuvent pas changer : la séance est complète",
  "Refund successful": "Commande remboursée",
  "Your order has been refunded. Please note it can take a few days for the refund to appear in your account.":
    "Votre commande est remboursée. Le montant peut mettre quelques jours à arriver sur votre compte.",
  "Refund failed": "Échec du remboursement",
  "Sorry, your refund could not be processed at this time. Please contact cinema support for assistance or try again later.":
    "Le remboursement n’a pas pu se faire. Contactez le cinéma ou réessayez plus tard.",
  "Sorry, your refund was declined. Please contact your payment provider.":
    "Votre remboursement a été refusé. Contactez votre banque.",
  "Sorry, your refund could not be processed because your payment is still being processed. Please contact cinema support for assistance or try again later.":
    "Le remboursement n’a pas pu se faire : votre paiement est encore en cours. Contactez le cinéma ou réessayez plus tard.",
  "It is too soon to refund your order. Please try again in a few minutes.":
    "Il est trop tôt pour rembourser la commande. Réessayez dans quelques minutes.",
  "Refund order": "Me faire rembourser",
  "Refund summary": "Détail du remboursement",
  "The following items will be refunded to the payment method used to pay for your order.":
    "Ces articles seront remboursés sur le moyen de paiement de la commande.",
  "The following items will be refunded to the payment method used. Please note, booking fees cannot be refunded.":
    "Ces articles seront remboursés sur le moyen de paiement de la commande, mais pas les frais de réservation.",
  "Refund unavailable": "Remboursement impossible",
  "Sorry, this order cannot be automatically refunded. Please contact cinema support for assistance.":
    "Cette commande ne peut pas être remboursée ici. Contactez le cinéma.",
  "Your order has already been refunded to the payment method used. It can take a few days for the refund to appear in your account.\nPlease contact cinema support if you require assistance.":
    "Votre commande a déjà été remboursée. Le montant peut mettre quelques jours à arriver sur votre compte.\nContactez le cinéma si vous avez besoin d’aide.",
  "Food was added to this order later. Refund the food first, then you can refund this order too.":
    "Des snacks ont été ajoutés à cette commande par la suite. Faites-les rembourser d’abord, puis vous pourrez aussi vous faire rembourser cette commande.",
  "Show the food": "Voir les snacks",
  "Sorry, this order cannot be refunded because it has already been collected or prepared. Please contact cinema support for assistance.":
    "Cette commande ne peut pas être remboursée : elle est déjà préparée ou retirée. Contactez le cinéma.",
  "Sorry, this order cannot be refunded because some item(s) are non-refundable. Please contact cinema support for assistance.":
    "Cette commande ne peut pas être remboursée : certains articles ne le sont pas. Contactez le cinéma.",
  "Sorry, this order cannot be automatically refunded because refunds are not enabled. Please contact cinema support for assistance.":
    "Cette commande ne peut pas être remboursée ici : les remboursements ne sont pas ouverts. Contactez le cinéma.",
  "Sorry, this order cannot be automatically refunded because it is too close to the showtime start time. Please contact cinema support for assistance.":
    "Cette commande ne peut plus être remboursée ici : la séance est trop proche. Contactez le cinéma.",
  "Sorry, this order cannot be automatically refunded because of the payment method used. Please contact cinema support for assistance.":
    "Cette commande ne peut pas être remboursée ici avec ce moyen de paiement. Contactez le cinéma.",
  "Refresh your app to try loading your order again.":
    "Actualisez l’application pour revoir votre commande.",
  "Sorry, we couldn't find your order.": "Votre commande est introuvable.",
  "Your order may have expired, or the URL may be invalid. Please contact cinema support for assistance.":
    "Votre commande a peut-être expiré, ou l’adresse n’est pas la bonne. Contactez le cinéma.",
  "Add to Apple Wallet": "Ajouter à Apple Wallet",
  "Add to Google Wallet": "Ajouter à Google Wallet",
};
