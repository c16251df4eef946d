/** Payment, gift cards and paying with points. */
export const payment: Record<string, string> = {
  Add: "Ajouter",
  PIN: "Code PIN",
  "Pay with ${paymentMethodName}": "Payer avec ${paymentMethodName}",
  "Image for ${paymentMethodName}": "Image : ${paymentMethodName}",
  "Remove gift card ${maskedCardNumber}": "Retirer la carte cadeau ${maskedCardNumber}",
  "Remove payment of ${units}": "Retirer le paiement de ${units}",
  "Enter a card number": "Saisissez un numéro de carte",
  "You must enter a card number.": "Veuillez saisir un numéro de carte.",
  "Your card number contains invalid characters.":
    "Le numéro de carte contient des caractères non valables.",
  "Your card number must be at least ${minLength} characters long.":
    "Le numéro de carte compte au moins ${minLength} caractères.",
  "Sorry, something went wrong. Try adding the gift card again.":
    "Un problème est survenu. Ajoutez de nouveau la carte cadeau.",
  "Sorry, this gift card has already been added to the order.":
    "Cette carte cadeau est déjà dans la commande.",
  "Sorry, the gift card number or pin is invalid.":
    "Le numéro ou le code PIN de la carte cadeau n’est pas le bon.",
  "Sorry, this gift card has expired. Please try another.":
    "Cette carte cadeau a expiré. Essayez-en une autre.",
  "Sorry, this gift card has no balance remaining.": "Cette carte cadeau est vide.",
  "Enter the PIN": "Saisissez le code PIN",
  "You must enter a PIN.": "Veuillez saisir un code PIN.",
  "A gift card PIN only contains numbers.": "Le code PIN d’une carte cadeau n’a que des chiffres.",
  "A valid gift card PIN must be between ${minLength} and ${maxLength} characters.":
    "Le code PIN d’une carte cadeau compte de ${minLength} à ${maxLength} chiffres.",
  Apply: "Utiliser",
  "Applied ${monetaryValue|c}": "${monetaryValue|c} utilisés",
  "Apply ${monetaryValue|c}": "Utiliser ${monetaryValue|c}",
  "You have ${availableUnits} (${monetaryValue|c})":
    "Vous avez ${availableUnits} (${monetaryValue|c})",
  "Change amount": "Changer le montant",
  "Select amount": "Choisir le montant",
  "Sorry, something went wrong. Try applying the payment again.":
    "Un problème est survenu. Utilisez de nouveau ce paiement.",
  "Refresh your app to try loading the form again.":
    "Actualisez l’application pour revoir le formulaire.",
  "Your ${unitName} are not eligible to use on this order":
    "Vos ${unitName} ne valent pas pour cette commande",
  "${balanceTypeName} payments are unavailable for your membership":
    "Votre adhésion ne permet pas de payer avec vos ${balanceTypeName}",
  "Change memberships to start earning ${unitName}":
    "Changez d’adhésion pour gagner des ${unitName}",
  "Up to ${eligibleUnits} (${monetaryValue|c}) are eligible to use on this order":
    "Jusqu’à ${eligibleUnits} (${monetaryValue|c}) utilisables pour cette commande",
  "You have no ${unitName} to spend": "Vous n’avez pas de ${unitName} à dépenser",
  "Pay with your ${balanceTypeName}": "Payer avec vos ${balanceTypeName}",
  "Pay for part or all of your order with your ${unitName}":
    "Payez tout ou partie de la commande avec vos ${unitName}",
  "Complete order": "Valider la commande",
  Remaining: "Reste à payer",
  "Paid too much": "Payé en trop",
  "Your order costs less than you have paid. Remove a payment to continue.":
    "Votre commande coûte moins que ce que vous avez payé. Retirez un paiement pour continuer.",
  "Refresh your app to try loading this payment method again.":
    "Actualisez l’application pour revoir ce moyen de paiement.",
  "Refresh your app to try loading the payment form again.":
    "Actualisez l’application pour revoir le paiement.",
  "Failed to remove gift card: ${maskedCardNumber}. Please try again.":
    "La carte cadeau ${maskedCardNumber} n’a pas pu être retirée. Veuillez réessayer.",
  "Failed to remove payment of ${units}. Please try again.":
    "Le paiement de ${units} n’a pas pu être retiré. Veuillez réessayer.",
  "Gift card: ${maskedCardNumber}": "Carte cadeau : ${maskedCardNumber}",
  "Please enter gift card ${maskedCardNumber} again":
    "Saisissez de nouveau la carte cadeau ${maskedCardNumber}",
  "Please contact cinema support for assistance.": "Contactez le cinéma pour obtenir de l’aide.",
  "Pay now": "Payer",
  "Sorry, your payment was declined.": "Votre paiement a été refusé.",
  "Please check if you have sufficient funds to complete the payment or try a different payment method.":
    "Vérifiez votre solde, ou essayez un autre moyen de paiement.",
  "Your payment options": "Vos moyens de paiement",
  "There is nothing in your order.": "Votre commande est vide.",
  "Opening the payment page": "Ouverture de la page de paiement",
  "Processing payment": "Paiement en cours",
  "Completing your order": "Validation de votre commande",
  "Gift cards": "Cartes cadeaux",
  "Pay for all or part of your order with a gift card.":
    "Payez tout ou partie de la commande avec une carte cadeau.",
  "Are you sure you want to leave?": "Voulez-vous vraiment quitter ?",
  "Please do not leave this page if your payment is in progress":
    "Restez sur cette page si votre paiement est en cours",
  "Pay by card": "Payer par carte",
  "Order summary": "Récapitulatif",
  "Payment failed. Please try again.": "Le paiement a échoué. Veuillez réessayer.",
  "x ${quantity} orders": "x ${quantity} commandes",
};
