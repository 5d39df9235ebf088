/*
 * Explains the dot of the selected tab in debug mode and offers a button that leads to its cause.
 * useExplanation turns the status of the tab into a message, a colour and perhaps an action, and
 * DebugTabView draws these. The home tab takes its status from the chats, while settings and
 * workspaces share a table from status to message and route. Other tabs have no explanation, and
 * nothing is drawn for them.
 */
import Lodex from '@lodex';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {TranslationPath} from '@src/languages/types';
import type {NavigationTab} from '@src/libs/Navigation/helpers/tabs';
import Navigation from '@src/libs/Navigation/Navigation';
import {getRouteForCurrentStep} from '@src/libs/payments/ReimbursementAccountStepUtils';
import type {IndicatorStatus} from './indicatorStatus';
import {getChatTabReport, useChatTabStatus} from './useChatTabStatus';
import {useAccountIndicatorStatus, useWorkspacesTabIndicatorStatus} from './useIndicatorStatus';

/**
 * The message is a translation key, not a text, and is translated only when drawn. Without a route
 * the explanation stands there without a button.
 */
interface Explanation {
    message: TranslationPath;
    /** Where the matter can be looked at. */
    getRoute?: (policyID: string) => string;
}

const {INDICATOR_STATUS, BRICK_ROAD_INDICATOR_STATUS} = CONST;

/**
 * Partial, because a status may lack an entry. It then still gives a bar with its colour, but
 * neither text nor button. A failed QBO export has an entry without a route, so its message
 * appears alone.
 */
const EXPLANATIONS: Partial<Record<IndicatorStatus, Explanation>> = {
    [INDICATOR_STATUS.HAS_CUSTOM_UNITS_ERROR]: {
        message: 'debug.indicatorStatus.theresAWorkspaceWithCustomUnitsErrors',
        getRoute: (policyID) => ROUTES.WORKSPACE_DISTANCE_RATES.getRoute(policyID),
    },
    [INDICATOR_STATUS.HAS_EMPLOYEE_LIST_ERROR]: {
        message: 'debug.indicatorStatus.theresAProblemWithAWorkspaceMember',
        getRoute: (policyID) => ROUTES.WORKSPACE_MEMBERS.getRoute(policyID),
    },
    [INDICATOR_STATUS.HAS_QBO_EXPORT_ERROR]: {message: 'debug.indicatorStatus.theresAProblemWithAWorkspaceQBOExport'},
    [INDICATOR_STATUS.HAS_LOGIN_LIST_ERROR]: {
        message: 'debug.indicatorStatus.theresAProblemWithAContactMethod',
        getRoute: () => ROUTES.SETTINGS_CONTACT_METHODS,
    },
    [INDICATOR_STATUS.HAS_LOGIN_LIST_INFO]: {
        message: 'debug.indicatorStatus.aContactMethodRequiresVerification',
        getRoute: () => ROUTES.SETTINGS_CONTACT_METHODS,
    },
    [INDICATOR_STATUS.HAS_PAYMENT_METHOD_ERROR]: {
        message: 'debug.indicatorStatus.theresAProblemWithAPaymentMethod',
        getRoute: () => ROUTES.SETTINGS_WALLET,
    },
    [INDICATOR_STATUS.HAS_POLICY_ERRORS]: {
        message: 'debug.indicatorStatus.theresAProblemWithAWorkspace',
        getRoute: (policyID) => ROUTES.WORKSPACE_INITIAL.getRoute(policyID),
    },
    [INDICATOR_STATUS.HAS_REIMBURSEMENT_ACCOUNT_ERRORS]: {
        message: 'debug.indicatorStatus.theresAProblemWithYourReimbursementAccount',
        // The workspace comes from the stored bank account, not from the argument, which this
        // entry ignores. With nothing stored, both values are undefined and are passed on as such.
        // As this reads the store, it must be called through useRule while React draws.
        getRoute: () => {
            const {policyID, currentStep} = Lodex.getCached(LODEXKEYS.REIMBURSEMENT_ACCOUNT)?.achData ?? {};
            return ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID, getRouteForCurrentStep(currentStep));
        },
    },
    [INDICATOR_STATUS.HAS_SYNC_ERRORS]: {
        message: 'debug.indicatorStatus.theresWasAProblemDuringAWorkspaceConnectionSync',
        getRoute: (policyID) => ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
    },
    [INDICATOR_STATUS.HAS_USER_WALLET_ERRORS]: {
        message: 'debug.indicatorStatus.theresAProblemWithYourWallet',
        getRoute: () => ROUTES.SETTINGS_WALLET,
    },
    [INDICATOR_STATUS.HAS_WALLET_TERMS_ERRORS]: {
        message: 'debug.indicatorStatus.theresAProblemWithYourWalletTerms',
        getRoute: () => ROUTES.SETTINGS_WALLET,
    },
};

