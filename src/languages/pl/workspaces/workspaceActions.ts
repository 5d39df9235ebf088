/*
 * Builds the Polish phrases that describe changes made to a workspace, such as its categories,
 * tags, taxes, approval rules and distance rates. Many entries hand a subject with the old and new
 * values to change, which picks between wording for removed, set and changed. Raw field and unit
 * names are first translated through small lookup tables that fall back to the name received.
 * Entries that always have both values, or that report a switch, write their sentence directly.
 * Subjects must be in the accusative, because they follow the verb.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import type {TranslationTable} from '@src/languages/types';
import {joinWithAnd} from '../shell/wording';

/** In the accusative, as they follow a verb. */
const FIELD_NAMES: Partial<Record<string, string>> = {
    currency: 'walutę',
    'default category': 'domyślną kategorię',
    defaultCategory: 'domyślną kategorię',
    enabled: 'status',
    'GL Code': 'kod GL',
    name: 'nazwę',
    rate: 'wysokość',
    unit: 'jednostkę',
};

/**
 * In the genitive, unlike FIELD_NAMES, because updateApprovalRule puts these words after "dla".
 */
const RULE_SUBJECTS: Partial<Record<string, string>> = {category: 'kategorii', tag: 'tagu'};

/**
 * Falls back to the raw field name, so an unlisted field still gives a readable message instead of
 * "undefined". For example, "rate" becomes "wysokość", while an unlisted "color" stays "color".
 */
function nameOfField(field: string) {
    return FIELD_NAMES[field] ?? field;
}

const UNITS: Partial<Record<string, string>> = {Distance: 'Dystans', 'Per Diem International': 'Dieta'};

/**
 * Works like nameOfField: "Distance" becomes "Dystans", and a unit missing from the table keeps
 * its own name.
 */
function nameOfUnit(unit: string) {
    return UNITS[unit] ?? unit;
}

/**
 * The leading space belongs to the suffix, so callers join it directly to their text and no stray
 * space remains when there is no old value. previously(50) gives " (wcześniej 50)", without the
 * quotation marks that change puts round an old value it replaces.
 */
function previously(value?: string | number) {
    return isSet(value) ? ` (wcześniej ${value})` : '';
}

/**
 * The new value is tested first, so a cleared setting reads as removed whether or not an old value
 * is known. With "100" and "200" for the subject "kod GL", the result is "zmieniono kod GL na
 * „200” (wcześniej „100”)"; without the old value it is "ustawiono kod GL na „200”". When the new
 * value is unset, the old one is added through previously, which drops out if that is unset too.
 */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    if (!isSet(newValue)) {
        return `usunięto ${subject}${previously(oldValue)}`;
    }
    return isSet(oldValue) ? `zmieniono ${subject} na „${newValue}” (wcześniej „${oldValue}”)` : `ustawiono ${subject} na „${newValue}”`;
}

/**
 * Fixed entries such as approvalMode and workspaceName are noun phrases in the accusative, ready
 * to follow a verb, and not complete messages.
 */
