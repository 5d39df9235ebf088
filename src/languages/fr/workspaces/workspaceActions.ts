/*
 * Turns workspace change-log entries into French sentences saying what someone changed. Each
 * function receives the raw values of one kind of change; shared helpers translate field names,
 * adjust dates and choose between setting and removing a value. Most texts start with a verb and
 * lack a subject, so they read correctly only after the actor's name. Wording for people, name
 * lists and percentages comes from imported helpers. No state is kept beyond two constant lookup
 * tables.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

/**
 * Values include the article, because French needs the gender and the elision: « la catégorie »
 * but « l'état ». Sentences can then insert them without choosing an article. Keys are matched
 * exactly, including case and spaces, which is why 'default category' and defaultCategory both
 * appear.
 */
const FIELDS: Partial<Record<string, string>> = {
    category: 'la catégorie',
    'default category': 'la catégorie par défaut',
    defaultCategory: 'la catégorie par défaut',
    enabled: "l'état",
    'GL Code': 'le code GL',
    name: 'le nom',
    rate: 'le taux',
    tag: "l'étiquette",
    unit: "l'unité",
};
/**
 * Lists just the unit names that need another wording. Callers fall back to the name they
 * received, so an unlisted unit is shown unchanged.
 */
const UNITS: Partial<Record<string, string>> = {'Per Diem International': 'Per diem'};

/** The change log names fields by their English code words. */
function theField(field: string) {
    // Partial makes a missing entry visible to the type checker, hence the fallback: 'rate' gives
    // « le taux », while an unlisted 'colour' gives « le champ colour ».
    return FIELDS[field] ?? `le champ ${field}`;
}
/** The ordinal suffixes can't tell 1 from 21, and only the first day of a month is "er". */

function dayOfMonth(day?: string | number) {
    // Matches the exact string '1e' alone. '21e', numbers and undefined pass through unchanged, so
    // change can still detect a missing day.
    return day === '1e' ? '1er' : day;
}

/**
 * The leading space belongs to the result, so callers append it directly, and an unset value
 * leaves no stray space or empty parentheses.
 */
function previously(value?: string | number) {
    return isSet(value) ? ` (précédemment ${value})` : '';
}

/**
 * Shared sentence for values that can be set, replaced or removed. The subject must carry its
 * article. For « le code GL », old 10 and new 20 give « a défini le code GL sur « 20 »
 * (précédemment « 10 ») »; without an old value the parentheses disappear.
 */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    // The new value is tested first, so an unset one means removal whatever the old value was. If
    // both are unset, the text is just « a supprimé » and the subject.
    if (!isSet(newValue)) {
        return `a supprimé ${subject}${previously(oldValue)}`;
    }
    // Adds its own parentheses instead of calling previously, because here the old value is quoted
    // to match the new one.
    return `a défini ${subject} sur « ${newValue} »${isSet(oldValue) ? ` (précédemment « ${oldValue} »)` : ''}`;
}

/**
 * approvalMode, defaultCurrency and workspaceName are noun phrases with an article, not sentences.
 * They have the form that a fieldName slot such as the one in updateApprovalMode needs.
 */
