/*
 * Builds the Italian sentences that say what a report is waiting for, from whom and until when.
 * Most waiting messages go through waitingFor, which picks the wording by actor type, while
 * whenText adds the time to the messages that carry one. Neither helper keeps state, so each
 * sentence depends on its arguments alone.
 */
import type {TranslationTable} from '@src/languages/types';

type Actor = {actor?: string; actorType: string};
/** In the subjunctive "tu" and the third person share one form, so one task serves all three. */
function waitingFor({actor = '', actorType}: Actor, task: string, exceptions: {you?: string; admin?: string} = {}) {
    // The task must be a subjunctive phrase without a final full stop, since the templates add it:
    // "otherUser", "Ada" and "paghi le spese" give "In attesa che <strong>Ada</strong> paghi le
    // spese."
    switch (actorType) {
        case 'currentUser':
            return `In attesa che <strong>tu</strong> ${exceptions.you ?? task}.`;
        case 'otherUser':
            return `In attesa che <strong>${actor}</strong> ${task}.`;
        case 'unspecifiedAdmin':
            // The admin exception replaces the whole sentence, full stop included, whereas the you
            // exception above replaces just the task.
            return exceptions.admin ?? `In attesa che un amministratore ${task}.`;
        // An unknown actor type gives an empty text, not a sentence with a gap in it.
        default:
            return '';
    }
}

/**
 * Returns its own leading space, so callers put it straight after a word and a missing eta leaves
 * no stray gap.
 */
function whenText(preposition: string, eta?: string, etaType?: string) {
    if (!eta) {
        return '';
    }
    // Only a dateTime takes the preposition: "il" and "5 maggio" give " il 5 maggio". Phrases such
    // as "di domenica" already carry their own, so they are added unchanged.
    return etaType === 'dateTime' ? ` ${preposition} ${eta}` : ` ${eta}`;
}

export const nextStep = {
    eta: {
        endOfTrip: 'alla fine del tuo viaggio',
        endOfWeek: 'di domenica',
        lastBusinessDayOfMonth: "nell'ultimo giorno lavorativo del mese",
        lastDayOfMonth: "l'ultimo giorno del mese",
        semiMonthly: 'il 1º e il 16 di ogni mese',
        shortly: 'a breve',
        today: 'più tardi oggi',
    },
    message: {
        noFurtherAction: 'Nessuna ulteriore azione richiesta!',
        // Does not use waitingFor, because here the grammatical subject is the expenses and the
        // verb is plural; the shared ending keeps the three variants alike.
        waitingForAutomaticSubmit: ({actor = '', actorType, eta, etaType}) => {
            const ending = `vengano inviate automaticamente${whenText('il', eta, etaType)}.`;
            switch (actorType) {
                case 'currentUser':
                    return `In attesa che <strong>le tue</strong> spese ${ending}`;
                case 'otherUser':
                    return `In attesa che le spese di <strong>${actor}</strong> ${ending}`;
                case 'unspecifiedAdmin':
                    return `In attesa che le spese di un amministratore ${ending}`;
                default:
                    return '';
            }
        },
        // The default empty object lets this be called without arguments, which gives the sentence
        // with no deadline.
        waitingForPayment: ({eta, etaType} = {}) => `In attesa che il pagamento sia completato${whenText('entro', eta, etaType)}.`,
        waitingForPolicyBankAccount: (actor) => waitingFor(actor, 'completi la configurazione di un conto bancario aziendale'),
        waitingForSubmitterAccount: (actor) => waitingFor(actor, 'aggiunga un conto bancario'),
        waitingToAddTransactions: (actor) => waitingFor(actor, 'aggiunga le spese', {you: 'aggiunga spese'}),
        waitingToApprove: (actor) =>
            waitingFor(actor, 'approvi le spese', {admin: "In attesa dell'approvazione delle spese da parte di un amministratore."}),
        waitingToFixIssues: (actor) =>
            waitingFor(actor, 'risolva il problema o i problemi', {
                admin: 'In attesa che un amministratore risolva il problema (o i problemi).',
            }),
        waitingToPay: (actor) => waitingFor(actor, 'paghi le spese'),
        waitingToSubmit: (actor) => waitingFor(actor, 'invii le spese'),
    },
    selfApproval:
        "Ops! Sembra che tu stia inviando il report <next-step-email>a te</next-step-email>. Nel tuo spazio di lavoro è <next-step-email>vietato</next-step-email> approvare i propri report. Invialo a qualcun altro o chiedi all'amministratore di cambiare la persona a cui invii i report.",
    strictRules: 'In attesa che tu risolva i problemi. Gli amministratori non consentono di inviare spese con violazioni.',
} satisfies TranslationTable['nextStep'];
