/*
 * Writes the Brazilian Portuguese sentences that tell what somebody changed in a workspace. They
 * begin with the verb, as in 'adicionou a categoria', so the person who acted has to be named
 * outside the text. Entries with an old and a new value mostly go through change, which picks
 * between setting, altering and removing; theField and unitName first turn raw names into
 * Portuguese, and person and withPercentage add details in brackets. A few entries, such as
 * approvalMode, are noun phrases with their article. Nothing is stored between calls.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

/**
 * The lookup is exact and case-sensitive, which is why one field appears under several spellings,
 * such as 'glCode', 'GL code' and 'GL Code'. Partial makes a lookup possibly undefined, so the
 * compiler insists on a fallback.
 */
const FIELDS: Partial<Record<string, string>> = {
    name: 'o nome',
    rate: 'o valor',
    unit: 'a unidade',
    currency: 'a moeda',
    enabled: 'o status',
    category: 'a categoria',
    defaultCategory: 'a categoria padrão',
    'default category': 'a categoria padrão',
    tag: 'a tag',
    glCode: 'o código GL',
    'GL code': 'o código GL',
    'GL Code': 'o código GL',
};
/** The field with its article, which follows its gender. */
function theField(field: string) {
    // A field without an entry keeps its raw name behind a masculine noun: 'color' becomes 'o
    // campo color', which fits the sentences whatever the gender of the name.
    return FIELDS[field] ?? `o campo ${field}`;
}

/**
 * These names carry no article, because the sentences put them straight after 'de', as in 'taxa de
 * distância'.
 */
const UNITS: Partial<Record<string, string>> = {Distance: 'distância', 'Per Diem International': 'diárias'};

function unitName(name: string) {
    return UNITS[name] ?? name;
}

/**
 * The leading space belongs to the result, so callers append it directly and get no stray blank
 * when there is no old value. 50 gives ' (antes 50)', 0 gives ' (antes 0)', and undefined or ''
 * gives nothing.
 */
function previously(value?: string | number) {
    return isSet(value) ? ` (antes ${value})` : '';
}

/**
 * The subject must bring its article, since it follows the verb directly. With old '100' and new
 * '200' the result is 'alterou … para "200" (antes "100")'; without an old value it is 'definiu …
 * como "200"'.
 */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    // An unset new value is tested first, so it reads as a removal even if the old value is unset
    // too. The number 0 counts as set and is not a removal.
    if (!isSet(newValue)) {
        return `removeu ${subject}${previously(oldValue)}`;
    }
    return isSet(oldValue) ? `alterou ${subject} para "${newValue}" (antes "${oldValue}")` : `definiu ${subject} como "${newValue}"`;
}

