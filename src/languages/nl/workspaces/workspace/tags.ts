/*
 * Contains the Dutch text for managing workspace tags, from adding, editing and deleting them to
 * spreadsheet import and multi-level lists. Most entries are fixed strings; functions cover
 * sentences with links, a connection name or a count. Documentation links are read from CONST,
 * while links to app pages are passed in by the caller. Two import warnings are stored as numbered
 * fragments that form running text only when joined in order.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * In overrideMultiTagWarning and switchSingleToMultiLevelTagWarning, the numbered prompts are
 * pieces of continuous text. Later pieces start with a space, except a lone full stop, so joining
 * them adds no separator: prompt1 to prompt4 of the first give "Weet je het zeker? De bestaande
 * tags worden overschreven, maar je kunt eerst een back-up downloaden." Trimming a leading space
 * would run two words together.
 */
export const tags = {
    addTag: 'Tag toevoegen',
    approverDescription: 'Goedkeurder',
    cannotDeleteOrDisableAllTags: {
        description: 'Ten minste één tag moet ingeschakeld blijven, omdat uw werkruimte tags vereist.',
        title: 'Niet alle tags kunnen worden verwijderd of uitgeschakeld',
    },
    cannotMakeAllTagsOptional: {
        description: 'Ten minste één tag moet verplicht blijven, omdat uw werkruimte-instellingen tags vereisen.',
        title: 'Niet alle tags kunnen optioneel zijn',
    },
    cannotMakeTagListRequired: {
        description: 'Je kunt een taglijst alleen verplicht maken als je werkruimte meerdere tag-niveaus heeft.',
        title: 'Taglijst kan niet verplicht worden gemaakt',
    },
    configureMultiLevelTags: 'Stel uw lijst met tags in voor meerdere niveaus.',
    customTagName: 'Aangepaste tagnaam',
    deleteFailureMessage: 'Er is een fout opgetreden bij het verwijderen van de tag, probeer het opnieuw',
    deleteTag: 'Tag verwijderen',
    deleteTagConfirmation: 'Weet je zeker dat je deze tag wilt verwijderen?',
    deleteTags: 'Tags verwijderen',
    deleteTagsConfirmation: 'Weet je zeker dat je deze tags wilt verwijderen?',
    // Combines two link sources: the explanation of dependent tags is a constant, while the page
    // for importing again comes from the caller.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}) =>
        `<muted-text>U gebruikt <a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">afhankelijke tags</a>. U kunt een <a href="${importSpreadsheetLink}">spreadsheet opnieuw importeren</a> om uw tags bij te werken.</muted-text>`,
    disableTag: 'Tag uitschakelen',
    disableTags: 'Tags uitschakelen',
    editTag: 'Tag bewerken',
    editTags: 'Tags bewerken',
    emptyTags: {
        subtitle: 'Voeg een tag toe om projecten, locaties, afdelingen en meer bij te houden.',
        // The HTML variant of subtitle, with a help link on "Meer informatie". Its inner
        // centered-text tag must close before the outer muted-text tag.
        subtitleHTML: () =>
            `<muted-text><centered-text>Voeg tags toe om projecten, locaties, afdelingen en meer bij te houden. <a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">Meer informatie</a> over de indeling van tagbestanden voor import.</centered-text></muted-text>`,
        // For workspaces whose tags come from an accounting connection. It points to the
        // accounting page instead of inviting the user to add tags, since changes have to be made
        // there.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Je tags worden geïmporteerd via een boekhoudkoppeling. Ga naar <a href="${accountingPageURL}">boekhouding</a> om iets te wijzigen.</centered-text></muted-text>`,
        title: 'Je hebt nog geen tags aangemaakt',
    },
    enableTag: 'Tag inschakelen',
    enableTags: 'Tags inschakelen',
    existingTagError: 'Er bestaat al een tag met deze naam',
    findTag: 'Tag zoeken',
    genericFailureMessage: 'Er is een fout opgetreden bij het bijwerken van de tag, probeer het opnieuw',
    glCode: 'GL-code',
    importMultiLevelTags: {
        firstRowTitle: 'De eerste rij bevat de titel van elke taglijst',
        glAdjacentColumn: 'In de kolom ernaast staat een GL-code',
        independentTags: 'Dit zijn onafhankelijke tags',
    },
    importMultiLevelTagsSupportingText: 'Dit is een voorbeeld van je tags. Als alles klopt, klik dan hieronder om ze te importeren.',
    importTags: 'Tags importeren',
    importTagsSupportingText: 'Codeer uw uitgaven met één soort tag of met meerdere.',
    // The connection name sits inside the link text, so with 'Xero' the clickable part reads
    // "instellingen van Xero". The sentence carries no muted-text wrapper, unlike the other
    // anchor-based texts in this object.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `De onderstaande tags zijn geïmporteerd uit de <a href="${settingsLink}">instellingen van ${connectionName}</a>.`,
    // The asterisks are emphasis markers, not literal punctuation, and must stay paired: a count
    // of 4 gives "*4 kolommen*". The emphasised words Naam and Ingeschakeld refer to choices the
    // user makes, so they should match the wording of those choices.
    importedTagsMessage: ({columnCounts}) =>
        `We hebben *${columnCounts} kolommen* in uw spreadsheet gevonden. Selecteer *Naam* naast de kolom die tag-namen bevat. U kunt ook *Ingeschakeld* selecteren naast de kolom die de tag-status instelt.`,
    invalidTagNameError: 'De tagnaam mag niet 0 zijn. Kies een andere waarde.',
    notRequireTags: 'Niet vereisen',
    overrideMultiTagWarning: {
        prompt1: 'Weet je het zeker?',
        prompt2: ' De bestaande tags worden overschreven, maar je kunt',
        prompt3: ' eerst een back-up downloaden',
        prompt4: '.',
        title: 'Tags importeren',
    },
    requireTag: 'Tag vereisen',
    requireTags: 'Tags vereisen',
    requiresTag: 'Leden moeten alle uitgaven taggen',
    subtitle: 'Met tags kun je kosten gedetailleerder indelen.',
    switchSingleToMultiLevelTagWarning: {
        prompt1: 'Het wisselen van tag-niveaus zal alle huidige tags wissen.',
        prompt2: ' We raden aan eerst',
        prompt3: ' een back-up te downloaden',
        prompt4: ' door uw tags te exporteren.',
        prompt5: ' Meer informatie',
        prompt6: ' over tag-niveaus.',
        title: 'Wissel tag-niveaus om',
    },
    // Hands back a singular string and a plural function, leaving the selection to the caller. A
    // count of 5 passed to other gives "5 Tags"; the singular already contains its number and
    // takes no count.
    tagCount: () => ({one: '1 Tag', other: (count) => `${count} Tags`}),
    tagLevel: {
        multiLevel: 'Meerniveautags',
        singleLevel: 'Eén tag-niveau',
    },
    tagName: 'Tagnaam',
    tagRequiredError: 'Tagnaam is verplicht',
    tagRules: 'Tagregels',
    trackBillable: 'Factureerbare uitgaven bijhouden',
    updateGLCodeFailureMessage: 'Er is een fout opgetreden bij het bijwerken van de GL-code, probeer het alstublieft opnieuw',
} satisfies TranslationTable['workspace']['tags'];
