/*
 * Holds the Italian texts for connecting, resuming, restarting and disconnecting a workspace's
 * bank account. Starting over and disconnecting each have an explicit "yes" label, since the first
 * discards progress and the second detaches the account. A further group deals with a workspace
 * currency that isn't USD or isn't supported.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The currency messages differ in their remedy: updateCurrencyPrompt offers an immediate switch to
 * USD, while yourWorkspace links to the list of supported currencies.
 */
export const bankAccount = {
    accountDescriptionWithCards:
        'Questo conto bancario verrà usato per emettere carte aziendali, rimborsare spese, incassare e pagare fatture.',
    allSet: 'Tutto pronto!',
    almostDone: 'Ci siamo quasi!',
    areYouSure: 'Sei sicuro?',
    chooseAnExisting: 'Scegli un conto bancario esistente per pagare le spese o aggiungine uno nuovo.',
    clearProgress: 'Se ricominci, perderai i progressi fatti finora.',
    connectBankAccountNote: 'Nota: i conti bancari personali non possono essere usati per i pagamenti degli spazi di lavoro.',
    continueWithSetup: 'Continua la configurazione',
    disconnectBankAccount: 'Disconnetti conto bancario',
    // Promises that pending transactions will still complete, so the wording has to change if that
    // behaviour does.
    disconnectYourBankAccount: ({bankName}) =>
        `Disconnettere il conto bancario <strong>${bankName}</strong>. Qualsiasi transazione in sospeso per questo conto verrà comunque completata.`,
    finishInChat: 'Concludi in chat',
    letsFinishInChat: 'Concludiamo in chat!',
    oneMoreThing: 'Ancora una cosa!',
    startOver: 'Ricomincia',
    streamlinePayments: 'Semplifica i pagamenti',
    updateCurrencyPrompt:
        'Sembra che la valuta del tuo spazio di lavoro non sia USD. Fai clic sul pulsante qui sotto per passare subito a USD.',
    updateDetails: 'Aggiorna i dati',
    updateToUSD: 'Passa a USD',
    updateWorkspaceCurrency: 'Aggiorna la valuta dello spazio di lavoro',
    workspaceCurrency: 'Valuta dello spazio di lavoro',
    workspaceCurrencyNotSupported: 'Valuta dello spazio di lavoro non supportata',
    yesDisconnectMyBankAccount: 'Sì, disconnetti il mio conto',
    yesStartOver: 'Sì, ricomincia',
    youAreAlmostDone:
        'Hai quasi finito di configurare il conto bancario, con cui potrai emettere carte aziendali, rimborsare spese, incassare e pagare fatture.',
    // Needs no argument, but the help link is read at the call, so callers must invoke it to get
    // the text.
    yourWorkspace: () =>
        `Il tuo spazio di lavoro è impostato su una valuta non supportata. Visualizza <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">l'elenco delle valute supportate</a>.`,
} satisfies TranslationTable['workspace']['bankAccount'];
