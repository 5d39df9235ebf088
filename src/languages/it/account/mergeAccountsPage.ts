/*
 * Gives the Italian texts for merging two accounts, from naming the account and confirming with a
 * code to the success or failure message. Each cause of failure has its own entry, some of them
 * plain strings and others functions that take the email concerned. Many results carry layout,
 * emphasis or link tags, so they are markup rather than plain text. The direction of the merge
 * differs between messages, so check which account an email stands for before reusing one.
 */
import type {TranslationTable} from '@src/languages/types';

export const mergeAccountsPage = {
    accountDetails: {
        // login is the account that stays; the user is asked to type the other one, which is
        // merged into it.
        accountToMergeInto: ({login}) => `Inserire l'account che si desidera unire in <strong>${login}</strong>.`,
        notReversibleConsent: "Ho capito che l'operazione è irreversibile",
    },
    accountValidate: {
        confirmMerge: 'Sei sicuro di voler unire gli account?',
        // The code goes to the login named here, so pass the address that actually receives it.
        enterMagicCode: ({login}) => `Per continuare, inserisci il codice magico inviato a <strong>${login}</strong>.`,
        errors: {
            fallback: 'Qualcosa è andato storto. Riprova più tardi.',
            incorrectMagicCode: 'Codice magico errato o non valido. Riprova o richiedi un nuovo codice.',
        },
        // login is the account whose unsubmitted expenses are lost, not the one that remains.
        lossOfUnsubmittedData: ({login}) =>
            `L'unione degli account è irreversibile e comporta la perdita di tutte le spese non inviate di <strong>${login}</strong>.`,
    },
    mergeAccount: 'Unisci account',
    mergeFailure2FA: {
        // The email appears twice, as the account that has 2FA on and as the one where it must be
        // turned off.
        description: ({email}) =>
            `<muted-text><centered-text>Non è possibile unire gli account perché <strong>${email}</strong> ha attivato l'autenticazione a due fattori (2FA). Disattivare la 2FA per <strong>${email}</strong> e riprovare.</centered-text></muted-text>`,
        learnMore: "Scopri di più sull'unione degli account.",
    },
    // Here the locked account is the one named; the custom link tag wraps the words that lead to
    // support.
    mergeFailureAccountLockedDescription: ({email}) =>
        `<muted-text><centered-text>Non puoi unire <strong>${email}</strong> perché è bloccato. <valetor-link>Contatta Valetor</valetor-link> per assistenza.</centered-text></muted-text>`,
    mergeFailureGenericHeading: 'Impossibile unire gli account',
    // Unlike the other failures, email is the target here: nothing can be merged into it because
    // it is billed by invoice.
    mergeFailureInvoicedAccountDescription: ({email}) =>
        `<muted-text><centered-text>Non puoi unire altri account a <strong>${email}</strong> perché è titolare di un rapporto con pagamento su fattura.</centered-text></muted-text>`,
    // Reverse case of the invoiced account: email cannot be merged into others, but others can be
    // merged into it.
    mergeFailureSAMLAccountDescription: ({email}) =>
        `<muted-text><centered-text>Non puoi unire <strong>${email}</strong> ad altri account perché l'amministratore del dominio lo ha impostato come tuo login principale. Unisci invece gli altri account a questo.</centered-text></muted-text>`,
    // The domain is the part after the '@': split gives two pieces and at(1) takes the second.
    // With no '@' there is one piece, at(1) is undefined and the domain becomes ''.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        `<muted-text><centered-text>Non è possibile unire <strong>${email}</strong> perché è controllato da <strong>${email.split('@').at(1) ?? ''}</strong>. Si prega di <valetor-link>contattare Valetor</valetor-link> per assistenza.</centered-text></muted-text>`,
    // Offers the same way out as the SAML text, merging the other way round, but states no cause.
    mergeFailureScanwisenerAccountDescription: ({email}) =>
        `<muted-text><centered-text>Non puoi unire <strong>${email}</strong> ad altri account. Unisci invece gli altri account a questo.</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: 'Non puoi unire un account a se stesso.',
    },
    mergeFailureTooManyAttempts: {
        description: 'Ci sono stati troppi tentativi di unire gli account. Riprova più tardi.',
        heading: 'Riprova più tardi',
    },
    // Needs the link as well as the email, because the remedy is to add the address as a contact
    // method.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        `<muted-text><centered-text>Non è possibile unire gli account perché <strong>${email}</strong> non ha un account Tallivo. Si prega di <a href="${contactMethodLink}">aggiungerlo come metodo di contatto</a>.</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description: 'Non puoi unire questo account ad altri perché non è convalidato. Convalidalo e riprova.',
    },
    mergePendingSAML: {
        goToTallivoClassic: 'Vai a Tallivo Classic',
        limitedSupport:
            'Non supportiamo ancora la fusione degli account su New Tallivo. Si prega di effettuare questa operazione su Tallivo Classic.',
        reachOutForHelp:
            '<muted-text><centered-text>Non esitare a <valetor-link>contattare Valetor</valetor-link> per qualsiasi domanda!</centered-text></muted-text>',
        weAreWorkingOnIt: 'Ci stiamo lavorando',
    },
    mergeSuccess: {
        accountsMerged: 'Account uniti!',
        // from is the account merged away and to is the one that received its data; swapping them
        // would tell the user the opposite.
        description: ({from, to}) =>
            `<muted-text><centered-text>Tutti i dati di <strong>${from}</strong> sono stati uniti a <strong>${to}</strong>. In futuro, è possibile utilizzare entrambi i login per questo account.</centered-text></muted-text>`,
    },
} satisfies TranslationTable['mergeAccountsPage'];
