/*
 * Builds the greeting at the start of a chat from a headline and a body that depend on the kind of
 * chat. It collects the participants' account IDs, reads their details, and uses both to obtain
 * the names, the welcome message and the actions on offer. Rooms and workspace chats then get the
 * message as HTML, self and system chats get plain text, and other chats get a sentence made of
 * linked names. The actions become a hint that is added for self chats and chats with people.
 */
import {useLodex} from '@src/hooks/useLodex';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {UserDetailsTooltip} from '@src/components/people/UserDetailsTooltip';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {formatList, formatMessageElementList} from '@src/libs/formats/Localize';
import {environmentURL} from '@src/libs/platform/Environment';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    getDisplayNamesWithTooltips,
    getMoneyRequestOptions,
    getParticipantsAccountIDsForDisplay,
    getPolicyName,
    getReportName,
    isChatRoom,
    isInvoiceRoom,
    isPolicyExpenseChat,
    isSelfDM,
    isSystemChat,
    isValetorChatReport,
} from '@src/libs/reports/ReportUtils';
import {SidebarUtils} from '@src/libs/reports/SidebarUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {AttachmentContext} from '@src/components/media/AttachmentContext';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import type {PlainTranslationPath} from '@src/languages/types';

/**
 * Translation keys for the actions the hint can mention. An option without an entry here is left
 * out of the hint without further notice.
 */
const PLUS_BUTTON_VERBS: Partial<Record<string, PlainTranslationPath>> = {
    [CONST.IOU.TYPE.PAY]: 'reportActionsView.iouTypes.pay',
    [CONST.IOU.TYPE.SPLIT]: 'reportActionsView.iouTypes.split',
    [CONST.IOU.TYPE.SUBMIT]: 'reportActionsView.create',
    [CONST.IOU.TYPE.TRACK]: 'reportActionsView.iouTypes.track',
};

