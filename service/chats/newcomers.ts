/*
 * Looks up the chats an account is in and sets the account up at its first sign-in. The caller
 * passes in the world to read from and one Change to collect the writes; settle fills in missing
 * private settings, then adds a chat with oneself, a personal policy and the greeted support chat
 * where these do not exist yet. The support chat may be older than the account's first sign-in,
 * because telling somebody something opens it as well; settle then finds that chat and takes it
 * over. Storing the ID of that chat is the last step, and isSettled looks for that ID.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Change} from '../store/Change';
import {addAction, comment, createChat} from './chats';
import {fieldsAt, textOf} from '../store/records';
import {plantPersonalPolicy} from '../store/personalPolicy';
import type {World} from '../store/World';

const {POLICY, TRANSACTION} = LODEXKEYS.DARUZUZION;

const GREETING =
    "Hi, I'm Valetor. I look after your expenses. Press the plus button to scan a receipt or add your first expense, or ask me how something works.";

function findOwnChat(world: World, accountID: number, isWanted: (report: Record<string, unknown>) => boolean): string | undefined {
    return world.homesOf(accountID, 'report_').find((reportID) => isWanted(world.report(reportID) ?? {}));
}

/** The chat that a person has with nobody but the support agent. */
export function valetorChatOf(world: World, accountID: number): string | undefined {
    return findOwnChat(world, accountID, ({participants, type, chatType, parentReportID}) => {
        // Threads and typed chats can also hold exactly two people, the agent among them, so they
        // are ruled out before anybody is counted.
        if (type !== CONST.REPORT.TYPE.CHAT || chatType || parentReportID) {
            return false;
        }
        const people = Object.keys(participants ?? {});
        // Participants are keyed by account ID, and object keys are strings, hence the String()
        // around the agent's number. The count keeps out a chat in which a third person sits with
        // the agent.
        return people.length === 2 && people.includes(String(CONST.ACCOUNT_ID.VALETOR));
    });
}

/** The same chat, which begins with a greeting, also when the agent has to tell somebody something before they first sign in. */
export function openValetorChat(world: World, change: Change, accountID: number): string {
    const present = valetorChatOf(world, accountID);
    if (present) {
        // Returning here also skips the greeting, so a chat that is found again is not greeted a
        // second time.
        return present;
    }
    const chatID = createChat(change, {people: [CONST.ACCOUNT_ID.VALETOR, accountID]});
    addAction(world, change, chatID, comment(world, CONST.ACCOUNT_ID.VALETOR, GREETING));
    return chatID;
}

/** Somebody without a name yet was brought here by others. How they were invited decides their first tasks. */
function introOf(world: World, accountID: number) {
    const {ADMIN, CHAT_SPLIT, MANAGE_TEAM, SUBMIT, TEST_DRIVE_RECEIVER} = CONST.ONBOARDING_CHOICES;
    const {CHAT, IOU, INVOICE, WORKSPACE} = CONST.ONBOARDING_INVITE_TYPES;
    const {firstName, login} = fieldsAt(world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)[accountID]);
    // Admins see what others are asked for, too
    const isAskedBy = (kind: string) => findOwnChat(world, accountID, ({type, managerID}) => type === kind && managerID === accountID);
    // A workspace lists its employees by login, not by account ID, so the login from the personal
    // details has to be the key here.
    const roleIn = (policyID: string) => fieldsAt(world.shared(`${POLICY}${policyID}`), 'employeeList', textOf(login)).role;
    const isTestDrive = (reportID: string) =>
        [...(world.index.transactionsOfReport.get(reportID) ?? [])].some(
            (id) => fieldsAt(world.shared(`${TRANSACTION}${id}`), 'comment').isDemoTransaction,
        );
    // The first match wins, in the order invoice, money request, workspace, plain chat. Somebody
    // who owes money on a request and is also in a workspace gets CHAT_SPLIT with the type IOU,
    // and their role is not looked at.
    if (!firstName) {
        if (isAskedBy(CONST.REPORT.TYPE.INVOICE)) {
            return {choice: MANAGE_TEAM, inviteType: INVOICE, isInviteOnboardingComplete: false};
        }
        const requestID = isAskedBy(CONST.REPORT.TYPE.IOU);
        if (requestID) {
            return isTestDrive(requestID)
                ? {choice: TEST_DRIVE_RECEIVER, isInviteOnboardingComplete: false}
                : {choice: CHAT_SPLIT, inviteType: IOU, isInviteOnboardingComplete: false};
        }
        const roles = world.homesOf(accountID, 'policy_').map(roleIn);
        if (roles.length > 0) {
            // One admin role among several workspaces is enough: the roles user and admin together
            // give ADMIN.
            return {
                choice: roles.includes(CONST.POLICY.ROLE.ADMIN) ? ADMIN : SUBMIT,
                inviteType: WORKSPACE,
                isInviteOnboardingComplete: false,
            };
        }
        return {choice: CHAT_SPLIT, inviteType: CHAT, isInviteOnboardingComplete: false};
    }
    return {choice: MANAGE_TEAM, isInviteOnboardingComplete: true};
}

