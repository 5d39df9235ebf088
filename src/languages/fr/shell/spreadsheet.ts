/*
 * Covers a spreadsheet import in French, from choosing a file through mapping columns to the
 * result or error. The file prompts are wrapped in a muted-link tag, so they need a renderer that
 * knows it, while the other messages are plain text. Result messages choose singular or plural
 * with a test for more than one, because French treats zero as singular.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const spreadsheet = {
    chooseSpreadsheet:
        '<muted-link>Choisissez une feuille de calcul à importer. Formats pris en charge : .csv, .txt, .xls et .xlsx.</muted-link>',
    // Replaces the list of formats with a link to an article, for tags with several levels.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>Choisissez une feuille de calcul à importer. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">En savoir plus</a> sur les formats de fichier pris en charge.</muted-link>`,
    // Appends whatever identifies the column, so "B" gives "Colonne B".
    column: ({name}) => `Colonne ${name}`,
    downloadCSV: 'Télécharger CSV',
    downloadFailed: 'Échec du téléchargement',
    dragAndDrop:
        '<muted-link>Faites glisser et déposez votre feuille de calcul ici, ou choisissez un fichier ci-dessous. Formats pris en charge : .csv, .txt, .xls et .xlsx.</muted-link>',
    // Drag-and-drop twin of chooseSpreadsheetMultiLevelTag; both use the same article link.
    dragAndDropMultiLevelTag: () =>
        `<muted-link>Faites glisser et déposez votre feuille de calcul ici, ou choisissez un fichier ci-dessous. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">En savoir plus</a> sur les formats de fichier pris en charge.</muted-link>`,
    // About a mapped column with blanks in it; fieldNotMapped is for a required field with no
    // column.
    emptyMappedField: ({fieldName}) =>
        `Oups ! Le champ (« ${fieldName} ») contient une ou plusieurs valeurs vides. Veuillez vérifier et réessayer.`,
    // The field name is shown as given, so pass the label the user sees.
    fieldNotMapped: ({fieldName}) => `Oups ! Un champ requis (« ${fieldName} ») n'a pas été mappé. Veuillez vérifier et réessayer.`,
    fileContainsHeader: 'Le fichier contient des en-têtes de colonnes',
    import: 'Importer une feuille de calcul',
    // 0 gives "0 catégorie a été ajoutée.", 1 keeps the singular, and 3 gives "3 catégories ont
    // été ajoutées."
    importCategoriesSuccessfulDescription: ({categories}) =>
        categories > 1 ? `${categories} catégories ont été ajoutées.` : `${categories} catégorie a été ajoutée.`,
    importDescription:
        'Choisissez les champs à mapper depuis votre feuille de calcul en cliquant sur le menu déroulant à côté de chaque colonne importée ci-dessous.',
    importFailedDescription:
        'Veuillez vous assurer que tous les champs sont correctement remplis et réessayez. Si le problème persiste, veuillez contacter Valetor.',
    importFailedTitle: "Échec de l'importation",
    // Returns plural forms rather than a finished string: `one` is fixed text for a single new
    // member, `other` is a function of the count.
    importMemberConfirmation: () => ({
        one: 'Veuillez confirmer les informations ci-dessous pour un nouveau membre de l’espace de travail qui sera ajouté dans le cadre de cet import. Les membres existants ne recevront aucune mise à jour de rôle ni de message d’invitation.',
        // Called with the number of new members; 4 gives "les 4 nouveaux membres".
        other: (count) =>
            `Veuillez confirmer les informations ci-dessous pour les ${count} nouveaux membres de l’espace de travail qui seront ajoutés dans le cadre de cet import. Les membres existants ne recevront aucune mise à jour de rôle ni de message d’invitation.`,
    }),
    // The order of the tests matters: the combined case must come first, or an import that both
    // adds and updates would report only one of the two.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Both counts must be non-zero. With added 2 and updated 1 the result is "2 membres
        // ajoutés, 1 membre mis à jour."; "mis" is the same in singular and plural, so only
        // "membre" takes an s.
        if (added && updated) {
            return `${added} ${added > 1 ? 'membres ajoutés' : 'membre ajouté'}, ${updated} membre${updated > 1 ? 's' : ''} mis à jour.`;
        }
        // Reached with updates but no additions; a count of 1 uses a fixed sentence.
        if (updated) {
            return updated > 1 ? `${updated} membres ont été mis à jour.` : '1 membre a été mis à jour.';
        }
        // Additions alone: 5 gives "5 membres ont été ajoutés."
        if (added) {
            return added > 1 ? `${added} membres ont été ajoutés.` : '1 membre a été ajouté.';
        }
        // Zero or undefined for both counts ends up here.
        return "Aucun membre n'a été ajouté ou mis à jour.";
    },
    importMultiLevelTagsSuccessfulDescription: 'Des étiquettes à plusieurs niveaux ont été ajoutées.',
    // Noun, adjective and verb all change in French, so whole sentences are swapped rather than an
    // s being added.
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates > 1 ? `${rates} taux journaliers ont été ajoutés.` : `${rates} taux journalier a été ajouté.`,
    importSpreadsheet: 'Importer une feuille de calcul',
    importSpreadsheetLibraryError:
        'Échec du chargement du module de feuille de calcul. Veuillez vérifier votre connexion Internet et réessayer.',
    importSuccessfulTitle: 'Importation réussie',
    // Same threshold as the categories: 1 gives "1 étiquette a été ajoutée."
    importTagsSuccessfulDescription: ({tags}) => (tags > 1 ? `${tags} étiquettes ont été ajoutées.` : `${tags} étiquette a été ajoutée.`),
    invalidFileMessage:
        'Le fichier que vous avez téléchargé est soit vide, soit contient des données invalides. Veuillez vous assurer que le fichier est correctement formaté et contient les informations nécessaires avant de le télécharger à nouveau.',
    // Quotes the rejected value next to the field name, so the user can find the cell to correct.
    invalidMappedField: ({fieldName, value}) =>
        `Oups ! Le champ (« ${fieldName} ») ne peut pas contenir « ${value} ». Veuillez vérifier et réessayer.`,
    roles: {approveTo: 'Transmet à', ignore: 'Ignorer', submitTo: 'Soumet à'},
    // For one field chosen on several columns, which leaves unclear which column should supply it.
    singleFieldMultipleColumns: ({fieldName}) =>
        `Oups ! Vous avez associé un seul champ ("${fieldName}") à plusieurs colonnes. Veuillez vérifier et réessayer.`,
    sizeNotMet: 'La taille du fichier doit être supérieure à 0 octet',
    upload: 'Ajouter une feuille de calcul',
} satisfies TranslationTable['spreadsheet'];
