/*
 * Covers the ways in which money moves, from setting up accounts to asking, billing, paying and
 * withdrawing. Most functions return steps that act only when called, and several return an empty
 * object when something they need is not there. `pay` acts at once instead, and `openAccount`
 * writes to the service directly, past the client's actions. A business account opened through
 * `bank` is what `lendAccount` can later tie to a workspace.
 */
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {RunningService} from '../../service';
import {addPersonalAccount} from '../../service/commands/payments/accounts';
import {happens, oneOf, upTo} from './chance';
import type {Member, Steps} from './openMember';
import {newMoney, workspacesOf} from './spending';

/** Gives somebody a bank account, of their own or of a business, that money can leave. */
export const openAccount = ({service}: RunningService, {accountID}: Member, type?: 'BUSINESS') =>
    service.world.change((change) => {
        // Adding the account ID keeps the numbers of different people apart: account 42 gets
        // '10000042'.
        const data = {accountNumber: `${10_000_000 + accountID}`, allowDebit: true, type, additionalData: {currency: 'USD'}};
        return addPersonalAccount({service, change}, accountID, data, false);
    });

/** Lets a workspace pay from a business account of the member's, where there is one. */
export function lendAccount(member: Member, {id: policyID, outputCurrency, achAccount}: Policy): Steps {
    const [business] = member.listBusinessBankAccountsForCurrency(member.Lodex.getCached('bankAccountList'), outputCurrency);
    const way = {policyID, reimbursementChoice: 'reimburseYes', reimburserEmail: member.login} as const;
    // A workspace that has an account keeps it: the step is there only while none is tied to it
    // and the member has a business account to lend.
    return business && !achAccount?.bankAccountID
        ? {payFromAccount: () => member.setWorkspaceReimbursement({...way, bankAccountID: business.methodID})}
        : {};
}

/** Asks a colleague for money between the two of them. */
export function ask(member: Member, colleagues: readonly string[]): Steps {
    const login = oneOf(colleagues.filter((colleague) => colleague !== member.login));
    const accountID = member.personalDetailsForLogin(login)?.accountID;
    const transactionParams = {...newMoney(), merchant: `Lunch ${upTo(1000)}`, created: '2026-03-04'};
    return {ask: () => member.createRequestedExpense({participantParams: {participant: {login, accountID}}, transactionParams})};
}

/** Asks a colleague for money in the name of a workspace. */
export function bill(member: Member, colleagues: readonly string[]): Steps {
    const senders = workspacesOf(member).filter((policy) => policy.areInvoicesEnabled && member.isPolicyAdmin(policy));
    if (senders.length === 0) {
        return {};
    }
    const policy = oneOf(senders);
    const login = oneOf(colleagues.filter((colleague) => colleague !== member.login));
    const accountID = member.personalDetailsForLogin(login)?.accountID;
    const participants = [
        {login, accountID},
        {policyID: policy.id, isSender: true},
    ];
    const draft = {...newMoney(), participants, merchant: `Work ${upTo(1000)}`, created: '2026-03-04', comment: {}, transactionID: '1'};
    // The company's name and site are passed only while the workspace has no company name. With
    // one, the spread adds nothing and the call ends two arguments earlier.
    const company = policy.invoice?.companyName ? [] : ['Studio', 'https://studio.example'];
    const rest = [undefined, undefined, policy, undefined, undefined, ...company] as const;
    return {bill: () => member.createInvoice(member.accountID, draft, ...rest)};
}

