/*
 * Builds the Italian sentences that describe changes made to a workspace, such as a renamed
 * category or a new approval mode. The sentences carry no subject, so the name of whoever made the
 * change has to come before them. Entries share a few private helpers: lookups turn field and unit
 * names into Italian, switched picks the enabling or disabling verb, and change decides between
 * set, changed and removed. The few plain strings are noun phrases with their article, fit to be
 * placed inside such a sentence.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import type {TranslationTable} from '@src/languages/types';
import {joinList} from '../shell/wording';

/**
 * Names carry their Italian article because they are placed straight after a verb, as in "ha
 * cambiato la valuta". The default category appears under two spellings, and both must keep the
 * same text. Partial makes a lookup possibly undefined, hence the fallback in nameOfField.
 */
const FIELD_NAMES: Partial<Record<string, string>> = {
    currency: 'la valuta',
    'default category': 'la categoria predefinita',
    defaultCategory: 'la categoria predefinita',
    enabled: 'lo stato',
    'GL Code': 'il codice GL',
    name: 'il nome',
    rate: "l'importo",
    unit: "l'unità",
};

/**
 * Used only by updateApprovalRule, which shows the raw field for anything but category and tag.
 */
const RULE_SUBJECTS: Partial<Record<string, string>> = {category: 'la categoria', tag: 'il tag'};

function nameOfField(field: string) {
    // An unlisted field appears under its raw name, so the sentence still forms, only with an
    // untranslated word and no article.
    return FIELD_NAMES[field] ?? field;
}

const UNITS: Partial<Record<string, string>> = {Distance: 'Distanza', 'Per Diem International': 'Diaria'};

function nameOfUnit(unit: string) {
    // "Distance" becomes "Distanza", while a unit name outside the table passes through unchanged.
    return UNITS[unit] ?? unit;
}

/**
 * A missing flag counts as off: undefined gives "ha disabilitato".
 */
function switched(isEnabled?: boolean) {
    return isEnabled ? 'ha abilitato' : 'ha disabilitato';
}

/**
 * The leading space is part of the result, so callers append it with no space of their own;
 * without an old value they get no empty brackets.
 */
function previously(value?: string | number) {
    return isSet(value) ? ` (precedentemente ${value})` : '';
}

/**
 * The new value is tested first, so a cleared value reads as a removal whatever the old one was.
 * With subject "la descrizione", old A and new B give 'ha cambiato la descrizione in "B"
 * (precedentemente "A")', B alone gives 'ha impostato la descrizione su "B"', and A alone gives
 * 'ha rimosso la descrizione (precedentemente A)'.
 */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    if (!isSet(newValue)) {
        return `ha rimosso ${subject}${previously(oldValue)}`;
    }
    return isSet(oldValue)
        ? `ha cambiato ${subject} in "${newValue}" (precedentemente "${oldValue}")`
        : `ha impostato ${subject} su "${newValue}"`;
}

