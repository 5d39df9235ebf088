/*
 * Draws the button that opens the composer's menu and works out what the menu offers. The hook
 * asks which kinds of expense the report allows, turns each kind into its entries and adds a
 * report or a task where these fit; the component puts the attachment entry behind them. Picked
 * files go to the caller through onFilesChosen. The hook also hands back the element of a
 * confirmation, which has to be rendered for the entry that creates a report, so it stands beside
 * the menu and doesn't vanish with it.
 */
import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {useConditionalCreateEmptyReportConfirmation} from '@src/components/expenses/useCreateEmptyReportConfirmation';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {Tooltip} from '@src/components/layers/Tooltip';
import {AttachmentPicker} from '@src/components/media/AttachmentPicker';
import CONST from '@src/constants/CONST';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {createNewReport} from '@src/libs/actions/expenses/create';
import {startDistanceRequest, startMoneyRequest} from '@src/libs/actions/expenses/draft';
import {startTask} from '@src/libs/actions/reports/Task';
import {getIconForIOUType} from '@src/libs/expenses/getIconForIOUType';
import type {FileObject} from '@src/libs/files/FileUtils';
import {
    getCurrentUserAccountID,
    getDisplayNameForParticipant,
    getMoneyRequestOptions,
    getParticipantAccountIDs,
    isPolicyExpenseChat,
    isSystemChat,
    isValetorChatReport,
} from '@src/libs/reports/ReportUtils';
import {isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import {variables} from '@src/styles';
import type {IOUType} from '@src/types/ExpenseStep';
import type {Report} from '@src/types/lodex/reports/Report';

const {INVOICE, PAY, SPLIT, SUBMIT, TRACK} = CONST.IOU.TYPE;
const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;
/**
 * Belongs to the position that toggle measures, which is taken from the button's top left corner:
 * the menu's lower left corner goes there, so that it opens upwards.
 */
const ABOVE_BUTTON = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: ANCHOR_ORIGIN_VERTICAL.BOTTOM};

/** What can be begun in a report beside a message, without the attachment. */
function useStartItems(report: Report) {
    const {reportID} = report;
    const {translate} = useLocalize();
    const consult = useRule();
    const policy = usePolicy(report.policyID);
    const isArchived = useReportIsArchived(reportID);
    const {isRestrictedToPreferredPolicy} = useRestrictedPrimaryPolicy();
    const {handleCreateReport, CreateReportConfirmationModal} = useConditionalCreateEmptyReportConfirmation({
        policyID: policy?.id,
        policyName: policy?.name,
        onCreateReport: () => createNewReport(policy?.id),
    });
    const accountIDs = getParticipantAccountIDs(report);
    // The first participant who isn't the current user, which in a group is whoever comes first in
    // the list. It's undefined if there is nobody else. The pay entry takes its name from here.
    const payeeID = consult(() => accountIDs.find((accountID) => accountID !== getCurrentUserAccountID()));
    // The default icon is worked out from the type at each call. Splitting and paying use it,
    // while the expense and invoice entries bring their own.
    const toItem = (type: IOUType, text: string, icon = getIconForIOUType(type)) => ({
        text,
        icon,
        onSelected: () => startMoneyRequest(type, reportID),
    });
    // Both entries carry the same type and report and differ in how the expense is begun: by the
    // general flow or by the one for distances.
    const toExpenseItems = (type: IOUType) => [
        toItem(type, translate('iou.createExpense'), icons.receipt),
        {text: translate('iou.trackDistance'), icon: icons.distance, onSelected: () => startDistanceRequest(type, reportID)},
    ];
    // Entries are prepared for each type named here, whether or not the report allows it; the list
    // of types below picks from them. A type that has no key here adds nothing to the menu, so a
    // new one needs a line in this record.
    const itemsOfType: Partial<Record<IOUType, PopoverMenuItem[]>> = {
        [SUBMIT]: toExpenseItems(SUBMIT),
        [TRACK]: toExpenseItems(TRACK),
        [SPLIT]: [toItem(SPLIT, translate('iou.splitExpense'))],
        [PAY]: [
            toItem(
                PAY,
                translate('iou.paySomeone', {
                    name: consult(() => getDisplayNameForParticipant({accountID: payeeID, shouldUseShortForm: true})),
                }),
            ),
        ],
        [INVOICE]: [toItem(INVOICE, translate('workspace.invoices.sendInvoice'), icons.invoice)],
    };
    // The order of these types is the order of the entries. SUBMIT, TRACK and SPLIT, for example,
    // give create expense, track distance and split expense: the first two come from SUBMIT, and
    // TRACK is left out because it would repeat them.
    const types = consult(() => getMoneyRequestOptions(report, policy, accountIDs, true, isArchived, isRestrictedToPreferredPolicy));
    // Where an expense can be submitted, one entry is enough: its confirmation can still leave it off the report.
    const items = types.flatMap((type) => (type === TRACK && types.includes(SUBMIT) ? [] : (itemsOfType[type] ?? [])));
    // A report can be created where three things hold: the chat is a policy expense chat, its
    // policy is a paid group one, and an expense can be submitted. Pushing is harmless to the
    // record above, since flatMap has made a new array.
    if (isPolicyExpenseChat(report) && isPaidGroupPolicy(policy) && types.includes(SUBMIT)) {
        // The handler may ask for a confirmation first, so it's called after the menu's modal has
        // been hidden; otherwise two layers would be open at once.
        items.push({
            text: translate('report.newReport.createReport'),
            icon: icons.report,
            shouldCallAfterModalHide: true,
            onSelected: handleCreateReport,
        });
    }
    // This doesn't depend on the types: a report that allows no expense at all can still offer a
    // task.
    if (!isSystemChat(report) && !consult(() => isValetorChatReport(report))) {
        items.push({text: translate('quickAction.assignTask'), icon: icons.task, onSelected: () => startTask(reportID)});
    }
    return {items, CreateReportConfirmationModal};
}

