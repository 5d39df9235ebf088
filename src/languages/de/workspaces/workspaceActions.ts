/*
 * Turns changes made to a workspace into German log phrases. The sentences start with "hat" and
 * leave out the person who acted, so the caller has to put a subject in front. Most value changes
 * go through change, which picks between set, changed and removed, while on/off changes go through
 * switched. Names of fields and units arrive in English and pass through fieldOf and unitOf before
 * they enter a sentence. A few entries are bare noun phrases in the accusative, which fit as the
 * object of such a sentence.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

/** The service names fields and units in English. Fields stand here with their article, as the object of a sentence. */
const FIELDS: Partial<Record<string, string>> = {
    'GL Code': 'den GL-Code',
    category: 'die Kategorie',
    'default category': 'die Standardkategorie',
    defaultCategory: 'die Standardkategorie',
    enabled: 'den Status',
    name: 'den Namen',
    rate: 'den Betrag',
    tag: 'den Tag',
    unit: 'die Einheit',
};

/**
 * Lists just the unit names that need a German word; unitOf lets other names through. The keys
 * must match the incoming English names exactly, including case and spaces.
 */
const UNITS: Partial<Record<string, string>> = {Distance: 'Entfernung', 'Per Diem International': 'Tagespauschale'};
/**
 * An unlisted field still yields a grammatical object with an article: "rate" gives "den Betrag",
 * while an unknown "color" gives das Feld "color".
 */
const fieldOf = (field: string) => FIELDS[field] ?? `das Feld "${field}"`;
/**
 * Falls back to the name itself, so a unit without a translation appears as it was received:
 * "Distance" becomes "Entfernung", "Bikes" stays "Bikes".
 */
const unitOf = (name: string) => UNITS[name] ?? name;
/**
 * A missing value counts as off. Pass a real boolean, because the string "false" is truthy and
 * would read as "aktiviert".
 */
const switched = (isOn?: boolean) => (isOn ? 'aktiviert' : 'deaktiviert');

/**
 * The returned text brings its own leading space, so callers append it directly to the preceding
 * word. With 50 it gives " (zuvor 50)"; when isSet rejects the value it gives an empty string and
 * the sentence simply ends earlier.
 */
function previously(value?: string | number) {
    return isSet(value) ? ` (zuvor ${value})` : '';
}

/**
 * Builds the sentence for a value that may have been absent before or after the change. The
 * subject must be an accusative phrase with its article, because it follows "hat" directly.
 */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    // The new value is tested first, so a change without one reads as a removal whatever the old
    // value was. If neither is set, the result is just "hat … entfernt" with no bracket.
    if (!isSet(newValue)) {
        return `hat ${subject} entfernt${previously(oldValue)}`;
    }
    // With an old value "A" and a new value "B" this ends in auf "B" geändert (zuvor "A"); without
    // an old value it ends in auf "B" gesetzt. The old value is quoted here, unlike in previously,
    // so the two helpers are not interchangeable.
    return `hat ${subject} auf "${newValue}" ${isSet(oldValue) ? `geändert (zuvor "${oldValue}")` : 'gesetzt'}`;
}

/**
 * Entries without parameters, such as approvalMode and workspaceName, are objects for a sentence
 * and not sentences themselves. Keep their article in the accusative when rewording, or the phrase
 * they are inserted into becomes ungrammatical.
 */