export const workspaceActions = {
    addCategory: ({categoryName}) => `ha aggiunto la categoria "${categoryName}"`,
    addTag: ({tagListName, tagName}) => `ha aggiunto il tag "${tagName}" all'elenco "${tagListName}"`,
    addTax: ({taxName}) => `ha aggiunto l'imposta "${taxName}"`,
    addedReportFieldOption: ({fieldName, optionName}) => `ha aggiunto l'opzione "${optionName}" al campo del report "${fieldName}"`,
    approvalMode: 'la modalità di approvazione',
    defaultCurrency: 'la valuta predefinita',
    deleteCategory: ({categoryName}) => `ha rimosso la categoria "${categoryName}"`,
    deleteMultipleTags: ({count, tagListName}) => `ha rimosso ${count} tag dall'elenco "${tagListName}"`,
    deleteTag: ({tagListName, tagName}) => `ha rimosso il tag "${tagName}" dall'elenco "${tagListName}"`,
    deleteTax: ({taxName}) => `ha rimosso l'imposta "${taxName}"`,
    // Both values are compared with the text 'true', so anything else, a missing value included,
    // reads as disabled.
    preventSelfApproval: ({oldValue, newValue}) =>
        `${switched(newValue === 'true')} "Impedisci l'autoapprovazione" (precedentemente ${oldValue === 'true' ? 'abilitato' : 'disabilitato'})`,
    // The two forms differ in the number of workflows and chats, not of names, and the caller
    // picks between them. Both use the same joined list of submitters.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinList(submittersNames);
        const ending = "rimarranno disponibili per l'approvazione nella tua Posta in arrivo.";
        return {
            one: `ti ha rimosso dal flusso di approvazione e dalla chat delle spese di ${names}. I report inviati in precedenza ${ending}`,
            other: `ti ha rimosso dai flussi di approvazione e dalle chat delle spese di ${names}. I report inviati in precedenza ${ending}`,
        };
    },
    removedReportFieldOption: ({fieldName, optionName}) => `ha rimosso l'opzione "${optionName}" dal campo del report "${fieldName}"`,
    setCategoryName: ({oldName, newName}) => `ha rinominato la categoria "${oldName}" in "${newName}"`,
    updateApprovalMode: ({oldValue, newValue, fieldName}) => `ha cambiato ${fieldName} in "${newValue}" (precedentemente "${oldValue}")`,
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
        `ha cambiato l'approvatore per ${RULE_SUBJECTS[field] ?? field} "${name}" in ${person(newApproverEmail, newApproverName)} (precedentemente ${person(oldApproverEmail, oldApproverName)})`,
    // Only the old value is read and the setting is taken to have flipped, so a truthy oldValue
    // means the description is now optional.
    updateAreCommentsRequired: ({oldValue, categoryName}) =>
        `ha reso la descrizione della categoria "${categoryName}" ${oldValue ? 'facoltativa (precedentemente obbligatoria)' : 'obbligatoria (precedentemente facoltativa)'}`,
    // oldValue is the state before the change, hence the negation: an old true gives "ha
    // disabilitato".
    updateCategory: ({oldValue, categoryName}) => `${switched(!oldValue)} la categoria "${categoryName}"`,
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}) =>
        `ha cambiato il tipo di limite della categoria "${categoryName}" in ${newValue}${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}) =>
        change(`il codice GL della categoria "${categoryName}"`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}) =>
        `ha cambiato l'obbligo di ricevuta della categoria "${categoryName}" in ${newValue}${previously(oldValue)}`,
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}) =>
        change(`l'importo massimo della categoria "${categoryName}"`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}) =>
        change(`il codice paghe della categoria "${categoryName}"`, oldValue, newValue),
    updateCustomUnit: ({customUnitName, oldValue, newValue, updatedField}) =>
        `ha cambiato ${nameOfField(updatedField)} di ${nameOfUnit(customUnitName)} in "${newValue}" (precedentemente "${oldValue}")`,
    updateCustomUnitTaxEnabled: ({newValue}) => `${switched(newValue)} il tracciamento delle tasse sulle tariffe di distanza`,
    updateDescription: ({oldValue, newValue}) => change('la descrizione di questo spazio di lavoro', oldValue, newValue),
    updateMaxExpenseAge: ({oldValue, newValue}) => change("l'anzianità massima della spesa (giorni)", oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => change("la soglia per l'obbligo di ricevuta", oldValue, newValue),
    updateMonthlyOffset: ({oldValue, newValue}) => change('la data di invio mensile dei report', oldValue, newValue),
    // Above one toggled option the text speaks of all options. With a count of 1, 0 or none given,
    // it names optionName and adds that all options now share the state in allEnabled.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) =>
        toggledOptionsCount > 1
            ? `${switched(allEnabled)} tutte le opzioni del campo del report "${fieldName}"`
            : `${switched(allEnabled)} l'opzione "${optionName}" del campo del report "${fieldName}": ora tutte le opzioni sono ${allEnabled ? 'abilitate' : 'disabilitate'}`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) =>
        `ha impostato il valore predefinito del campo del report "${fieldName}" su "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `${switched(optionEnabled)} l'opzione "${optionName}" del campo del report "${fieldName}"`,
    updateTag: ({tagListName, tagName, oldValue, newValue, updatedField}) =>
        change(`${nameOfField(updatedField)} del tag "${tagName}" nell'elenco "${tagListName}"`, oldValue, newValue),
    updateTagEnabled: ({tagListName, tagName, enabled}) => `${switched(enabled)} il tag "${tagName}" nell'elenco "${tagListName}"`,
    updateTagName: ({tagListName, oldName, newName}) => `ha rinominato il tag "${oldName}" in "${newName}" nell'elenco "${tagListName}"`,
    updateTax: ({taxName, oldValue, newValue, updatedField}) => {
        // Only null and undefined turn into empty quotes; 0 is kept, so a rate going from 0 to 12
        // reads 'da "0" a "12"'.
        const values = `da "${oldValue ?? ''}" a "${newValue ?? ''}"`;
        switch (updatedField) {
            case 'name':
                return `ha rinominato l'imposta ${values}`;
            case 'code':
                return `ha modificato il codice dell'imposta "${taxName}" ${values}`;
            case 'rate':
                return `ha modificato l'aliquota dell'imposta "${taxName}" ${values}`;
            // Judged by the old state, as in updateCategory: a truthy oldValue means the tax has
            // just been switched off, and newValue is not read.
            case 'enabled':
                return `${oldValue ? 'ha disattivato' : 'ha attivato'} l'imposta "${taxName}"`;
            // Unlike nameOfField, an unknown field yields no text at all, so callers must cope
            // with an empty string.
            default:
                return '';
        }
    },
    // For field rate, unit Distance and rate name Base, 0.6 to 0.7 gives 'ha cambiato l'importo
    // della tariffa "Base" di Distanza in "0.7" (precedentemente "0.6")'.
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, updatedField, oldValue, newValue}) =>
        `ha cambiato ${nameOfField(updatedField)} della tariffa "${customUnitRateName}" di ${nameOfUnit(customUnitName)} in "${newValue}" (precedentemente "${oldValue}")`,
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, oldValue, newValue}) =>
        change(`la parte recuperabile della tariffa di distanza "${customUnitRateName}"`, oldValue, newValue),
    // A falsy oldValue skips withPercentage and reaches change as it is, so no percentage gets
    // attached to a missing old rate.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, oldValue, newValue, oldTaxPercentage, newTaxPercentage}) =>
        change(
            `l'aliquota della tariffa di distanza "${customUnitRateName}"`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}) =>
        change(`il suggerimento per la descrizione della categoria "${categoryName}"`, oldValue, newValue),
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `ha cambiato la frequenza di invio automatico in "${newFrequency}" (precedentemente "${oldFrequency}")`,
    workspaceName: 'il nome di questo spazio di lavoro',
} satisfies TranslationTable['workspaceActions'];
