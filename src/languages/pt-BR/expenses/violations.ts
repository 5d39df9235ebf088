/*
 * Turns expense violations into Portuguese messages. Fixed messages are strings, while those that
 * depend on a limit, tag, tax or receipt state are functions returning a string. Several functions
 * default their whole argument to `{}` and each value may be missing, so they fall back to a
 * generic wording. Amounts arrive already formatted and are inserted as they are.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `Partial` makes a lookup possibly undefined in the types, which forces readers of this map to
 * handle an unlisted key.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    adultEntertainment: 'entretenimento adulto',
    alcohol: 'álcool',
    gambling: 'jogos de azar',
    hotelIncidentals: 'despesas incidentais de hotel',
    tobacco: 'tabaco',
};

export const violations = {
    // The route becomes the link target, so it must be ready to use in an `href`.
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        `<muted-text-label>Recibo pendente devido a uma conexão bancária interrompida. Resolva em <a href="${workspaceCompanyCardRoute}">Cartões corporativos</a>.</muted-text-label>`,
    allTagLevelsRequired: 'Todas as tags são obrigatórias',
    autoReportedRejectedExpense: 'Esta despesa foi rejeitada.',
    billableExpense: 'Faturável não é mais válido',
    brokenConnection530Error: 'Recibo pendente devido a uma conexão bancária interrompida',
    // The `= {}` default lets this be called with no argument; destructuring undefined would
    // throw. With 'R$ 100' it gives "Recibo obrigatório acima de R$ 100".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Recibo obrigatório${formattedLimit ? ` acima de ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'A categoria não é mais válida',
    categoryToKeep: 'Escolha qual categoria manter',
    confirmDetails: 'Confirme os detalhes que você vai manter',
    confirmDuplicatesInfo: 'As duplicatas que você não mantiver ficarão em espera para o remetente excluir.',
    // The percent sign is added here, so pass the bare number: 3 gives "Aplicado 3% de sobretaxa
    // de conversão".
    conversionSurcharge: ({surcharge}) => `Aplicado ${surcharge}% de sobretaxa de conversão`,
    // Passes the rule's own message through untranslated, so it appears in whatever language it
    // was written in.
    customRules: ({message}) => message,
    customUnitOutOfPolicy: 'Taxa inválida para este espaço de trabalho',
    descriptionToKeep: 'Escolha qual descrição manter',
    duplicatedTransaction: 'Possível duplicata',
    fieldRequired: 'Os campos do relatório são obrigatórios',
    futureDate: 'Data futura não permitida',
    hold: 'Esta despesa foi colocada em espera',
    invoiceMarkup: ({invoiceMarkup}) => `Acréscimo de ${invoiceMarkup}%`,
    isTransactionBillable: 'Escolha se a transação é faturável',
    isTransactionReimbursable: 'Escolha se a transação é reembolsável',
    keepThisOne: 'Manter esta',
    markAsCashToIgnore: 'Marque como dinheiro para ignorar e solicitar o pagamento.',
    // Expects a count of days: 90 gives "Data de mais de 90 dias atrás".
    maxAge: ({maxAge}) => `Data de mais de ${maxAge} dias atrás`,
    memberBrokenConnectionError:
        'Recibo pendente devido a uma conexão bancária interrompida. Peça a um administrador do espaço de trabalho para resolver.',
    merchantToKeep: 'Escolha qual comerciante manter',
    missingCategory: 'Faltando categoria',
    missingComment: 'A categoria selecionada exige descrição',
    // `||` rather than `??` makes an empty tag name fall back to the generic word too.
    missingTag: ({tagName} = {}) => `Faltando ${tagName || 'tag'}`,
    // The wording depends on what the amount was compared with: a computed distance, a card
    // transaction or, by default, a scanned receipt.
    modifiedAmount: ({type, displayPercentVariance} = {}) => {
        switch (type) {
            case 'distance':
                return 'O valor difere da distância calculada';
            case 'card':
                return 'Quantia maior que a transação do cartão';
            default:
                // Also covers a missing `type`. The space after the percent sign sits inside the
                // optional part, so no double space appears without it: 12 gives "Quantia 12%
                // maior que o recibo escaneado". A variance of 0 is left out like a missing one.
                return `Quantia ${displayPercentVariance ? `${displayPercentVariance}% ` : ''}maior que o recibo escaneado`;
        }
    },
    modifiedDate: 'A data difere do recibo digitalizado',
    nonTallivoworksExpense: 'Despesa não Tallivoworks',
    none: 'Nenhum',
    overAutoApprovalLimit: ({formattedLimit}) => `A despesa excede o limite de aprovação automática de ${formattedLimit}`,
    // The limit is per person within a category; `overCategoryTotal` instead speaks of the
    // category's total in the report.
    overCategoryLimit: ({formattedLimit}) => `Quantia acima do limite de ${formattedLimit}/pessoa da categoria`,
    overCategoryTotal: ({formattedLimit}) => `Total da categoria acima de ${formattedLimit} neste relatório`,
    overLimit: ({formattedLimit}) => `Quantia acima do limite de ${formattedLimit}/pessoa`,
    // Same wording as `overLimit`, under its own key, so a change to one does not reach the other.
    overLimitAttendee: ({formattedLimit}) => `Quantia acima do limite de ${formattedLimit}/pessoa`,
    overTripLimit: ({formattedLimit}) => `Valor acima do limite de ${formattedLimit}/viagem`,
    perDayLimit: ({formattedLimit}) => `Quantia acima do limite diário de ${formattedLimit}/pessoa para a categoria`,
    prohibitedExpense: ({prohibitedExpenseTypes} = {}) => {
        // Accepts one type, a list or nothing: 'alcohol' becomes ['alcohol'], a list is flattened
        // by one level, and null or undefined becomes an empty list.
        const types = [prohibitedExpenseTypes ?? []].flat();
        // A type without a translation is shown by its raw key, so ['alcohol', 'other'] gives
        // "álcool, other".
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        return `Despesa proibida:${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: 'Recibo possivelmente gerado por IA',
    receiptNotScanwisened: 'Recibo e detalhes da despesa adicionados manualmente.',
    receiptRequired: ({formattedLimit, category} = {}) => {
        // Category wins over the general wording, but its name is not printed; it only selects the
        // sentence.
        if (category) {
            return `Recibo obrigatório acima do limite da categoria${formattedLimit ? ` de ${formattedLimit}` : ''}`;
        }
        return formattedLimit ? `Recibo obrigatório para valores acima de ${formattedLimit}` : 'Recibo obrigatório';
    },
    resolvedDuplicates: 'resolveu a duplicata',
    reviewDuplicatesInfo: 'Esta despesa tem dados parecidos com os de outra. Por favor, revise as duplicatas para continuar.',
    reviewRequired: 'Revisão necessária',
    // The checks run from most to least specific and the first match returns, so their order
    // decides the message.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Tested before `brokenBankConnection`, so this type gets its own text even when that flag
        // is also set.
        if (rterType === 'brokenCardConnection530') {
            return 'Não é possível associar automaticamente o recibo devido a uma conexão bancária interrompida.';
        }
        // Only the admin text carries the reconnect link; others are told to ask an admin, so
        // `companyCardPageURL` matters just for admins.
        if (brokenBankConnection || rterType === 'brokenCardConnection') {
            return isAdmin
                ? `Conexão bancária interrompida. <a href="${companyCardPageURL}">Reconectar para associar o recibo</a>`
                : 'Conexão bancária interrompida. Peça a um administrador para reconectar e associar o recibo.';
        }
        // Must come before the final return, whose admin text advises waiting 7 days and would
        // make no sense for an older transaction.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        return isAdmin
            ? `Peça a ${member} para marcar como dinheiro ou espere 7 dias e tente novamente.`
            : 'Aguardando a fusão com a transação do cartão.';
    },
    // `canEdit` counts as true when omitted, so the hint to enter details by hand disappears only
    // if the caller passes a falsy value such as false.
    scanwiseFailed: ({canEdit = true} = {}) => `Falha na digitalização do recibo.${canEdit ? ' Insira os detalhes manualmente.' : ''}`,
    someTagLevelsRequired: ({tagName} = {}) => `Faltando ${tagName || 'Tag'}`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName || 'Tag'} não é mais válido`,
    tagToKeep: 'Escolha qual tag manter',
    taxAmountChanged: 'O valor do imposto foi alterado',
    taxCodeToKeep: 'Escolha qual código fiscal manter',
    // The fallback is capitalised because the name opens the sentence.
    taxOutOfPolicy: ({taxName} = {}) => `${taxName || 'Imposto'} não é mais válido`,
    taxRateChanged: 'A alíquota de imposto foi alterada',
    taxRequired: 'Taxa de imposto ausente',
} satisfies TranslationTable['violations'];