export const workspaceActions = {
    addCategory: ({categoryName}) => `a ajouté la catégorie « ${categoryName} »`,
    addTag: ({tagListName, tagName}) => `a ajouté l'étiquette « ${tagName} » à la liste « ${tagListName} »`,
    addTax: ({taxName}) => `a ajouté la taxe « ${taxName} »`,
    addedReportFieldOption: ({fieldName, optionName}) => `a ajouté l'option « ${optionName} » au champ de rapport « ${fieldName} »`,
    approvalMode: "le mode d'approbation",
    defaultCurrency: 'la devise par défaut',
    deleteCategory: ({categoryName}) => `a supprimé la catégorie « ${categoryName} »`,
    // The count is already known here, so the noun is chosen inline: 1 gives « 1 étiquette », 3
    // gives « 3 étiquettes ».
    deleteMultipleTags: ({count, tagListName}) =>
        `a supprimé ${count} ${count === 1 ? 'étiquette' : 'étiquettes'} de la liste « ${tagListName} »`,
    deleteTag: ({tagListName, tagName}) => `a supprimé l'étiquette « ${tagName} » de la liste « ${tagListName} »`,
    deleteTax: ({taxName}) => `a supprimé la taxe « ${taxName} »`,
    // Both values are compared with the text 'true'. A plain truth test would take the string
    // 'false' as enabled, since any non-empty string is truthy.
    preventSelfApproval: ({oldValue, newValue}) =>
        `a ${newValue === 'true' ? 'activé' : 'désactivé'} « Empêcher les auto-approbations » (précédemment ${oldValue === 'true' ? 'activé' : 'désactivé'})`,
    // Both forms are built on each call and share the joined names and the closing note; the
    // caller picks one by count. Here « vous » is the person removed, and the actor's name still
    // goes in front.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const joined = joinNames(submittersNames);
        const note = 'Les rapports précédemment soumis resteront disponibles pour approbation dans votre boîte de réception.';
        return {
            one: `vous a retiré du flux de travail d'approbation et du chat de dépenses de ${joined}. ${note}`,
            other: `vous a retiré des flux de travail d'approbation et des discussions de dépenses de ${joined}. ${note}`,
        };
    },
    removedReportFieldOption: ({fieldName, optionName}) => `a supprimé l'option « ${optionName} » du champ de rapport « ${fieldName} »`,
    setCategoryName: ({oldName, newName}) => `a renommé la catégorie « ${oldName} » en « ${newName} »`,
    updateApprovalMode: ({oldValue, newValue, fieldName}) => `a défini ${fieldName} sur « ${newValue} » (précédemment « ${oldValue} »)`,
    // person takes the email first and the name second, for the new and the old approver alike. A
    // field of 'tag' yields « pour l'étiquette » followed by the quoted name.
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
        `a désigné ${person(newApproverEmail, newApproverName)} comme approbateur pour ${theField(field)} « ${name} » (précédemment ${person(oldApproverEmail, oldApproverName)})`,
    // No new value is passed, so the new state is taken as the opposite of the old: true gives «
    // facultative (précédemment obligatoire) ».
    updateAreCommentsRequired: ({oldValue, categoryName}) =>
        `a rendu la description de la catégorie « ${categoryName} » ${oldValue ? 'facultative (précédemment obligatoire)' : 'obligatoire (précédemment facultative)'}`,
    // Also derived from the old state: a category that was enabled is reported as « désactivé ».
    updateCategory: ({oldValue, categoryName}) => `a ${oldValue ? 'désactivé' : 'activé'} la catégorie « ${categoryName} »`,
    // Bypasses change, so there is no removal wording and the new value appears without quotation
    // marks. It should arrive as readable text.
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}) =>
        `a défini le type de limite de la catégorie « ${categoryName} » sur ${newValue}${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}) =>
        change(`le code GL de la catégorie « ${categoryName} »`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}) =>
        `a défini l'exigence de reçu de la catégorie « ${categoryName} » sur ${newValue}${previously(oldValue)}`,
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}) =>
        change(`le montant maximum de la catégorie « ${categoryName} »`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}) =>
        change(`le code de paie de la catégorie « ${categoryName} »`, oldValue, newValue),
    // Field and unit are translated separately: 'defaultCategory' on 'Per Diem International'
    // begins « a défini la catégorie par défaut de Per diem ».
    updateCustomUnit: ({customUnitName, oldValue, newValue, updatedField}) =>
        `a défini ${theField(updatedField)} de ${UNITS[customUnitName] ?? customUnitName} sur « ${newValue} » (précédemment « ${oldValue} »)`,
    // Reads the new state by truthiness, so it expects a boolean and not the text values that
    // preventSelfApproval compares.
    updateCustomUnitTaxEnabled: ({newValue}) => `a ${newValue ? 'activé' : 'désactivé'} le suivi de la taxe sur les tarifs de distance`,
    updateDescription: ({oldValue, newValue}) => change('la description de cet espace de travail', oldValue, newValue),
    updateMaxExpenseAge: ({oldValue, newValue}) => change("l'âge maximal des dépenses (en jours)", oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => change('le montant au-delà duquel un reçu est requis', oldValue, newValue),
    // Both days are adjusted before the sentence is built: from '1e' to '15e' gives « sur « 15e »
    // (précédemment « 1er ») ».
    updateMonthlyOffset: ({oldValue, newValue}) =>
        change('le jour de soumission mensuelle des rapports', dayOfMonth(oldValue), dayOfMonth(newValue)),
    // A count above 1 means that the options were switched together. With 0, the default, or 1,
    // the text names the single option and adds that all options now share its state. The ending «
    // es » turns « activé » into « activées » to agree with « options ».
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const participle = allEnabled ? 'activé' : 'désactivé';
        return toggledOptionsCount > 1
            ? `a ${participle} toutes les options du champ de rapport « ${fieldName} »`
            : `a ${participle} l'option « ${optionName} » du champ de rapport « ${fieldName} » ; toutes les options sont désormais ${participle}es`;
    },
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) =>
        `a défini la valeur par défaut du champ de rapport « ${fieldName} » sur « ${defaultValue} »`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `a ${optionEnabled ? 'activé' : 'désactivé'} l'option « ${optionName} » du champ de rapport « ${fieldName} »`,
    // The translated field opens the subject, so clearing 'GL Code' gives « a supprimé le code GL
    // de l'étiquette… ».
    updateTag: ({tagListName, tagName, oldValue, newValue, updatedField}) =>
        change(`${theField(updatedField)} de l'étiquette « ${tagName} » de la liste « ${tagListName} »`, oldValue, newValue),
    // Receives the new state directly, so it isn't inverted as in updateCategory.
    updateTagEnabled: ({tagListName, tagName, enabled}) =>
        `a ${enabled ? 'activé' : 'désactivé'} l'étiquette « ${tagName} » dans la liste « ${tagListName} »`,
    updateTagName: ({tagListName, oldName, newName}) =>
        `a renommé l'étiquette « ${oldName} » en « ${newName} » dans la liste « ${tagListName} »`,
    // The field decides the sentence: a rename, a changed code or rate, or a switch on or off.
    // Missing old or new values show as empty quotes in the first two, and the last infers the new
    // state from the old one.
    updateTax: ({taxName, oldValue, newValue, updatedField}) => {
        switch (updatedField) {
            case 'name':
                return `a renommé la taxe "${oldValue ?? ''}" en "${newValue ?? ''}"`;
            case 'code':
            case 'rate':
                // Code and rate can share this sentence because « code » and « taux » are both
                // masculine and fit « le ».
                return `a modifié le ${updatedField === 'code' ? 'code' : 'taux'} de la taxe "${taxName}" de "${oldValue ?? ''}" à "${newValue ?? ''}"`;
            case 'enabled':
                return `a ${oldValue ? 'désactivé' : 'activé'} la taxe "${taxName}"`;
            // An unknown field produces no text, so the caller has to cope with an empty string.
            default:
                return '';
        }
    },
    // Names the rate first and puts its unit in parentheses, using the same lookup and fallback as
    // updateCustomUnit.
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, updatedField, oldValue, newValue}) =>
        `a défini ${theField(updatedField)} du tarif « ${customUnitRateName} » (${UNITS[customUnitName] ?? customUnitName}) sur « ${newValue} » (précédemment « ${oldValue} »)`,
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, oldValue, newValue}) =>
        change(`la part de taxe récupérable du tarif de distance « ${customUnitRateName} »`, oldValue, newValue),
    // The && passes an empty or missing old value straight to change instead of giving it a
    // percentage first, so isSet judges the raw value when deciding whether to mention a previous
    // rate.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, oldValue, newValue, oldTaxPercentage, newTaxPercentage}) =>
        change(
            `le taux de taxe du tarif de distance « ${customUnitRateName} »`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}) =>
        change(`l'indice de description de la catégorie « ${categoryName} »`, oldValue, newValue),
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `a défini la fréquence de soumission automatique sur « ${newFrequency} » (précédemment « ${oldFrequency} »)`,
    workspaceName: 'le nom de cet espace de travail',
} satisfies TranslationTable['workspaceActions'];
