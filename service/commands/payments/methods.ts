/*
 * Answers the commands with which people look after their own payment methods: listing them,
 * adding and removing bank accounts and cards, choosing a default and emptying the wallet. The
 * table at the end pairs a command with its guards and a function, and the functions leave
 * questions of ownership to those guards. Changes go to the sender's own lists first, and the
 * steps that look at methods again, for funding, invoices or lost payments, come after them. Both
 * kinds of removal end in removeMethod.
 */
import {isMatch} from 'es-toolkit/compat';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {adminOf, allow, noLimitedDelegate, notLocked, refuse, signedIn, validated, when} from '../../access';
import {allPolicies, formatAmount, settingsKey} from '../../books';
import type {Call, Handlers} from '../../Command';
import {personalPolicyIDOf} from '../../store/personalPolicy';
import {mergeUpdate} from '../../store/records';
import {answerWhispers} from '../../chats/whispers';
import {
    addPersonalAccount,
    bankAccountsOf,
    findFunding,
    fundsOf,
    fundsWallet,
    linkWallet,
    mask,
    newMethodID,
    ownsBankAccount,
    ownsFund,
    ownsMethod,
    ownsOpenAccount,
    takesBalance,
    walletOf,
} from './accounts';
import {book, hasEnabledWallet, nameOfMethod} from './balance';
import {finishReview} from './enablement';
import {receiveInvoices, setReceivingAccount} from './invoiceBalance';
import {formerWorkspacesOf, giveUpAccounts} from './lostAccounts';

const {BANK_ACCOUNT_LIST, FUND_LIST, USER_WALLET, CARD_LIST, NVP_LAST_PAYMENT_METHOD} = LODEXKEYS;
const {INSTANT} = CONST.WALLET.TRANSFER_METHOD_TYPE_FEE;

/**
 * An empty or zero bankAccountID falls through to fundID, so '' and '52' give 52.
 */
const methodOf = ({text}: Call<'bankAccountID' | 'fundID'>) => Number(text('bankAccountID')) || Number(text('fundID'));
/**
 * A guard for commands that may name either kind of method. It reads the ID with methodOf, just as
 * the handlers behind it do, so what was checked is also what gets used.
 */
const namesMethod = (suits: typeof fundsWallet) =>
    when<'bankAccountID' | 'fundID'>((call) => ownsMethod(call.service.world, call.accountID, methodOf(call), suits));

/** Merged, so that the marks of changes that are still on their way stay. */
function openPayments(call: Call) {
    const {accountID} = call;
    const {world} = call.service;
    // Has to run before the lists are read below, so that the answer is built from the state it
    // leaves behind.
    finishReview(call);
    // BANK_ACCOUNT_LIST comes twice: first the list itself, then formerWorkspaces for the same
    // account IDs, which the second merge adds to the entries of the first.
    return {
        lodexData: [
            ...[BANK_ACCOUNT_LIST, FUND_LIST, CARD_LIST, USER_WALLET].map((key) => mergeUpdate(key, world.view(accountID, key) ?? {})),
            mergeUpdate(BANK_ACCOUNT_LIST, formerWorkspacesOf(world, accountID)),
        ],
    };
}

function addBankAccount(call: Call<'accountNumber' | 'addressName' | 'bank' | 'isSavings' | 'policyID' | 'routingNumber'>) {
    const {text, accountID, service, change} = call;
    const [accountNumber, routingNumber] = [text('accountNumber'), text('routingNumber')];
    // Four to seventeen digits for the account and exactly nine for the routing number. Spaces or
    // dashes are refused too, since nothing strips them here.
    if (!/^\d{4,17}$/.test(accountNumber) || !/^\d{9}$/.test(routingNumber)) {
        refuse('Not the numbers of a bank account');
    }
    // The list is compared by masked number, so the new number is masked as well before it is
    // looked for. The routing number has to be the same too.
    const known = Object.values(bankAccountsOf(service.world, accountID)).map(({accountData}) => accountData);
    if (known.some((account) => account?.routingNumber === routingNumber && account.accountNumber === mask(accountNumber))) {
        refuse('This bank account has been added already');
    }
    const data = {
        accountNumber,
        routingNumber,
        addressName: text('addressName'),
        allowDebit: true,
        additionalData: {bankName: text('bank')},
    };
    // Only the exact text 'true' makes it a savings account.
    const methodID = addPersonalAccount(call, accountID, data, text('isSavings') === 'true');
    // Whoever has just added one will want to pay debts with the wallet
    const wallet = {iou: {name: CONST.IOU.PAYMENT_TYPE.TALLIVO}, lastUsed: {name: CONST.IOU.PAYMENT_TYPE.TALLIVO}};
    change.mergeOwn(accountID, NVP_LAST_PAYMENT_METHOD, {[CONST.POLICY.ID_FAKE]: wallet, [personalPolicyIDOf(accountID)]: wallet});
    // Needs the ID of the new account, so it comes last. The workspace named by policyID gets the
    // account if the sender is an admin there, and so do workspaces that the sender runs alone,
    // but none that can receive money already.
    receiveInvoices(call, text('policyID'), methodID);
}