export const workspaceActions = {
    addCategory: ({categoryName}) => `dodano kategorię „${categoryName}”`,
    addTag: ({tagListName, tagName}) => `dodano tag „${tagName}” do listy „${tagListName}”`,
    addTax: ({taxName}) => `dodano podatek „${taxName}”`,
    addedReportFieldOption: ({fieldName, optionName}) => `dodano opcję „${optionName}” do pola raportu „${fieldName}”`,
    approvalMode: 'tryb zatwierdzania',
    defaultCurrency: 'walutę domyślną',
    deleteCategory: ({categoryName}) => `usunięto kategorię „${categoryName}”`,
    // The bracketed count keeps the noun unchanged; written before the noun, 2 would need "tagi"
    // but 5 "tagów".
    deleteMultipleTags: ({count, tagListName}) => `usunięto tagi (${count}) z listy „${tagListName}”`,
    deleteTag: ({tagListName, tagName}) => `usunięto tag „${tagName}” z listy „${tagListName}”`,
    deleteTax: ({taxName}) => `usunięto podatek „${taxName}”`,
    // Both values are compared with the string "true", so anything else, including a missing old
    // value, reads as switched off.
    preventSelfApproval: ({oldValue, newValue}) =>
        `${newValue === 'true' ? 'włączono' : 'wyłączono'} opcję „Blokuj samozatwierdzanie” (wcześniej ${oldValue === 'true' ? 'włączona' : 'wyłączona'})`,
    // The names are joined once and used in both forms. The result is an object with one and
    // other, not a string, so the caller still has to select the form.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinWithAnd(submittersNames);
        return {
            one: `usunął cię z procesu zatwierdzania i czatu wydatków ${names}. Wcześniej przesłane raporty będą nadal dostępne do zatwierdzenia w Twojej skrzynce odbiorczej.`,
            other: `usunięto Cię z przepływów zatwierdzania i czatów wydatków ${names}. Wcześniej złożone raporty będą nadal dostępne do zatwierdzenia w Twojej skrzynce odbiorczej.`,
        };
    },
    removedReportFieldOption: ({fieldName, optionName}) => `usunięto opcję „${optionName}” z pola raportu „${fieldName}”`,
    setCategoryName: ({oldName, newName}) => `zmieniono nazwę kategorii „${oldName}” na „${newName}”`,
    // fieldName is inserted as received and must already be in the accusative, as the approvalMode
    // entry is.
    updateApprovalMode: ({oldValue, newValue, fieldName}) => `zmieniono ${fieldName} na „${newValue}” (wcześniej „${oldValue}”)`,
    // An approver is described by person, which takes the email first and the name second; keep
    // that order for both the new and the old approver.
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
        `zmieniono zatwierdzającego dla ${RULE_SUBJECTS[field] ?? field} „${name}” na ${person(newApproverEmail, newApproverName)} (wcześniej ${person(oldApproverEmail, oldApproverName)})`,
    // Only the old state is passed, and the new one is taken to be its opposite: a truthy oldValue
    // means that the description was required and no longer is.
    updateAreCommentsRequired: ({oldValue, categoryName}) =>
        `zmieniono opis w kategorii „${categoryName}” na ${oldValue ? 'niewymagany (wcześniej wymagany)' : 'wymagany (wcześniej niewymagany)'}`,
    // The verb is derived from the state before the switch, so a truthy oldValue means the
    // category has just been disabled.
    updateCategory: ({oldValue, categoryName}) => `${oldValue ? 'wyłączono' : 'włączono'} kategorię „${categoryName}”`,
    // newValue is printed without quotation marks or a check, so it must be present and already
    // worded for the reader. Only the old value may be left out.
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}) =>
        `zmieniono typ limitu kategorii „${categoryName}” na ${newValue}${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}) => change(`kod GL kategorii „${categoryName}”`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}) =>
        `zmieniono wymóg paragonu w kategorii „${categoryName}” na ${newValue}${previously(oldValue)}`,
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}) =>
        change(`maksymalną kwotę w kategorii „${categoryName}”`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}) =>
        change(`kod płacowy kategorii „${categoryName}”`, oldValue, newValue),
    updateCustomUnit: ({customUnitName, oldValue, newValue, updatedField}) =>
        `zmieniono ${nameOfField(updatedField)} w ustawieniach „${nameOfUnit(customUnitName)}” na „${newValue}” (wcześniej „${oldValue}”)`,
    // Reads the state after the switch, the reverse of updateCategory, so the two conditions
    // cannot be swapped.
    updateCustomUnitTaxEnabled: ({newValue}) => `${newValue ? 'włączono' : 'wyłączono'} śledzenie podatku w stawkach za odległość`,
    updateDescription: ({oldValue, newValue}) => change('opis tej przestrzeni roboczej', oldValue, newValue),
    updateMaxExpenseAge: ({oldValue, newValue}) => change('maksymalny wiek wydatku (w dniach)', oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => change('kwotę wymagającą paragonu', oldValue, newValue),
    updateMonthlyOffset: ({oldValue, newValue}) => change('dzień comiesięcznego przesyłania raportów', oldValue, newValue),
    // A count above 1 means that the options were switched together, so no option is named. With 3
    // and allEnabled true the text says all options were enabled; with 1, or with the count left
    // out and defaulting to 0, it names the single option and adds that all are now enabled.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const verb = allEnabled ? 'włączono' : 'wyłączono';
        return toggledOptionsCount > 1
            ? `${verb} wszystkie opcje pola raportu „${fieldName}”`
            : `${verb} opcję „${optionName}” pola raportu „${fieldName}”, więc wszystkie opcje są ${allEnabled ? 'włączone' : 'wyłączone'}`;
    },
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) =>
        `ustawiono wartość domyślną pola raportu „${fieldName}” na „${defaultValue}”`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `${optionEnabled ? 'włączono' : 'wyłączono'} opcję „${optionName}” pola raportu „${fieldName}”`,
    // The field name becomes the head of the subject: "GL Code" for tag "Biuro" in list "Działy"
    // gives "kod GL tagu „Biuro” z listy „Działy”", which change then completes.
    updateTag: ({tagListName, tagName, oldValue, newValue, updatedField}) =>
        change(`${nameOfField(updatedField)} tagu „${tagName}” z listy „${tagListName}”`, oldValue, newValue),
    updateTagEnabled: ({tagListName, tagName, enabled}) =>
        `${enabled ? 'włączono' : 'wyłączono'} tag „${tagName}” na liście „${tagListName}”`,
    updateTagName: ({tagListName, oldName, newName}) => `zmieniono nazwę tagu „${oldName}” na „${newName}” na liście „${tagListName}”`,
    updateTax: ({taxName, oldValue, newValue, updatedField}) => {
        // Prepared before the switch because the name, code and rate cases share it. The ??
        // fallbacks keep the words "undefined" and "null" out of the text.
        const fromTo = `z "${oldValue ?? ''}" na "${newValue ?? ''}"`;
        switch (updatedField) {
            // taxName is left out here, since the from and to values are themselves the names.
            case 'name':
                return `zmienił nazwę podatku ${fromTo}`;
            case 'code':
                return `zmienił kod podatku "${taxName}" ${fromTo}`;
            case 'rate':
                return `zmienił stawkę podatku "${taxName}" ${fromTo}`;
            case 'enabled':
                // oldValue is the state before the switch, so a truthy value selects the wording
                // for disabling. The from and to text is not used.
                return `${oldValue ? 'wyłączył' : 'włączył'} podatek "${taxName}"`;
            default:
                return '';
        }
    },
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, updatedField, oldValue, newValue}) =>
        `zmieniono ${nameOfField(updatedField)} stawki „${customUnitRateName}” (${nameOfUnit(customUnitName)}) na „${newValue}” (wcześniej „${oldValue}”)`,
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, oldValue, newValue}) =>
        change(`podlegającą odliczeniu część stawki za odległość „${customUnitRateName}”`, oldValue, newValue),
    // The old rate is wrapped only when there is one. A missing oldValue passes straight through
    // to change, which can then say the rate was set instead of changed from an empty one.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, oldValue, newValue, oldTaxPercentage, newTaxPercentage}) =>
        change(
            `stawkę podatku dla stawki za odległość „${customUnitRateName}”`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}) =>
        change(`wskazówkę do opisu w kategorii „${categoryName}”`, oldValue, newValue),
    // Both frequencies are quoted as received, so the caller has to translate them first.
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `zmieniono częstotliwość automatycznego przesyłania na „${newFrequency}” (wcześniej „${oldFrequency}”)`,
    workspaceName: 'nazwę tej przestrzeni roboczej',
} satisfies TranslationTable['workspaceActions'];