/** Greets whoever opens a chat for the first time, and says what it is for. */
export function ReportWelcomeText({report, policy}: {report: Report; policy: Policy | undefined}) {
    const styles = useThemeStyles();
    const {translate, localeCompare, wordSpace, fullStop} = useLocalize();
    const consult = useRule();
    const isArchived = useReportIsArchived(report.reportID);
    const [metadata] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_METADATA}${report.reportID}`);
    // These IDs determine whose details are read next, and they are used again when the available
    // actions are worked out.
    const accountIDs = consult(() => getParticipantsAccountIDsForDisplay(report, false, true, true, metadata));
    // IDs without details add nothing, so the result may be shorter than `accountIDs`. The
    // dependency is the joined text: [3, 8] gives "3,8", so a new array with the same IDs does not
    // count as a change.
    const [people] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {selector: (list) => accountIDs.flatMap((accountID) => list?.[accountID] ?? [])},
        [accountIDs.join(',')],
    );
    // Until the details have loaded there is nobody to name, and a chat with people shows the
    // headline alone.
    const participants = people ?? [];
    // The `kind` tells names apart from the connecting text that `formatMessageElementList` puts
    // between them. The account ID travels along for the profile link.
    const names = consult(() => getDisplayNamesWithTooltips(participants, participants.length > 1, localeCompare)).map(
        ({displayName, accountID}) => ({
            kind: 'name' as const,
            content: displayName,
            accountID,
        }),
    );
    const detailsRoute = ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID, Navigation.getReportRHPActiveRoute());
    // The message may need a full address of the report's details. One trailing slash is removed
    // from the environment's address, since the template adds its own and would otherwise double
    // it.
    const message = consult(() =>
        SidebarUtils.getWelcomeMessage(
            report,
            policy,
            participants,
            localeCompare,
            isArchived,
            `${environmentURL.replace(/\/$/, '')}/${detailsRoute}`,
        ),
    );

    // The first matching kind decides, and this greeting remains for the rest. Invoice rooms are
    // excluded from the last branch and so keep it too.
    let headline = translate('reportActionsView.sayHello');
    if (isSelfDM(report)) {
        headline = translate('reportActionsView.yourSpace');
    } else if (isSystemChat(report)) {
        headline = consult(() => getReportName(report));
    } else if (isPolicyExpenseChat(report)) {
        // A workspace chat is welcomed under the name of the workspace, whereas the rooms below
        // use the name of the report.
        headline = translate('reportActionsView.welcomeToRoom', {roomName: consult(() => getPolicyName({report, policy}))});
    } else if (isChatRoom(report) && !isInvoiceRoom(report)) {
        headline = translate('reportActionsView.welcomeToRoom', {roomName: consult(() => getReportName(report))});
    }

    const {isRestrictedToPreferredPolicy} = useRestrictedPrimaryPolicy();
    // Turns the permitted actions into translated words, in the order they come. `flatMap` lets an
    // unknown option contribute nothing instead of leaving a gap in the list.
    const verbs = consult(() =>
        getMoneyRequestOptions(report, policy, accountIDs, true, isArchived, isRestrictedToPreferredPolicy),
    ).flatMap((option) => {
        const key = PLUS_BUTTON_VERBS[option];
        return key ? [translate(key)] : [];
    });
    // The words are joined as alternatives, so in English "pay" and "split" read "pay or split".
    // With no action available there is no hint.
    const hint =
        verbs.length > 0
            ? translate('reportActionsView.usePlusButton', {additionalText: consult(() => formatList(verbs, 'disjunction'))})
            : '';

    // Invoice rooms that count as chat rooms are included here, although their headline is the
    // general one.
    const isRoom = isChatRoom(report) || isPolicyExpenseChat(report);
    // Together with `isRoom` this divides chats into three groups that do not overlap: rooms,
    // chats with people, and the self and system chats that are neither. One body at most is
    // therefore drawn.
    const isWithPeople = !isRoom && !isSelfDM(report) && !isSystemChat(report);
    return (
        <View style={[styles.gap2, styles.w100, {maxWidth: 680}]}>
            <Text role="heading" aria-level={2} style={styles.textXXLarge}>
                {headline}
            </Text>
            {isRoom && !!message.messageHtml && (
                <AttachmentContext value={{type: CONST.ATTACHMENT_TYPE.ONBOARDING, reportID: report.reportID}}>
                    <RenderHTML html={message.messageHtml} />
                </AttachmentContext>
            )}
            {!isRoom && !isWithPeople && <Text>{`${message.messageText ?? ''}${isSelfDM(report) ? hint : ''}`}</Text>}
            {isWithPeople && names.length > 0 && (
                <Text>
                    {`${message.phrase1 ?? ''}${wordSpace}`}
                    {consult(() => formatMessageElementList(names)).map((part) => {
                        // Connecting text, such as commas and the final "and", is returned as it
                        // stands.
                        if (part.kind === 'text') {
                            return part.content;
                        }
                        const {accountID, content} = part;
                        // Optimistic details are provisional, so such a name appears in plain
                        // bold. Other names get a tooltip and a link to the profile.
                        const isUnconfirmed = participants.some(
                            (person) => person.accountID === accountID && person.isOptimisticPersonalDetail,
                        );
                        return isUnconfirmed ? (
                            <Text key={accountID} style={styles.textStrong}>
                                {content}
                            </Text>
                        ) : (
                            <UserDetailsTooltip key={accountID} accountID={accountID}>
                                <TextLink
                                    style={[styles.textStrong, {color: 'inherit'}]}
                                    onPress={() => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()))}
                                >
                                    {content}
                                </TextLink>
                            </UserDetailsTooltip>
                        );
                    })}
                    {fullStop}
                    {hint}
                    {consult(() => isValetorChatReport(report) && `${wordSpace}${translate('reportActionsView.askValetor')}`)}
                </Text>
            )}
        </View>
    );
}
