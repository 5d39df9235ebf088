/*
 * Draws one report field as a row that opens the settings of that field by its ID. The row sits
 * inside a feedback wrapper, which receives the field's pending action and the errors passed in by
 * the caller.
 */
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {MenuItem} from '@src/components/lists/MenuItem';
import type {SettingFeedback} from '@src/components/lists/SwitchRow';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReportFieldTypeTranslationKey} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';

/**
 * The caller supplies the errors and the way to dismiss them. The pending action isn't among these
 * props, because it's read from the field itself.
 */
interface ReportFieldRowProps extends Pick<SettingFeedback, 'errors' | 'onClose'> {
    policyID: string;
    field: PolicyReportField;
}

/** A field of the workspace's reports, with its kind. One that is being deleted doesn't open. */
export function ReportFieldRow({policyID, field: {fieldID, name, type, pendingAction}, ...feedback}: ReportFieldRowProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Only a pending deletion takes away the press and the arrow; a field with another pending
    // action, or none, still opens.
    const isDisabled = pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    return (
        <OfflineWithFeedback {...feedback} pendingAction={pendingAction} errorRowStyles={[styles.ph5, styles.pb2]}>
            <MenuItem
                title={name}
                rightLabel={translate(getReportFieldTypeTranslationKey(type))}
                interactive={!isDisabled}
                shouldShowRightIcon={!isDisabled}
                onPress={() => Navigation.navigate(ROUTES.WORKSPACE_REPORT_FIELDS_SETTINGS.getRoute(policyID, fieldID))}
            />
        </OfflineWithFeedback>
    );
}