export const workspaceActions = {
    addCategory: ({categoryName}) => `hat die Kategorie "${categoryName}" hinzugefügt`,
    addTag: ({tagListName, tagName}) => `hat den Tag "${tagName}" zur Liste "${tagListName}" hinzugefügt`,
    addTax: ({taxName}) => `hat die Steuer "${taxName}" hinzugefügt`,
    addedReportFieldOption: ({fieldName, optionName}) => `hat die Option "${optionName}" zum Berichtsfeld "${fieldName}" hinzugefügt`,
    approvalMode: 'den Genehmigungsmodus',
    defaultCurrency: 'die Standardwährung',
    deleteCategory: ({categoryName}) => `hat die Kategorie "${categoryName}" entfernt`,
    // The form is chosen here from count, not through a one/other pair: 1 gives "1 Tag", while 0
    // and 3 give "0 Tags" and "3 Tags".
    deleteMultipleTags: ({count, tagListName}) => `hat ${count} ${count === 1 ? 'Tag' : 'Tags'} aus der Liste "${tagListName}" entfernt`,
    deleteTag: ({tagListName, tagName}) => `hat den Tag "${tagName}" aus der Liste "${tagListName}" entfernt`,
    deleteTax: ({taxName}) => `hat die Steuer "${taxName}" entfernt`,
    // Both values arrive as strings, so they are compared with "true" before reaching switched;
    // handing them over directly would make "false" read as enabled. Anything other than "true"
    // counts as off.
    preventSelfApproval: ({oldValue, newValue}) =>
        `hat "Selbstgenehmigungen verhindern" ${switched(newValue === 'true')} (zuvor ${switched(oldValue === 'true')})`,
    // Returns both grammatical forms, with the workflow and chat in the singular under one and in
    // the plural under other. The names are joined once and used in both, and the caller decides
    // which form applies.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const joined = joinNames(submittersNames);
        return {
            one: `hat Sie aus dem Genehmigungsworkflow und dem Ausgaben-Chat von ${joined} entfernt. Bereits eingereichte Berichte bleiben zur Genehmigung in Ihrem Posteingang verfügbar.`,
            other: `hat Sie aus den Genehmigungsworkflows und Ausgaben-Chats von ${joined} entfernt. Bereits eingereichte Berichte bleiben zur Genehmigung in Ihrem Posteingang verfügbar.`,
        };
    },
    removedReportFieldOption: ({fieldName, optionName}) => `hat die Option "${optionName}" aus dem Berichtsfeld "${fieldName}" entfernt`,
    setCategoryName: ({oldName, newName}) => `hat die Kategorie "${oldName}" in "${newName}" umbenannt`,
    // fieldName is placed straight after "hat", so it has to be an accusative phrase with an
    // article, such as the approvalMode entry, and not a raw field key.
    updateApprovalMode: ({oldValue, newValue, fieldName}) => `hat ${fieldName} auf "${newValue}" geändert (zuvor "${oldValue}")`,
    // The rule is identified by a field and a name: field "category" with name "Travel" begins
    // with hat den Genehmiger für die Kategorie "Travel". person takes the email first and the
    // name second for both the new and the old approver.
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
        `hat den Genehmiger für ${fieldOf(field)} "${name}" auf ${person(newApproverEmail, newApproverName)} geändert (zuvor ${person(oldApproverEmail, oldApproverName)})`,
    // Just the old value is supplied, so the new state is taken to be its opposite. A truthy
    // oldValue therefore announces "nicht erforderlich" and mentions "erforderlich" as the earlier
    // state.
    updateAreCommentsRequired: ({oldValue, categoryName}) =>
        `hat die Beschreibung der Kategorie "${categoryName}" auf ${oldValue ? 'nicht erforderlich geändert (zuvor erforderlich)' : 'erforderlich geändert (zuvor nicht erforderlich)'}`,
    // The state reported is the negated old one: oldValue true gives "deaktiviert", and false or
    // missing gives "aktiviert".
    updateCategory: ({oldValue, categoryName}) => `hat die Kategorie "${categoryName}" ${switched(!oldValue)}`,
    // Uses previously instead of change, so the values stay unquoted and there is no wording for a
    // removal; a new value is expected, while the old one may be absent.
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}) =>
        `hat den Limittyp der Kategorie "${categoryName}" auf ${newValue} geändert${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}) => change(`den GL-Code der Kategorie "${categoryName}"`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}) =>
        `hat die Belegpflicht der Kategorie "${categoryName}" auf ${newValue} geändert${previously(oldValue)}`,
    // Amounts are inserted exactly as received, so any currency formatting has to happen before
    // the call.
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}) =>
        change(`den Maximalbetrag der Kategorie "${categoryName}"`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}) =>
        change(`den Lohnabrechnungscode der Kategorie "${categoryName}"`, oldValue, newValue),
    // Both values go into the sentence without an isSet check, so both must be present. For
    // "defaultCategory" on "Distance" it begins "hat die Standardkategorie für Entfernung auf".
    updateCustomUnit: ({customUnitName, oldValue, newValue, updatedField}) =>
        `hat ${fieldOf(updatedField)} für ${unitOf(customUnitName)} auf "${newValue}" geändert (zuvor "${oldValue}")`,
    updateCustomUnitTaxEnabled: ({newValue}) => `hat die Steuerverfolgung für Distanzsätze ${switched(newValue)}`,
    updateDescription: ({oldValue, newValue}) => change('die Beschreibung dieses Arbeitsbereichs', oldValue, newValue),
    updateMaxExpenseAge: ({oldValue, newValue}) => change('das maximale Ausgabenalter (Tage)', oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => change('die Betragsgrenze für die Belegpflicht', oldValue, newValue),
    updateMonthlyOffset: ({oldValue, newValue}) => change('den monatlichen Einreichungstag für Berichte', oldValue, newValue),
    // With more than one option toggled, the sentence speaks of all options and leaves optionName
    // out. With a count of 1, or with none given since it defaults to 0, it names that option and
    // adds that all options now share the state, so optionName is needed there.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) =>
        toggledOptionsCount > 1
            ? `hat alle Optionen des Berichtsfelds "${fieldName}" ${switched(allEnabled)}`
            : `hat die Option "${optionName}" des Berichtsfelds "${fieldName}" ${switched(allEnabled)}, damit sind alle Optionen ${switched(allEnabled)}`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) =>
        `hat den Standardwert des Berichtsfelds "${fieldName}" auf "${defaultValue}" gesetzt`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `hat die Option "${optionName}" des Berichtsfelds "${fieldName}" ${switched(optionEnabled)}`,
    // The translated field opens the subject handed to change, which is why FIELDS stores
    // accusative articles: "GL Code" on tag "A" in list "B" gives den GL-Code des Tags "A" in der
    // Liste "B".
    updateTag: ({tagListName, tagName, oldValue, newValue, updatedField}) =>
        change(`${fieldOf(updatedField)} des Tags "${tagName}" in der Liste "${tagListName}"`, oldValue, newValue),
    updateTagEnabled: ({tagListName, tagName, enabled}) => `hat den Tag "${tagName}" in der Liste "${tagListName}" ${switched(enabled)}`,
    updateTagName: ({tagListName, oldName, newName}) => `hat den Tag "${oldName}" in der Liste "${tagListName}" in "${newName}" umbenannt`,
    // Picks the sentence by the field that changed. Renames take both names from oldValue and
    // newValue and ignore taxName, while the other sentences use taxName to say which tax is
    // meant.
    updateTax: ({taxName, oldValue, newValue, updatedField}) => {
        switch (updatedField) {
            case 'name':
                return `hat die Steuer "${oldValue ?? ''}" in "${newValue ?? ''}" umbenannt`;
            // Code and rate share one sentence and differ just in the noun. A null or undefined
            // value becomes empty quotes, so the words "null" and "undefined" do not reach the
            // reader.
            case 'code':
            case 'rate':
                return `hat den ${updatedField === 'code' ? 'Steuercode' : 'Steuersatz'} für "${taxName}" von "${oldValue ?? ''}" auf "${newValue ?? ''}" geändert`;
            // Derives the new state from oldValue alone, as updateCategory does; newValue is not
            // consulted.
            case 'enabled':
                return `hat die Steuer "${taxName}" ${switched(!oldValue)}`;
            // An unrecognised field gives an empty string, so the caller must be ready for an
            // entry without text.
            default:
                return '';
        }
    },
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, updatedField, oldValue, newValue}) =>
        `hat ${fieldOf(updatedField)} des Satzes "${customUnitRateName}" (${unitOf(customUnitName)}) auf "${newValue}" geändert (zuvor "${oldValue}")`,
    // The percentages are passed on as received and no percent sign is added here.
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, oldValue, newValue}) =>
        change(`den erstattungsfähigen Steueranteil des Distanzsatzes "${customUnitRateName}"`, oldValue, newValue),
    // The percentage is joined to the old tax only when there is an old value. Otherwise the empty
    // value goes to change unwrapped, so that its isSet check can still see that nothing was set
    // before. The new value is wrapped in every case.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, oldValue, newValue, oldTaxPercentage, newTaxPercentage}) =>
        change(
            `den Steuersatz des Distanzsatzes "${customUnitRateName}"`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}) =>
        change(`den Beschreibungshinweis der Kategorie "${categoryName}"`, oldValue, newValue),
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `hat die Häufigkeit der automatischen Einreichung auf "${newFrequency}" geändert (zuvor "${oldFrequency}")`,
    workspaceName: 'den Namen dieses Arbeitsbereichs',
} satisfies TranslationTable['workspaceActions'];
