/*
 * Supplies the Italian wording for managing tags: creating, editing, deleting, importing and
 * requiring them, in single-level or multi-level lists. Simple labels and errors are strings,
 * while texts with links, counts or connection names are functions. Some links come from CONST and
 * lead to fixed help pages; others are passed in by the caller because they depend on where the
 * user is working. Several warnings are cut into numbered fragments that make sense only when
 * joined in order.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const tags = {
    addTag: 'Aggiungi tag',
    approverDescription: 'Approvatore',
    cannotDeleteOrDisableAllTags: {
        description: 'Almeno un tag deve rimanere abilitato perché il tuo spazio di lavoro richiede tag.',
        title: 'Impossibile eliminare o disabilitare tutti i tag',
    },
    cannotMakeAllTagsOptional: {
        description: 'Almeno un tag deve rimanere obbligatorio perché le impostazioni del tuo spazio di lavoro richiedono tag.',
        title: 'Impossibile rendere facoltativi tutti i tag',
    },
    cannotMakeTagListRequired: {
        description: 'È possibile rendere obbligatoria una lista di tag solo se il tuo spazio di lavoro ha più livelli di tag.',
        title: "Impossibile rendere obbligatorio l'elenco di tag",
    },
    configureMultiLevelTags: 'Configura il tuo elenco di tag su più livelli.',
    customTagName: 'Nome personalizzato del tag',
    deleteFailureMessage: "Si è verificato un errore durante l'eliminazione del tag, riprova",
    deleteTag: 'Elimina tag',
    deleteTagConfirmation: 'Sei sicuro di voler eliminare questo tag?',
    deleteTags: 'Elimina i tag',
    deleteTagsConfirmation: 'Sei sicuro di voler eliminare questi tag?',
    // Combines a fixed help link from CONST with a caller-supplied link for importing the
    // spreadsheet again. The two are not interchangeable: the first explains dependent tags, the
    // second leads to the update action.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}) =>
        `<muted-text>Stai usando <a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">tag dipendenti</a>. Per aggiornarli puoi <a href="${importSpreadsheetLink}">reimportare un foglio di calcolo</a>.</muted-text>`,
    disableTag: 'Disabilita tag',
    disableTags: 'Disabilita i tag',
    editTag: 'Modifica tag',
    editTags: 'Modifica i tag',
    emptyTags: {
        subtitle: 'Aggiungi un tag per tracciare progetti, località, dipartimenti e altro.',
        // Richer counterpart of the plain subtitle above it, with centring markup and a help link.
        // Its closing tags must stay in reverse order of opening, with centered-text inside
        // muted-text.
        subtitleHTML: () =>
            `<muted-text><centered-text>Aggiungi tag per tracciare progetti, località, dipartimenti e altro. <a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">Scopri di più</a> su come formattare i file di tag da importare.</centered-text></muted-text>`,
        // Meant for tags that come from an accounting connection, so it sends the user to the
        // accounting page instead of inviting them to add tags. The caller provides that page's
        // address.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>I tuoi tag vengono importati da una connessione contabile. Per modificarli vai alla <a href="${accountingPageURL}">contabilità</a>.</centered-text></muted-text>`,
        title: 'Non hai creato nessun tag',
    },
    enableTag: 'Abilita tag',
    enableTags: 'Abilita i tag',
    existingTagError: 'Esiste già un tag con questo nome',
    findTag: 'Cerca tag',
    genericFailureMessage: "Si è verificato un errore durante l'aggiornamento del tag, riprova",
    glCode: 'Codice GL',
    importMultiLevelTags: {
        firstRowTitle: 'La prima riga è il titolo per ogni elenco di tag',
        glAdjacentColumn: "C'è un codice GL nella colonna adiacente",
        independentTags: 'Questi sono tag indipendenti',
    },
    importMultiLevelTagsSupportingText: "Ecco un'anteprima dei tuoi tag. Se è tutto a posto, fai clic qui sotto per importarli.",
    importTags: 'Importa tag',
    importTagsSupportingText: 'Codifica le spese con uno o più tipi di tag.',
    // The connection name is part of the link text, so the whole phrase "impostazioni di" plus the
    // name is clickable. The address and the name must describe the same connection, since nothing
    // here checks that they match.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `I tag qui sotto sono importati dalle <a href="${settingsLink}">impostazioni di ${connectionName}</a>.`,
    // Asterisks mark emphasis and are not meant to be seen, so this needs a renderer that
    // understands them, unlike the neighbouring messages that use HTML. A count of 4 gives "*4
    // colonne*". The emphasised words Nome and Abilitato refer to choices the user must find on
    // screen, so they should match the labels shown there.
    importedTagsMessage: ({columnCounts}) =>
        `Abbiamo trovato *${columnCounts} colonne* nel tuo foglio di calcolo. Seleziona *Nome* accanto alla colonna che contiene i nomi dei tag. Puoi anche selezionare *Abilitato* accanto alla colonna che imposta lo stato dei tag.`,
    invalidTagNameError: 'Il nome del tag non può essere 0. Si prega di scegliere un valore diverso.',
    notRequireTags: 'Non richiedere',
    overrideMultiTagWarning: {
        prompt1: 'Sei sicuro?',
        prompt2: ' I tag esistenti verranno sovrascritti, ma prima puoi',
        prompt3: ' scaricare un backup',
        prompt4: '.',
        title: 'Importa tag',
    },
    requireTag: 'Richiedi tag',
    requireTags: 'Richiedi i tag',
    requiresTag: 'I membri devono assegnare un tag a tutte le spese',
    subtitle: 'I tag permettono di classificare i costi in modo più dettagliato.',
    switchSingleToMultiLevelTagWarning: {
        prompt1: 'Cambiare i livelli dei tag cancellerà tutti i tag attuali.',
        prompt2: ' Ti suggeriamo prima di',
        prompt3: ' scaricare un backup',
        prompt4: ' esportando i tuoi tag.',
        prompt5: ' Scopri di più',
        prompt6: ' sui livelli dei tag.',
        title: 'Cambia i livelli dei tag',
    },
    // Follows the same plural shape as maxExpenseAgeDays in the rules texts: a fixed string for
    // one and a function for other counts. The noun "Tag" does not change in the Italian plural,
    // so just the number differs, as in "1 Tag" and "5 Tag".
    tagCount: () => ({one: '1 Tag', other: (count) => `${count} Tag`}),
    tagLevel: {
        multiLevel: 'Tag multilivello',
        singleLevel: 'Tag a un solo livello',
    },
    tagName: 'Nome del tag',
    tagRequiredError: 'Il nome del tag è obbligatorio',
    tagRules: 'Regole del tag',
    trackBillable: 'Traccia le spese fatturabili',
    updateGLCodeFailureMessage: "Si è verificato un errore durante l'aggiornamento del codice GL, riprova",
} satisfies TranslationTable['workspace']['tags'];
