/*
 * Delivers the German texts for managing tags: creating, editing, deleting, importing them and
 * switching between one and several tag levels. Fixed strings cover labels, errors and
 * confirmations, whereas functions fill in links, connection names and counts. Two warnings are
 * split into numbered fragments, which read as one passage when joined in order. Links come from
 * two sources: help pages from the shared constants and in-app targets from the caller.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The leading blanks in the prompt fragments are deliberate parts of the text: joined without a
 * separator, prompt1 to prompt4 of overrideMultiTagWarning read '... aber Sie können zuerst ein
 * Backup herunterladen.' Trimming them would run words together. In
 * switchSingleToMultiLevelTagWarning, prompt4 opens with a comma and so has no blank in front.
 */
export const tags = {
    addTag: 'Tag hinzufügen',
    approverDescription: 'Genehmiger',
    cannotDeleteOrDisableAllTags: {
        description: 'Mindestens ein Tag muss aktiviert bleiben, da Ihr Arbeitsbereich Tags verlangt.',
        title: 'Es können nicht alle Tags gelöscht oder deaktiviert werden',
    },
    cannotMakeAllTagsOptional: {
        description: 'Mindestens ein Tag muss erforderlich bleiben, da Ihre Arbeitsbereichseinstellungen Tags verlangen.',
        title: 'Es können nicht alle Tags optional sein',
    },
    cannotMakeTagListRequired: {
        description:
            'Sie können eine Tag-Liste nur dann zur Pflicht machen, wenn in Ihrem Arbeitsbereich mehrere Tag-Ebenen eingerichtet sind.',
        title: 'Tag-Liste kann nicht zur Pflicht gemacht werden',
    },
    configureMultiLevelTags: 'Konfigurieren Sie Ihre Liste von Tags für die mehrstufige Kategorisierung.',
    customTagName: 'Benutzerdefinierter Tag-Name',
    deleteFailureMessage: 'Beim Löschen des Tags ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
    deleteTag: 'Tag löschen',
    deleteTagConfirmation: 'Möchten Sie diesen Tag wirklich löschen?',
    deleteTags: 'Tags löschen',
    deleteTagsConfirmation: 'Möchten Sie diese Tags wirklich löschen?',
    // Mixes both link sources: the explanation of dependent tags is a constant address, while the
    // import link must be passed in.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}) =>
        `<muted-text>Sie verwenden <a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">abhängige Tags</a>. Sie können <a href="${importSpreadsheetLink}">eine Kalkulationstabelle neu importieren</a>, um Ihre Tags zu aktualisieren.</muted-text>`,
    disableTag: 'Tag deaktivieren',
    disableTags: 'Tags deaktivieren',
    editTag: 'Tag bearbeiten',
    editTags: 'Tags bearbeiten',
    emptyTags: {
        subtitle: 'Fügen Sie einen Tag hinzu, um Projekte, Standorte, Abteilungen und mehr zu verfolgen.',
        // Richer counterpart of the plain subtitle above, with centring tags and a help link. Show
        // it where markup is rendered, and use subtitle where it would appear as raw text.
        subtitleHTML: () =>
            `<muted-text><centered-text>Fügen Sie Tags hinzu, um Projekte, Standorte, Abteilungen und mehr zu verfolgen. <a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">Erfahren Sie mehr</a> über das Format von Tag-Dateien für den Import.</centered-text></muted-text>`,
        // Meant for an empty list when tags come from an accounting connection, so it points to
        // that connection instead of suggesting that tags be added by hand.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Ihre Tags werden derzeit aus einer Buchhaltungsverbindung importiert. Gehen Sie zur <a href="${accountingPageURL}">Buchhaltung</a>, um Änderungen vorzunehmen.</centered-text></muted-text>`,
        title: 'Sie haben noch keine Tags erstellt',
    },
    enableTag: 'Tag aktivieren',
    enableTags: 'Tags aktivieren',
    existingTagError: 'Ein Tag mit diesem Namen existiert bereits',
    findTag: 'Tag finden',
    genericFailureMessage: 'Beim Aktualisieren des Tags ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
    glCode: 'GL-Code',
    importMultiLevelTags: {
        firstRowTitle: 'Die erste Zeile enthält den Titel jeder Tag-Liste',
        glAdjacentColumn: 'In der Nachbarspalte steht ein GL-Code',
        independentTags: 'Dies sind unabhängige Tags',
    },
    importMultiLevelTagsSupportingText: 'Hier ist eine Vorschau Ihrer Tags. Wenn alles stimmt, klicken Sie unten, um sie zu importieren.',
    importTags: 'Tags importieren',
    importTagsSupportingText: 'Kontieren Sie Ihre Ausgaben mit einer oder mehreren Arten von Tags.',
    // The connection name is inside the anchor, making the whole phrase clickable: 'Xero' gives
    // the link text 'Einstellungen von Xero'. There is no muted-text wrapper here, so any such
    // styling is up to the caller.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Die Tags unten werden aus den <a href="${settingsLink}">Einstellungen von ${connectionName}</a> importiert.`,
    // The asterisks mark emphasis and belong to the text. A count of 3 gives '*3 Spalten*', and
    // *Name* and *Aktiviert* refer to choices the user makes beside a column.
    importedTagsMessage: ({columnCounts}) =>
        `Wir haben *${columnCounts} Spalten* in Ihrer Tabelle gefunden. Wählen Sie *Name* neben der Spalte, die die Tag-Namen enthält. Sie können auch *Aktiviert* neben der Spalte auswählen, die den Tag-Status festlegt.`,
    invalidTagNameError: 'Der Tag-Name darf nicht 0 sein. Bitte wählen Sie einen anderen Wert.',
    notRequireTags: 'Nicht erforderlich',
    overrideMultiTagWarning: {
        prompt1: 'Bist du sicher?',
        prompt2: ' Die vorhandenen Tags werden überschrieben, aber Sie können',
        prompt3: ' zuerst ein Backup herunterladen',
        prompt4: '.',
        title: 'Tags importieren',
    },
    requireTag: 'Tag erforderlich',
    requireTags: 'Tags erforderlich',
    requiresTag: 'Mitglieder müssen alle Ausgaben mit Tags versehen',
    subtitle: 'Mit Tags lassen sich Kosten genauer klassifizieren.',
    switchSingleToMultiLevelTagWarning: {
        prompt1: 'Das Ändern der Tag-Ebenen löscht alle aktuellen Tags.',
        prompt2: ' Wir empfehlen Ihnen, zuerst',
        prompt3: ' ein Backup herunterzuladen',
        prompt4: ', indem Sie Ihre Tags exportieren.',
        prompt5: ' Erfahren Sie mehr',
        prompt6: ' über Tag-Ebenen.',
        title: 'Tag-Ebenen wechseln',
    },
    // Hands back both plural forms for the consumer to pick from. The one form ignores the count,
    // and other(5) gives '5 Tags'.
    tagCount: () => ({one: '1 Tag', other: (count) => `${count} Tags`}),
    tagLevel: {
        multiLevel: 'Mehrstufige Tags',
        singleLevel: 'Einzelne Ebene von Tags',
    },
    tagName: 'Tag-Name',
    tagRequiredError: 'Der Tag-Name ist erforderlich',
    tagRules: 'Tag-Regeln',
    trackBillable: 'Verfolgen Sie abrechenbare Ausgaben',
    updateGLCodeFailureMessage: 'Beim Aktualisieren des GL-Codes ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
} satisfies TranslationTable['workspace']['tags'];
