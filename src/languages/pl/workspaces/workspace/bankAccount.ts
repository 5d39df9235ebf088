/*
 * Holds the Polish texts for setting up, restarting and disconnecting a workspace's business bank
 * account, including the prompts for an unsupported currency. Entries are plain strings unless
 * they need a value at call time, in which case they are functions returning the finished
 * sentence. The help address comes from CONST, while the type import only serves the check at the
 * end of the object.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const bankAccount = {
    accountDescriptionWithCards:
        'To konto bankowe posłuży do wydawania kart służbowych, zwrotu kosztów, przyjmowania płatności za faktury i opłacania rachunków.',
    allSet: 'Wszystko gotowe!',
    almostDone: 'Prawie gotowe!',
    areYouSure: 'Czy na pewno?',
    chooseAnExisting: 'Wybierz istniejące konto bankowe do opłacania wydatków lub dodaj nowe.',
    clearProgress: 'Rozpoczęcie od nowa usunie dotychczasowe postępy.',
    connectBankAccountNote: 'Uwaga: osobistych kont bankowych nie można używać do płatności w przestrzeniach roboczych.',
    continueWithSetup: 'Kontynuuj konfigurację',
    disconnectBankAccount: 'Odłącz konto bankowe',
    // The result contains HTML, so it has to be shown by something that renders markup; as plain
    // text the strong tags would be visible. The name stands after a complete noun phrase, so it
    // needs no Polish case ending.
    disconnectYourBankAccount: ({bankName}) =>
        `Odłącz konto bankowe <strong>${bankName}</strong>. Wszelkie nierozliczone transakcje dla tego konta zostaną nadal zrealizowane.`,
    finishInChat: 'Dokończ na czacie',
    letsFinishInChat: 'Dokończmy na czacie!',
    oneMoreThing: 'Jeszcze jedno!',
    startOver: 'Zacznij od nowa',
    streamlinePayments: 'Usprawnij płatności',
    updateCurrencyPrompt:
        'Wygląda na to, że walutą Twojej przestrzeni roboczej nie jest USD. Kliknij poniższy przycisk, aby zmienić ją teraz na USD.',
    updateDetails: 'Zaktualizuj dane',
    updateToUSD: 'Zmień na USD',
    updateWorkspaceCurrency: 'Zmień walutę przestrzeni roboczej',
    workspaceCurrency: 'Waluta przestrzeni roboczej',
    workspaceCurrencyNotSupported: 'Waluta przestrzeni roboczej nie jest obsługiwana',
    yesDisconnectMyBankAccount: 'Tak, odłącz moje konto bankowe',
    yesStartOver: 'Tak, zacznij od nowa',
    youAreAlmostDone:
        'Konfiguracja konta bankowego jest prawie gotowa. Dzięki niemu będziesz wydawać karty służbowe, zwracać koszty, przyjmować płatności za faktury i opłacać rachunki.',
    // Takes no argument, yet is a function: the address is read from CONST when the text is
    // requested, and callers must invoke it instead of using it as a string.
    yourWorkspace: () =>
        `Twoja przestrzeń robocza jest ustawiona na nieobsługiwaną walutę. Zobacz <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">listę obsługiwanych walut</a>.`,
} satisfies TranslationTable['workspace']['bankAccount'];
