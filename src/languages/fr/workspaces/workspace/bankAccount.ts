/*
 * French wording for connecting a business bank account to a workspace, finishing its setup,
 * starting over or disconnecting it. When the workspace currency isn't supported, the texts offer
 * a switch to USD or point to the list of supported currencies. Questions, consequences and
 * confirm labels are separate entries that the screen puts together.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * `accountDescriptionWithCards` and `youAreAlmostDone` name the same four uses of the account:
 * issuing cards, repaying expenses, collecting invoices and paying suppliers. A change to one list
 * belongs in the other. `yesStartOver` and `yesDisconnectMyBankAccount` begin with "Oui" because
 * they answer a question such as `areYouSure`.
 */
export const bankAccount = {
    accountDescriptionWithCards:
        "Ce compte bancaire servira à émettre des cartes d'entreprise, rembourser des dépenses, encaisser des factures et payer des fournisseurs.",
    allSet: 'Vous êtes prêt !',
    almostDone: 'Presque terminé !',
    areYouSure: 'Êtes-vous sûr ?',
    chooseAnExisting: 'Choisissez un compte bancaire existant pour payer les dépenses ou ajoutez-en un nouveau.',
    clearProgress: "Recommencer effacera les progrès que vous avez réalisés jusqu'à présent.",
    connectBankAccountNote:
        'Remarque : Les comptes bancaires personnels ne peuvent pas être utilisés pour les paiements sur les espaces de travail.',
    continueWithSetup: 'Continuer la configuration',
    disconnectBankAccount: 'Déconnecter le compte bancaire',
    // Says that transactions in progress will still complete, so the user doesn't take
    // disconnecting as a way to stop them.
    disconnectYourBankAccount: ({bankName}) =>
        `Déconnectez votre compte bancaire <strong>${bankName}</strong>. Les transactions en cours sur ce compte seront tout de même finalisées.`,
    finishInChat: 'Terminer dans le chat',
    letsFinishInChat: 'Terminons dans le chat !',
    oneMoreThing: 'Une dernière chose !',
    startOver: 'Recommencer',
    streamlinePayments: 'Simplifiez les paiements',
    updateCurrencyPrompt:
        "Il semble que votre espace de travail soit actuellement configuré pour une devise différente de l'USD. Veuillez cliquer sur le bouton ci-dessous pour mettre à jour votre devise en USD maintenant.",
    updateDetails: 'Mettre à jour les informations',
    updateToUSD: 'Mettre à jour en USD',
    updateWorkspaceCurrency: "Modifier la devise de l'espace de travail",
    workspaceCurrency: "Devise de l'espace de travail",
    workspaceCurrencyNotSupported: "Devise de l'espace de travail non prise en charge",
    yesDisconnectMyBankAccount: 'Oui, déconnectez mon compte bancaire.',
    yesStartOver: 'Oui, recommencez',
    youAreAlmostDone:
        "Vous avez presque terminé la configuration de votre compte bancaire, qui vous permettra d'émettre des cartes d'entreprise, de rembourser des dépenses, d'encaisser des factures et de payer des fournisseurs.",
    yourWorkspace: () =>
        `Votre espace de travail est configuré avec une devise non prise en charge. Consultez la <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">liste des devises prises en charge</a>.`,
} satisfies TranslationTable['workspace']['bankAccount'];
