/*
 * Holds the words of the film programme: title, teaser, synopsis, credits and, for some films, the
 * reason for the age rating. Each entry sits under a short film id, the same kind of id by which
 * the events name their films, such as "salt" or "moon". The translatable fields are built by
 * text() when the module loads, one argument for each language, and nothing here depends on a
 * chain or on the time. FilmTexts is the shape that the entries are checked against, while the
 * table's own type keeps the exact ids.
 */
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { text } from "../chain/texts.ts";

/**
 * Prose is translatable, whereas the credits are plain strings, because names read the same in
 * each language. A new required field has to be filled in for all eighteen films before the table
 * compiles; an optional one, like note, can be added film by film. Code that handles films in
 * general should work with this type, since the type of a single entry in the table lists just the
 * fields that entry has.
 */
export interface FilmTexts {
  title: TranslatableText;
  /** One sentence for lists. */
  brief: TranslatableText;
  /**
   * The number of languages can differ from that of the brief of the same film. The films "tower",
   * "moon" and "goose" have a German synopsis; "matches", "umbrella" and "forest" have a German
   * brief but only an English and a French synopsis. The versions are also not
   * sentence-by-sentence translations: for "ferry" the English text mentions the purser's thirty
   * years of counting and the French one leaves them out. A change to the plot therefore means
   * reading each version, not just replacing the matching sentence.
   */
  synopsis: TranslatableText;
  /** Why the film has its age rating. */
  note?: TranslatableText;
  /**
   * A single string despite the plural, and each entry here holds one name; a second director
   * would have to go into the same string. The name is all there is, with no id for a person
   * behind it. The same people recur across films, and one of them directs one film and acts in
   * others, so anything that groups films by person depends on identical spelling throughout the
   * table.
   */
  directors: string;
  /**
   * The whole cast in one string, the names separated by a comma and a space. Splitting "fridge"
   * at that separator gives three names. A name must not contain a comma itself, or it would come
   * apart into two. The field is required, so a film without a cast still needs a value, and code
   * that splits the string has to allow for an empty one, which yields one empty name and not an
   * empty list.
   */
  actors: string;
}

/**
 * With satisfies, the compiler checks each entry against FilmTexts, so a missing synopsis or a
 * misspelt field is an error, yet the type keeps the eighteen ids. Annotating the constant as a
 * Record over string instead would widen the keys to any string, and a mistyped id would go
 * unnoticed. The price is that optional fields are known entry by entry: five films have a note,
 * "ferry" among them, and reading note from an entry chosen by a variable id needs the entry typed
 * as FilmTexts first.
 */
