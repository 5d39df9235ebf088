/*
 * Holds the French wording for managing a workspace's tags: adding, editing, deleting, importing
 * from a spreadsheet or an accounting connection, and switching to several tag levels. Fixed texts
 * are strings, while texts that need a link, a name or a count are functions that return the
 * finished sentence when called. Some results carry markup with links, whose targets come either
 * from CONST or from the caller. The object is checked against the tags part of TranslationTable,
 * which also gives the function parameters their types.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The numbered prompts in overrideMultiTagWarning and switchSingleToMultiLevelTagWarning are
 * pieces of running text, meant to be read in order. From prompt2 on, each piece starts with a
 * space; without it « vous pouvez » and « télécharger une sauvegarde » would run together when
 * joined. The cut points leave phrases such as « télécharger une sauvegarde » on their own, so
 * rewording one piece means rereading the whole sequence.
 */
export const tags = {
    addTag: 'Ajouter une étiquette',
    approverDescription: 'Approbateur',
    cannotDeleteOrDisableAllTags: {
        description: 'Au moins une étiquette doit rester activée car votre espace de travail nécessite des étiquettes.',
        title: 'Impossible de supprimer ou de désactiver toutes les étiquettes',
    },
    cannotMakeAllTagsOptional: {
        description: 'Au moins une étiquette doit rester obligatoire car les paramètres de votre espace de travail exigent des étiquettes.',
        title: 'Impossible de rendre toutes les étiquettes facultatives',
    },
    cannotMakeTagListRequired: {
        description:
            "Vous ne pouvez rendre une liste d'étiquettes obligatoire que si votre espace de travail comporte plusieurs niveaux d'étiquettes.",
        title: "Impossible de rendre la liste d'étiquettes obligatoire",
    },
    configureMultiLevelTags: "Configurez votre liste d'étiquettes pour un étiquetage à plusieurs niveaux.",
    customTagName: "Nom d'étiquette personnalisé",
    deleteFailureMessage: "Une erreur s'est produite lors de la suppression de l'étiquette, veuillez réessayer.",
    deleteTag: "Supprimer l'étiquette",
    deleteTagConfirmation: 'Êtes-vous sûr de vouloir supprimer cette étiquette ?',
    deleteTags: 'Supprimer les étiquettes',
    deleteTagsConfirmation: 'Êtes-vous sûr de vouloir supprimer ces étiquettes ?',
    // Mixes two link sources: the explanation of dependent tags is a fixed address from CONST,
    // while the re-import link depends on the caller. The latter goes into the href as given, so
    // it must be a finished URL.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}) =>
        `<muted-text>Vous utilisez des <a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">étiquettes dépendantes</a>. Vous pouvez <a href="${importSpreadsheetLink}">réimporter une feuille de calcul</a> pour mettre à jour vos étiquettes.</muted-text>`,
    disableTag: "Désactiver l'étiquette",
    disableTags: 'Désactiver les étiquettes',
    editTag: "Modifier l'étiquette",
    editTags: 'Modifier les étiquettes',
    emptyTags: {
        subtitle: 'Ajoutez une étiquette pour suivre les projets, les sites, les services, et plus encore.',
        // Takes no argument but is still a function, so callers must invoke it, unlike the plain
        // subtitle above. The result contains markup and needs a renderer that understands it.
        subtitleHTML: () =>
            `<muted-text><centered-text>Ajoutez des étiquettes pour suivre les projets, les sites, les services, et plus encore. <a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">En savoir plus</a> sur le format des fichiers d'étiquettes à importer.</centered-text></muted-text>`,
        // Replaces the invitation to create tags when they come from an accounting connection, and
        // sends the reader to the accounting page instead, because changes are made there.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Vos étiquettes sont actuellement importées à partir d'une connexion comptable. Allez dans la <a href="${accountingPageURL}">comptabilité</a> pour faire des changements.</centered-text></muted-text>`,
        title: "Vous n'avez créé aucune étiquette",
    },
    enableTag: "Activer l'étiquette",
    enableTags: 'Activer les étiquettes',
    existingTagError: 'Une étiquette avec ce nom existe déjà',
    findTag: 'Trouver une étiquette',
    genericFailureMessage: "Une erreur s'est produite lors de la mise à jour de l'étiquette, veuillez réessayer.",
    glCode: 'Code GL',
    importMultiLevelTags: {
        firstRowTitle: "La première ligne contient le titre de chaque liste d'étiquettes",
        glAdjacentColumn: 'La colonne adjacente contient un code GL',
        independentTags: 'Ces étiquettes sont indépendantes',
    },
    importMultiLevelTagsSupportingText: 'Voici un aperçu de vos étiquettes. Si tout est correct, cliquez ci-dessous pour les importer.',
    importTags: 'Importer des étiquettes',
    importTagsSupportingText: "Codez vos dépenses avec un ou plusieurs types d'étiquettes.",
    // The connection name becomes part of the link text, as in « paramètres de Xero », so it
    // should be a display name and not an internal code.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Les étiquettes ci-dessous sont importées depuis les <a href="${settingsLink}">paramètres de ${connectionName}</a>.`,
    // The asterisks are part of the returned string: a count of 4 gives « *4 colonnes* ». They
    // mark the count and the two column choices for emphasis, so keep them paired when rewording.
    importedTagsMessage: ({columnCounts}) =>
        `Nous avons trouvé *${columnCounts} colonnes* dans votre feuille de calcul. Sélectionnez *Nom* à côté de la colonne contenant les noms des étiquettes. Vous pouvez également sélectionner *Activé* à côté de la colonne qui définit le statut des étiquettes.`,
    invalidTagNameError: "Le nom de l'étiquette ne peut pas être 0. Veuillez choisir une autre valeur.",
    notRequireTags: 'Ne pas exiger',
    overrideMultiTagWarning: {
        prompt1: 'Êtes-vous sûr ?',
        prompt2: ' Les étiquettes existantes seront remplacées, mais vous pouvez',
        prompt3: ' télécharger une sauvegarde',
        prompt4: ' au préalable.',
        title: 'Importer des étiquettes',
    },
    requireTag: "Exiger l'étiquette",
    requireTags: 'Exiger les étiquettes',
    requiresTag: 'Les membres doivent étiqueter toutes les dépenses',
    subtitle: 'Les étiquettes permettent de classer les coûts plus finement.',
    switchSingleToMultiLevelTagWarning: {
        prompt1: "Changer les niveaux d'étiquettes effacera toutes les étiquettes actuelles.",
        prompt2: " Nous vous conseillons d'abord de",
        prompt3: ' télécharger une sauvegarde',
        prompt4: ' en exportant vos étiquettes.',
        prompt5: ' En savoir plus',
        prompt6: " à propos des niveaux d'étiquettes.",
        title: "Changer les niveaux d'étiquettes",
    },
    // Returns both plural forms and leaves the choice to the caller. Each form is itself a
    // function of the count: one(1) gives « 1 étiquette » and other(5) gives « 5 étiquettes ».
    // Standard French plural rules put 0 with one as well, which differs from English.
    tagCount: () => ({one: (count) => `${count} étiquette`, other: (count) => `${count} étiquettes`}),
    tagLevel: {
        multiLevel: 'Étiquettes à plusieurs niveaux',
        singleLevel: "Niveau unique d'étiquettes",
    },
    tagName: "Nom de l'étiquette",
    tagRequiredError: "Le nom de l'étiquette est requis",
    tagRules: "Règles d'étiquette",
    trackBillable: 'Suivre les dépenses facturables',
    updateGLCodeFailureMessage: "Une erreur s'est produite lors de la mise à jour du code GL, veuillez réessayer.",
} satisfies TranslationTable['workspace']['tags'];
