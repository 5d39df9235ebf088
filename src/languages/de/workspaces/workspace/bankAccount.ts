/*
 * Provides the German texts for connecting, continuing, restarting and disconnecting a workspace's
 * business bank account. Most entries are fixed strings; the disconnect prompt takes the bank
 * name, and the unsupported-currency notice builds a help link from `CONST`. Both of those
 * functions return markup, so they need a renderer that understands the tags.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * `updateCurrencyPrompt` and `updateToUSD` name USD outright, so they suit only a switch to that
 * currency. `yourWorkspace` is the neutral alternative: it names no currency and links to the list
 * of supported ones.
 */
export const bankAccount = {
    accountDescriptionWithCards:
        'Dieses Bankkonto wird verwendet, um Firmenkarten auszustellen, Ausgaben zu erstatten, Rechnungsbeträge einzuziehen und Rechnungen zu bezahlen.',
    allSet: 'Du bist startklar!',
    almostDone: 'Fast fertig!',
    areYouSure: 'Bist du sicher?',
    chooseAnExisting: 'Wählen Sie ein bestehendes Bankkonto zum Bezahlen von Ausgaben oder fügen Sie ein neues hinzu.',
    clearProgress: 'Ein Neuanfang wird den bisherigen Fortschritt löschen.',
    connectBankAccountNote: 'Hinweis: Privatkonten können nicht für Zahlungen in Arbeitsbereichen verwendet werden.',
    continueWithSetup: 'Setup fortsetzen',
    disconnectBankAccount: 'Bankkonto trennen',
    // The bank name stands in front of „Bankkonto“ and is inserted unchanged. The second sentence
    // tells the user that pending transactions still complete after disconnecting, so it matters
    // to the decision and should survive any shortening.
    disconnectYourBankAccount: ({bankName}) =>
        `Trennen Sie Ihr <strong>${bankName}</strong> Bankkonto. Alle ausstehenden Transaktionen für dieses Konto werden trotzdem abgeschlossen.`,
    finishInChat: 'Im Chat beenden',
    letsFinishInChat: 'Lass uns im Chat fertig werden!',
    oneMoreThing: 'Noch eine Sache!',
    startOver: 'Von vorne anfangen',
    streamlinePayments: 'Zahlungen optimieren',
    updateCurrencyPrompt:
        'Ihr Arbeitsbereich ist derzeit auf eine andere Währung als USD eingestellt. Bitte klicken Sie unten auf die Schaltfläche, um die Währung jetzt auf USD umzustellen.',
    updateDetails: 'Details aktualisieren',
    updateToUSD: 'In USD aktualisieren',
    updateWorkspaceCurrency: 'Arbeitsbereichswährung aktualisieren',
    workspaceCurrency: 'Arbeitsbereichswährung',
    workspaceCurrencyNotSupported: 'Arbeitsbereichswährung wird nicht unterstützt',
    yesDisconnectMyBankAccount: 'Ja, trennen Sie mein Bankkonto.',
    yesStartOver: 'Ja, von vorne beginnen.',
    youAreAlmostDone:
        'Ihr Bankkonto ist fast eingerichtet. Damit können Sie Firmenkarten ausstellen, Ausgaben erstatten, Rechnungsbeträge einziehen und Rechnungen bezahlen.',
    // The link text covers „Liste der unterstützten Währungen an“ because „an“ is the split-off
    // part of the verb „ansehen“ and has to stay at the end of the sentence.
    yourWorkspace: () =>
        `Ihr Arbeitsbereich ist auf eine nicht unterstützte Währung eingestellt. Sehen Sie sich die <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">Liste der unterstützten Währungen an</a>.`,
} satisfies TranslationTable['workspace']['bankAccount'];