export const filmTexts = {
  ferry: {
    title: text("Last Ferry to Sandholm", "Dernier ferry pour Sandholm"),
    brief: text(
      "A night crossing, nine passengers, and a car deck that is one car too full.",
      "Une traversée de nuit, neuf passagers, et une voiture de trop sur le pont.",
    ),
    synopsis: text(
      "The island of Sandholm gives up its ferry on the last night of the year. Nine people have tickets, ten cars are on board, and the purser, who has counted them every evening for thirty years, refuses to dock until somebody explains the tenth.",
      "L’île de Sandholm perd son ferry la dernière nuit de l’année. Neuf passagers, dix voitures : le commissaire de bord refuse d’accoster tant que personne n’explique la dixième.",
    ),
    note: text(
      "Moderate peril, one strong scene at sea",
      "Quelques dangers, une scène forte en mer",
    ),
    directors: "Ilse Tamm",
    actors: "Jonas Wieck, Mara Oldenhoff, Edvard Lunde, Petra Sund",
  },
  tower: {
    title: text("Siebenundzwanzig Stockwerke", "Vingt-sept étages"),
    brief: text(
      "The lift has stopped. Nobody on the twenty-seventh floor seems to mind.",
      "L’ascenseur est en panne. Au vingt-septième étage, personne ne s’en plaint.",
      "Der Aufzug steht. Im siebenundzwanzigsten Stock stört das niemanden.",
    ),
    synopsis: text(
      "When the lift of a tower block breaks down for good, the people at the top decide not to come down again. They open a bakery, a school and a small court of law, and a boy with a balloon becomes their postman.",
      "Quand l’ascenseur d’une tour tombe en panne pour de bon, ceux d’en haut décident de ne plus redescendre. Ils ouvrent une boulangerie, une école et un petit tribunal, et un garçon au ballon devient leur facteur.",
      "Als der Aufzug eines Hochhauses endgültig ausfällt, beschließen die Leute ganz oben, nicht mehr herunterzukommen. Sie eröffnen eine Bäckerei, eine Schule und ein kleines Gericht, und ein Junge mit Luftballon wird ihr Briefträger.",
    ),
    directors: "Ruben Asel",
    actors: "Mara Oldenhoff, Friedhelm Quast, Noor Ellam",
  },
  piano: {
    title: text("Quartet for a Broken Piano", "Quatuor pour un piano cassé"),
    brief: text(
      "Three musicians, one key that sticks, and a concert that cannot be moved.",
      "Trois musiciens, une touche qui colle et un concert impossible à reporter.",
    ),
    synopsis: text(
      "The trio has one rehearsal left and a piano that plays only one wrong note, but plays it always. The tuner they send for turns out to have written the piece forty years ago, and to have meant the note.",
      "Il reste au trio une répétition et un piano qui ne fait qu’une fausse note, mais la fait toujours. L’accordeur qu’ils appellent se révèle avoir écrit le morceau quarante ans plus tôt, et voulu cette note.",
    ),
    directors: "Clémence Aubrac",
    actors: "Tobias Renn, Ines Valadour, Yusuf Karaman, Dorothea Blum",
  },
  tiger: {
    title: text("Tiger in the Stairwell", "Un tigre dans l’escalier"),
    brief: text(
      "Something large has moved into number 14, and it pays its rent on time.",
      "Quelque chose de grand a emménagé au 14, et paie son loyer à l’heure.",
    ),
    synopsis: text(
      "The tenants of number 14 hear it at night between the second and the third floor. The landlord knows what it is and raises the rent. Then the light in the stairwell goes out, and the caretaker has left the spare bulbs upstairs.",
      "Les locataires du 14 l’entendent la nuit, entre le deuxième et le troisième étage. Le propriétaire sait ce que c’est et augmente le loyer. Puis la lumière de l’escalier s’éteint, et le gardien a laissé les ampoules en haut.",
    ),
    note: text("Strong threat, injury detail", "Forte menace, blessures visibles"),
    directors: "Ruben Asel",
    actors: "Noor Ellam, Viktor Hansted, Petra Sund",
  },
  moon: {
    title: text("Mondfahrt für Anfänger", "La Lune pour débutants"),
    brief: text(
      "Seven-year-old Pelle has a ladder, a sandwich and a plan.",
      "Pelle, sept ans, a une échelle, un sandwich et un plan.",
      "Pelle ist sieben und hat eine Leiter, ein Butterbrot und einen Plan.",
    ),
    synopsis: text(
      "The moon is full on Friday and Pelle's ladder is only two rungs too short. With the help of a retired roofer and a very patient cat he sets out to bring back something his grandmother left up there.",
      "Vendredi, la lune est pleine, et il ne manque que deux barreaux à l’échelle de Pelle. Avec un couvreur à la retraite et un chat très patient, il part chercher ce que sa grand-mère a oublié là-haut.",
      "Am Freitag ist Vollmond, und Pelles Leiter ist nur zwei Sprossen zu kurz. Mit einem Dachdecker im Ruhestand und einer sehr geduldigen Katze macht er sich auf, etwas zu holen, das seine Großmutter dort oben vergessen hat.",
    ),
    directors: "Hanna Brockdorf",
    actors: "Emil Sager, Friedhelm Quast, Dorothea Blum",
  },
  signal: {
    title: text("Deep Signal", "Signal profond"),
    brief: text(
      "A weather station on the ice receives its own forecast, one day early.",
      "Une station météo sur la glace reçoit ses propres prévisions, avec un jour d’avance.",
    ),
    synopsis: text(
      "Two meteorologists at the end of a polar winter pick up a signal from beneath the ice. It reads out the weather, correctly, a day before it happens. On the fourth evening the forecast is for one person fewer.",
      "À la fin d’un hiver polaire, deux météorologues captent un signal venu de sous la glace. Il annonce le temps, sans erreur, un jour à l’avance. Le quatrième soir, il prévoit une personne de moins.",
    ),
    note: text("Sustained threat", "Menace continue"),
    directors: "Sigrun Falkdal",
    actors: "Edvard Lunde, Ines Valadour",
  },
  salt: {
    title: text("The Salt Road", "La Route du sel"),
    brief: text(
      "Two brothers drive a gritter over the last open pass of the winter.",
      "Deux frères conduisent une saleuse sur le dernier col ouvert de l’hiver.",
    ),
    synopsis: text(
      "Nils and Aksel have not spoken since their father's funeral, and the cab of a gritting lorry has two seats. Between them and the coast lie three hundred kilometres of white road and a load of salt that somebody else is waiting for.",
      "Nils et Aksel ne se parlent plus depuis l’enterrement de leur père, et la cabine d’une saleuse n’a que deux sièges. Jusqu’à la côte, il leur reste trois cents kilomètres de route blanche et un chargement de sel que quelqu’un d’autre attend.",
    ),
    directors: "Sigrun Falkdal",
    actors: "Viktor Hansted, Edvard Lunde, Anna Karin Solberg",
  },
  curtain: {
    title: text("The Understudy", "La Doublure"),
    brief: text(
      "She knows every part in the house. Tonight she will need three of them.",
      "Elle connaît tous les rôles du théâtre. Ce soir, il lui en faudra trois.",
    ),
    synopsis: text(
      "For eleven seasons Agnes has waited behind the curtain in somebody else's yellow shoes. On opening night the leading lady, the murderer and the prompter all fail to appear, and the audience includes an inspector.",
      "Depuis onze saisons, Agnes attend derrière le rideau dans les souliers jaunes d’une autre. Le soir de la première, la vedette, le meurtrier et le souffleur ne viennent pas, et il y a un inspecteur dans la salle.",
    ),
    directors: "Clémence Aubrac",
    actors: "Dorothea Blum, Tobias Renn, Jonas Wieck",
  },
  octopus: {
    title: text("Eight Arms, No Alibi", "Huit bras, aucun alibi"),
    brief: text(
      "The only witness sits in an aquarium and has opinions about everybody.",
      "Le seul témoin vit dans un aquarium et juge tout le monde.",
    ),
    synopsis: text(
      "Inspector Otto is the best detective of the harbour police, and the only one who sleeps under a stone. When the key to the aquarium disappears, all traces lead to somebody with suction cups.",
      "L’inspecteur Otto est le meilleur enquêteur de la police du port, et le seul qui dorme sous une pierre. Quand la clé de l’aquarium disparaît, toutes les traces mènent à quelqu’un qui a des ventouses.",
    ),
    directors: "Bao Lindqvist",
    actors: "Yusuf Karaman, Noor Ellam, Emil Sager",
  },
  goose: {
    title: text("Die Gans, die Nein sagte", "L’Oie qui disait non"),
    brief: text(
      "Every autumn the geese fly south. This one would like to see that in writing.",
      "Chaque automne, les oies partent au sud. Celle-ci voudrait voir ça par écrit.",
      "Jeden Herbst fliegen die Gänse nach Süden. Diese hätte das gern schriftlich.",
    ),
    synopsis: text(
      "Frieda is a goose with a red scarf and a question. While her flock forms up for the journey she stays behind, and finds out who turns off the light in the north.",
      "Frieda est une oie avec une écharpe rouge et une question. Pendant que les autres se rangent pour le voyage, elle reste, et découvre qui éteint la lumière dans le Nord.",
      "Frieda ist eine Gans mit rotem Schal und einer Frage. Während ihr Schwarm sich zur Reise aufstellt, bleibt sie da und findet heraus, wer im Norden das Licht ausmacht.",
    ),
    directors: "Hanna Brockdorf",
    actors: "Mara Oldenhoff, Emil Sager",
  },
  matches: {
    title: text("Streichholz\u00adsommer", "L’Été des allumettes"),
    brief: text(
      "Six friends, one box of matches, and the driest July anyone remembers.",
      "Six amis, une boîte d’allumettes et le mois de juillet le plus sec depuis toujours.",
      "Sechs Freunde, eine Schachtel Streichhölzer und der trockenste Juli seit Menschengedenken.",
    ),
    synopsis: text(
      "The summer after school is meant to last for ever. Then the old boathouse burns down, and each of the six knows exactly which of the others it was.",
      "L’été d’après le lycée doit durer toujours. Puis le vieux hangar à bateaux brûle, et chacun des six sait exactement lequel des autres l’a fait.",
    ),
    note: text("Tobacco, some strong language", "Tabac, quelques grossièretés"),
    directors: "Leni Marquardt",
    actors: "Noor Ellam, Luis Behrend, Alma Trost, Emil Sager",
  },
  fridge: {
    title: text("What the Fridge Knows", "Ce que sait le frigo"),
    brief: text(
      "The light stays on when the door is shut. Somebody has to be reading in there.",
      "La lumière reste allumée quand la porte est fermée. Quelqu’un doit y lire.",
    ),
    synopsis: text(
      "A shared flat, four names on the shelves, and a fifth shelf that belongs to nobody. The cheese has been moved. A comedy for everyone who has ever opened the door at three in the morning.",
      "Une colocation, quatre noms sur les étagères, et une cinquième étagère qui n’est à personne. Le fromage a changé de place. Une comédie pour tous ceux qui ont déjà ouvert la porte à trois heures du matin.",
    ),
    note: text("Mild horror, spoiled milk", "Un peu d’horreur, du lait tourné"),
    directors: "Bao Lindqvist",
    actors: "Luis Behrend, Ines Valadour, Alma Trost",
  },
  clock: {
    title: text("The Man Who Stole an Hour", "L’Homme qui vola une heure"),
    brief: text(
      "On the night the clocks change, a station porter puts one aside for himself.",
      "La nuit du changement d’heure, un porteur de gare en garde une pour lui.",
    ),
    synopsis: text(
      "Every spring an hour goes missing, and for once somebody is there to catch it. Porter Anton Krol spends his stolen sixty minutes in small change: a dance, a goodbye, a train that was already gone.",
      "Chaque printemps, une heure disparaît, et pour une fois quelqu’un est là pour l’attraper. Le porteur Anton Krol dépense ses soixante minutes volées en petite monnaie : une danse, un adieu, un train déjà parti.",
    ),
    directors: "Leni Marquardt",
    actors: "Friedhelm Quast, Anna Karin Solberg",
  },
  summit: {
    title: text("The Wrong Summit", "Le Mauvais Sommet"),
    brief: text(
      "After nine days in the snow they plant their flag. The mountain is next door.",
      "Après neuf jours de neige, ils plantent leur drapeau. La montagne est à côté.",
    ),
    synopsis: text(
      "The first ascent was to make the Hansen expedition famous. It did: nobody had ever climbed that hill with oxygen before. The story of a very small mountain and a very long way down.",
      "La première ascension devait rendre célèbre l’expédition Hansen. C’est fait : personne n’avait jamais gravi cette colline avec de l’oxygène. L’histoire d’une toute petite montagne et d’une très longue descente.",
    ),
    directors: "Sigrun Falkdal",
    actors: "Viktor Hansted, Petra Sund, Luis Behrend",
  },
  whale: {
    title: text("Where the Whale Sleeps", "Là où dort la baleine"),
    brief: text(
      "One whale, one sailing boat, and eleven weeks without a word.",
      "Une baleine, un voilier et onze semaines sans un mot.",
    ),
    synopsis: text(
      "Whales sleep upright, for a quarter of an hour at a time. A woman in a small red boat has followed one of them across an ocean to film it, and hardly ever dares to breathe.",
      "Les baleines dorment debout, un quart d’heure à la fois. Une femme dans un petit bateau rouge en a suivi une à travers un océan pour la filmer, et n’ose presque jamais respirer.",
    ),
    directors: "Anna Karin Solberg",
    actors: "",
  },
  umbrella: {
    title: text("Ein Schirm zu viel", "Un parapluie de trop"),
    brief: text(
      "Forty mourners in the rain, and one of them has come with a red umbrella.",
      "Quarante personnes en deuil sous la pluie, et un parapluie rouge.",
      "Vierzig Trauergäste im Regen, und einer ist mit rotem Schirm gekommen.",
    ),
    synopsis: text(
      "At the funeral of the head of an umbrella factory, the family counts the heirs from above. There is one too many, she is soaked, and she has brought the only umbrella that was never made there.",
      "À l’enterrement du patron d’une fabrique de parapluies, la famille compte les héritiers d’en haut. Il y en a une de trop, elle est trempée, et elle a apporté le seul parapluie qui ne vienne pas de la maison.",
    ),
    directors: "Ruben Asel",
    actors: "Alma Trost, Tobias Renn, Dorothea Blum",
  },
  chess: {
    title: text("Queen Takes Nothing", "La dame ne prend rien"),
    brief: text(
      "The world champion has stopped taking pieces, and she is still winning.",
      "La championne du monde ne prend plus de pièces, et elle gagne toujours.",
    ),
    synopsis: text(
      "In the sixth game of the final, Irina Vael refuses to capture a pawn. She refuses the next one too. As her opponent's army grows closer, so do the two men who bet on the result.",
      "À la sixième partie de la finale, Irina Vael refuse de prendre un pion. Elle refuse aussi le suivant. L’armée de son adversaire approche, et les deux hommes qui ont parié sur le résultat aussi.",
    ),
    directors: "Clémence Aubrac",
    actors: "Ines Valadour, Yusuf Karaman, Jonas Wieck",
  },
  forest: {
    title: text("Noch Licht im Wald", "Une lumière dans la forêt"),
    brief: text(
      "The path is on no map, and the lamp at its end has been lit for you.",
      "Le sentier n’est sur aucune carte, et la lampe au bout est allumée pour toi.",
      "Der Weg steht auf keiner Karte, und die Lampe an seinem Ende brennt für dich.",
    ),
    synopsis: text(
      "Every child of the village knows not to follow the yellow path after dark. Greta follows it because she has forgotten her scarf, and finds a house in which tomorrow's breakfast is already laid for two.",
      "Au village, chaque enfant sait qu’on ne suit pas le chemin jaune après la nuit tombée. Greta le suit, parce qu’elle a oublié son écharpe, et trouve une maison où le petit-déjeuner de demain est déjà servi pour deux.",
    ),
    directors: "Hanna Brockdorf",
    actors: "Alma Trost, Friedhelm Quast",
  },
} satisfies Record<string, FilmTexts>;
