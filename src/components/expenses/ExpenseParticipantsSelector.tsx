/*
 * Lists the workspaces, chats and people that an expense can go to and hands the choice to
 * onParticipantsAdded. The kind of expense and the action first decide which groups are allowed;
 * chats and people then become rows of one shape, and empty sections are dropped. Outside a split,
 * pressing a row hands over that one participant at once. In a split, pressed people gather in
 * local state and are handed over together on confirmation, while a workspace still ends the
 * choice immediately. Selection is compared by the key from getKey throughout, so a person or chat
 * must yield the same key wherever it comes from.
 */
import {useRef, useState} from 'react';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import type {ListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {usePeopleSearch} from '@src/hooks/people/usePeopleSearch';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {getParticipantsOption, getReportOption} from '@src/libs/reports/OptionListUtils';
import type {PersonRow} from '@src/libs/reports/OptionListUtils';
import {
    getCurrentUserAccountID,
    getParticipantAccountIDs,
    isOneOnOneChat,
    isPolicyExpenseChat,
    isReportArchived,
    isSelfDM,
    isThread,
} from '@src/libs/reports/ReportUtils';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {IOUAction, IOUType} from '@src/types/ExpenseStep';
import type {Report} from '@src/types/lodex/reports/Report';
import type {TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {TrainingTooltip} from '@src/components/onboarding/ProductTraining';
import {View} from '@src/components/controls/View';
import {ReferralProgramCTA} from '@src/components/onboarding/ReferralProgramCTA';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {dismissTrainingTooltip} from '@src/libs/actions/people/dismissTrainingTooltip';
import {isProductTrainingDismissed} from '@src/libs/onboarding/isProductTrainingDismissed';

const {ACTION, TYPE} = CONST.IOU;
const {SCAN_TEST_TOOLTIP_MANAGER} = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;
/**
 * Cuts the contacts before they become rows, so a long list does not get built in full. Recent
 * people and newcomers are not counted in it.
 */
const MOST_CONTACTS = 200;
/**
 * Has the shape of a participant, so it runs through toRow, getKey and choose like a person.
 */
const TEST_MANAGER = {accountID: CONST.ACCOUNT_ID.MANAGER_QUILLBY, login: CONST.EMAIL.MANAGER_QUILLBY};

interface ExpenseParticipantsSelectorProps {
    iouType: IOUType;
    action: IOUAction;
    /** Who was chosen before. */
    participants?: readonly TransactionParticipant[];
    /** For what only a workspace pays, such as a per diem. */
    isWorkspaceOnly?: boolean;
    /** For money that came back, which no other person can take. */
    isRefund?: boolean;
    /** A split hands over all who share it, everything else the one who was pressed. */
    onParticipantsAdded: (participants: TransactionParticipant[]) => void;
}

/**
 * People go by login, or by account ID if they have none; chats have accountID 0 and go by
 * reportID. So {accountID: 5} gives "5" and {accountID: 0, reportID: "8"} gives "8". The same key
 * marks rows as chosen and finds a sharer again, so it must not differ between sources.
 */
const getKey = ({accountID, login, reportID}: TransactionParticipant) => (accountID ? login || String(accountID) : (reportID ?? ''));

/** The chats of the user that take expenses, the liveliest first. */
function listChats(reports: Readonly<Record<string, Report | undefined>> = {}) {
    const userID = getCurrentUserAccountID();
    // Threads and archived reports are left out before sorting. The dates are compared as text in
    // reverse, and a chat without one counts as empty and comes last. toSorted leaves the source
    // untouched.
    const chats = Object.values(reports)
        .flatMap((report) => (report && !isThread(report) && !isReportArchived(report.reportID) ? [report] : []))
        .toSorted((one, other) => (other.lastVisibleActionCreated ?? '').localeCompare(one.lastVisibleActionCreated ?? ''));
    // Workspace chats count when the user owns them and the workspace has them enabled. The
    // account IDs from one-on-one chats keep the order of the chats and may repeat; the component
    // removes duplicates.
    return {
        workspaces: chats.filter(
            (chat) => isPolicyExpenseChat(chat) && chat.ownerAccountID === userID && !!getPolicy(chat.policyID)?.isPolicyExpenseChatEnabled,
        ),
        own: chats.filter((chat) => isSelfDM(chat)),
        recentAccountIDs: chats.filter((chat) => isOneOnOneChat(chat)).flatMap((chat) => getParticipantAccountIDs(chat)),
    };
}

/** Stands under the test approver's row, and points at it. */
function TestManagerHint() {
    // The tooltip needs an element to measure, so a thin empty view serves as its anchor.
    const anchor = useRef<HTMLDivElement>(null);
    return (
        <>
            <View ref={anchor} style={{height: 4}} />
            <TrainingTooltip name={SCAN_TEST_TOOLTIP_MANAGER} anchorRef={anchor} shouldForceRenderingBelow />
        </>
    );
}

/** Chooses whom an expense is for: a workspace, the user alone, or people. */
export function ExpenseParticipantsSelector({
    iouType,
    action,
    participants = [],
    isWorkspaceOnly = false,
    isRefund = false,
    onParticipantsAdded,
}: ExpenseParticipantsSelectorProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {email = ''} = useCurrentUserPersonalDetails();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const {isRestrictedToPreferredPolicy, preferredPolicyID} = useRestrictedPrimaryPolicy();
    const {searchTerm, setSearchTerm, getMessage, people, newcomers} = usePeopleSearch([email]);
    const [allReports] = useLodex(LODEXKEYS.DARUZUZION.REPORT);
    const styles = useThemeStyles();
    const {isBetaEnabled} = usePermissions();
    const [dismissed] = useLodex(LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING);
    const chats = consult(() => listChats(allReports));
    const isSplit = iouType === TYPE.SPLIT;
    // Holds people alone, so a workspace chosen before is not taken over. The prop is read on the
    // first render; a later change of participants does not replace what the user has picked
    // since.
    const [sharers, setSharers] = useState(isSplit ? participants.filter(({accountID}) => accountID) : []);
    // In a split the marks follow the local choice, otherwise what the parent passed in.
    const chosenKeys = new Set((isSplit ? sharers : participants).map(getKey));

    // Paying and invoicing leave out the workspaces and the user's own chat. They also win over
    // the limits in hasPeople, so people remain listed even if isWorkspaceOnly or isRefund is set.
    const isForPeopleOnly = iouType === TYPE.PAY || iouType === TYPE.INVOICE;
    const hasPeople =
        isForPeopleOnly ||
        !(isWorkspaceOnly || isRefund || isRestrictedToPreferredPolicy || action === ACTION.CATEGORIZE || action === ACTION.SHARE);
    // The user's own chat is offered for a new expense that is neither split nor bound to a
    // workspace. A refund keeps it, since no other person is involved.
    const hasOwnChat = !isForPeopleOnly && !isSplit && !isWorkspaceOnly && action === ACTION.CREATE;

    // Makes the row for a person or a chat. The participant inside is what gets handed over and is
    // marked as selected from the start, whereas isSelected tells whether the row itself is chosen
    // now.
    const toRow = (participant: TransactionParticipant, look: Pick<ListItem, 'text' | 'alternateText' | 'icons'>) => ({
        text: look.text,
        alternateText: look.alternateText,
        icons: look.icons,
        participant: {...participant, selected: true},
        keyForList: getKey(participant),
        isSelected: chosenKeys.has(getKey(participant)),
    });
    const toChatRows = (reports: readonly Report[]) => {
        const rows = consult(() =>
            reports.map((chat) => {
                const isWorkspace = isPolicyExpenseChat(chat);
                // Account ID 0 marks a chat instead of a person and makes getKey use the report's
                // ID. The policyID goes along for workspaces alone, so the user's own chat has
                // none.
                const participant = {
                    accountID: 0,
                    reportID: chat.reportID,
                    isPolicyExpenseChat: isWorkspace,
                    ...(isWorkspace && {policyID: chat.policyID}),
                };
                return toRow(participant, getReportOption(participant));
            }),
        );
        // Chats are matched against the search term here by their text; people arrive from
        // usePeopleSearch and are not matched again.
        return tokenizedSearch(rows, searchTerm, ({text = ''}) => [text]);
    };
    // Gives no rows when people are not allowed, which empties recents, contacts and newcomers
    // alike. Sharers of a split are taken out because they have a section of their own, and would
    // otherwise stand in the list twice under one key.
    const toPersonRows = (rows: readonly PersonRow[]) =>
        rows
            .map((row) => toRow({accountID: row.accountID, login: row.login}, row))
            .filter(({isSelected}) => hasPeople && !(isSplit && isSelected));

    const peopleByID = new Map(people.map((person) => [person.accountID, person]));
    // The Set drops repeated accounts but keeps the liveliest first, and accounts that are not
    // among the people found are skipped. The cut comes last, so skipped accounts do not use up
    // places.
    const recent = [...new Set(chats.recentAccountIDs)]
        .flatMap((accountID) => peopleByID.get(accountID) ?? [])
        .slice(0, CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW);
    // Workspaces disappear once a split has its first sharer, since a split goes either to a
    // workspace or to people. Sharing needs an admin of the workspace, and a restricted user sees
    // the preferred one alone.
    const workspaces = consult(() =>
        chats.workspaces.filter(
            ({policyID}) =>
                !isForPeopleOnly &&
                sharers.length === 0 &&
                (action !== ACTION.SHARE || isPolicyAdmin(getPolicy(policyID))) &&
                (!isRestrictedToPreferredPolicy || policyID === preferredPolicyID),
        ),
    );
    // Also decides whether the referral banner shows below the list.
    const isSubmitting = hasPeople && (iouType === TYPE.CREATE || iouType === TYPE.SUBMIT);
    // Somebody who has practised once is not offered it again.
    const hasTestManager =
        isSubmitting &&
        action === ACTION.CREATE &&
        !searchTerm &&
        isBetaEnabled(CONST.BETAS.NEWDECK_MANAGER_QUILLBY) &&
        !chats.recentAccountIDs.includes(TEST_MANAGER.accountID);
    // Built on each render but added to the contacts only when hasTestManager holds. The hint
    // hangs on the row's footer, so it comes and goes with it.
    const testManager = {
        ...toRow(
            TEST_MANAGER,
            consult(() => getParticipantsOption(TEST_MANAGER, personalDetails)),
        ),
        footerContent: <TestManagerHint />,
    };
    // Sharers come first, but not while a search term is typed. People already under recents are
    // left out of the contacts before the cut. Sections without rows are removed, so the header
    // message can tell from their number whether anything was found.
    const sections = [
        {data: searchTerm ? [] : consult(() => sharers.map((sharer) => toRow(sharer, getParticipantsOption(sharer, personalDetails))))},
        {title: translate('workspace.common.workspace'), data: toChatRows(workspaces)},
        {title: translate('workspace.invoices.paymentMethods.personal'), data: toChatRows(hasOwnChat ? chats.own : [])},
        {title: translate('common.recents'), data: toPersonRows(recent)},
        {
            title: translate('common.contacts'),
            data: [
                ...toPersonRows(people.filter((person) => !recent.includes(person)).slice(0, MOST_CONTACTS)),
                ...(hasTestManager ? [testManager] : []),
            ],
        },
        {data: toPersonRows(newcomers)},
    ].filter(({data}) => data.length > 0);

    const choose = (participant: TransactionParticipant) => {
        // Choosing the test approver also retires its hint, unless that has been dismissed
        // already.
        if (participant.accountID === TEST_MANAGER.accountID && !isProductTrainingDismissed(SCAN_TEST_TOOLTIP_MANAGER, dismissed)) {
            dismissTrainingTooltip(SCAN_TEST_TOOLTIP_MANAGER);
        }
        // A workspace takes the whole split, so it is handed over at once instead of joining the
        // sharers.
        if (!isSplit || participant.isPolicyExpenseChat) {
            onParticipantsAdded([participant]);
            return;
        }
        // Pressing toggles: with sharers A and B, pressing B leaves only A, which is shorter and
        // is kept; pressing C removes nobody, so C is added at the end.
        const others = sharers.filter((sharer) => getKey(sharer) !== getKey(participant));
        setSharers(others.length < sharers.length ? others : [...sharers, participant]);
        // Clearing the search brings back the section of sharers, so the user sees whom they have
        // just added.
        setSearchTerm('');
    };
    return (
        <>
            <SelectionListWithSections
                sections={sections}
                ListItem={ChoiceListItem}
                canSelectMultiple={isSplit}
                textInputLabel={translate(hasPeople ? 'selectionList.nameEmailOrPhoneNumber' : 'common.search')}
                textInputValue={searchTerm}
                onChangeText={setSearchTerm}
                headerMessage={
                    isRefund && sections.length === 0 && !searchTerm
                        ? translate('workspace.emptyWorkspace.title')
                        : getMessage(sections.length > 0)
                }
                onSelectRow={({participant}) => choose(participant)}
                shouldSingleExecuteRowSelect={!isSplit}
                showConfirmButton={isSplit}
                isConfirmButtonDisabled={sharers.length === 0}
                confirmButtonText={translate('common.next')}
                onConfirm={() => sharers.length > 0 && onParticipantsAdded(sharers)}
            />
            {isSubmitting && (
                <ReferralProgramCTA
                    referralContentType={CONST.REFERRAL_PROGRAM.CONTENT_TYPES.SUBMIT_EXPENSE}
                    style={[styles.mh5, styles.mt2, styles.mb5]}
                />
            )}
        </>
    );
}
