/*
 * Gives the Italian texts for inviting friends or a team, grouped by the action that starts the
 * invitation: referring, sharing a code, starting a chat or submitting an expense.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The body of referralFriend and shareCode is the same text, so edit both to keep them alike. The
 * button texts of startChat and submitExpense contain emphasis tags, while the headers are plain.
 */
export const referralProgram = {
    copyReferralLink: 'Copia il link di invito',
    referralFriend: {
        body: 'Vuoi che anche i tuoi amici usino Tallivo? Chatta, paga o dividi una spesa con loro e al resto pensiamo noi. Oppure condividi semplicemente il tuo link di invito!',
        header: 'Segnala un amico',
    },
    shareCode: {
        body: 'Vuoi che anche i tuoi amici usino Tallivo? Chatta, paga o dividi una spesa con loro e al resto pensiamo noi. Oppure condividi semplicemente il tuo link di invito!',
        buttonText: 'Segnala un amico',
        header: 'Segnala un amico',
    },
    startChat: {
        body: 'Vuoi che anche i tuoi amici usino Tallivo? Avvia una chat con loro e al resto pensiamo noi.',
        buttonText: 'Avvia una chat, <success><strong>segnala un amico</strong></success>.',
        header: 'Inizia una chat, invita un amico',
    },
    submitExpense: {
        body: 'Vuoi che anche il tuo team usi Tallivo? Inviagli una spesa e al resto pensiamo noi.',
        buttonText: 'Invia una spesa, <success><strong>consiglia Tallivo al tuo team</strong></success>.',
        header: 'Invia una spesa, consiglia Tallivo al tuo team',
    },
} satisfies TranslationTable['referralProgram'];
