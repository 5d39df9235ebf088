/*
 * Turns expense violations into Spanish text. Fixed violations are plain strings; the others are
 * functions whose wording depends on limits, names, roles or the kind of violation. Many accept a
 * call without arguments and then fall back to a general sentence. Limit messages share ofLimit,
 * prohibited expenses are translated through a lookup table, and rter picks the most specific
 * connection problem before the general waiting text.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup possibly undefined in the types, so code that reads the table has to
 * handle a type it does not list.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    adultEntertainment: 'entretenimiento para adultos',
    gambling: 'juegos de apuestas',
    hotelIncidentals: 'gastos adicionales de hotel',
    tobacco: 'tabaco',
};

/**
 * Brings its own leading space and drops the unit together with the limit: "50 €" and "/persona"
 * give " de 50 €/persona", no limit gives an empty string.
 */
function ofLimit(formattedLimit?: string, per = '') {
    return formattedLimit ? ` de ${formattedLimit}${per}` : '';
}

export const violations = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        `<muted-text-label>Recibo pendiente debido a una conexión bancaria rota. Por favor, resuélvelo en <a href="${workspaceCompanyCardRoute}">Tarjetas de empresa</a>.</muted-text-label>`,
    allTagLevelsRequired: 'Todas las etiquetas son obligatorias',
    autoReportedRejectedExpense: 'Este gasto fue rechazado.',
    billableExpense: 'La opción facturable ya no es válida',
    brokenConnection530Error: 'Recibo pendiente debido a una conexión bancaria rota',
    // Without a limit the sentence ends after "obligatorio", which also covers a call with no
    // argument.
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) =>
        `Recibo obligatorio${formattedLimit ? ` para cantidades mayores de ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'La categoría ya no es válida',
    categoryToKeep: 'Elige qué categoría mantener',
    confirmDetails: 'Confirma los detalles que vas a mantener',
    confirmDuplicatesInfo: 'Los duplicados que no mantengas quedarán retenidos para que los elimine quien los envió.',
    conversionSurcharge: ({surcharge}) => `${surcharge}% de recargo aplicado`,
    // The message is passed through untranslated, in whatever language it was written.
    customRules: ({message}) => message,
    customUnitOutOfPolicy: 'Tasa no válida para este espacio de trabajo',
    descriptionToKeep: 'Elige qué descripción mantener',
    duplicatedTransaction: 'Posible duplicado',
    fieldRequired: 'Los campos de informe son obligatorios',
    futureDate: 'No se permiten fechas futuras',
    hold: 'Este gasto está retenido',
    invoiceMarkup: ({invoiceMarkup}) => `Incrementado un ${invoiceMarkup}%`,
    isTransactionBillable: 'Elige si la transacción es facturable',
    isTransactionReimbursable: 'Elige si la transacción es reembolsable',
    keepThisOne: 'Mantener éste',
    markAsCashToIgnore: 'Márcalo como efectivo para ignorarlo y solicitar el pago.',
    maxAge: ({maxAge}) => `Fecha de más de ${maxAge} días`,
    memberBrokenConnectionError:
        'Recibo pendiente debido a una conexión bancaria rota. Pide a un administrador del espacio de trabajo que lo resuelva.',
    merchantToKeep: 'Elige qué comerciante mantener',
    missingCategory: 'Falta la categoría',
    missingComment: 'La categoría seleccionada requiere una descripción',
    // An empty or missing tag name falls back to the generic word: "Falta etiqueta".
    missingTag: ({tagName} = {}) => `Falta ${tagName || 'etiqueta'}`,
    // A missing or unknown type is treated as a mismatch with the scanned receipt. There, a
    // variance of 15 gives "Importe 15% mayor al del recibo escaneado"; a missing or zero variance
    // leaves the percentage out.
    modifiedAmount: ({type, displayPercentVariance} = {}) => {
        switch (type) {
            case 'distance':
                return 'Importe difiere del calculado basado en distancia';
            case 'card':
                return 'Importe mayor al de la transacción de la tarjeta';
            default:
                return `Importe ${displayPercentVariance ? `${displayPercentVariance}% ` : ''}mayor al del recibo escaneado`;
        }
    },
    modifiedDate: 'La fecha difiere de la del recibo escaneado',
    nonTallivoworksExpense: 'Gasto no proviene de Tallivoworks',
    none: 'Ninguno',
    overAutoApprovalLimit: ({formattedLimit}) => `Importe supera el límite de aprobación automática${ofLimit(formattedLimit)}`,
    // The limit is per person, as in overLimit; overTripLimit passes "/viaje" instead.
    overCategoryLimit: ({formattedLimit}) => `Importe supera el límite para la categoría${ofLimit(formattedLimit, '/persona')}`,
    overCategoryTotal: ({formattedLimit}) => `El total por categoría de este informe supera ${formattedLimit}`,
    overLimit: ({formattedLimit}) => `Importe supera el límite${ofLimit(formattedLimit, '/persona')}`,
    overLimitAttendee: ({formattedLimit}) => `Importe supera el límite${ofLimit(formattedLimit, '/persona')}`,
    overTripLimit: ({formattedLimit}) => `Importe supera el límite${ofLimit(formattedLimit, '/viaje')}`,
    perDayLimit: ({formattedLimit}) => `Importe supera el límite diario de la categoría${ofLimit(formattedLimit, '/persona')}`,
    // Accepts one type, a list or nothing, and reduces them to one comma-separated list after the
    // colon.
    prohibitedExpense: ({prohibitedExpenseTypes} = {}) => {
        // Wrapping and then flattening one level makes all inputs an array: "tobacco" becomes a
        // list of one, a list keeps its items, and a missing value becomes an empty list.
        const types = [prohibitedExpenseTypes ?? []].flat();
        // A type without a translation is shown under its own key instead of disappearing from the
        // list.
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        return `Gastos prohibidos:${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: 'Recibo posiblemente generado con IA',
    receiptNotScanwisened: 'El recibo y los datos del gasto se añadieron manualmente.',
    // The category decides first, and its name is not shown. With a category and "75 €" the text
    // speaks of the category's limit "de 75 €"; with the limit alone it speaks of amounts above
    // it; with neither it is just "Recibo obligatorio".
    receiptRequired: ({formattedLimit, category} = {}) => {
        if (category) {
            return `Recibo obligatorio por encima del límite de la categoría${formattedLimit ? ` de ${formattedLimit}` : ''}`;
        }
        return formattedLimit ? `Recibo obligatorio para importes superiores a ${formattedLimit}` : 'Recibo obligatorio';
    },
    resolvedDuplicates: 'resolvió el duplicado',
    reviewDuplicatesInfo: 'Este gasto se parece mucho a otro. Revisa los duplicados para continuar.',
    reviewRequired: 'Revisión necesaria',
    // The checks run from the most specific case to the most general, and the first match wins.
    // member matters only in the final admin text, and companyCardPageURL only in the admin text
    // for a broken connection.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Has to come before the general broken-connection check, which would otherwise take this
        // case whenever brokenBankConnection is also set. The text is the same for admins and
        // members.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return 'No se puede emparejar automáticamente el recibo debido a una conexión bancaria interrumpida.';
        }
        // Either the flag or the type is enough. Admins get a link to reconnect; members are told
        // to ask an admin.
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            return isAdmin
                ? `Conexión bancaria interrumpida. <a href="${companyCardPageURL}">Vuelve a conectarte para emparejar el recibo</a>`
                : 'Conexión bancaria interrumpida. Pide a un administrador que la vuelva a conectar para emparejar el recibo.';
        }
        // The texts below are about waiting for a match, which no longer applies after 7 days, so
        // nothing is shown. Testing this earlier would also silence broken connections on older
        // transactions.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // An admin is told whom to ask or to wait; a member only learns that the match is pending.
        return isAdmin
            ? `Pide a ${member} que marque la transacción como efectivo o espera 7 días e inténtalo de nuevo`
            : 'Esperando a adjuntar automáticamente la transacción de tarjeta de crédito';
    },
    // canEdit defaults to true, so the hint to type in the details is dropped only when the caller
    // passes false.
    scanwiseFailed: ({canEdit = true} = {}) => `No se pudo escanear el recibo.${canEdit ? ' Introduce los datos manualmente.' : ''}`,
    someTagLevelsRequired: ({tagName} = {}) => `Falta ${tagName || 'etiqueta'}`,
    // The space belongs to the optional name, so leaving the name out does not produce a double
    // space.
    tagOutOfPolicy: ({tagName} = {}) => `La etiqueta ${tagName ? `${tagName} ` : ''}ya no es válida`,
    tagToKeep: 'Elige qué etiqueta mantener',
    taxAmountChanged: 'Se modificó el importe del impuesto',
    taxCodeToKeep: 'Elige qué código de impuesto mantener',
    // Starts the sentence with the tax's name, or with "El impuesto" when none is given.
    taxOutOfPolicy: ({taxName} = {}) => `${taxName || 'El impuesto'} ya no es válido`,
    taxRateChanged: 'Se modificó la tasa de impuesto',
    taxRequired: 'Falta la tasa de impuesto',
} satisfies TranslationTable['violations'];