/**
 * The private key is read rather than the chat looked up, since openValetorChat can have made the
 * chat without settle having run.
 */
export const isSettled = (world: World, accountID: number) => world.vault.read(`${accountID}`, LODEXKEYS.VALETOR_REPORT_ID) !== undefined;

/**
 * Gives a person who signs in for the first time what every account has: settings, the currency in which they pay, a chat with oneself, one
 * with the support agent.
 */
export function settle(world: World, change: Change, accountID: number, isNewAccount: boolean, localCurrencyCode: string) {
    const defaults: Record<string, unknown> = {
        [LODEXKEYS.BETAS]: [
            CONST.BETAS.PLAID_COMPANY_CARDS,
            CONST.BETAS.GLOBAL_REIMBURSEMENTS_ON_NEWDECK,
            CONST.BETAS.NEWDECK_REJECT,
            ...(isNewAccount ? [CONST.BETAS.NEWDECK_MANAGER_QUILLBY] : []),
        ],
        [LODEXKEYS.NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION]: false,
        [LODEXKEYS.NVP_PRIORITY_MODE]: CONST.PRIORITY_MODE.DEFAULT,
        // A device keeps its theme when another account is shown on it, until that one tells its own
        [LODEXKEYS.PREFERRED_THEME]: CONST.THEME.DEFAULT,
        [LODEXKEYS.NVP_TRY_FOCUS_MODE]: !isNewAccount,
        [LODEXKEYS.NVP_SIDE_PANEL]: {open: false, openNarrowScreen: false},
        [LODEXKEYS.NVP_ONBOARDING]: {hasCompletedGuidedSetupFlow: !isNewAccount},
        [LODEXKEYS.NVP_INTRO_SELECTED]: isNewAccount ? undefined : introOf(world, accountID),
    };
    for (const [key, value] of Object.entries(defaults)) {
        // Choices that the account has already stored are kept. An undefined default is skipped
        // too, which is how a new account ends up without an intro.
        if (value !== undefined && world.vault.read(`${accountID}`, key) === undefined) {
            change.setOwn(accountID, key, value);
        }
    }
    if (!findOwnChat(world, accountID, ({chatType}) => chatType === CONST.REPORT.CHAT_TYPE.SELF_DM)) {
        createChat(change, {
            people: [accountID],
            fields: {chatType: CONST.REPORT.CHAT_TYPE.SELF_DM, writeCapability: 'all', isPinned: isNewAccount},
        });
    }
    if (
        !world
            .homesOf(accountID, 'policy_')
            .some((id) => world.shared(`${LODEXKEYS.DARUZUZION.POLICY}${id}`).type === CONST.POLICY.TYPE.PERSONAL)
    ) {
        const login = textOf(fieldsAt(world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)[accountID]).login);
        plantPersonalPolicy(change, {accountID, login}, localCurrencyCode);
    }
    // Unlike the defaults above, the currency is written whatever was there before.
    change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {localCurrencyCode}});
    change.setOwn(accountID, LODEXKEYS.VALETOR_REPORT_ID, openValetorChat(world, change, accountID));
}
