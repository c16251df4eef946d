/** Food and drink, from the menu to the cart. */
export const food: Record<string, string> = {
  "Your cart": "Votre panier",
  "You will lose the items in your cart if you change site":
    "Si vous changez de cinéma, votre panier sera vidé",
  "You will lose the items in your cart if you start another order":
    "Si vous commencez une autre commande, votre panier sera vidé",
  "Image for ${itemName}": "Image : ${itemName}",
  "Add order comment": "Ajouter un commentaire",
  "Order comment": "Commentaire sur la commande",
  "Edit order comment": "Modifier le commentaire",
  "Your comment must contain less than ${maxLength} characters.":
    "Votre commentaire doit compter moins de ${maxLength} caractères.",
  "Please enter a comment.": "Veuillez saisir un commentaire.",
  "Order now and your food will be prepared immediately and delivered to you":
    "Commandez maintenant : nous préparons tout de suite et vous livrons",
  "Pick a menu": "Choisissez une carte",
  "Make sure you check in to have your food delivered to your seat":
    "Présentez-vous à l’entrée pour être livré à votre place",
  "Make sure you check in or request your order to be started using your digital ticket to receive your food":
    "Présentez-vous à l’entrée, ou lancez la préparation depuis votre billet numérique, pour recevoir votre commande",
  "Are you sure you want to change menus?": "Changer de carte ?",
  "You will lose any food & beverage items in your cart":
    "Les snacks et boissons de votre panier seront retirés",
  "Change menu": "Changer de carte",
  "Keep my cart": "Garder mon panier",
  "Tip amount": "Montant du pourboire",
  "Please enter the amount or the percentage.": "Veuillez saisir le montant ou le pourcentage.",
  "Your tip is not saved": "Votre pourboire n’est pas enregistré",
  "Percentage (%)": "Pourcentage (%)",
  "Please enter the percentage or the amount.": "Veuillez saisir le pourcentage ou le montant.",
  "A percentage is a whole number.": "Un pourcentage est un nombre entier.",
  "Standard percentages": "Pourcentages habituels",
  "Please choose a percentage.": "Veuillez choisir un pourcentage.",
  "Add item comment": "Ajouter un commentaire sur l’article",
  "Add comment for ${itemName}": "Un commentaire pour ${itemName}",
  "Add to cart ${total}": "Ajouter au panier ${total}",
  "Change comment for ${itemName}": "Modifier le commentaire pour ${itemName}",
  "Refresh your app to try loading items again.": "Actualisez l’application pour revoir la carte.",
  "Please verify your selection.": "Veuillez vérifier votre choix.",
  "You must select at least ${minimum}.": "Choisissez-en au moins ${minimum}.",
  "Add to order": "Ajouter à la commande",
  "Sorry, there isn't enough stock to fill your order":
    "Nous n’en avons plus assez pour votre commande",
  "We've updated your cart to reflect the current availability for ${itemName}":
    "Votre panier suit désormais ce qu’il reste de ${itemName}",
  "Sorry, some items are unavailable at this time of day":
    "Certains articles ne sont pas servis à cette heure",
  "We've removed ${itemName} from your cart": "${itemName} a été retiré de votre panier",
  "We're sold out of ${itemName} for today": "Plus de ${itemName} pour aujourd’hui",
  "We're sold out of ${itemName}": "Plus de ${itemName}",
  "Choose an option": "Choisissez une option",
  "Choose up to ${maximum} (${selectedQuantity} selected)":
    "${maximum} au plus (${selectedQuantity} choisis)",
  "Choose at least 1 (${selectedQuantity} selected)": "1 au moins (${selectedQuantity} choisis)",
  "Choose 1": "1 au choix",
  "Choose between 1 and ${maximum} (${selectedQuantity} selected)":
    "De 1 à ${maximum} (${selectedQuantity} choisis)",
  "Choose at least ${minimum} (${selectedQuantity} selected)":
    "${minimum} au moins (${selectedQuantity} choisis)",
  "Choose between ${minimum} and ${maximum} (${selectedQuantity} selected)":
    "De ${minimum} à ${maximum} (${selectedQuantity} choisis)",
  "Choose ${maximum} (${selectedQuantity} selected)":
    "${maximum} au choix (${selectedQuantity} choisis)",
  "(Required)": "(obligatoire)",
  "Sorry, some items are not available so we've removed them from your cart":
    "Certains articles ne sont plus disponibles : nous les avons retirés de votre panier",
  "Sorry, there are no items available for this cinema":
    "Rien à commander dans ce cinéma pour le moment",
  "This location currently doesn't support online concession sales. Please make your purchases on arrival or select a different cinema.":
    "Ce cinéma ne prend pas de commandes en ligne. Achetez sur place, ou choisissez un autre cinéma.",
  "From ${minPrice}": "Dès ${minPrice}",
  Discount: "Remise",
  "Successfully added to cart!": "Ajouté au panier !",
  "You save ${total}": "Vous économisez ${total}",
  "We could not save your order. Please try again.":
    "Votre commande n’a pas pu être enregistrée. Veuillez réessayer.",
  Checkout: "Commander",
  "Your booking has been refunded, so you can't add food to it any more.":
    "Votre réservation a été remboursée : vous ne pouvez plus y ajouter de snacks.",
  "Add food & drink": "Ajouter des snacks",
};
