/*
 * Builds the Dutch sentences that report changes to a workspace, such as categories, tags, taxes,
 * rates, report fields and approval rules. Most entries turn the old and new values of a change
 * into a predicate starting with "heeft", leaving out who did it, so the text has to follow a
 * subject. Small helpers keep the wording uniform: one names the field with its article, one adds
 * the former value, one words an on/off state, and one chooses between set, changed and removed.
 * Shared helpers decide whether a value counts as set and format people and percentages.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import type {TranslationTable} from '@src/languages/types';
import {inDutch, joinNames} from '../shell/wording';

/** The service names fields in English. They stand here with their article, as the object of a sentence. */
const FIELDS: Partial<Record<string, string>> = {
    currency: 'de valuta',
    'default category': 'de standaardcategorie',
    defaultCategory: 'de standaardcategorie',
    enabled: 'de status',
    'GL Code': 'de GL-code',
    name: 'de naam',
    rate: 'het bedrag',
    unit: 'de eenheid',
};

/**
 * The result already carries its article, so callers must not add one: "currency" gives "de
 * valuta". A field that is not in FIELDS still yields a usable phrase, for instance "color" gives
 * "het veld color".
 */
function theField(field: string) {
    return FIELDS[field] ?? `het veld ${field}`;
}

/**
 * The leading space is part of the result, so callers attach it straight to the preceding word.
 * When there is no former value the empty string leaves the sentence without a stray space or
 * empty brackets. Unlike the former value in change, this one is not quoted.
 */
function previously(value?: string | number) {
    return isSet(value) ? ` (voorheen ${value})` : '';
}

/**
 * An undefined state reads as "uitgeschakeld", the same as false.
 */
function switched(isOn: boolean | undefined) {
    return isOn ? 'ingeschakeld' : 'uitgeschakeld';
}

/**
 * The new value is tested first, so an unset one is worded as a removal whether or not an old
 * value exists. After that the old value separates a change from a first setting. With subject "de
 * GL-code", old "10" and new "20" give: heeft de GL-code gewijzigd in "20" (voorheen "10").
 * Without the old value it becomes: heeft de GL-code ingesteld op "20". The subject must bring its
 * own article.
 */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    if (!isSet(newValue)) {
        return `heeft ${subject} verwijderd${previously(oldValue)}`;
    }
    return isSet(oldValue)
        ? `heeft ${subject} gewijzigd in "${newValue}" (voorheen "${oldValue}")`
        : `heeft ${subject} ingesteld op "${newValue}"`;
}

/**
 * The plain strings approvalMode, defaultCurrency and workspaceName are noun phrases with an
 * article, not sentences. That is the form updateApprovalMode needs for its fieldName, which it
 * places directly after "heeft".
 */