function openShownReport() {
    // Looked up at the press, not while drawing, so it opens the report that has the matter at
    // that moment. If none is left by then, the press does nothing.
    const report = getChatTabReport(Lodex.getCached(LODEXKEYS.DERIVED.REPORT_ATTRIBUTES));
    if (report) {
        Navigation.navigate(ROUTES.DEBUG_REPORT.getRoute(report.reportID));
    }
}

/**
 * All hooks run before the first branch, even those of tabs that are not selected: React needs the
 * same calls in the same order when the selection changes.
 */
function useExplanation(selectedTab: NavigationTab | undefined) {
    const theme = useTheme();
    const consult = useRule();
    const chatStatus = useChatTabStatus();
    const workspaces = useWorkspacesTabIndicatorStatus();
    const account = useAccountIndicatorStatus();
    if (selectedTab === 'HOME') {
        // Whatever status is not an error is explained as a report awaiting action. If there is no
        // status, the return below passes the empty value on and no bar appears.
        const isInError = chatStatus === BRICK_ROAD_INDICATOR_STATUS.ERROR;
        const message: TranslationPath = isInError
            ? 'debug.indicatorStatus.theresAReportWithErrors'
            : 'debug.indicatorStatus.theresAReportAwaitingAction';
        return chatStatus && {message, color: isInError ? theme.danger : theme.iconSuccessFill, open: openShownReport};
    }
    if (selectedTab !== 'SETTINGS' && selectedTab !== 'WORKSPACES') {
        return undefined;
    }
    // Both sources have the same shape from here on. The empty default gives getRoute a string
    // even when no workspace is named, as for contact methods, whose route ignores it.
    const {status, indicatorColor, policyIDWithErrors = ''} = selectedTab === 'SETTINGS' ? account : workspaces;
    const explanation = status && EXPLANATIONS[status];
    // Some routes are fixed and one depends on the store. Going through consult lets the screen
    // follow that one when the bank account moves on to another step. The result is undefined if
    // the status has no entry or its entry has no route.
    const route = consult(() => explanation?.getRoute?.(policyIDWithErrors));
    // The route is settled while drawing and the press merely goes there, unlike on the home tab.
    // For a workspace with a member error, the button leads to the member page of the workspace
    // named in policyIDWithErrors.
    return status && {message: explanation?.message, color: indicatorColor, open: route ? () => Navigation.navigate(route) : undefined};
}

/** For those who debug the client: why the selected tab has its dot, and the way to what causes it. */
export function DebugTabView({selectedTab}: {selectedTab?: NavigationTab}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isDebugModeEnabled = false] = useLodex(LODEXKEYS.IS_DEBUG_MODE_ENABLED);
    const explanation = useExplanation(selectedTab);
    // The hooks above run even when debug mode is off, so switching it on shows the bar without a
    // new mount. Until the setting is loaded it counts as off.
    if (!isDebugModeEnabled || !explanation) {
        return null;
    }
    return (
        <View
            testID="DebugTabView"
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap2,
                styles.p3,
                {backgroundColor: theme.cardBG, boxShadow: theme.elevation.raised},
            ]}
        >
            <Icon src={icons.exclamation} fill={explanation.color} />
            <Text style={styles.flex1}>{!!explanation.message && translate(explanation.message)}</Text>
            {!!explanation.open && <Button small text={translate('common.view')} onPress={explanation.open} />}
        </View>
    );
}
