/*
 * Supplies the Polish wording for managing workspace tags: creating, editing and deleting them,
 * importing them from spreadsheets or accounting software, and switching between one level and
 * several. Several messages are functions that insert a link, a connection name or a column count,
 * and tagCount returns plural forms. Some warnings are instead cut into numbered prompt pieces
 * that make sense only when joined in order. The texts also state limits, for example that at
 * least one tag must stay enabled when the workspace requires tags.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The prompt pieces carry their own leading spaces, so they are joined without a separator. In
 * overrideMultiTagWarning, prompt1 to prompt4 read "Czy jesteś pewien? Istniejące tagi zostaną
 * nadpisane, ale możesz najpierw pobrać kopię zapasową."; trimming a piece would run words
 * together, and reordering would break the grammar. Two name errors are kept apart:
 * tagRequiredError says a name is required, while invalidTagNameError rejects the name 0. Singular
 * and plural action labels, such as deleteTag and deleteTags, are separate keys.
 */
export const tags = {
    addTag: 'Dodaj tag',
    approverDescription: 'Zatwierdzający',
    cannotDeleteOrDisableAllTags: {
        description: 'Co najmniej jeden tag musi pozostać włączony, ponieważ Twoja przestrzeń robocza wymaga tagów.',
        title: 'Nie można usunąć ani wyłączyć wszystkich tagów',
    },
    cannotMakeAllTagsOptional: {
        description: 'Co najmniej jeden tag musi pozostać wymagany, ponieważ ustawienia Twojej przestrzeni roboczej wymagają tagów.',
        title: 'Nie wszystkie tagi mogą być opcjonalne',
    },
    cannotMakeTagListRequired: {
        description:
            'Listę tagów można ustawić jako obowiązkową tylko wtedy, gdy w przestrzeni roboczej skonfigurowano wiele poziomów tagów.',
        title: 'Nie można ustawić listy tagów jako wymaganej',
    },
    configureMultiLevelTags: 'Skonfiguruj listę tagów wielopoziomowych.',
    customTagName: 'Własna nazwa tagu',
    deleteFailureMessage: 'Wystąpił błąd podczas usuwania tagu, spróbuj ponownie',
    deleteTag: 'Usuń tag',
    deleteTagConfirmation: 'Czy na pewno chcesz usunąć ten tag?',
    deleteTags: 'Usuń tagi',
    deleteTagsConfirmation: 'Czy na pewno chcesz usunąć te tagi?',
    // Combines two link sources: the explanation of dependent tags comes from CONST, while the
    // re-import address depends on the caller and must be passed in.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}) =>
        `<muted-text>Używasz <a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">tagów zależnych</a>. Aby je zaktualizować, możesz <a href="${importSpreadsheetLink}">ponownie zaimportować arkusz</a>.</muted-text>`,
    disableTag: 'Wyłącz tag',
    disableTags: 'Wyłącz tagi',
    editTag: 'Edytuj tag',
    editTags: 'Edytuj tagi',
    emptyTags: {
        subtitle: 'Dodaj tag, aby śledzić projekty, lokalizacje, działy i nie tylko.',
        // The markup version of the empty-state text, adding a help link on preparing import
        // files. The plain subtitle next to it has no tags and suits places that show raw text.
        subtitleHTML: () =>
            `<muted-text><centered-text>Dodaj tagi, aby śledzić projekty, lokalizacje, działy i nie tylko. <a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">Dowiedz się więcej</a> o przygotowaniu plików z tagami do importu.</centered-text></muted-text>`,
        // Replaces the invitation to add tags when they come from an accounting connection, since
        // the text sends the user to the accounting page to make changes there.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Twoje tagi są obecnie importowane z połączenia księgowego. Aby wprowadzić zmiany, przejdź do <a href="${accountingPageURL}">księgowości</a>.</centered-text></muted-text>`,
        title: 'Nie masz jeszcze żadnych tagów',
    },
    enableTag: 'Włącz tag',
    enableTags: 'Włącz tagi',
    existingTagError: 'Tag o tej nazwie już istnieje',
    findTag: 'Znajdź tag',
    genericFailureMessage: 'Wystąpił błąd podczas aktualizacji tagu, spróbuj ponownie',
    glCode: 'Kod GL',
    importMultiLevelTags: {
        firstRowTitle: 'Pierwszy wiersz to tytuł dla każdej listy tagów',
        glAdjacentColumn: 'W sąsiedniej kolumnie znajduje się kod GL',
        independentTags: 'Są to niezależne tagi',
    },
    importMultiLevelTagsSupportingText: 'Oto podgląd Twoich tagów. Jeśli wszystko się zgadza, kliknij poniżej, aby je zaimportować.',
    importTags: 'Importuj tagi',
    importTagsSupportingText: 'Opisuj wydatki jednym rodzajem tagów lub wieloma.',
    // The connection name becomes part of the link text, after "ustawień": "Sage Intacct" gives a
    // link reading "ustawień Sage Intacct". It is inserted unchanged, so pass the display name
    // rather than an internal code.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Poniższe tagi są importowane z <a href="${settingsLink}">ustawień ${connectionName}</a>.`,
    // The asterisks mark emphasis around the count and the two column roles, Nazwa and Włączone.
    // Those role names should match the labels users choose from, so reword them together.
    importedTagsMessage: ({columnCounts}) =>
        `Znaleźliśmy *${columnCounts} kolumny* w Twoim arkuszu kalkulacyjnym. Wybierz *Nazwa* obok kolumny, która zawiera nazwy tagów. Możesz również wybrać *Włączone* obok kolumny, która ustawia status tagów.`,
    invalidTagNameError: 'Nazwa tagu nie może być 0. Proszę wybrać inną wartość.',
    notRequireTags: 'Nie wymagaj',
    overrideMultiTagWarning: {
        prompt1: 'Czy jesteś pewien?',
        prompt2: ' Istniejące tagi zostaną nadpisane, ale możesz',
        prompt3: ' najpierw pobrać kopię zapasową',
        prompt4: '.',
        title: 'Importuj tagi',
    },
    requireTag: 'Wymagaj tagu',
    requireTags: 'Wymagaj tagów',
    requiresTag: 'Członkowie muszą tagować wszystkie wydatki',
    subtitle: 'Tagi pozwalają dokładniej klasyfikować koszty.',
    switchSingleToMultiLevelTagWarning: {
        prompt1: 'Zmiana poziomów tagów spowoduje usunięcie wszystkich bieżących tagów.',
        prompt2: ' Sugerujemy najpierw',
        prompt3: ' pobrać kopię zapasową',
        prompt4: ' przez wyeksportowanie tagów.',
        prompt5: ' Dowiedz się więcej',
        prompt6: ' o poziomach tagów.',
        title: 'Zmień poziomy tagów',
    },
    // Polish needs a separate few form, which maxExpenseAgeDays can do without because its noun
    // does not change. A count of 3 belongs to few and gives "3 tagi"; 5 uses other and gives "5
    // tagów", as does 12, since the teens do not follow the 2 to 4 pattern. By Polish plural rules
    // 22 is few again, giving "22 tagi". Dropping few would leave those counts with the wrong
    // ending.
    tagCount: () => ({one: '1 tag', few: (count) => `${count} tagi`, other: (count) => `${count} tagów`}),
    tagLevel: {
        multiLevel: 'Tagi wielopoziomowe',
        singleLevel: 'Jeden poziom tagów',
    },
    tagName: 'Nazwa tagu',
    tagRequiredError: 'Nazwa tagu jest wymagana',
    tagRules: 'Zasady tagu',
    trackBillable: 'Śledź wydatki do refaktury',
    updateGLCodeFailureMessage: 'Wystąpił błąd podczas aktualizacji kodu GL, spróbuj ponownie',
} satisfies TranslationTable['workspace']['tags'];