export const workspaceActions = {
    addCategory: ({categoryName}) => `heeft de categorie "${categoryName}" toegevoegd`,
    addTag: ({tagListName, tagName}) => `heeft de tag "${tagName}" toegevoegd aan de lijst "${tagListName}"`,
    addTax: ({taxName}) => `heeft de belasting "${taxName}" toegevoegd`,
    addedReportFieldOption: ({fieldName, optionName}) => `heeft de optie "${optionName}" toegevoegd aan het rapportveld "${fieldName}"`,
    approvalMode: 'de goedkeuringsmodus',
    defaultCurrency: 'de standaardvaluta',
    deleteCategory: ({categoryName}) => `heeft de categorie "${categoryName}" verwijderd`,
    // A count of 1 takes the singular "tag"; other counts, 0 included, take "tags".
    deleteMultipleTags: ({count, tagListName}) => `heeft ${count} ${count === 1 ? 'tag' : 'tags'} uit de lijst "${tagListName}" verwijderd`,
    deleteTag: ({tagListName, tagName}) => `heeft de tag "${tagName}" uit de lijst "${tagListName}" verwijderd`,
    deleteTax: ({taxName}) => `heeft de belasting "${taxName}" verwijderd`,
    // Both values arrive as text and are compared with the string 'true', so anything else reads
    // as "uitgeschakeld". New 'true' and old 'false' give "ingeschakeld (voorheen uitgeschakeld)".
    preventSelfApproval: ({oldValue, newValue}) =>
        `heeft "Zelfgoedkeuring voorkomen" ${switched(newValue === 'true')} (voorheen ${switched(oldValue === 'true')})`,
    // Returns an object with a singular and a plural form instead of one string, leaving the
    // choice to the caller. The names are joined once, and both forms must keep the same note,
    // differing in "goedkeuringsworkflow" and "onkostenchat" against their plurals.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const joined = joinNames(submittersNames);
        const note = 'Eerder ingediende rapporten blijven beschikbaar voor goedkeuring in je Inbox.';
        return {
            one: `heeft je verwijderd uit de goedkeuringsworkflow en onkostenchat van ${joined}. ${note}`,
            other: `heeft je verwijderd uit de goedkeuringsworkflows en onkostenchats van ${joined}. ${note}`,
        };
    },
    removedReportFieldOption: ({fieldName, optionName}) => `heeft de optie "${optionName}" uit het rapportveld "${fieldName}" verwijderd`,
    setCategoryName: ({oldName, newName}) => `heeft de categorie "${oldName}" hernoemd naar "${newName}"`,
    updateApprovalMode: ({oldValue, newValue, fieldName}) => `heeft ${fieldName} gewijzigd in "${newValue}" (voorheen "${oldValue}")`,
    // person takes the email before the name, for the new approver as well as the old one.
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
        `heeft de goedkeurder voor de ${inDutch(field)} "${name}" gewijzigd in ${person(newApproverEmail, newApproverName)} (voorheen ${person(oldApproverEmail, oldApproverName)})`,
    // There is no new value here: the new state is the opposite of the old. A truthy oldValue
    // means the description was required and has now become optional.
    updateAreCommentsRequired: ({oldValue, categoryName}) =>
        `heeft de beschrijving voor de categorie "${categoryName}" ${oldValue ? 'optioneel gemaakt (voorheen verplicht)' : 'verplicht gemaakt (voorheen optioneel)'}`,
    // Derives the new state by negating the old one, so oldValue true is reported as
    // "uitgeschakeld".
    updateCategory: ({oldValue, categoryName}) => `heeft de categorie "${categoryName}" ${switched(!oldValue)}`,
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}) =>
        `heeft het limiettype van de categorie "${categoryName}" gewijzigd in ${newValue}${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}) =>
        change(`de GL-code van de categorie "${categoryName}"`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}) =>
        `heeft de bonplicht van de categorie "${categoryName}" gewijzigd in ${newValue}${previously(oldValue)}`,
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}) =>
        change(`het maximumbedrag van de categorie "${categoryName}"`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}) =>
        change(`de payrollcode van de categorie "${categoryName}"`, oldValue, newValue),
    // theField supplies the article, so updatedField "rate" reads "heeft het bedrag van ...".
    updateCustomUnit: ({customUnitName, oldValue, newValue, updatedField}) =>
        `heeft ${theField(updatedField)} van ${inDutch(customUnitName)} gewijzigd in "${newValue}" (voorheen "${oldValue}")`,
    updateCustomUnitTaxEnabled: ({newValue}) => `heeft het bijhouden van belasting op afstandstarieven ${switched(newValue)}`,
    updateDescription: ({oldValue, newValue}) => change('de beschrijving van deze werkruimte', oldValue, newValue),
    updateMaxExpenseAge: ({oldValue, newValue}) => change('de maximale ouderdom van uitgaven (dagen)', oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => change('het drempelbedrag voor verplichte bonnen', oldValue, newValue),
    updateMonthlyOffset: ({oldValue, newValue}) => change('de maandelijkse indieningsdatum van rapporten', oldValue, newValue),
    // allEnabled gives the state that all options now share. With a toggledOptionsCount of 2 or
    // more the sentence speaks of all options at once. With 1, or with the count left out and
    // defaulting to 0, it names the single option and adds that this brought all options into the
    // same state.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const state = switched(allEnabled);
        return toggledOptionsCount > 1
            ? `heeft alle opties van het rapportveld "${fieldName}" ${state}`
            : `heeft de optie "${optionName}" van het rapportveld "${fieldName}" ${state}, waardoor nu alle opties zijn ${state}`;
    },
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) =>
        `heeft de standaardwaarde van het rapportveld "${fieldName}" ingesteld op "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `heeft de optie "${optionName}" van het rapportveld "${fieldName}" ${switched(optionEnabled)}`,
    // Routed through change, so clearing a tag's field is worded as a removal rather than as a
    // change to an empty value.
    updateTag: ({tagListName, tagName, oldValue, newValue, updatedField}) =>
        change(`${theField(updatedField)} van de tag "${tagName}" in de lijst "${tagListName}"`, oldValue, newValue),
    updateTagEnabled: ({tagListName, tagName, enabled}) => `heeft de tag "${tagName}" in de lijst "${tagListName}" ${switched(enabled)}`,
    updateTagName: ({tagListName, oldName, newName}) => `heeft de tag "${oldName}" in de lijst "${tagListName}" hernoemd naar "${newName}"`,
    // Does not use theField, because FIELDS words "rate" as "het bedrag" while a tax needs "het
    // belastingtarief". For 'name' the old and new values are themselves the tax names, so taxName
    // is not used. An unknown field yields an empty string, which callers must be ready for.
    updateTax: ({taxName, oldValue, newValue, updatedField}) => {
        switch (updatedField) {
            case 'name':
                return `heeft de belasting "${oldValue ?? ''}" hernoemd naar "${newValue ?? ''}"`;
            case 'code':
            case 'rate':
                return `heeft ${updatedField === 'code' ? 'de belastingcode' : 'het belastingtarief'} voor "${taxName}" gewijzigd van "${oldValue ?? ''}" naar "${newValue ?? ''}"`;
            case 'enabled':
                // The new state is the opposite of oldValue, as in updateCategory.
                return `heeft de belasting "${taxName}" ${switched(!oldValue)}`;
            default:
                return '';
        }
    },
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, updatedField, oldValue, newValue}) =>
        `heeft ${theField(updatedField)} van het tarief "${customUnitRateName}" (${inDutch(customUnitName)}) gewijzigd in "${newValue}" (voorheen "${oldValue}")`,
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, oldValue, newValue}) =>
        change(`het terugvorderbare deel van het afstandstarief "${customUnitRateName}"`, oldValue, newValue),
    // An empty or missing old value skips withPercentage, so change receives it bare and can word
    // the event as a first setting instead of quoting a former rate made up of a percentage alone.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, oldValue, newValue, oldTaxPercentage, newTaxPercentage}) =>
        change(
            `het belastingtarief van het afstandstarief "${customUnitRateName}"`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}) =>
        change(`de beschrijvingshint van de categorie "${categoryName}"`, oldValue, newValue),
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `heeft de frequentie van automatisch indienen gewijzigd in "${newFrequency}" (voorheen "${oldFrequency}")`,
    workspaceName: 'de naam van deze werkruimte',
} satisfies TranslationTable['workspaceActions'];
