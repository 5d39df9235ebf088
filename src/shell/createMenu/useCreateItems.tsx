import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import {getOptionalPage} from '@src/libs/Navigation/navigators/pages';
import {getReportName} from '@src/libs/reports/ReportUtils/names';
import {getDisplayNameForParticipant} from '@src/libs/reports/ReportUtils/participants';
import type {Report} from '@src/types/lodex/Report';
import {startTask} from '@src/libs/actions/reports/Task';
import {QUICK_ACTIONS} from './quickActions';
import {startExpense} from './startExpense';

const {DISTANCE, MANUAL} = CONST.IOU.REQUEST_TYPE;
const open = (route: string) => () => Navigation.navigate(route);

function getOtherParticipant(report: Report, accountID: number | undefined) {
    return Object.keys(report.participants ?? {})
        .map(Number)
        .find((id) => id !== accountID);
}

/** What the user did last, offered again. Nothing while the chat that it was for is unknown. */
function useQuickAction(): PopoverMenuItem[] {
    const theme = useTheme();
    const {translate} = useLocalize();
    const [quickAction] = useLodex(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE);
    const [session] = useLodex(LODEXKEYS.SESSION);
    const reportID = quickAction?.chatReportID;
    const [report] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${reportID ?? ''}`);
    const kind = quickAction?.action && QUICK_ACTIONS[quickAction.action];
    const screen = quickAction?.action === CONST.QUICK_ACTIONS.ASSIGN_TASK ? SCREENS.NEW_TASK.ROOT : SCREENS.MONEY_REQUEST.CREATE;
    if (!kind || !reportID || !report || !getOptionalPage(screen)) {
        return [];
    }
    const accountID = getOtherParticipant(report, session?.accountID);
    const isPayment = quickAction.action === CONST.QUICK_ACTIONS.SEND_MONEY;
    const name = isPayment && accountID ? getDisplayNameForParticipant({accountID, shouldUseShortForm: true}) : undefined;
    return [
        {
            key: 'quickAction',
            text: isPayment ? translate('quickAction.paySomeone', {name}) : translate(kind.title),
            description: getReportName(report),
            groupTitle: translate('quickAction.header'),
            leftComponent: (
                <ReportActionAvatars
                    reportID={reportID}
                    size={CONST.AVATAR_SIZE.SMALL_NORMAL}
                    shouldShowTooltip={false}
                    ringColor={theme.cardBG}
                />
            ),
            onSelected: runIfActionAllowed(() => kind.run(reportID)),
        },
    ];
}

/** Everything that the create button offers to begin. What has no page stays away rather than leading nowhere. */
export function useCreateItems(): PopoverMenuItem[] {
    const {translate} = useLocalize();
    const quickAction = useQuickAction();
    const {MONEY_REQUEST, NEW_CHAT, NEW_TASK, TRAVEL} = SCREENS;
    const items: Array<[screen: string, item: PopoverMenuItem]> = [
        [MONEY_REQUEST.CREATE, {text: translate('iou.createExpense'), icon: icons.receipt, onSelected: () => startExpense(MANUAL)}],
        [
            MONEY_REQUEST.DISTANCE_CREATE,
            {text: translate('iou.trackDistance'), icon: icons.distance, onSelected: () => startExpense(DISTANCE)},
        ],
        [NEW_CHAT.ROOT, {text: translate('sidebarScreen.fabNewChat'), icon: icons['chat-bubble'], onSelected: open(ROUTES.NEW)}],
        [NEW_TASK.ROOT, {text: translate('quickAction.assignTask'), icon: icons.task, onSelected: () => startTask()}],
        [TRAVEL.MY_TRIPS, {text: translate('travel.bookTravel'), icon: icons.travel, onSelected: open(ROUTES.TRAVEL_MY_TRIPS)}],
    ];
    return [
        ...items
            .filter(([screen]) => getOptionalPage(screen))
            .map(([, item]) => ({...item, onSelected: runIfActionAllowed(() => item.onSelected?.())})),
        ...quickAction,
    ];
}
