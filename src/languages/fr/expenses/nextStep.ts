/*
 * Builds the French sentences that say what a report is waiting for and on whom. Messages about a
 * person go through waitingFor, which picks one of three complete sentences by actor type.
 * Messages with a time get their ending from whenText, which supplies its own leading space. The
 * results contain strong and next-step-email tags, so they have to be rendered as markup and not
 * shown as plain text.
 */
import type {TranslationTable} from '@src/languages/types';

type Actor = {actor?: string; actorType: string};

/**
 * The second variant is a function because the place of the name changes from sentence to
 * sentence: "que Léa ajoute" has it in the middle, "par Léa" at the end. The name arrives already
 * wrapped in strong tags, so a sentence must not add its own.
 */
type Sentences = {you: string; other: (name: string) => string; admin: string};
/** The verb agrees with who is waited for, so each of them has a whole sentence. */

function waitingFor({actor = '', actorType}: Actor, sentences: Sentences) {
    // The actor name matters for 'otherUser' alone; the other cases ignore it. An actorType
    // outside these three gives an empty string, so a caller can get no text at all and has to
    // cope with that.
    switch (actorType) {
        case 'currentUser':
            return sentences.you;
        case 'otherUser':
            return sentences.other(`<strong>${actor}</strong>`);
        case 'unspecifiedAdmin':
            return sentences.admin;
        default:
            return '';
    }
}

/**
 * Returns the time part of a sentence, with its leading space, or an empty string when there is no
 * eta. Callers can therefore put it straight before the full stop without leaving a stray space.
 */
function whenText(preposition: string, eta?: string, etaType?: string) {
    if (!eta) {
        return '';
    }
    // The preposition suits a date but not a ready phrase. With 'le', eta '3 mai' and type
    // 'dateTime' the result is " le 3 mai"; with eta 'dimanche' and another type, or none, it is "
    // dimanche".
    return etaType === 'dateTime' ? ` ${preposition} ${eta}` : ` ${eta}`;
}

export const nextStep = {
    eta: {
        endOfTrip: 'à la fin de votre voyage',
        endOfWeek: 'dimanche',
        lastBusinessDayOfMonth: 'le dernier jour ouvrable du mois',
        lastDayOfMonth: 'le dernier jour du mois',
        semiMonthly: 'les 1er et 16 de chaque mois',
        shortly: 'bientôt',
        today: "plus tard aujourd'hui",
    },
    message: {
        noFurtherAction: 'Aucune autre action requise !',
        // Takes eta and etaType next to the actor fields, so the actor object is rebuilt for
        // waitingFor instead of being passed on whole as in the messages below.
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}) => {
            // Computed once, ahead of the choice of sentence, so that the three variants end
            // alike. With no eta it is empty and the full stop follows "soumises" directly.
            const suffix = whenText('le', eta, etaType);
            return waitingFor(
                {actor, actorType},
                {
                    you: `En attente que <strong>vos</strong> dépenses soient automatiquement soumises${suffix}.`,
                    // The name stands for the owner of the expenses here, not for the one who
                    // acts, so the verb agrees with "dépenses" and stays plural for any name.
                    other: (name) => `En attente que les dépenses de ${name} soient automatiquement soumises${suffix}.`,
                    admin: `En attente de l’envoi automatique des dépenses d’un administrateur${suffix}.`,
                },
            );
        },
        // Names no actor, so it skips waitingFor. The default argument allows a call with nothing,
        // which gives "En attente de finalisation du paiement."; eta '3 mai' with type 'dateTime'
        // adds " avant 3 mai" before the full stop.
        waitingForPayment: ({eta, etaType} = {}) => `En attente de finalisation du paiement${whenText('avant', eta, etaType)}.`,
        // The parameter is the whole actor object, not a name; waitingFor reads actor and
        // actorType from it. The messages below follow the same pattern.
        waitingForPolicyBankAccount: (actor) =>
            waitingFor(actor, {
                you: 'En attente que <strong>vous</strong> terminiez la configuration d’un compte bancaire professionnel.',
                other: (name) => `En attendant que ${name} termine la configuration d'un compte bancaire professionnel.`,
                admin: 'En attente qu’un administrateur termine la configuration d’un compte bancaire professionnel.',
            }),
        waitingForSubmitterAccount: (actor) =>
            waitingFor(actor, {
                you: 'En attente que <strong>vous</strong> ajoutiez un compte bancaire.',
                other: (name) => `En attente que ${name} ajoute un compte bancaire.`,
                admin: "En attente qu'un administrateur ajoute un compte bancaire.",
            }),
        waitingToAddTransactions: (actor) =>
            waitingFor(actor, {
                you: 'En attente que <strong>vous</strong> ajoutiez des dépenses.',
                other: (name) => `En attendant que ${name} ajoute des dépenses.`,
                admin: "En attente qu'un administrateur ajoute des dépenses.",
            }),
        waitingToApprove: (actor) =>
            waitingFor(actor, {
                you: 'En attente que <strong>vous</strong> approuviez les dépenses.',
                // Uses a noun, "l'approbation", so no verb has to agree with the name, which moves
                // to the end of the sentence.
                other: (name) => `En attente de l’approbation des dépenses par ${name}.`,
                admin: 'En attente de l’approbation des dépenses par un administrateur.',
            }),
        waitingToFixIssues: (actor) =>
            waitingFor(actor, {
                you: 'En attente que <strong>vous</strong> corrigiez le(s) problème(s).',
                other: (name) => `En attendant que ${name} corrige le(s) problème(s).`,
                admin: 'En attente d’un administrateur pour résoudre le(s) problème(s).',
            }),
        waitingToPay: (actor) =>
            waitingFor(actor, {
                you: 'En attente que <strong>vous</strong> payiez les dépenses.',
                other: (name) => `En attente que ${name} paie les dépenses.`,
                admin: 'En attente qu’un administrateur paie les dépenses.',
            }),
        waitingToSubmit: (actor) =>
            waitingFor(actor, {
                you: 'En attente que <strong>vous</strong> soumettiez les dépenses.',
                other: (name) => `En attente que ${name} soumette les dépenses.`,
                admin: "En attente qu'un administrateur soumette les dépenses.",
            }),
    },
    selfApproval:
        "Oups ! Il semble que vous soumettiez ce rapport à <next-step-email>vous-même</next-step-email>. Votre espace de travail <next-step-email>interdit</next-step-email> d'approuver ses propres rapports. Soumettez-le à quelqu'un d'autre ou demandez à votre administrateur de changer votre approbateur.",
    strictRules: "Veuillez corriger les problèmes. Vos administrateurs n'autorisent pas la soumission de dépenses non conformes.",
} satisfies TranslationTable['nextStep'];