/** Pays a report in one of the ways that its button offers now, the first of which takes only a press. `isFull` also pays what is on hold. */
export function pay(member: Member, report: Report, isFull: boolean, choose = oneOf) {
    const {Lodex} = member;
    const chatReport = member.getReport(report.chatReportID ?? report.parentReportID);
    const policy = member.getPolicy(report.policyID);
    const [bankAccountList, fundList, wallet] = [
        Lodex.getCached('bankAccountList'),
        Lodex.getCached('fundList'),
        Lodex.getCached('userWallet'),
    ];
    const means = {
        chatReport,
        policy,
        payingPolicies: [],
        bankItems: member.listPayingAccounts(bankAccountList),
        hasPersonalMethod: member.hasPersonalPaymentMethod(bankAccountList, fundList),
        hasActivatedWallet: member.isWalletActivated(wallet),
        hasOwnRequest: member.hasRequestOf(member.getAllReportActions(report.reportID), member.accountID),
    };
    const onlyShowPayElsewhere = member.hasLostPayee(report) || !member.canIOUBePaid(report, chatReport, policy);
    const offer = {iouReport: report, currency: report.currency, onlyShowPayElsewhere};
    // An option with a submenu gives way to its entries, so that `choose` sees them all side by
    // side. Offline, nothing but 'Elsewhere' is left, and adding a bank account is never among the
    // choices.
    const options = member
        .getPaymentOptions(offer, means, member.translateLocal)
        .flatMap((option) => option.subMenuItems ?? [option])
        .filter(({value}) => value !== member.ADD_BANK_ACCOUNT && (value === 'Elsewhere' || !Lodex.getCached('network')?.isOffline))
        // Through a new workspace, which nobody opens here
        .filter(({value}) => !member.isIOUReport(report) || value !== 'businessBankAccount');
    // At least one option has to be left, as destructuring an empty choice throws. A caller that
    // passes its own `choose` gets the options in the order they are offered in, which is how
    // `payDebtsTo` takes the first.
    const {value, payAsBusiness, methodID} = choose(options);
    const {paymentType, shouldSelectPaymentMethod} = member.resolvePaymentSelection(value, []);
    const missing = member.getMissingForPayment({iouReport: report, policy, paymentType, wallet, bankAccountList, fundList});
    // Somebody who still lacks something for the chosen way pays nothing, so the step can run and
    // leave the report as it was.
    if (shouldSelectPaymentMethod && missing) {
        return;
    }
    // `isFull` has no effect on an invoice; it reaches only the other branch.
    if (member.isInvoiceReport(report)) {
        const paymentMethod = methodID ? ('bankAccount' as const) : undefined;
        member.payInvoice(paymentType, report, {payAsBusiness, methodID, paymentMethod});
    } else {
        member.payMoneyRequest(paymentType, report, {full: isFull});
    }
}

/** Moves what the wallet holds to a bank account. */
export function withdraw(member: Member): Steps {
    const {Lodex} = member;
    const [own] = member.formatPaymentMethods(Lodex.getCached('bankAccountList')).filter(({isBusiness}) => !isBusiness);
    // A balance of 0 counts as no money, as does a wallet that is not there.
    const hasMoney = !!Lodex.getCached('userWallet')?.currentBalance;
    return own && hasMoney && !Lodex.getCached('network')?.isOffline ? {withdraw: () => member.transferWalletBalance(own)} : {};
}

/** The accounts on somebody's wallet page, and how a workspace pays. That takes a connection, but for who pays. */
export function bank(member: Member, service: RunningService): Steps {
    const list = member.Lodex.getCached('bankAccountList');
    // About one call in five deals with a business account. The kind decides what is offered:
    // closing the first account found of that kind, or opening one if none is found, never both.
    const type = happens(0.2) ? 'BUSINESS' : undefined;
    const [own] = member.formatPaymentMethods(list).filter(({isBusiness}) => isBusiness === !!type);
    const wallet: Steps = own
        ? {closeBankAccount: () => member.deletePaymentBankAccount(own.methodID)}
        : {openBankAccount: () => openAccount(service, member, type)};
    const policies = workspacesOf(member).filter((policy) => member.isPolicyAdmin(policy));
    const isOffline = member.Lodex.getCached('network')?.isOffline;
    if (policies.length === 0) {
        return isOffline ? {} : wallet;
    }
    const policy = oneOf(policies);
    const {id: policyID, achAccount, reimbursementChoice, owner, employeeList} = policy;
    // Admins with a change under way are left out, so nobody who is just being removed is made the
    // payer.
    const admins = Object.entries(employeeList ?? {}).flatMap(([login, {role, pendingAction}]) =>
        role === 'admin' && !pendingAction ? [login] : [],
    );
    const way = achAccount?.bankAccountID ? 'reimburseYes' : 'reimburseManual';
    return {
        ...(!isOffline && {...wallet, ...lendAccount(member, policy)}),
        ...(achAccount?.bankAccountID && admins.length > 0 && {payer: () => member.setWorkspacePayer(policyID, oneOf(admins))}),
        // Switches back and forth: any choice but 'reimburseNo' turns into it, and 'reimburseNo'
        // turns into `way`, which is 'reimburseYes' with an account and 'reimburseManual' without.
        // This step is offered even offline.
        payments: () =>
            member.setWorkspaceReimbursement({
                policyID,
                reimbursementChoice: reimbursementChoice === 'reimburseNo' ? way : 'reimburseNo',
                reimburserEmail: achAccount?.reimburser ?? owner,
            }),
    };
}
