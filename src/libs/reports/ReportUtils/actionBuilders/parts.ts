/*
 * Puts together report actions in the pending ADD state for the builders in the neighbouring
 * files. Small helpers make message fragments and person entries, and build() wraps fragments with
 * an ID, a time, the author's details and display flags. The signed-in account is read from the
 * store during the call, so a result reflects whoever is signed in at that moment. Callers adjust
 * the defaults through the fields argument, which is applied last.
 */
import {escapeContent, escapeText} from '@commonkit/escapeText';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {DELEGATED_ENTRIES} from '@src/constants/DELEGATED_ENTRIES';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {rand64} from '@src/libs/basics/NumberUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import type {OriginalMessage, Person, ReportAction, ReportActionBase, ReportActionName} from '@src/types/lodex/reports/ReportAction';
import type {ReportActionMessage} from '@src/types/lodex/reports/ReportActionMessage';
import {getReportURLForCurrentContext} from '../links';
import {getCurrentUserAccountID, getCurrentUserEmail, getDetailsOfAccount} from '../store';

const {COMMENT, TEXT} = CONST.REPORT.MESSAGE.TYPE;

export const currentAccountID = () => getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;

export const muted = (html: string) => `<muted-text>${html}</muted-text>`;
/**
 * Without an html argument the text is escaped, so typed markup shows as plain characters. A
 * caller that passes html must have escaped or parsed it already, because it is used unchanged.
 */
export const comment = (text: string, html = escapeContent(text)): ReportActionMessage => ({type: COMMENT, text, html});
export const strong = (text: string): ReportActionMessage => ({type: TEXT, style: 'strong', text});
export const normal = (text: string): ReportActionMessage => ({type: TEXT, style: 'normal', text});
export const mention = (accountID: number) => `<mention-user accountID="${accountID}"/>`;
/**
 * The URL sits inside a quoted attribute and the label between tags, so the two go through
 * different escape functions.
 */
export const link = (reportID: string | undefined, text: string) =>
    `<a href='${escapeText(getReportURLForCurrentContext(reportID))}' target='_blank' rel='noreferrer noopener'>${escapeContent(text)}</a>`;

export const person = (text: string): Person[] => [{type: TEXT, style: 'strong', text}];
/**
 * An empty display name also falls back to the email, because || is used rather than ??.
 */
export const currentPerson = () => person(getDetailsOfAccount(getCurrentUserAccountID())?.displayName || getCurrentUserEmail());
export const currentPersonOrID = () => person(getDetailsOfAccount(getCurrentUserAccountID())?.displayName || String(currentAccountID()));

/** The account that acts for the signed-in user, when somebody does. */
function getDelegateAccountID(): number | undefined {
    const delegate = Lodex.getCached(LODEXKEYS.ACCOUNT)?.delegatedAccess?.delegate;
    return delegate ? personalDetailsForLogin(delegate)?.accountID : undefined;
}

export type Fields<Name extends ReportActionName> = Partial<ReportActionBase> & {originalMessage?: OriginalMessage<Name>};

export function build<Name extends ReportActionName>(
    actionName: Name,
    message: ReportActionMessage[],
    fields: Fields<Name> = {},
): ReportAction<Name> {
    // Settled before the object is built because the delegate check needs it: a delegate is looked
    // up when the actor is the signed-in account and the action name is in DELEGATED_ENTRIES.
    const actorAccountID = fields.actorAccountID ?? currentAccountID();
    const isDelegated = actorAccountID === currentAccountID() && DELEGATED_ENTRIES.has(actionName);
    // The fields are spread last, so a key present there wins even when its value is undefined:
    // {automatic: undefined} replaces the default false. Moving the spread up would bring such
    // defaults back.
    const action = {
        actionName,
        reportActionID: rand64(),
        actorAccountID,
        avatar: getDetailsOfAccount(getCurrentUserAccountID())?.avatar,
        person: currentPerson(),
        created: DateUtils.getDBTime(),
        message,
        automatic: false,
        shouldShow: true,
        pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD,
        delegateAccountID: isDelegated ? getDelegateAccountID() : undefined,
        ...fields,
    };
    // The name and the payload come from the same kind.
    return action as unknown as ReportAction<Name>;
}