/** The composer's plus: expenses, a task, or files to send. */
export function PlusMenu({report, onFilesChosen}: {report: Report; onFilesChosen: (files: FileObject[]) => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const button = useRef<HTMLDivElement>(null);
    // Viewport coordinates for the menu. The zeros stand until the first press, while the menu is
    // still closed.
    const [position, setPosition] = useState({horizontal: 0, vertical: 0});
    const [isOpen, setIsOpen] = useState(false);
    const {items, CreateReportConfirmationModal} = useStartItems(report);
    const label = translate('reportActionCompose.addAction');
    const attachText = translate('dropzone.addAttachments');
    // The button is measured at each press, since its place can change in between, for example
    // when the window is resized. If its top is at 700 and the menu padding were 8, the menu would
    // be anchored at 692.
    const toggle = () => {
        const {left = 0, top = 0} = button.current?.getBoundingClientRect() ?? {};
        setPosition({horizontal: left, vertical: top - variables.popoverMenuPadding});
        setIsOpen(!isOpen);
    };
    // The picker encloses the whole menu and not just its own entry. That way openPicker is at
    // hand when the entry is chosen, and the picker stays mounted when the menu closes.
    return (
        <>
            <Tooltip text={label}>
                <PressableWithoutFeedback
                    ref={button}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={label}
                    aria-haspopup="menu"
                    aria-expanded={isOpen}
                    onPress={toggle}
                    style={({hovered, pressed}) => [
                        styles.composerButton,
                        hovered && styles.hoveredComponentBG,
                        (pressed || isOpen) && styles.activeComponentBG,
                    ]}
                >
                    {({hovered}) => <Icon src={icons.plus} fill={hovered ? theme.iconHovered : theme.icon} />}
                </PressableWithoutFeedback>
            </Tooltip>
            <AttachmentPicker allowMultiple accessibilityLabel={attachText}>
                {({openPicker}) => (
                    <PopoverMenu
                        isVisible={isOpen}
                        onClose={() => setIsOpen(false)}
                        anchorRef={button}
                        anchorPosition={position}
                        anchorAlignment={ABOVE_BUTTON}
                        menuItems={[
                            ...items,
                            {text: attachText, icon: icons.paperclip, onSelected: () => openPicker({onPicked: onFilesChosen})},
                        ]}
                    />
                )}
            </AttachmentPicker>
            {CreateReportConfirmationModal}
        </>
    );
}
