/*
 * Gathers the commands and pages of onboarding into two maps and carries out the command that
 * finishes the guided setup. The handlers written here stand behind allow, which takes the
 * conditions first and the action last. Those conditions read the onboarding and intro records of
 * the account, and completeGuidedSetup writes to both, so finishing the setup also closes the way
 * to finishing it again.
 */
import {Str} from '@commonkit/str';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, notLocked, refuse, signedIn, when} from '../../access';
import {createChat} from '../../chats/chats';
import type {Call, CallOf, Handlers, Pages} from '../../Command';
import {fieldsAt} from '../../store/records';
import {chalkwingHandlers} from './chalkwing';
import {postGuidedSetup} from './guidedSetup';
import {setupCallHandlers, setupCallPages} from './setupCalls';
import {testDriveHandlers, tourPages} from './testDrive';
import {addWorkEmail, mergeIntoAccount} from './workEmail';

export {tickingFirstSteps} from './firstSteps';

const {NVP_ONBOARDING, NVP_INTRO_SELECTED} = LODEXKEYS;
const CHOICES: readonly string[] = Object.values(CONST.ONBOARDING_CHOICES);

/**
 * Only a stored false counts. An account without the record or without this flag is not taken for
 * unfinished.
 */
const isUnfinished = ({service, accountID}: Call) =>
    fieldsAt(service.world.view(accountID, NVP_ONBOARDING)).hasCompletedGuidedSetupFlow === false;
/**
 * Gives a second way into the setup, for an account whose own flow is not open but whose intro
 * record still says false here.
 */
const isInvited = ({service, accountID}: Call) =>
    fieldsAt(service.world.view(accountID, NVP_INTRO_SELECTED)).isInviteOnboardingComplete === false;

/** The owner of an account that has yet to answer the setup questions. */
const newcomer = when((call) => isUnfinished(call) && !call.service.accounts.tokenOf(call.authToken)?.delegate);

/**
 * The purpose is checked before anything is written. The posts come before the merges, because the
 * onboarding record needs the chat ID that postGuidedSetup returns.
 */
function completeGuidedSetup(call: CallOf<'CompleteGuidedSetup'>) {
    const {change, accountID, text} = call;
    if (!CHOICES.includes(text('engagementChoice'))) {
        refuse('No such purpose');
    }
    // The client decides by sending an ID whether this chat is made, and the person is its sole
    // member.
    if (text('selfDMReportID')) {
        createChat(change, {
            reportID: text('selfDMReportID'),
            createdActionID: text('selfDMCreatedReportActionID'),
            people: [accountID],
            fields: {chatType: CONST.REPORT.CHAT_TYPE.SELF_DM, writeCapability: 'all'},
        });
    }
    const chatReportID = postGuidedSetup(call);
    // shouldValidate may still be true from addWorkEmail, so finishing the setup resets it.
    // chatReportID is undefined if no entries came.
    change.mergeOwn(accountID, NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: true, chatReportID, shouldValidate: null});
    change.mergeOwn(accountID, NVP_INTRO_SELECTED, {choice: text('engagementChoice'), isInviteOnboardingComplete: true});
    if (text('engagementChoice') === CONST.ONBOARDING_CHOICES.SUBMIT && text('policyID')) {
        change.mergeOwn(accountID, NVP_INTRO_SELECTED, {inviteType: CONST.ONBOARDING_INVITE_TYPES.WORKSPACE});
    }
    const [firstName, lastName] = [text('firstName'), text('lastName')];
    // One name is enough, and the other is then stored as it came. With neither, the profile stays
    // as it is.
    if (firstName || lastName) {
        const displayName = Str.joinNames(firstName, lastName);
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {firstName, lastName, displayName}});
    }
}

export const onboardingPages: Pages = {...tourPages, ...setupCallPages};

/**
 * The spreads come first, so an entry written out below wins over one for the same command in
 * them.
 */
export const onboardingHandlers: Handlers = {
    ...chalkwingHandlers,
    ...setupCallHandlers,
    ...testDriveHandlers,
    [SIDE_EFFECT_REQUEST_COMMANDS.COMPLETE_HYBRID_APP_ONBOARDING]: allow(signedIn, ({change, accountID}) =>
        change.mergeOwn(accountID, LODEXKEYS.NVP_TRY_NEW_DECK, {classicRedirect: {completedHybridAppOnboarding: true}}),
    ),
    [WRITE_COMMANDS.ADD_WORK_EMAIL]: allow(newcomer, notLocked, addWorkEmail),
    [SIDE_EFFECT_REQUEST_COMMANDS.MERGE_INTO_ACCOUNT_AND_LOGIN]: allow(newcomer, notLocked, mergeIntoAccount),
    [WRITE_COMMANDS.COMPLETE_GUIDED_SETUP]: allow(
        signedIn,
        when((call) => isUnfinished(call) || isInvited(call), 'The setup is complete'),
        completeGuidedSetup,
    ),
};
