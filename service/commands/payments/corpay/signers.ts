/*
 * Collects the details of the directors who must sign for an account. An admin can ask others,
 * which puts a request in a chat and prints a mail, and can remind those who have not answered. A
 * director's answer goes through `saveSigner`, which counts the signers and closes requests. The
 * set-up holds the shared state: `signerIDs` for those who have answered, `signerRequests` for
 * open requests, and `hasAllSigners`, without which onboarding can't be finished.
 */
import {escapeText} from '@commonkit/escapeText';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {withQuery} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {isAdminOf, refuse, when} from '../../../access';
import {addAction, chatBetween, comment, createChat} from '../../../chats/chats';
import type {Call} from '../../../Command';
import {textOf} from '../../../store/records';
import {closeSignerRequests, saveSetup, showSetup, type SignerRequest} from '../setup';
import {findApplication, inputsOf, openApplication, required, requireDocuments, type Application} from './application';

/** Australia wants two directors. */
const neededSigners = ({achData}: Application) => (achData.currency === 'AUD' ? 2 : 1);

/**
 * Holds only while a request to the caller is open. Once it is answered, or enough others have
 * signed, the right is gone.
 */
export const wasAskedToSign = when<'bankAccountID'>(
    (call) => !!findApplication(call)?.signerRequests?.some(({signerID}) => signerID === call.accountID),
);

/** The request stands in the chat between the two; its mail is printed, as those with magic codes are. */
function sendRequest(call: Call, {policyID, achData}: Application, signerID: number): SignerRequest {
    const {service, change, accountID} = call;
    const {currency, country, accountNumber = ''} = achData;
    const bankAccountLastFour = accountNumber.slice(-4);
    const people = [accountID, signerID];
    // Uses the chat that the two have already, and starts one only if there is none.
    const reportID = chatBetween(service.world, people) ?? createChat(change, {people});
    const text = `is connecting a ${currency} business bank account ending in ${bankAccountLastFour}, and needs signer info from a director.`;
    const bankAccountID = `${achData.bankAccountID}`;
    const action = comment(service.world, accountID, escapeText(text), {
        actionName: CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED,
        originalMessage: {bankAccountLastFour, currency, country, policyID, bankAccountID, completed: false},
    });
    addAction(service.world, change, reportID, action);
    // Once the chat has moved on, nothing but the address tells the client where the account is
    const address = withQuery(ROUTES.BANK_ACCOUNT_ENTER_SIGNER_INFO.getRoute(policyID, bankAccountID), {currency, country});
    const mail = `${service.accounts.loginOf(accountID)} ${text} /${address}`;
    // The mail is put off through `afterwards` and not said in the middle of the change.
    change.afterwards(() => service.say(`Mail to ${service.accounts.loginOf(signerID)}: ${mail}`));
    // Keeps where the request stands, so that it can be found and closed later.
    return {signerID, reportID, reportActionID: textOf(action.reportActionID)};
}

/** Takes the place of earlier requests. An admin who names only a second director is the first. */
export function askForSigners(call: Call<'bankAccountID' | 'secondSignerEmail' | 'signerEmail'>) {
    const {service, change, accountID, text} = call;
    const application = openApplication(call);
    const logins = [text('signerEmail'), text('secondSignerEmail')].filter(Boolean);
    // An address without an account gets one, because the request needs a chat partner.
    const asked = logins.map((login) =>
        Str.isValidEmail(login)
            ? (service.accounts.find(login) ?? service.accounts.create(change, login))
            : refuse('Not an e-mail address'),
    );
    // Holds the admin only if the admin has signed already and the first address is empty.
    // Otherwise it is empty, and saving it below drops the signers counted so far.
    const signerIDs = !text('signerEmail') && application.signerIDs?.includes(accountID) ? [accountID] : [];
    // The set makes the same address given twice count once. For Australian dollars that leaves 1
    // where 2 are needed, and is refused; an admin who has signed plus one other director gives 2
    // and passes.
    if (!asked.length || asked.includes(accountID) || new Set([...signerIDs, ...asked]).size !== neededSigners(application)) {
        refuse('Not as many other directors as the provider needs');
    }
    // The old requests are closed before new ones go out, since the list is then replaced and no
    // longer names them.
    closeSignerRequests(call, application.signerRequests ?? []);
    const signerRequests = asked.map((signerID) => sendRequest(call, application, signerID));
    const askedSigners = asked.map((signerID) => service.accounts.loginOf(signerID));
    saveSetup(call, application.policyID, {signerIDs, signerRequests, achData: {corpay: {askedSigners, hasAllSigners: false}}});
    return showSetup(call, application.policyID);
}

export function remindSigners(call: Call<'bankAccountID'>) {
    const application = openApplication(call);
    const {policyID, signerRequests = []} = application;
    // A director who was reminded before stands in the list several times, but gets one new
    // reminder.
    const awaited = [...new Set(signerRequests.map(({signerID}) => signerID))].filter((signerID) => signerID !== call.accountID);
    const reminders = awaited.length ? awaited.map((signerID) => sendRequest(call, application, signerID)) : refuse('Nobody is awaited');
    // Reminders join the earlier requests instead of replacing them, so one answer later closes
    // all of that director's requests.
    saveSetup(call, policyID, {signerRequests: [...signerRequests, ...reminders]});
}

export function saveSigner(call: Call<string>) {
    const {accountID} = call;
    const application = openApplication(call);
    const {policyID, holderID, achData, signerRequests = []} = application;
    const {currency, country} = achData;
    const inputs = inputsOf(call);
    // Four details are required, but only the date of birth is used further.
    const {signerDateOfBirth} = required(
        inputs,
        'signerFullName',
        'signerJobTitle',
        'signerDateOfBirth',
        'signerCompleteResidentialAddress',
    );
    // An account in Australia needs the first three papers. A euro account in Germany needs the
    // copy of the ID and the proof of address.
    requireDocuments(call, {
        proofOfDirectors: country === 'CA' || country === 'AU',
        signerCopyOfID: currency === 'EUR' || currency === 'GBP' || country === 'AU',
        signerAddressProof: currency === 'EUR' || country === 'GB' || country === 'AU',
        signerCodiceFiscale: country === 'IT',
    });
    if (country === 'AU' && inputs.downloadedPDSandFSG !== true) {
        refuse('The disclosures have not been read');
    }
    // The set keeps somebody who saves twice from counting as two directors. With Australian
    // dollars, one person saving twice still leaves 1 of 2.
    const signerIDs = [...new Set([...(application.signerIDs ?? []), accountID])];
    const hasAllSigners = signerIDs.length >= neededSigners(application);
    const wasAsked = signerRequests.some(({signerID}) => signerID === accountID);
    // When the last needed signer answers, the requests to everybody else are closed too. Until
    // then only the caller's own are.
    const answered = signerRequests.filter(({signerID}) => hasAllSigners || signerID === accountID);
    closeSignerRequests(call, answered);
    // If the last signer was not asked, the list of asked signers is emptied. The date of birth is
    // stored only when the signer is also the holder of the account.
    saveSetup(call, policyID, {
        signerIDs,
        signerRequests: signerRequests.filter((request) => !answered.includes(request)),
        achData: {
            corpay: {
                hasAllSigners,
                ...(hasAllSigners && !wasAsked && {askedSigners: []}),
                ...(accountID === holderID && {signerDateOfBirth}),
            },
        },
    });
    // Somebody who was asked may be at work on another workspace's account, or belong to none
    return isAdminOf(call, policyID) && !wasAsked ? showSetup(call, policyID) : {};
}
