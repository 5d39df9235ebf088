/*
 * Builds the Dutch sentences that tell what a report is waiting for and who has to act. Most
 * messages pass an actor and a verb phrase to waitingFor, which writes one sentence per kind of
 * actor and lets byActor pick the right one. Messages with a moment in time get that part from
 * whenText. The eta phrases already contain their own preposition where they need one, and
 * whenText relies on that.
 */
import type {TranslationTable} from '@src/languages/types';

type Actor = {actor?: string; actorType: string};

/**
 * The three sentences are built before the choice is made. An actor type outside the three known
 * ones gives an empty string, so callers can end up with no text.
 */
function byActor(actorType: string, forYou: string, forOther: string, forAdmin: string) {
    switch (actorType) {
        case 'currentUser':
            return forYou;
        case 'otherUser':
            return forOther;
        case 'unspecifiedAdmin':
            return forAdmin;
        default:
            return '';
    }
}

/**
 * task must fit a third person and end in its verb. Pass yourTask when the verb changes after
 * "jij", as with "klaar is" and "klaar bent"; verbs such as "toevoegt" serve both, so the default
 * is enough.
 */
function waitingFor({actor = '', actorType}: Actor, task: string, yourTask = task) {
    return byActor(
        actorType,
        `Wachten tot <strong>jij</strong> ${yourTask}.`,
        `Wachten tot <strong>${actor}</strong> ${task}.`,
        `Wachten tot een beheerder ${task}.`,
    );
}

/**
 * Returns the time part with its leading space, or nothing without an eta, so the caller can add
 * its full stop directly. Only a dateTime gets the preposition: "op" with "3 mei" gives " op 3
 * mei", while the phrase "op zondag" passes through and does not become "op op zondag".
 */
function whenText(preposition: string, eta?: string, etaType?: string) {
    if (!eta) {
        return '';
    }
    return etaType === 'dateTime' ? ` ${preposition} ${eta}` : ` ${eta}`;
}

export const nextStep = {
    eta: {
        endOfTrip: 'aan het einde van je reis',
        endOfWeek: 'op zondag',
        lastBusinessDayOfMonth: 'op de laatste werkdag van de maand',
        lastDayOfMonth: 'op de laatste dag van de maand',
        semiMonthly: 'op de 1e en 16e van elke maand',
        shortly: 'binnenkort',
        today: 'later vandaag',
    },
    message: {
        noFurtherAction: 'Geen verdere actie vereist!',
        // The ending is shared, but the subject differs per actor, so this calls byActor directly:
        // here the expenses are the subject, not the person.
        waitingForAutomaticSubmit: ({actor = '', actorType, eta, etaType}) => {
            const submitted = `automatisch worden ingediend${whenText('op', eta, etaType)}.`;
            return byActor(
                actorType,
                `Wachten tot <strong>je</strong> uitgaven ${submitted}`,
                `Wachten tot de uitgaven van <strong>${actor}</strong> ${submitted}`,
                `Wachten tot de uitgaven van een beheerder ${submitted}`,
            );
        },
        // The default object allows a call without arguments, which gives the sentence without a
        // date.
        waitingForPayment: ({eta, etaType} = {}) => `Wachten tot de betaling is voltooid${whenText('vóór', eta, etaType)}.`,
        waitingForPolicyBankAccount: (actor) =>
            waitingFor(
                actor,
                'klaar is met het instellen van een zakelijke bankrekening',
                'klaar bent met het instellen van een zakelijke bankrekening',
            ),
        waitingForSubmitterAccount: (actor) => waitingFor(actor, 'een bankrekening toevoegt'),
        // Another user gets a different construction, "Wachten op ... om", which waitingFor cannot
        // produce. The other actor types still go through waitingFor.
        waitingToAddTransactions: (actor) =>
            actor.actorType === 'otherUser'
                ? `Wachten op <strong>${actor.actor ?? ''}</strong> om uitgaven toe te voegen.`
                : waitingFor(actor, 'uitgaven toevoegt'),
        waitingToApprove: (actor) => waitingFor(actor, actor.actorType === 'otherUser' ? 'onkosten goedkeurt' : 'de uitgaven goedkeurt'),
        // Only the current user has separate wording here; an unknown actor type still ends as an
        // empty string through waitingFor.
        waitingToFixIssues: ({actor, actorType}) =>
            actorType === 'currentUser'
                ? 'Wachten totdat <strong>jij</strong> het probleem of de problemen oplost.'
                : waitingFor({actor, actorType}, 'het probleem of de problemen oplost'),
        waitingToPay: (actor) => waitingFor(actor, 'de onkosten betaalt'),
        waitingToSubmit: (actor) => waitingFor(actor, 'de uitgaven indient'),
    },
    selfApproval:
        'Oeps! Het lijkt erop dat je bij <next-step-email>jezelf</next-step-email> indient. Je eigen rapporten goedkeuren is in je werkruimte <next-step-email>niet toegestaan</next-step-email>. Dien dit rapport bij iemand anders in of vraag je beheerder om te wijzigen bij wie je indient.',
    strictRules: 'Los eerst de problemen op. Je beheerders staan niet toe dat uitgaven met overtredingen worden ingediend.',
} satisfies TranslationTable['nextStep'];
