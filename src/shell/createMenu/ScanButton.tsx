/*
 * Offers a button that starts an expense by scanning a receipt, in one of two looks. The component
 * only chooses icon, size and place from kind; a press goes through runIfActionAllowed to scan,
 * which finds the chat that should receive the expense and starts the request.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {startMoneyRequest} from '@src/libs/actions/expenses/draft';
import {setSelectedTab} from '@src/libs/actions/interface/Tab';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import {getActivePolicyID} from '@src/libs/reports/OptionListUtils';
import {generateReportID, getCurrentUserAccountID, getPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import {getPolicy, takesExpenses} from '@src/libs/workspaces/PolicyUtils';
import {variables} from '@src/styles';

/**
 * The active workspace is looked up at the time of the press, so the button need not render again
 * when the user switches to another one.
 */
function scan() {
    const policy = getPolicy(getActivePolicyID());
    // The order matters: takesExpenses is asked first, and isPolicyExpenseChatEnabled is read only
    // if it agrees, so a policy that was not found is never dereferenced.
    const takesScans = takesExpenses(policy) && policy.isPolicyExpenseChatEnabled;
    const chat = takesScans ? getPolicyExpenseChat(getCurrentUserAccountID(), policy.id) : undefined;
    setSelectedTab(CONST.TAB.IOU_REQUEST_TYPE, CONST.IOU.REQUEST_TYPE.SCAN);
    // With a workspace chat the request gets its reportID and true as the last argument. Without
    // one, because the workspace takes no scans or has no such chat for the user, it gets a newly
    // generated ID and false.
    startMoneyRequest(CONST.IOU.TYPE.CREATE, chat?.reportID ?? generateReportID(), CONST.IOU.REQUEST_TYPE.SCAN, !!chat);
}

/** Leads straight to the scan: a camera above the tab bar of a narrow window, a small receipt in that of a wide one. */
export function ScanButton({kind}: {kind: 'camera' | 'receipt'}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isCamera = kind === 'camera';
    // The camera is lifted 20 above the height of the narrow tab bar, while the receipt is centred
    // within the bar's own flow. Either look follows floatingActionButton in the style list, so
    // its values override the shared ones.
    const look = isCamera
        ? [styles.floatingCameraButton, {bottom: variables.navigationTabBarHeightNarrow + 20}]
        : [styles.floatingActionButtonSmall, styles.alignSelfCenter, styles.mb2];
    return (
        <Tooltip text={translate('quickAction.scanReceipt')}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                testID={`floating-${kind}-button`}
                accessibilityLabel={translate('sidebarScreen.fabScanReceiptExplained')}
                onPress={runIfActionAllowed(scan)}
                style={({hovered, pressed}) => [
                    styles.floatingActionButton,
                    look,
                    hovered && {backgroundColor: theme.successHover},
                    pressed && {backgroundColor: theme.successPressed},
                ]}
            >
                <Icon src={isCamera ? icons.camera : icons['receipt-scan']} small={!isCamera} fill={theme.textLight} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
