/*
 * Builds the Spanish sentence that tells who must act next on a report, and when. Most waiting
 * messages hand waitingFor a verb and an object, and it picks the subject from actorType. Messages
 * with a time get their ending from whenText, which accepts either a formatted date or a ready
 * phrase such as those under eta. An unknown actorType gives an empty string instead of a
 * half-finished sentence.
 */
import type {TranslationTable} from '@src/languages/types';

type Actor = {actor?: string; actorType: string};

/**
 * The verb must be a third-person singular subjunctive whose "tú" form only adds an "s": "pague"
 * becomes "pagues". An irregular pair would need its own handling. The actor name is used only for
 * otherUser.
 */
function waitingFor({actor = '', actorType}: Actor, verb: string, object: string) {
    switch (actorType) {
        case 'currentUser':
            // In the present subjunctive, the form for "tú" is the third person's with an "s".
            return `Esperando a que <strong>tú</strong> ${verb}s ${object}.`;
        case 'otherUser':
            return `Esperando a que <strong>${actor}</strong> ${verb} ${object}.`;
        case 'unspecifiedAdmin':
            return `Esperando a que un administrador ${verb} ${object}.`;
        default:
            return '';
    }
}

/**
 * Returns the ending with its own leading space, so callers put it straight before the full stop.
 * A dateTime gets the preposition (" el 3 de mayo"); other values are phrases that already carry
 * their article or preposition (" en breve"). Without an eta nothing is added.
 */
function whenText(preposition: string, eta?: string, etaType?: string) {
    if (!eta) {
        return '';
    }
    return etaType === 'dateTime' ? ` ${preposition} ${eta}` : ` ${eta}`;
}

export const nextStep = {
    eta: {
        endOfTrip: 'al final de tu viaje',
        endOfWeek: 'el domingo',
        lastBusinessDayOfMonth: 'el último día hábil del mes',
        lastDayOfMonth: 'el último día del mes',
        semiMonthly: 'el 1 y el 16 de cada mes',
        shortly: 'en breve',
        today: 'más tarde hoy',
    },
    message: {
        noFurtherAction: '¡No se requiere ninguna acción adicional!',
        // Does not use waitingFor, because the expenses are the subject here: the verb stays
        // "envíen" and only their owner changes.
        waitingForAutomaticSubmit: ({actor = '', actorType, eta, etaType}) => {
            const suffix = whenText('el', eta, etaType);
            switch (actorType) {
                case 'currentUser':
                    return `Esperando a que tus gastos se envíen automáticamente${suffix}.`;
                case 'otherUser':
                    return `Esperando a que los gastos de <strong>${actor}</strong> se envíen automáticamente${suffix}.`;
                case 'unspecifiedAdmin':
                    return `Esperando a que los gastos de un administrador se envíen automáticamente${suffix}.`;
                default:
                    return '';
            }
        },
        // The default lets callers pass nothing, which gives "Esperando a que se complete el
        // pago."
        waitingForPayment: ({eta, etaType} = {}) => `Esperando a que se complete el pago${whenText('para el', eta, etaType)}.`,
        waitingForPolicyBankAccount: (actor) => waitingFor(actor, 'termine', 'de configurar una cuenta bancaria de empresa'),
        waitingForSubmitterAccount: (actor) => waitingFor(actor, 'añada', 'una cuenta bancaria'),
        waitingToAddTransactions: (actor) => waitingFor(actor, 'añada', 'gastos'),
        waitingToApprove: (actor) => waitingFor(actor, 'apruebe', 'los gastos'),
        waitingToFixIssues: (actor) => waitingFor(actor, 'solucione', 'el(los) problema(s)'),
        waitingToPay: (actor) => waitingFor(actor, 'pague', 'los gastos'),
        waitingToSubmit: (actor) => waitingFor(actor, 'envíe', 'los gastos'),
    },
    selfApproval:
        '¡Vaya! Parece que te lo estás enviando <next-step-email>a ti</next-step-email>. Tu espacio de trabajo <next-step-email>no permite</next-step-email> aprobar tus propios informes. Envía este informe a otra persona o pide a tu administrador que cambie a quién se los envías.',
    strictRules: 'Esperando a que corrijas los problemas. Tus administradores no permiten enviar gastos con infracciones.',
} satisfies TranslationTable['nextStep'];
