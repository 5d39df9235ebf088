/*
 * Puts the sender's avatar, name, status and time around the content of a chat entry.
 * `ReportActionItemSingle` first settles which account counts as the sender: report previews go
 * through `SentSlip`, which derives it from the expense report, and other entries get a corrected
 * actor directly. Both paths end in `SentEntry`, which receives an action already adjusted, reads
 * the people involved and draws the result. The adjustments are made on copies, so the action
 * passed in is never changed.
 */
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {Text} from '@src/components/controls/Text';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCustomStatus} from '@src/hooks/people/useCustomStatus';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import type {StyleProp} from '@src/styles';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {usePreviewSenderAccountID} from '@src/hooks/expenses/usePreviewSenderAccountID';
import {isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {getReportActionActorAccountID, isInvoiceReport, isIOUReport} from '@src/libs/reports/ReportUtils';
import {getActionActor} from './getActionActor';
import {ReportActionItemDate} from './ReportActionItemDate';
import {ReportActionItemMessageHeaderSender} from './ReportActionItemMessageHeaderSender';

interface ReportActionItemSingleProps {
    action: ReportAction;
    report: Report | undefined;
    style: StyleProp;
    children: ReactNode;
}

/**
 * One shared array serves as the default until the list has loaded, so the value keeps the same
 * identity from render to render.
 */
const NOBODY: never[] = [];

/** What somebody wants their colleagues to know for now, such as that they are away. */
function SenderStatus({sender}: {sender: PersonalDetails}) {
    const styles = useThemeStyles();
    // Without a status both values are undefined and nothing is drawn. A status needs an emoji to
    // appear, as its text is shown only in the tooltip.
    const {emojiCode, text} = useCustomStatus(sender.status, sender.timezone?.selected) ?? {};
    return (
        !!emojiCode && (
            <Tooltip text={text} shouldRender={!!text}>
                <Text style={styles.flexShrink0}>{emojiCode}</Text>
            </Tooltip>
        )
    );
}

interface SentEntryProps extends ReportActionItemSingleProps {
    /** Stands beside the sender when the entry comes from both. */
    partnerAccountID?: number;
}

/**
 * Draws one sender or, given a partner, two. The name, icon and account come from
 * `getActionActor`, which may settle on an account other than the action's own actor, so the code
 * below uses its `accountID`.
 */
function SentEntry({action, report, partnerAccountID, style, children}: SentEntryProps) {
    const styles = useThemeStyles();
    const consult = useRule();
    const [people = NOBODY] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {
            // The result has three places in a fixed order: actor, delegate, partner. A place may
            // be undefined where no details are found, so readers have to check for gaps.
            selector: (list) =>
                [action.actorAccountID, action.delegateAccountID, partnerAccountID].map((accountID) => list?.[accountID ?? '']),
        },
        [action, partnerAccountID],
    );
    const {name: ownName, accountID, icon, isWorkspaceActor, capacity} = consult(() => getActionActor(action, report, people));
    // The same rule is applied to a copy of the action in which the partner is the actor. Only the
    // name and icon of the outcome are used.
    const partner = partnerAccountID
        ? consult(() => getActionActor({...action, actorAccountID: partnerAccountID}, report, people))
        : undefined;
    // A status belongs to one person, so none is looked up when two share the entry. The match is
    // by account ID and not by position, because the settled actor may be the delegate.
    const sender = partner ? undefined : people.find((person) => !!person && person.accountID === accountID);
    // "Ann" and "Ben" become "Ann & Ben", which also serves as the label of the avatar button.
    const name = partner ? `${ownName} & ${partner.name}` : ownName;

    // Two senders lead to the participants of the report, a person to their profile and a
    // workspace to the report's details. A workspace actor without a report ID leads nowhere.
    const openActor = () => {
        if (partner && report) {
            Navigation.navigate(ROUTES.REPORT_PARTICIPANTS.getRoute(report.reportID, Navigation.getReportRHPActiveRoute()));
        } else if (!isWorkspaceActor) {
            Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()));
        } else if (report?.reportID) {
            Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID, Navigation.getReportRHPActiveRoute()));
        }
    };
    return (
        <View style={style}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={name}
                onPress={openActor}
                style={[styles.alignSelfStart, styles.flexShrink0]}
            >
                <ReportActionAvatars icons={partner ? [icon, partner.icon] : [icon]} isInReportAction />
            </PressableWithoutFeedback>
            <View style={styles.flex1}>
                <View style={[styles.flexRow, styles.alignItemsBaseline, styles.gap2]}>
                    {/* The avatar is the same button, and one stop for the keyboard is enough */}
                    <PressableWithoutFeedback accessible={false} tabIndex={-1} isNested onPress={openActor} style={styles.flexShrink1}>
                        <ReportActionItemMessageHeaderSender
                            fragmentText={name}
                            accountID={accountID}
                            capacity={capacity}
                            actorIcon={icon}
                            isSingleLine
                        />
                    </PressableWithoutFeedback>
                    {!!sender && <SenderStatus sender={sender} />}
                    <ReportActionItemDate created={action.created} />
                </View>
                {!!capacity && <Text style={styles.textMicroSupporting}>{capacity}</Text>}
                {children}
            </View>
        </View>
    );
}

/** A report's slip comes from whoever the money is owed to or was sent by, and from both when it has gone both ways. */
function SentSlip({action, report, ...props}: ReportActionItemSingleProps) {
    const [iouReport] = useLodex(action.childReportID ? `${LODEXKEYS.DARUZUZION.REPORT}${action.childReportID}` : undefined);
    const senderID = usePreviewSenderAccountID({iouReport, action, chatReport: report});
    // The first known account wins: the sender found for the preview, then the owner of the
    // report, then the owner noted on the action, and last the action's own actor. The later ones
    // cover the time before the report is loaded.
    const actorAccountID = senderID ?? iouReport?.ownerAccountID ?? action.childOwnerAccountID ?? action.actorAccountID;
    // A partner appears only when no single sender was found and the report is an IOU. With owner
    // 7 and manager 9 the entry comes from 7 and 9; if the sender is known to be 7, it comes from
    // 7 alone.
    const partnerAccountID = !senderID && isIOUReport(iouReport) ? (iouReport?.managerID ?? undefined) : undefined;
    // These fields are laid over the action below. Delegate, person and avatar are blanked because
    // they describe the actor being replaced, and would otherwise stay beside the new account.
    const sender = {
        // An invoice comes from the workspace, whoever wrote it.
        actorAccountID: isInvoiceReport(iouReport) ? undefined : actorAccountID,
        delegateAccountID: undefined,
        person: undefined,
        avatar: undefined,
    };
    return <SentEntry {...props} {...{report, partnerAccountID}} action={{...action, ...sender}} />;
}

/** An entry with its sender and the time. */
export function ReportActionItemSingle(props: ReportActionItemSingleProps) {
    const {action, report} = props;
    // The slip needs hooks that other entries do not. Keeping them in a component of their own
    // allows this early return, since React forbids calling hooks conditionally.
    if (isReportPreviewAction(action)) {
        return <SentSlip {...props} />;
    }
    // Null becomes undefined, so that an absent actor on both sides compares as equal. When the
    // actor is unchanged the same action object is passed on; otherwise a copy drops `person`,
    // which belonged to the former actor.
    const actorAccountID = getReportActionActorAccountID(action, undefined, report) ?? undefined;
    return (
        <SentEntry {...props} action={actorAccountID === action.actorAccountID ? action : {...action, actorAccountID, person: undefined}} />
    );
}