export const workspaceActions = {
    addCategory: ({categoryName}) => `adicionou a categoria "${categoryName}"`,
    addTag: ({tagListName, tagName}) => `adicionou a tag "${tagName}" à lista "${tagListName}"`,
    addTax: ({taxName}) => `adicionou o imposto "${taxName}"`,
    addedReportFieldOption: ({fieldName, optionName}) => `adicionou a opção "${optionName}" ao campo do relatório "${fieldName}"`,
    approvalMode: 'o modo de aprovação',
    defaultCurrency: 'a moeda padrão',
    deleteCategory: ({categoryName}) => `removeu a categoria "${categoryName}"`,
    // Only exactly 1 takes the singular: 0 and 3 both give 'tags'.
    deleteMultipleTags: ({count, tagListName}) => `removeu ${count} ${count === 1 ? 'tag' : 'tags'} da lista "${tagListName}"`,
    deleteTag: ({tagListName, tagName}) => `removeu a tag "${tagName}" da lista "${tagListName}"`,
    deleteTax: ({taxName}) => `removeu o imposto "${taxName}"`,
    // The values arrive as the strings 'true' and 'false', so they are compared; a plain truth
    // test would take 'false' for on.
    preventSelfApproval: ({oldValue, newValue}) =>
        `${newValue === 'true' ? 'ativou' : 'desativou'} "Impedir autoaprovações" (antes ${oldValue === 'true' ? 'ativado' : 'desativado'})`,
    // Returns both wordings instead of one text. choosePlural in translate.ts picks by a numeric
    // count among the same parameters and throws if there is none, although this function doesn't
    // read it.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const joined = joinNames(submittersNames);
        const note = 'Relatórios enviados anteriormente continuarão disponíveis para aprovação na sua Caixa de Entrada.';
        return {
            one: `removeu você do fluxo de aprovação e do chat de despesas de ${joined}. ${note}`,
            other: `removeu você dos fluxos de aprovação e chats de despesas de ${joined}. ${note}`,
        };
    },
    removedReportFieldOption: ({fieldName, optionName}) => `removeu a opção "${optionName}" do campo do relatório "${fieldName}"`,
    setCategoryName: ({oldName, newName}) => `renomeou a categoria "${oldName}" para "${newName}"`,
    // fieldName comes right after the verb and has to include its article, as 'o modo de
    // aprovação' does.
    updateApprovalMode: ({oldValue, newValue, fieldName}) => `alterou ${fieldName} para "${newValue}" (antes "${oldValue}")`,
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
        `alterou o aprovador para ${theField(field)} "${name}": agora é ${person(newApproverEmail, newApproverName)} (antes ${person(oldApproverEmail, oldApproverName)})`,
    // Only the old value is read, and the new one is taken to be its opposite: a true oldValue
    // means the description was required and is now optional.
    updateAreCommentsRequired: ({oldValue, categoryName}) =>
        `alterou a descrição da categoria "${categoryName}" para ${oldValue ? 'opcional (antes obrigatória)' : 'obrigatória (antes opcional)'}`,
    // Here too oldValue is the state before the change, so true yields 'desativou'.
    updateCategory: ({oldValue, categoryName}) => `${oldValue ? 'desativou' : 'ativou'} a categoria "${categoryName}"`,
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}) =>
        `alterou o tipo de limite da categoria "${categoryName}" para ${newValue}${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}) => change(`o código GL da categoria "${categoryName}"`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}) =>
        `alterou a exigência de recibo da categoria "${categoryName}" para ${newValue}${previously(oldValue)}`,
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}) =>
        change(`o valor máximo da categoria "${categoryName}"`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}) =>
        change(`o código de folha de pagamento da categoria "${categoryName}"`, oldValue, newValue),
    // For 'rate' on 'Distance' from 0.65 to 0.70 this reads 'alterou o valor de distância para
    // "0.70" (antes "0.65")'.
    updateCustomUnit: ({customUnitName, oldValue, newValue, updatedField}) =>
        `alterou ${theField(updatedField)} de ${unitName(customUnitName)} para "${newValue}" (antes "${oldValue}")`,
    updateCustomUnitTaxEnabled: ({newValue}) => `${newValue ? 'ativou' : 'desativou'} o controle de impostos nas taxas de distância`,
    updateDescription: ({oldValue, newValue}) => change('a descrição deste espaço de trabalho', oldValue, newValue),
    updateMaxExpenseAge: ({oldValue, newValue}) => change('o prazo máximo da despesa (dias)', oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => change('o valor acima do qual o recibo é obrigatório', oldValue, newValue),
    updateMonthlyOffset: ({oldValue, newValue}) => change('a data de envio mensal dos relatórios', oldValue, newValue),
    // Above 1, the count means that all options were switched together and optionName is left out.
    // With 1, or with no count and so the default 0, the sentence names the one option whose
    // switch left them all in the same state.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const verb = allEnabled ? 'ativou' : 'desativou';
        return toggledOptionsCount > 1
            ? `${verb} todas as opções do campo do relatório "${fieldName}"`
            : `${verb} a opção "${optionName}" do campo do relatório "${fieldName}", deixando todas as opções ${allEnabled ? 'ativadas' : 'desativadas'}`;
    },
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) =>
        `definiu o valor padrão do campo do relatório "${fieldName}" como "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `${optionEnabled ? 'ativou' : 'desativou'} a opção "${optionName}" do campo do relatório "${fieldName}"`,
    updateTag: ({tagListName, tagName, oldValue, newValue, updatedField}) =>
        change(`${theField(updatedField)} da tag "${tagName}" na lista "${tagListName}"`, oldValue, newValue),
    updateTagEnabled: ({tagListName, tagName, enabled}) =>
        `${enabled ? 'ativou' : 'desativou'} a tag "${tagName}" na lista "${tagListName}"`,
    updateTagName: ({tagListName, oldName, newName}) => `renomeou a tag "${oldName}" para "${newName}" na lista "${tagListName}"`,
    updateTax: ({taxName, oldValue, newValue, updatedField}) => {
        // The fallback to '' keeps the word 'undefined' out of the sentence, while a rate of 0 is
        // still shown.
        const values = `de "${oldValue ?? ''}" para "${newValue ?? ''}"`;
        switch (updatedField) {
            case 'name':
                // taxName is left out because the old and new names are already in values.
                return `renomeou o imposto ${values}`;
            case 'code':
                return `alterou o código do imposto "${taxName}" ${values}`;
            case 'rate':
                return `alterou a taxa do imposto "${taxName}" ${values}`;
            case 'enabled':
                return `${oldValue ? 'desativou' : 'ativou'} o imposto "${taxName}"`;
            default:
                // A field that has no wording gives an empty text instead of a misleading
                // sentence.
                return '';
        }
    },
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, updatedField, oldValue, newValue}) =>
        `alterou ${theField(updatedField)} da taxa de ${unitName(customUnitName)} "${customUnitRateName}" para "${newValue}" (antes "${oldValue}")`,
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, oldValue, newValue}) =>
        change(`a parcela de imposto recuperável da taxa de distância "${customUnitRateName}"`, oldValue, newValue),
    // The guard on oldValue passes an unset name on unchanged, so change can say 'definiu';
    // withPercentage would turn it into a text that counts as set. With both names set, the result
    // is like 'para "ICMS (18%)" (antes "ISS (2%)")'.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, oldValue, newValue, oldTaxPercentage, newTaxPercentage}) =>
        change(
            `o imposto da taxa de distância "${customUnitRateName}"`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}) =>
        change(`a dica de descrição da categoria "${categoryName}"`, oldValue, newValue),
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `alterou a frequência de envio automático para "${newFrequency}" (antes "${oldFrequency}")`,
    workspaceName: 'o nome deste espaço de trabalho',
} satisfies TranslationTable['workspaceActions'];
