/**
 * French for what guests read until they order: home, films, events, cinemas, food and their own
 * account's first page. French times have 24 hours, without AM and PM.
 */
export const browsing: Record<string, string> = {
  // Patterns of dates
  "h:mm": "HH:mm",
  A: "",
  "Ends ${endDate|d|D MMM YYYY}": "Jusqu’au ${endDate|d|D MMM YYYY}",
  "Ends ${endDate|d|D MMM}": "Jusqu’au ${endDate|d|D MMM}",

  // The app's frame
  Home: "Accueil",
  Films: "Films",
  Events: "Événements",
  Cinemas: "Cinémas",
  "Food & drink": "Snacks",
  More: "Plus",
  "My watchlist": "Ma liste",
  Settings: "Réglages",
  Save: "Enregistrer",
  Done: "Terminé",
  Leave: "Quitter",
  Yes: "Oui",
  No: "Non",
  Close: "Fermer",
  Ok: "OK",
  OK: "OK",
  Back: "Retour",
  Cancel: "Annuler",
  Retry: "Réessayer",
  "Try again": "Réessayer",
  Next: "Suivant",
  Continue: "Continuer",
  Confirm: "Confirmer",
  "Close modal": "Fermer la fenêtre",
  "(optional)": "(facultatif)",
  "Characters left: ${count}": "Caractères restants : ${count}",
  Language: "Langue",
  "Select your language": "Choisissez votre langue",
  "Available languages": "Langues proposées",
  "App version ${version}": "Version ${version}",
  "Sign in or sign up": "Se connecter ou s’inscrire",
  "View my details": "Voir mon compte",
  "Would you like to be alerted about your upcoming orders?":
    "Souhaitez-vous un rappel avant vos prochaines séances ?",
  "Please upgrade this app before continuing.":
    "Veuillez mettre l’application à jour pour continuer.",
  "You're currently in offline mode.": "Vous êtes hors ligne.",
  "View offline orders": "Voir mes commandes hors ligne",
  Offline: "Hors ligne",

  // When something fails
  "This can't be shown at the moment.": "Ceci ne peut pas s’afficher pour le moment.",
  "Sorry, something went wrong": "Un problème est survenu",
  "Sorry, something went wrong.": "Un problème est survenu.",
  "Please try again.": "Veuillez réessayer.",
  "Please try again later": "Veuillez réessayer plus tard",
  "Please try again later.": "Veuillez réessayer plus tard.",
  "Refresh your app to try loading events again.":
    "Actualisez l’application pour revoir les événements.",
  "Refresh your app or try loading the film again.":
    "Actualisez l’application ou rechargez le film.",
  "Refresh your app to try loading the film banner again.":
    "Actualisez l’application pour revoir la bannière.",
  "Refresh your app to try loading films again.": "Actualisez l’application pour revoir les films.",
  "Refresh your app to try loading your selections again.":
    "Actualisez l’application pour revoir vos choix.",
  "Refresh your app to try loading cinema again.":
    "Actualisez l’application pour revoir le cinéma.",
  "Refresh your app to try loading cinemas again.":
    "Actualisez l’application pour revoir les cinémas.",

  // Films
  "Film details": "À propos du film",
  "Film filter": "Filtrer les films",
  "Film showtime": "Séances du film",
  "View showtimes": "Voir les séances",
  "View details": "Voir les détails",
  "Play trailer": "Bande-annonce",
  Actors: "Avec",
  Directors: "Réalisation",
  "Release date": "Sortie",
  Runtime: "Durée",
  Synopsis: "Synopsis",
  "${hours}h ${minutes}m": "${hours} h ${minutes}",
  "Theatrical poster for ${filmTitle}": "Affiche de ${filmTitle}",
  "Film still for ${filmTitle}": "Image du film ${filmTitle}",
  "Advance bookings": "Préventes",
  "Pre-book now": "Réserver en prévente",
  "Coming soon": "Prochainement",
  "Now showing": "À l’affiche",
  All: "Tous",
  "Sorry, there are no films!": "Aucun film pour le moment",
  "Clear all filters": "Effacer les filtres",
  "Clear filters": "Effacer les filtres",
  Genre: "Genre",
  Experience: "Type de séance",
  Event: "Événement",
  'There are no "${label}" films': "Aucun film « ${label} »",
  "Choose another filter option to view films": "Choisissez un autre filtre pour voir des films",
  "There are no results matching the selected filters": "Aucun film ne correspond à ces filtres",
  "Sorry, there are no films at your selected cinemas": "Aucun film dans les cinémas choisis",
  "Choose another cinema to view films": "Choisissez un autre cinéma pour voir des films",
  "Tickets on sale at select cinemas from ${startsAt|d|ddd D MMM, h:mm A}.":
    "Billets en vente dans certains cinémas dès le ${startsAt|d|ddd D MMM, HH:mm}.",
  "Tickets on sale at select cinemas today from ${startsAt|d|h:mm A}.":
    "Billets en vente aujourd’hui dans certains cinémas dès ${startsAt|d|HH:mm}.",
  "Add to watchlist": "Ajouter à ma liste",
  "Remove from watchlist": "Retirer de ma liste",
  "Sign in or sign up to add films to your watchlist.":
    "Connectez-vous pour ajouter des films à votre liste.",
  "You were signed out. Sign in again to continue where you were.":
    "Vous avez été déconnecté. Reconnectez-vous pour reprendre où vous en étiez.",
  "Sign in or sign up to view films in your watchlist.":
    "Connectez-vous pour retrouver les films de votre liste.",

  // Showtimes
  Today: "Aujourd’hui",
  "SOLD OUT": "COMPLET",
  "Show all films": "Voir tous les films",
  "Show full details": "Voir la fiche du film",
  "Showtime attributes": "Particularités des séances",
  "What do these mean?": "Que veulent dire ces signes ?",
  "All showtimes:": "Toutes les séances :",
  "No showtimes available": "Aucune séance",
  "Please try another selection": "Veuillez faire un autre choix",
  "There are no showtimes that match the selected filters":
    "Aucune séance ne correspond à ces filtres",
  "There are no showtimes on this date at your selected cinemas. Please select another cinema.":
    "Aucune séance à cette date dans les cinémas choisis. Choisissez un autre cinéma.",
  'There are no showtimes on this date for "${selectedFilmTitle}" at your selected cinemas. Please select another cinema.':
    "Aucune séance de « ${selectedFilmTitle} » à cette date dans les cinémas choisis. Choisissez un autre cinéma.",
  "This movie is not currently available at this location": "Ce film ne passe pas dans ce cinéma",
  "This film has no showtimes on this day. The last ones are on ":
    "Ce film ne passe pas à cette date. Dernière séance le ",
  "This film has no showtimes on this day. The next ones are on ":
    "Ce film ne passe pas à cette date. Prochaine séance le ",
  // A shortened month would end with a second full stop.
  "${lastScreeningDate|d|ddd D MMM}": "${lastScreeningDate|d|ddd D MMMM}",
  "${nextScreeningDate|d|ddd D MMM}": "${nextScreeningDate|d|ddd D MMMM}",
  "Tickets on sale at ${siteName} from ${startsAt|d|ddd D MMM, h:mm A}.":
    "Billets en vente à ${siteName} dès le ${startsAt|d|ddd D MMM, HH:mm}.",
  "Tickets on sale at ${siteName} today from ${startsAt|d|h:mm A}.":
    "Billets en vente à ${siteName} aujourd’hui dès ${startsAt|d|HH:mm}.",
  "Coming soon. Tickets on sale at ${siteName} from ${startsAt|d|ddd D MMM, h:mm A}. Please come back later.":
    "Prochainement. Billets en vente à ${siteName} dès le ${startsAt|d|ddd D MMM, HH:mm}.",
  "Coming soon. Tickets on sale at ${siteName} today from ${startsAt|d|h:mm A}. Please come back later.":
    "Prochainement. Billets en vente à ${siteName} aujourd’hui dès ${startsAt|d|HH:mm}.",

  // Events
  "Event details": "À propos de l’événement",
  "View event details": "Voir l’événement",
  "About this event": "Présentation",
  "Sorry, there are no events!": "Aucun événement pour le moment",
  "Theatrical poster for ${eventName}": "Affiche de ${eventName}",
  "Gallery image for ${eventName}": "Image de ${eventName}",

  // Cinemas
  "Cinema details": "Le cinéma",
  "Choose a cinema": "Choisissez un cinéma",
  "Choose cinemas": "Choisissez vos cinémas",
  "Add cinemas": "Ajouter des cinémas",
  "Add a location": "Ajouter un lieu",
  "Your Cinemas": "Vos cinémas",
  "No cinema selected.": "Aucun cinéma choisi.",
  "No cinemas selected": "Aucun cinéma choisi",
  "Please choose a cinema.": "Veuillez choisir un cinéma.",
  "Where would you like to see the movie?": "Où souhaitez-vous voir le film ?",
  "Search by name or location": "Chercher un nom ou un lieu",
  "Street, town or cinema": "Rue, ville ou cinéma",
  "Ph: ${phoneNumber}": "Tél. ${phoneNumber}",
  "Press the stars to pin your cinemas": "Touchez les étoiles pour épingler vos cinémas",
  "Maximum number of cinemas pinned": "Vous ne pouvez pas épingler plus de cinémas",
  'Sorry, we couldn\'t find any locations matching "${searchTerm}".':
    "Aucun lieu ne correspond à « ${searchTerm} ».",
  "No results found for '${searchTerm}'": "Aucun résultat pour « ${searchTerm} »",
  "Locations: ${siteCount} (select up to ${maximumSelectedSites})":
    "Lieux : ${siteCount} (${maximumSelectedSites} au choix)",
  "Locations: ${siteCount} (maximum selected)": "Lieux : ${siteCount} (choix complet)",

  // What guests have
  "My orders": "Mes commandes",
  "My rewards": "Mes avantages",
  "View all": "Tout voir",
  "View all orders": "Voir toutes les commandes",
  "Your upcoming ticket orders and food & drink orders will be shown here.":
    "Vos prochaines séances et commandes s’afficheront ici.",
  "Sign in": "Se connecter",
  "Sign up": "S’inscrire",
  "Sign out": "Se déconnecter",
  "Forgot your password?": "Mot de passe oublié ?",
  "My account": "Mon compte",
  "My details": "Mes informations",
  Email: "E-mail",
  Password: "Mot de passe",
  "New here? Collect points from your first film.":
    "Nouveau ici ? Gagnez des points dès votre premier film.",
  "Sign in to earn points & get access to special rewards!":
    "Connectez-vous pour gagner des points et des avantages !",
};
