/*
 * Supplies the Dutch wording for simulated bank login and identity checks. The notices tell the
 * user that no real bank, document or person is involved, and in the identity check the user picks
 * the outcome, so the option labels are phrased as results.
 */
import type {TranslationTable} from '@src/languages/types';

export const trialProviders = {
    bankLogin: {
        title: 'Proeflogin bij de bank',
        notice: 'Dit is een proef. Er is geen contact met een echte bank en de rekeningen zijn verzonnen.',
        chooseBank: 'Kies een bank',
        logIn: 'Inloggen',
    },
    identityCheck: {
        title: 'Proef-identiteitscontrole',
        notice: 'Dit is een proef. Er wordt geen document of gezicht vastgelegd of gecontroleerd: je kiest zelf de uitkomst.',
        chooseOutcome: 'Hoe moet de controle aflopen?',
        passed: 'Mijn identiteit is bevestigd',
        unreadable: 'Mijn ID is onleesbaar',
        pending: 'Iemand moet het beoordelen',
        failed: 'Mijn identiteit kan niet worden bevestigd',
        finish: 'Controle afronden',
    },
    // Both parameters are number endings, not complete numbers. An ending equal to fullSSN leads
    // to a request for the whole number, and one equal to questions leads to further questions, so
    // the values passed must match what the simulation reacts to.
    ssnNotice: ({fullSSN, questions}) =>
        `Dit is een proef, er wordt niemand opgezocht. Verzin een nummer: eindigt het op ${fullSSN}, dan wordt het volledige nummer gevraagd; eindigt het op ${questions}, dan volgen er meer vragen.`,
    fail: 'Fout simuleren',
    leave: 'Verlaten',
} satisfies TranslationTable['trialProviders'];