function addCard(call: Call<'addressName' | 'cardMonth' | 'cardNumber' | 'cardYear' | 'currency'>) {
    const {text, accountID, change, service} = call;
    const [cardMonth, cardYear] = [Number(text('cardMonth')), Number(text('cardYear'))];
    // Months count from 0 in Date.UTC but from 1 on a card, so this is the first moment after the
    // card's last month: 12 and 2026 give 1 January 2027. A year of two digits lands in the 1900s
    // and is refused, and so is text that is no number.
    const isValid =
        /^\d{13,19}$/.test(text('cardNumber')) && cardMonth >= 1 && cardMonth <= 12 && Date.UTC(cardYear, cardMonth) > Date.now();
    const card = {cardMonth, cardYear, cardNumber: mask(text('cardNumber')), addressName: text('addressName'), currency: text('currency')};
    // Whoever got no answer adds it once more
    const known = Object.values(fundsOf(service.world, accountID)).find(({accountData}) => isMatch({...accountData}, card));
    // A card that matches in number as masked, expiry, name and currency keeps its ID, so a
    // repeated request overwrites its entry and adds no second one.
    const fundID = isValid ? (known?.methodID ?? newMethodID()) : refuse('Not a valid card');
    const accountData = {fundID, ...card};
    // A known card stays the default if it was; a new one does not become it here.
    change.mergeOwn(accountID, FUND_LIST, {[fundID]: {methodID: fundID, isDefault: known?.isDefault ?? false, accountData}});
    answerWhispers(call, ({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_ADD_PAYMENT_CARD, 'added');
    findFunding(call, accountID);
}

function removeMethod(call: Call, listKey: string, methodID: number) {
    const {accountID, change} = call;
    // The entry goes first, because giveUpAccounts may pay out waiting invoices, and that looks in
    // the lists of admins for an account to receive them.
    change.mergeOwn(accountID, listKey, {[methodID]: null});
    findFunding(call, accountID);
    giveUpAccounts(call, (lostID) => lostID === methodID);
}

/** An account that settles the maker's cards stays, unless its holder is no admin there any more. */
function removeBankAccount(call: Call<'bankAccountID'>) {
    const {world} = call.service;
    const bankAccountID = Number(call.text('bankAccountID'));
    // Card settings are kept by workspaceAccountID, so each workspace is asked for its own. The
    // check comes before removeMethod, and a refusal therefore leaves the list as it was.
    const settlesCards = allPolicies(world).some(
        ({workspaceAccountID = 0}) =>
            world.shared(settingsKey(workspaceAccountID)).paymentBankAccountID === bankAccountID &&
            world.adminsOfFund(workspaceAccountID).has(call.accountID),
    );
    if (settlesCards) {
        refuse('This bank account pays for cards');
    }
    removeMethod(call, BANK_ACCOUNT_LIST, bankAccountID);
}

const makeDefault = (call: Call<'bankAccountID' | 'fundID'>) => linkWallet(call, call.accountID, methodOf(call));

function transferBalance(call: Call<'bankAccountID' | 'fundID'>) {
    const {service, change, accountID} = call;
    const {currentBalance = 0} = walletOf(service.world, accountID);
    // A debit card gets the money at once, for a fee
    const isInstant = methodOf(call) in fundsOf(service.world, accountID);
    // Rounded up, and never below the minimum. If the rate were 1.5 and the minimum 25, a balance
    // of 10000 would cost 150, and one of 1000 would cost 25 instead of 15.
    const fee = isInstant ? Math.max(Math.ceil((currentBalance * INSTANT.RATE) / 100), INSTANT.MINIMUM_FEE) : 0;
    // The balance has to exceed the fee, so that something is left to arrive. Without a fee this
    // still refuses an empty wallet, since 0 <= 0.
    if (!hasEnabledWallet(service.world, accountID) || currentBalance <= fee) {
        refuse('There is nothing to transfer');
    }
    const name = nameOfMethod(service.world, accountID, methodOf(call));
    // The two entries add up to the whole balance: with 10000 and a fee of 150 they are -9850 and
    // -150.
    book(call, accountID, {kind: 'transferred', name, amount: fee - currentBalance});
    if (fee) {
        book(call, accountID, {kind: 'fee', name, amount: -fee});
    }
    change.afterwards(() =>
        service.say(`Trial bank: ${formatAmount(currentBalance - fee, 'USD')} left the wallet of ${service.accounts.loginOf(accountID)}`),
    );
}

/**
 * Removing a method or making it the default uses the ID from the call as it stands, so the guards
 * that check for ownership have to stay in front of those functions.
 */
export const paymentMethodHandlers: Handlers = {
    [READ_COMMANDS.OPEN_PAYMENTS_PAGE]: allow(signedIn, openPayments),
    [READ_COMMANDS.OPEN_INITIAL_SETTINGS_PAGE]: allow(signedIn, openPayments),
    [WRITE_COMMANDS.ADD_PERSONAL_BANK_ACCOUNT]: allow(noLimitedDelegate, notLocked, validated, addBankAccount),
    [WRITE_COMMANDS.ADD_PAYMENT_CARD]: allow(noLimitedDelegate, notLocked, addCard),
    [WRITE_COMMANDS.DELETE_PAYMENT_BANK_ACCOUNT]: allow(ownsBankAccount(), noLimitedDelegate, notLocked, removeBankAccount),
    [WRITE_COMMANDS.DELETE_PAYMENT_CARD]: allow(ownsFund(), noLimitedDelegate, notLocked, (call) =>
        removeMethod(call, FUND_LIST, Number(call.text('fundID'))),
    ),
    [WRITE_COMMANDS.MAKE_DEFAULT_PAYMENT_METHOD]: allow(namesMethod(fundsWallet), noLimitedDelegate, notLocked, makeDefault),
    [WRITE_COMMANDS.TRANSFER_WALLET_BALANCE]: allow(namesMethod(takesBalance), noLimitedDelegate, notLocked, transferBalance),
    [WRITE_COMMANDS.SET_INVOICING_TRANSFER_BANK_ACCOUNT]: allow(adminOf(), noLimitedDelegate, ownsOpenAccount, (call) =>
        setReceivingAccount(call, call.text('policyID'), Number(call.text('bankAccountID'))),
    ),
};
