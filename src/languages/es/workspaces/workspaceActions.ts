/*
 * Builds the Spanish sentences that describe changes made to a workspace, such as a renamed
 * category or a new approver. Most start with a lowercase past-tense verb and leave out the
 * subject, so the name of the person who acted has to come before them. Small helpers translate
 * field and unit names and decide between "set", "changed" and "removed" wording from the old and
 * new values. The entries in the table then add only the description of what changed. The
 * sentences are plain text without markup.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

/**
 * Keys must match the logged field name exactly, including case and spaces, which is why the
 * default category appears under two spellings. Each value carries its own article, so sentences
 * must not add another. Partial makes a lookup possibly undefined, which obliges the code to
 * handle unknown names.
 */
const FIELDS: Partial<Record<string, string>> = {
    category: 'la categoría',
    'default category': 'la categoría predeterminada',
    defaultCategory: 'la categoría predeterminada',
    enabled: 'el estado',
    'GL Code': 'el Código de Libro Mayor',
    name: 'el nombre',
    rate: 'el importe',
    tag: 'la etiqueta',
    unit: 'la unidad',
};

/**
 * Units missing here are shown under their own name, through the fallback at each lookup.
 */
const UNITS: Partial<Record<string, string>> = {Distance: 'distancia', 'Per Diem International': 'per diem'};

/**
 * "rate" gives "el importe", while an unlisted "color" gives "el campo color", so a new field
 * still yields a readable sentence.
 */
function theField(field: string) {
    // The change log names fields by their English code words.
    return FIELDS[field] ?? `el campo ${field}`;
}

/**
 * The suffix brings its own leading space, so callers append it directly after the value. Without
 * an old value it adds nothing, which avoids empty parentheses.
 */
function previously(value?: string | number) {
    return isSet(value) ? ` (antes ${value})` : '';
}

/**
 * Chooses among three sentences. With subject "X", old 10 and new 20 give 'cambió X a "20" (antes
 * "10")', a new 20 alone gives 'estableció X en "20"', and an old 10 alone gives "eliminó X (antes
 * 10)".
 */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    // Tested first, so a missing new value counts as a removal whether or not an old one is known.
    if (!isSet(newValue)) {
        return `eliminó ${subject}${previously(oldValue)}`;
    }
    return isSet(oldValue) ? `cambió ${subject} a "${newValue}" (antes "${oldValue}")` : `estableció ${subject} en "${newValue}"`;
}

