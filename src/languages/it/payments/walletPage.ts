/*
 * Supplies the Italian text of the wallet page, from adding and choosing bank accounts or cards to
 * setting a default method, deleting an account and activating the wallet. Nearly everything is
 * fixed text; the exception is the warning about deleting an account that pays workspace reports.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Failures to set a default method are nested under error and distinguish a suspended account, a
 * bank account, a card and a general failure, so the caller has to choose the entry that fits. The
 * two activation messages also differ in what the user does next: walletActivationFailed sends
 * them to Valetor for help, while walletActivationPending asks them to look again in a few
 * minutes.
 */
export const walletPage = {
    addBankAccountBody:
        "Colleghiamo il tuo conto bancario a Tallivo: inviare e ricevere pagamenti direttamente nell'app sarà più facile che mai.",
    addBankAccountFailure: "Si è verificato un errore imprevisto durante l'aggiunta del conto bancario. Riprova.",
    addBankAccountToSendAndReceive: 'Aggiungi un conto bancario per inviare e ricevere pagamenti.',
    addDebitOrCreditCard: 'Aggiungi carta di debito o di credito',
    addPaymentMethod: "Aggiungi un metodo di pagamento per inviare e ricevere pagamenti direttamente nell'app.",
    addYourBankAccount: 'Aggiungi il tuo conto bancario',
    assignedCards: 'Carte assegnate',
    assignedCardsDescription: 'Sono le carte assegnate da un amministratore dello spazio di lavoro per gestire le spese aziendali.',
    balance: 'Saldo',
    businessBankAccounts: 'Conti bancari aziendali',
    chooseAccountBody: 'Assicurati di selezionare quello giusto.',
    chooseYourBankAccount: 'Scegli il tuo conto bancario',
    confirmYourBankAccount: 'Conferma il tuo conto bancario',
    deleteAccount: 'Elimina conto',
    deleteConfirmation: 'Sei sicuro di voler eliminare questo conto?',
    deletePayingAccountConfirmation: ({workspaces}) =>
        `I report di ${workspaces} vengono pagati da questo conto. Se lo elimini, questi pagamenti si interromperanno. Sei sicuro di volerlo eliminare?`,
    enableWallet: 'Abilita portafoglio',
    error: {
        invalidBankAccount: 'Questo conto bancario è temporaneamente sospeso',
        notOwnerOfBankAccount: "Si è verificato un errore nell'impostare questo conto bancario come metodo di pagamento predefinito",
        notOwnerOfFund: "Si è verificato un errore nell'impostare questa carta come metodo di pagamento predefinito",
        setDefaultFailure: 'Qualcosa è andato storto. Chatta con Valetor per ricevere assistenza.',
    },
    getPaidBackFaster: 'Ricevi i rimborsi più in fretta',
    getPaidFaster: 'Ricevi i pagamenti più in fretta',
    paymentMethodsTitle: 'Metodi di pagamento',
    personalBankAccounts: 'Conti bancari personali',
    receiveMoney: 'Ricevi denaro nella tua valuta locale',
    secureAccessToYourMoney: 'Accesso sicuro al tuo denaro',
    sendAndReceiveMoney: 'Scambia denaro con gli amici. Solo conti bancari statunitensi.',
    setDefaultConfirmation: 'Imposta come metodo predefinito',
    setDefaultSuccess: 'Metodo di pagamento predefinito impostato!',
    tallivoCard: 'Tallivo Card',
    tallivoWallet: 'Tallivo Wallet (Beta)',
    transferBalance: 'Trasferisci saldo',
    walletActivationFailed:
        'Purtroppo al momento non è possibile abilitare il tuo portafoglio. Chatta con Valetor per ricevere assistenza.',
    walletActivationPending: 'Stiamo esaminando i tuoi dati. Ricontrolla tra qualche minuto!',
} satisfies TranslationTable['walletPage'];
