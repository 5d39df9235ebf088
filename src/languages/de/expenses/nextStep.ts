/*
 * Builds the German sentence telling a user what a report is waiting for and who has to act.
 * Messages that depend on the actor prepare three wordings and let byActor pick one, while
 * whenText adds the optional time. The remaining entries are fixed strings, including time phrases
 * that already carry their own preposition.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Requires all three actor variants, so leaving one out of a message is a compile error.
 */
type Wordings = Record<'currentUser' | 'otherUser' | 'unspecifiedAdmin', string>;

/**
 * Picks the wording whose key equals actorType. The caller builds the whole object first, so all
 * three templates are evaluated even though one is returned.
 */
function byActor(actorType: string, wordings: Wordings) {
    // Widened so that any string can be used as a key and a lookup may be undefined, which makes
    // the fallback below necessary for the types too.
    const byType: Partial<Record<string, string>> = wordings;
    // An unknown actor type gives an empty string instead of the text "undefined".
    return byType[actorType] ?? '';
}

/**
 * Returns the time part with its own leading space, or an empty string without an eta, so callers
 * append it directly before the full stop.
 */
function whenText(preposition: string, eta?: string, etaType?: string) {
    if (!eta) {
        return '';
    }
    // Only a dateTime gets the preposition: "am" with "3. Mai" gives " am 3. Mai". Other values
    // are inserted as they come and must already be a finished phrase like "am Sonntag", or the
    // preposition would be doubled.
    return etaType === 'dateTime' ? ` ${preposition} ${eta}` : ` ${eta}`;
}

export const nextStep = {
    eta: {
        endOfTrip: 'am Ende Ihrer Reise',
        endOfWeek: 'am Sonntag',
        lastBusinessDayOfMonth: 'am letzten Werktag des Monats',
        lastDayOfMonth: 'am letzten Tag des Monats',
        semiMonthly: 'am 1. und 16. jedes Monats',
        shortly: 'in Kürze',
        today: 'später heute',
    },
    message: {
        noFurtherAction: 'Keine weiteren Maßnahmen erforderlich!',
        // The suffix is computed once and shared by the three wordings. The empty default for
        // actor keeps "undefined" out of the otherUser text.
        waitingForAutomaticSubmit: ({actor = '', actorType, eta, etaType}) => {
            const suffix = whenText('am', eta, etaType);
            return byActor(actorType, {
                currentUser: `Warten auf die automatische Einreichung <strong>Ihrer</strong> Ausgaben${suffix}.`,
                otherUser: `Warten auf die automatische Einreichung der Ausgaben von <strong>${actor}</strong>${suffix}.`,
                unspecifiedAdmin: `Warten auf die automatische Einreichung der Ausgaben eines Administrators${suffix}.`,
            });
        },
        // Can be called without an argument, giving "Warten auf Abschluss der Zahlung." A dateTime
        // eta is introduced by "bis" here, since it marks a deadline.
        waitingForPayment: ({eta, etaType} = {}) => `Warten auf Abschluss der Zahlung${whenText('bis', eta, etaType)}.`,
        // From here on the messages take no eta; actor appears only in the otherUser wording, so
        // the other two types can omit it.
        waitingForPolicyBankAccount: ({actor = '', actorType}) =>
            byActor(actorType, {
                currentUser: 'Warten darauf, dass <strong>du</strong> die Einrichtung eines Geschäftskontos abschließt.',
                otherUser: `Warten darauf, dass <strong>${actor}</strong> die Einrichtung eines Firmenbankkontos abschließt.`,
                unspecifiedAdmin: 'Warten darauf, dass ein Admin die Einrichtung eines Firmenbankkontos abschließt.',
            }),
        waitingForSubmitterAccount: ({actor = '', actorType}) =>
            byActor(actorType, {
                currentUser: 'Es wird darauf gewartet, dass <strong>Sie</strong> ein Bankkonto hinzufügen.',
                otherUser: `Warten darauf, dass <strong>${actor}</strong> ein Bankkonto hinzufügt.`,
                unspecifiedAdmin: 'Warten, bis ein Admin ein Bankkonto hinzufügt.',
            }),
        waitingToAddTransactions: ({actor = '', actorType}) =>
            byActor(actorType, {
                currentUser: 'Warten darauf, dass <strong>du</strong> Ausgaben hinzufügst.',
                otherUser: `Warten darauf, dass <strong>${actor}</strong> Ausgaben hinzufügt.`,
                unspecifiedAdmin: 'Warten auf einen Admin, der Ausgaben hinzufügt.',
            }),
        waitingToApprove: ({actor = '', actorType}) =>
            byActor(actorType, {
                currentUser: 'Es wird darauf gewartet, dass <strong>du</strong> Ausgaben genehmigst.',
                otherUser: `Warten auf die Genehmigung der Ausgaben durch <strong>${actor}</strong>.`,
                unspecifiedAdmin: 'Warten darauf, dass ein Admin die Ausgaben genehmigt.',
            }),
        waitingToFixIssues: ({actor = '', actorType}) =>
            byActor(actorType, {
                currentUser: 'Warten darauf, dass <strong>Sie</strong> das/die Problem(e) beheben.',
                otherUser: `Warten auf <strong>${actor}</strong>, um das/die Problem(e) zu beheben.`,
                unspecifiedAdmin: 'Warten auf einen Admin, um das/die Problem(e) zu beheben.',
            }),
        waitingToPay: ({actor = '', actorType}) =>
            byActor(actorType, {
                currentUser: 'Warten darauf, dass <strong>Sie</strong> Ausgaben begleichen.',
                otherUser: `Warten darauf, dass <strong>${actor}</strong> die Ausgaben bezahlt.`,
                unspecifiedAdmin: 'Warten, bis ein Administrator die Ausgaben bezahlt.',
            }),
        waitingToSubmit: ({actor = '', actorType}) =>
            byActor(actorType, {
                currentUser: 'Warten darauf, dass <strong>Sie</strong> Ausgaben einreichen.',
                otherUser: `Warten darauf, dass <strong>${actor}</strong> Ausgaben einreicht.`,
                unspecifiedAdmin: 'Warten darauf, dass ein Admin Ausgaben einreicht.',
            }),
    },
    selfApproval:
        'Hoppla! Sie reichen offenbar bei <next-step-email>sich selbst</next-step-email> ein. Eigene Berichte zu genehmigen ist in Ihrem Arbeitsbereich <next-step-email>nicht erlaubt</next-step-email>. Reichen Sie diesen Bericht bei jemand anderem ein oder bitten Sie Ihren Admin, die zuständige Person zu ändern.',
    strictRules: 'Bitte beheben Sie die Probleme. Ihre Admins lassen das Einreichen von Ausgaben mit Verstößen nicht zu.',
} satisfies TranslationTable['nextStep'];