export const workspaceActions = {
    addCategory: ({categoryName}) => `añadió la categoría "${categoryName}"`,
    addTag: ({tagListName, tagName}) => `añadió la etiqueta "${tagName}" a la lista "${tagListName}"`,
    addTax: ({taxName}) => `añadió el impuesto "${taxName}"`,
    addedReportFieldOption: ({fieldName, optionName}) => `añadió la opción "${optionName}" al campo de informe "${fieldName}"`,
    approvalMode: 'el modo de aprobación',
    defaultCurrency: 'la moneda por defecto',
    deleteCategory: ({categoryName}) => `eliminó la categoría "${categoryName}"`,
    // Picks the noun itself, since the count is already known: 1 gives "1 etiqueta" and 4 gives "4
    // etiquetas".
    deleteMultipleTags: ({count, tagListName}) => `eliminó ${count} ${count === 1 ? 'etiqueta' : 'etiquetas'} de la lista "${tagListName}"`,
    deleteTag: ({tagListName, tagName}) => `eliminó la etiqueta "${tagName}" de la lista "${tagListName}"`,
    deleteTax: ({taxName}) => `eliminó el impuesto "${taxName}"`,
    // The values are compared with the text 'true', not read as booleans; anything else counts as
    // disabled.
    preventSelfApproval: ({oldValue, newValue}) =>
        `${newValue === 'true' ? 'habilitó' : 'deshabilitó'} "Evitar autoaprobaciones" (antes ${oldValue === 'true' ? 'habilitado' : 'deshabilitado'})`,
    // Returns both plural forms with the names already joined, leaving the choice of form to the
    // caller's side. The closing note is shared so the two forms cannot drift apart.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const joined = joinNames(submittersNames);
        const note = 'Los informes enviados anteriormente seguirán estando disponibles para su aprobación en tu bandeja de entrada.';
        return {
            one: `te eliminó del flujo de trabajo de aprobaciones y del chat de gastos de ${joined}. ${note}`,
            other: `te eliminó de los flujos de trabajo de aprobaciones y de los chats de gastos de ${joined}. ${note}`,
        };
    },
    removedReportFieldOption: ({fieldName, optionName}) => `eliminó la opción "${optionName}" del campo de informe "${fieldName}"`,
    setCategoryName: ({oldName, newName}) => `cambió el nombre de la categoría "${oldName}" a "${newName}"`,
    // fieldName goes straight after the verb, so it needs its own article, as in the approvalMode
    // text "el modo de aprobación".
    updateApprovalMode: ({oldValue, newValue, fieldName}) => `cambió ${fieldName} a "${newValue}" (antes "${oldValue}")`,
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
        `cambió el aprobador para ${theField(field)} "${name}" a ${person(newApproverEmail, newApproverName)} (antes ${person(oldApproverEmail, oldApproverName)})`,
    // Only the old value is passed, and the new state is its opposite: if the description was
    // required, it is now optional.
    updateAreCommentsRequired: ({oldValue, categoryName}) =>
        `cambió la descripción de la categoría "${categoryName}" a ${oldValue ? 'opcional (antes obligatoria)' : 'obligatoria (antes opcional)'}`,
    // The verb is the reverse of the old state, so a category that was enabled reads
    // "deshabilitó".
    updateCategory: ({oldValue, categoryName}) => `${oldValue ? 'deshabilitó' : 'habilitó'} la categoría "${categoryName}"`,
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}) =>
        `cambió el tipo de límite de la categoría "${categoryName}" a ${newValue}${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}) =>
        change(`el Código de Libro Mayor de la categoría "${categoryName}"`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}) =>
        `cambió el requisito de recibos de la categoría "${categoryName}" a ${newValue}${previously(oldValue)}`,
    // Goes through change, so clearing the maximum reads as a removal instead of a change to an
    // empty amount.
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}) =>
        change(`el importe máximo de la categoría "${categoryName}"`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}) =>
        change(`el código de nómina de la categoría "${categoryName}"`, oldValue, newValue),
    // For the unit "Distance" and the field "rate", going from 0.5 to 0.6 gives 'cambió el importe
    // de distancia a "0.6" (antes "0.5")'.
    updateCustomUnit: ({customUnitName, oldValue, newValue, updatedField}) =>
        `cambió ${theField(updatedField)} de ${UNITS[customUnitName] ?? customUnitName} a "${newValue}" (antes "${oldValue}")`,
    updateCustomUnitTaxEnabled: ({newValue}) =>
        `${newValue ? 'habilitó' : 'deshabilitó'} el seguimiento de impuestos en las tasas de distancia`,
    updateDescription: ({oldValue, newValue}) => change('la descripción de este espacio de trabajo', oldValue, newValue),
    updateMaxExpenseAge: ({oldValue, newValue}) => change('la antigüedad máxima de los gastos (días)', oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) =>
        change('el importe a partir del cual se requieren recibos', oldValue, newValue),
    updateMonthlyOffset: ({oldValue, newValue}) => change('la fecha de envío mensual de los informes', oldValue, newValue),
    // Covers the case where a change leaves all options in the same state. The count defaults to
    // 0, so a missing count uses the single-option sentence.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const verb = allEnabled ? 'habilitó' : 'deshabilitó';
        // With 3 toggled options the text speaks of all of them; with one it names that option and
        // adds the resulting state of the whole list.
        return toggledOptionsCount > 1
            ? `${verb} todas las opciones del campo de informe "${fieldName}"`
            : `${verb} la opción "${optionName}" del campo de informe "${fieldName}", con lo que todas quedan ${allEnabled ? 'habilitadas' : 'deshabilitadas'}`;
    },
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) =>
        `estableció el valor predeterminado del campo de informe "${fieldName}" en "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `${optionEnabled ? 'habilitó' : 'deshabilitó'} la opción "${optionName}" del campo de informe "${fieldName}"`,
    updateTag: ({tagListName, tagName, oldValue, newValue, updatedField}) =>
        change(`${theField(updatedField)} de la etiqueta "${tagName}" de la lista "${tagListName}"`, oldValue, newValue),
    updateTagEnabled: ({tagListName, tagName, enabled}) =>
        `${enabled ? 'habilitó' : 'deshabilitó'} la etiqueta "${tagName}" de la lista "${tagListName}"`,
    updateTagName: ({tagListName, oldName, newName}) =>
        `cambió el nombre de la etiqueta "${oldName}" a "${newName}" en la lista "${tagListName}"`,
    // Name, code and rate show old and new values, while enabled shows only a verb, taken as the
    // opposite of the old value. A rename leaves out taxName because both names are already in the
    // sentence.
    updateTax: ({taxName, oldValue, newValue, updatedField}) => {
        // A missing value becomes empty quotes, which keeps the word "undefined" out of the text.
        const values = `de "${oldValue ?? ''}" a "${newValue ?? ''}"`;
        switch (updatedField) {
            case 'name':
                return `cambió el nombre del impuesto ${values}`;
            case 'code':
                return `cambió el código del impuesto "${taxName}" ${values}`;
            case 'rate':
                return `cambió la tasa del impuesto "${taxName}" ${values}`;
            case 'enabled':
                return `${oldValue ? 'deshabilitó' : 'habilitó'} el impuesto "${taxName}"`;
            // An unrecognised field gives an empty text, so the caller can receive a message with
            // nothing to show.
            default:
                return '';
        }
    },
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, updatedField, oldValue, newValue}) =>
        `cambió ${theField(updatedField)} de la tasa de ${UNITS[customUnitName] ?? customUnitName} "${customUnitRateName}" a "${newValue}" (antes "${oldValue}")`,
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, oldValue, newValue}) =>
        change(`la porción recuperable del impuesto de la tasa de distancia "${customUnitRateName}"`, oldValue, newValue),
    // The old tax gets its percentage only when there is one; otherwise the empty value passes
    // through, so that change can treat it as not set.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, oldValue, newValue, oldTaxPercentage, newTaxPercentage}) =>
        change(
            `el impuesto de la tasa de distancia "${customUnitRateName}"`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}) =>
        change(`la sugerencia de descripción de la categoría "${categoryName}"`, oldValue, newValue),
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `cambió la frecuencia de envío automático a "${newFrequency}" (antes "${oldFrequency}")`,
    workspaceName: 'el nombre de este espacio de trabajo',
} satisfies TranslationTable['workspaceActions'];
