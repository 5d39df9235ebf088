/*
 * Supplies the Dutch wording for connecting a business bank account to a workspace, from choosing
 * an account to finishing the setup in chat. Side paths have their own texts: starting over,
 * disconnecting, and a workspace currency that has to change first. Most entries are fixed
 * strings, while two are functions because they insert a bank name or a help address.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const bankAccount = {
    accountDescriptionWithCards:
        'Deze bankrekening wordt gebruikt om zakelijke kaarten uit te geven, onkosten te vergoeden, facturen te innen en rekeningen te betalen.',
    allSet: 'Alles klaar!',
    almostDone: 'Bijna klaar!',
    areYouSure: 'Weet je het zeker?',
    chooseAnExisting: 'Kies een bestaande bankrekening om uitgaven te betalen of voeg een nieuwe toe.',
    clearProgress: 'Als je opnieuw begint, wordt je voortgang gewist.',
    connectBankAccountNote: 'Let op: persoonlijke bankrekeningen kunnen niet worden gebruikt voor betalingen in werkruimtes.',
    continueWithSetup: 'Setup voortzetten',
    disconnectBankAccount: 'Bankrekening ontkoppelen',
    // bankName stands directly before the word "bankrekening", so a bare bank name fits, while one
    // that already ends in that word would repeat it.
    disconnectYourBankAccount: ({bankName}) =>
        `Koppel uw <strong>${bankName}</strong> bankrekening los. Eventuele openstaande transacties voor deze rekening zullen nog steeds worden voltooid.`,
    finishInChat: 'Afronden in de chat',
    letsFinishInChat: 'Laten we het afronden in de chat!',
    oneMoreThing: 'Nog één ding!',
    startOver: 'Opnieuw beginnen',
    streamlinePayments: 'Betalingen stroomlijnen',
    updateCurrencyPrompt: 'Je werkruimte staat op een andere valuta dan USD. Klik op de knop hieronder om je valuta nu op USD te zetten.',
    updateDetails: 'Gegevens bijwerken',
    updateToUSD: 'Wijzigen in USD',
    updateWorkspaceCurrency: 'Werkruimtevaluta bijwerken',
    workspaceCurrency: 'Werkruimtevaluta',
    workspaceCurrencyNotSupported: 'Werkruimtevaluta niet ondersteund',
    yesDisconnectMyBankAccount: 'Ja, koppel mijn bankrekening los',
    yesStartOver: 'Ja, opnieuw beginnen',
    youAreAlmostDone:
        'Je bankrekening is bijna ingesteld. Daarna kun je zakelijke kaarten uitgeven, onkosten vergoeden, facturen innen en rekeningen betalen.',
    // The backticks let "valuta's" keep its apostrophe unescaped; in a single-quoted string it
    // would end the text.
    yourWorkspace: () =>
        `Je werkruimte staat op een valuta die niet wordt ondersteund. Bekijk de <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">lijst met ondersteunde valuta's</a>.`,
} satisfies TranslationTable['workspace']['bankAccount'];
