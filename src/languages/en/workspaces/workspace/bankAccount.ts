/*
 * Provides the English wording for connecting a business bank account to a workspace, from
 * choosing an account through resuming or restarting setup to disconnecting it. It also covers the
 * case where the workspace currency stands in the way, with one prompt for switching to USD and
 * another that points to the supported currencies. Most entries are fixed strings; the two
 * functions return markup ready to render.
 */
import CONST from '@src/constants/CONST';

export const bankAccount = {
    accountDescriptionWithCards:
        'This bank account will be used to issue corporate cards, reimburse expenses, collect invoices, and pay bills.',
    allSet: 'All set!',
    almostDone: 'Almost done!',
    areYouSure: 'Are you sure?',
    chooseAnExisting: 'Choose an existing bank account to pay expenses or add a new one.',
    clearProgress: "Starting over will clear the progress you've made so far.",
    connectBankAccountNote: "Note: Personal bank accounts can't be used for payments on workspaces.",
    continueWithSetup: 'Continue setup',
    disconnectBankAccount: 'Disconnect bank account',
    // The bank name is set in bold, and the second sentence tells the user that disconnecting
    // doesn't cancel transactions already under way.
    disconnectYourBankAccount: ({bankName}: {bankName: string}) =>
        `Disconnect your <strong>${bankName}</strong> bank account. Any outstanding transactions for this account will still complete.`,
    finishInChat: 'Finish in chat',
    letsFinishInChat: "Let's finish in chat!",
    oneMoreThing: 'One more thing!',
    startOver: 'Start over',
    streamlinePayments: 'Streamline payments',
    updateCurrencyPrompt:
        'It looks like your workspace is currently set to a different currency than USD. Please click the button below to update your currency to USD now.',
    updateDetails: 'Update details',
    updateToUSD: 'Update to USD',
    updateWorkspaceCurrency: 'Update workspace currency',
    workspaceCurrency: 'Workspace currency',
    workspaceCurrencyNotSupported: 'Workspace currency not supported',
    yesDisconnectMyBankAccount: 'Yes, disconnect my bank account',
    yesStartOver: 'Yes, start over',
    youAreAlmostDone:
        "You're almost done setting up your bank account, which will let you issue corporate cards, reimburse expenses, collect invoices, and pay bills.",
    // Reads the help address from CONST at call time.
    yourWorkspace: () =>
        `Your workspace is set to an unsupported currency. View the <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">list of supported currencies</a>.`,
};
