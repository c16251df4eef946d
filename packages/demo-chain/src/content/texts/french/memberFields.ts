/** The fields of a member’s form. */
export const memberFields: Record<string, string> = {
  "First name": "Prénom",
  "Please enter your first name.": "Veuillez saisir votre prénom.",
  "Please check your first name: something in it does not fit.":
    "Veuillez vérifier votre prénom : quelque chose ne va pas.",
  "Your first name can have at most ${maxLength} characters.":
    "Votre prénom peut compter ${maxLength} caractères au plus.",
  "Last name": "Nom",
  "Please enter your last name.": "Veuillez saisir votre nom.",
  "Please check your last name: something in it does not fit.":
    "Veuillez vérifier votre nom : quelque chose ne va pas.",
  "Your last name can have at most ${maxLength} characters.":
    "Votre nom peut compter ${maxLength} caractères au plus.",
  "Mobile number": "Téléphone mobile",
  "Please enter your mobile number.": "Veuillez saisir votre numéro de mobile.",
  "Please check your mobile number: something in it does not fit.":
    "Veuillez vérifier votre numéro de mobile : quelque chose ne va pas.",
  "Your mobile number can have at most ${maxLength} characters.":
    "Votre numéro de mobile peut compter ${maxLength} caractères au plus.",
  "For news about your showtime, never for advertising.":
    "Pour des nouvelles de votre séance, jamais pour de la publicité.",
  "Home number": "Téléphone fixe",
  "Please enter your home number.": "Veuillez saisir votre numéro de fixe.",
  "Please check your home number: something in it does not fit.":
    "Veuillez vérifier votre numéro de fixe : quelque chose ne va pas.",
  "Your home number can have at most ${maxLength} characters.":
    "Votre numéro de fixe peut compter ${maxLength} caractères au plus.",
  "National ID": "N° de carte d’identité",
  "Please enter your national ID.": "Veuillez saisir votre numéro de carte d’identité.",
  "Please check your national ID: something in it does not fit.":
    "Veuillez vérifier votre numéro de carte d’identité : quelque chose ne va pas.",
  "Your national ID can have at most ${maxLength} characters.":
    "Votre numéro de carte d’identité peut compter ${maxLength} caractères au plus.",
  "Customer number": "Numéro de client",
  "Please enter your customer number.": "Veuillez saisir votre numéro de client.",
  "Please check your customer number: something in it does not fit.":
    "Veuillez vérifier votre numéro de client : quelque chose ne va pas.",
  "Your customer number can have at most ${maxLength} characters.":
    "Votre numéro de client peut compter ${maxLength} caractères au plus.",
  "Street and number": "Rue et numéro",
  "Please enter your street and number.": "Veuillez saisir votre rue et son numéro.",
  "Please check your street and number: something in it does not fit.":
    "Veuillez vérifier la rue et le numéro : quelque chose ne va pas.",
  "Your street and number can have at most ${maxLength} characters.":
    "La rue et le numéro peuvent compter ${maxLength} caractères au plus.",
  District: "Quartier",
  "Please enter your district.": "Veuillez saisir votre quartier.",
  "Please check your district: something in it does not fit.":
    "Veuillez vérifier votre quartier : quelque chose ne va pas.",
  "Your district can have at most ${maxLength} characters.":
    "Votre quartier peut compter ${maxLength} caractères au plus.",
  Town: "Ville",
  "Please enter your town.": "Veuillez saisir votre ville.",
  "Please check your town: something in it does not fit.":
    "Veuillez vérifier votre ville : quelque chose ne va pas.",
  "Your town can have at most ${maxLength} characters.":
    "Votre ville peut compter ${maxLength} caractères au plus.",
  "Please enter your state.": "Veuillez saisir votre région.",
  "Please check your state: something in it does not fit.":
    "Veuillez vérifier votre région : quelque chose ne va pas.",
  "Your state can have at most ${maxLength} characters.":
    "Votre région peut compter ${maxLength} caractères au plus.",
  "Please enter your post code.": "Veuillez saisir votre code postal.",
  "Please check your post code: something in it does not fit.":
    "Veuillez vérifier votre code postal : quelque chose ne va pas.",
  "Your post code can have at most ${maxLength} characters.":
    "Votre code postal peut compter ${maxLength} caractères au plus.",
  "Date of birth": "Date de naissance",
  "Please enter your date of birth.": "Veuillez saisir votre date de naissance.",
  "This is not a date we can read.": "Nous ne pouvons pas lire cette date.",
  "You must be at least ${minAge} years old.": "Il faut avoir au moins ${minAge} ans.",
  Gender: "Genre",
  "Select your gender": "Choisissez votre genre",
  Female: "Femme",
  Male: "Homme",
  Other: "Autre",
  "Please select your gender.": "Veuillez choisir votre genre.",
  "Primary cinema": "Cinéma préféré",
  "Select your primary cinema": "Choisissez votre cinéma préféré",
  "Please select your primary cinema.": "Veuillez choisir votre cinéma préféré.",
  "Select your favourite genres": "Choisissez vos genres de films préférés",
  "Please select at least one genre.": "Veuillez choisir au moins un genre de films.",
  "Maximum ${maxSelection}": "${maxSelection} au plus",
  "Please select at most ${maxSelection}.": "Veuillez en choisir ${maxSelection} au plus.",
  "Send me the programme every Wednesday": "Envoyez-moi le programme chaque mercredi",
  "Please agree to receive the programme to continue.":
    "Veuillez accepter de recevoir le programme pour continuer.",
  "Friends of ${cinemaChainName} may write to me too":
    "Les amis des ${cinemaChainName} peuvent m’écrire aussi",
  "Please agree to hear from our friends to continue.":
    "Veuillez accepter les messages de nos amis pour continuer.",
  "${cinemaChainName} may share my visits with its market researchers":
    "Les ${cinemaChainName} peuvent partager mes visites avec leurs instituts d’études",
  "Please agree to share your visits to continue.":
    "Veuillez accepter de partager vos visites pour continuer.",
  Username: "Nom d’utilisateur",
  "Please enter your username.": "Veuillez saisir votre nom d’utilisateur.",
  "Please check your username: something in it does not fit.":
    "Veuillez vérifier votre nom d’utilisateur : quelque chose ne va pas.",
  "Your username can have at most ${maxLength} characters.":
    "Votre nom d’utilisateur peut compter ${maxLength} caractères au plus.",
  "Yes, I agree to the ": "Oui, j’accepte les ",
  "Terms and Conditions": "conditions générales",
  " of ${cinemaChainName}": " des ${cinemaChainName}",
  "Please agree to the terms and conditions to continue.":
    "Veuillez accepter les conditions générales pour continuer.",
};
