/** Signing in and up, and what members find in their account. */
export const memberAccount: Record<string, string> = {
  Change: "Changer",
  Expired: "Expirée",
  "Card number": "Numéro de carte",
  Payment: "Paiement",
  "Now ${price}": "Pour ${price}",
  "${discount}% off": "${discount} % de remise",
  "Post code": "Code postal",
  State: "Région",
  Points: "Points",
  points: "points",
  "Just for you": "Rien que pour vous",
  "Password must contain:": "Le mot de passe doit contenir :",
  met: "condition remplie",
  "not met": "condition non remplie",
  "Member photo for ${memberName}": "Photo de ${memberName}",
  "Image for ${rewardName}": "Image : ${rewardName}",
  "We could not load your account.": "Votre compte n’a pas pu être chargé.",
  "Card wallet": "Mes cartes bancaires",
  "Bookings and transactions": "Réservations et achats",
  "Upcoming orders: ${itemCount}": "Commandes à venir : ${itemCount}",
  "Rewards: ${itemCount}": "Avantages : ${itemCount}",
  "View all rewards": "Voir tous les avantages",
  "An order you have not paid for yet will be cancelled.":
    "Une commande pas encore payée sera annulée.",
  "This email and password don't belong together.":
    "Cet e-mail et ce mot de passe ne vont pas ensemble.",
  "Your account is locked for a while, after too many wrong passwords. Try again later or set a new password.":
    "Votre compte est bloqué un moment, après trop de mots de passe faux. Réessayez plus tard, ou choisissez un nouveau mot de passe.",
  "We could not sign you in. Please try again.":
    "Vous n’avez pas pu être connecté. Veuillez réessayer.",
  "Please enter your email.": "Veuillez saisir votre e-mail.",
  "The email you entered has an invalid format.": "Cet e-mail n’a pas un format valable.",
  "Your email can have at most ${maxLength} characters.":
    "Votre e-mail peut compter ${maxLength} caractères au plus.",
  "Please enter your password.": "Veuillez saisir votre mot de passe.",
  "Welcome! Your account is ready.": "Bienvenue ! Votre compte est prêt.",
  "We could not sign you up": "Votre inscription n’a pas pu se faire",
  "What you entered is still here. Please try again.":
    "Ce que vous avez saisi est toujours là. Veuillez réessayer.",
  "Please check your email": "Veuillez vérifier votre e-mail",
  "This email has an account already": "Cet e-mail a déjà un compte",
  "Sign in with it, or use another email.": "Connectez-vous avec lui, ou prenez un autre e-mail.",
  "This username is taken": "Ce nom d’utilisateur est pris",
  "Please choose another username.": "Veuillez en choisir un autre.",
  "You have an account already": "Vous avez déjà un compte",
  "Please sign in.": "Veuillez vous connecter.",
  "Please choose a password without your email address in it.":
    "Choisissez un mot de passe sans votre adresse e-mail.",
  "Please choose a password without your username in it.":
    "Choisissez un mot de passe sans votre nom d’utilisateur.",
  "Please choose a password without your name in it.": "Choisissez un mot de passe sans votre nom.",
  "This password has a word in it that we don't allow.":
    "Ce mot de passe contient un mot que nous n’acceptons pas.",
  "This password is known from a data leak. Please choose another.":
    "Ce mot de passe a fuité ailleurs. Veuillez en choisir un autre.",
  "This password is too long.": "Ce mot de passe est trop long.",
  "This password is too short.": "Ce mot de passe est trop court.",
  "This password needs more digits.": "Il faut plus de chiffres à ce mot de passe.",
  "This password needs more letters.": "Il faut plus de lettres à ce mot de passe.",
  "This password needs more different characters.":
    "Il faut plus de caractères différents à ce mot de passe.",
  "Tell us your email and we send you a link to set a new one.":
    "Donnez-nous votre e-mail : vous recevrez un lien pour en choisir un nouveau.",
  "Check your email": "Regardez vos e-mails",
  "If the address has an account, a link to set a new password is on its way.":
    "Si cette adresse a un compte, un lien pour choisir un nouveau mot de passe est en route.",
  "Send me the link": "Envoyez-moi le lien",
  "We could not send the link. Please try again.":
    "Le lien n’a pas pu être envoyé. Veuillez réessayer.",
  Name: "Nom",
  "Member since": "Membre depuis",
  "Member type": "Type d’adhésion",
  "View card": "Voir la carte",
  "${expiringUnits} expire on ${expiresAt|d|D MMM YYYY}":
    "${expiringUnits} expirent le ${expiresAt|d|D MMM YYYY}",
  "We could not load your rewards. Pull down to try again.":
    "Vos avantages n’ont pas pu être chargés. Tirez vers le bas pour réessayer.",
  "It waits for you where you order food and drink.":
    "Il vous attend là où vous commandez vos snacks.",
  "${quantity} remaining": "Il en reste ${quantity}",
  "Days left: ${days}": "Jours restants : ${days}",
  "Expires ${expiryDate|d|DateLong}": "Expire le ${expiryDate|d|DateLong}",
  "${discount} off": "${discount} de remise",
  "No rewards yet": "Pas encore d’avantages",
  "They come with your points: see a film, and look here again.":
    "Ils viennent avec vos points : voyez un film, puis revenez ici.",
  "We could not load your watchlist. Pull down to try again.":
    "Votre liste n’a pas pu être chargée. Tirez vers le bas pour réessayer.",
  "The trailer does not start.": "La bande-annonce ne démarre pas.",
  "Book now": "Réserver",
  "Release date: ${releaseDate|d|DateShort}": "Sortie : ${releaseDate|d|DateShort}",
  "Sales start: ${startsAt|d|DateShort}": "En vente dès le ${startsAt|d|DateShort}",
  "No longer showing": "N’est plus à l’affiche",
  "No films yet. Tap the bookmark on a film to keep it here.":
    "Pas encore de films. Touchez le signet d’un film pour le garder ici.",
  "Discover films": "Découvrir les films",
  "We could not remove the film from your watchlist. Please try again.":
    "Le film n’a pas pu être retiré de votre liste. Veuillez réessayer.",
  Upcoming: "À venir",
  "All transactions": "Tous les achats",
  "We could not load your transactions. Pull down to try again.":
    "Vos achats n’ont pas pu être chargés. Tirez vers le bas pour réessayer.",
  Date: "Date",
  Details: "Détails",
  "Points earned": "Points gagnés",
  "Load more": "Voir la suite",
  "Nothing bought yet": "Rien acheté pour le moment",
  "Your tickets, food and drink will be listed here.":
    "Vos billets et vos snacks s’afficheront ici.",
  "Add credit card": "Ajouter une carte bancaire",
  "Your card is in your wallet.": "Votre carte est enregistrée.",
  "We could not add your card. Please try again.":
    "Votre carte n’a pas pu être ajoutée. Veuillez réessayer.",
  "Leave without the card?": "Quitter sans la carte ?",
  "Your card is not in your wallet yet.": "Votre carte n’est pas encore dans votre portefeuille.",
  "Ending in ${cardLastFourDigits}": "Se termine par ${cardLastFourDigits}",
  "EXP: ${expiringMonth}/${expiringYear}": "EXP : ${expiringMonth}/${expiringYear}",
  "We could not load your cards. Pull down to try again.":
    "Vos cartes n’ont pas pu être chargées. Tirez vers le bas pour réessayer.",
  "Remove card": "Retirer la carte",
  "Remove the card ending in ${cardLastFourDigits} from your wallet?\nWhat you have bought with it so far will still be charged.":
    "Retirer la carte qui se termine par ${cardLastFourDigits} ?\nVos achats déjà faits avec elle seront encore débités.",
  Remove: "Retirer",
  "We could not remove this card. Please try again.":
    "Cette carte n’a pas pu être retirée. Veuillez réessayer.",
  "The card ending in ${cardLastFourDigits} is removed.":
    "La carte qui se termine par ${cardLastFourDigits} est retirée.",
  "This card pays your subscription": "Cette carte paie votre abonnement",
  "It stays in your wallet as long as it pays for ${subscriptionName}.":
    "Elle reste enregistrée tant qu’elle paie ${subscriptionName}.",
  "It stays in your wallet, because it will pay for ${subscriptionName}.":
    "Elle reste enregistrée, car elle paiera ${subscriptionName}.",
  "Pay the subscription with another card": "Payer l’abonnement avec une autre carte",
  "Pay with another card": "Payer avec une autre carte",
  "From now on your new card pays for the subscription.\nPlease accept our terms and conditions again to continue.":
    "Votre nouvelle carte paie désormais l’abonnement.\nVeuillez accepter de nouveau nos conditions générales pour continuer.",
  "Accept terms": "Accepter les conditions",
  "We could not change the card. Please try again.":
    "La carte n’a pas pu être changée. Veuillez réessayer.",
  "Start your subscription again": "Reprendre votre abonnement",
  "Your subscription rests, because the last payment failed. To start it again, ${reactivationPrice|c} will be charged now.\nPlease accept our terms and conditions again to continue.":
    "Votre abonnement est suspendu, car le dernier paiement a échoué. Pour le reprendre, ${reactivationPrice|c} seront débités maintenant.\nVeuillez accepter de nouveau nos conditions générales pour continuer.",
  "How you sign in": "Votre connexion",
  "Change email": "Changer d’e-mail",
  "Change password": "Changer de mot de passe",
  "Change username": "Changer de nom d’utilisateur",
  "Save my details": "Enregistrer mes informations",
  "Your details are saved.": "Vos informations sont enregistrées.",
  "We could not save your details": "Vos informations n’ont pas pu être enregistrées",
  "Your email is changed. Sign in with it from now on.":
    "Votre e-mail est changé. Connectez-vous désormais avec lui.",
  "We could not change your email. Please try again.":
    "Votre e-mail n’a pas pu être changé. Veuillez réessayer.",
  "This email has an account already.": "Cet e-mail a déjà un compte.",
  "This is not your password.": "Ce n’est pas votre mot de passe.",
  "New email": "Nouvel e-mail",
  "Your password now": "Votre mot de passe actuel",
  "Please enter the password you sign in with.":
    "Veuillez saisir le mot de passe de votre connexion.",
  "Please check your password.": "Veuillez vérifier votre mot de passe.",
  "Your password can have at most ${maxLength} characters.":
    "Votre mot de passe peut compter ${maxLength} caractères au plus.",
  "Your username is changed.": "Votre nom d’utilisateur est changé.",
  "We could not change your username. Please try again.":
    "Votre nom d’utilisateur n’a pas pu être changé. Veuillez réessayer.",
  "This username is taken.": "Ce nom d’utilisateur est pris.",
  "New username": "Nouveau nom d’utilisateur",
  "Your password is changed.": "Votre mot de passe est changé.",
  "We could not change your password. Please try again.":
    "Votre mot de passe n’a pas pu être changé. Veuillez réessayer.",
  "New password": "Nouveau mot de passe",
  "Delete account": "Supprimer le compte",
  "Keep my account": "Garder mon compte",
  "Your account will be deleted. Thank you for coming.":
    "Votre compte sera supprimé. Merci d’être venu.",
  "We could not delete your account. Try again, or ask at the cinema.":
    "Votre compte n’a pas pu être supprimé. Réessayez, ou demandez au cinéma.",
  "We got no answer, so we don't know whether your email was changed. Please try again.":
    "Sans réponse, nous ne savons pas si votre e-mail a été changé. Veuillez réessayer.",
  "We got no answer, so we don't know whether your username was changed. Please try again.":
    "Sans réponse, nous ne savons pas si votre nom d’utilisateur a été changé. Veuillez réessayer.",
  "We got no answer, so we don't know whether your password was changed. Sign in with the new one next time, and with the old one if that fails.":
    "Sans réponse, nous ne savons pas si votre mot de passe a été changé. Connectez-vous la prochaine fois avec le nouveau, puis avec l’ancien si cela échoue.",
  "We got no answer, so we don't know whether your account was deleted. Please try again. If you can't sign in any more, it is gone.":
    "Sans réponse, nous ne savons pas si votre compte a été supprimé. Veuillez réessayer. Si vous ne pouvez plus vous connecter, il n’existe plus.",
  "We don't know whether you are signed up": "Nous ne savons pas si vous êtes inscrit",
  "We got no answer. Try to sign in with this email and password, and sign up again if that fails.":
    "Nous n’avons pas eu de réponse. Essayez de vous connecter avec cet e-mail et ce mot de passe, et inscrivez-vous de nouveau si cela échoue.",
  "You have a subscription with us. Please ask us to end it before you delete your account.":
    "Vous avez un abonnement chez nous. Demandez-nous d’y mettre fin avant de supprimer votre compte.",
  "We sign you out now and delete your account within 24 hours. Bookings you still have can then no longer be opened here.":
    "Nous vous déconnectons maintenant et supprimons votre compte sous 24 heures. Les réservations qui vous restent ne pourront plus être ouvertes ici.",
};
