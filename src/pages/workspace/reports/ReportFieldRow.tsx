import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {MenuItem} from '@src/components/lists/MenuItem';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReportFieldTypeTranslationKey} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';

/** A field of the workspace's reports, with its kind. One that is being deleted doesn't open. */
export function ReportFieldRow({policyID, field: {fieldID, name, type, pendingAction}}: {policyID: string; field: PolicyReportField}) {
    const {translate} = useLocalize();
    const isDisabled = pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    return (
        <OfflineWithFeedback pendingAction={pendingAction}>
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
