import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {MenuItemWithTopDescription} from './MenuItemWithTopDescription';
import type {MenuItemWithTopDescriptionProps} from './MenuItemWithTopDescription';
import type {SettingFeedback} from './SwitchRow';

export interface SettingRowProps extends SettingFeedback, Omit<MenuItemWithTopDescriptionProps, 'title' | 'description'> {
    label: string;
    /** As it is shown. */
    value?: string;
    /** The pane that changes it. Without this or `onPress` the row only tells. */
    route?: string;
}

/** A setting with its value. An error shows as a dot, and in words where the row can dismiss it. */
export function SettingRow({label, value, route, onPress, pendingAction, errors, onClose, ...item}: SettingRowProps) {
    const styles = useThemeStyles();
    const open = onPress ?? (route ? () => Navigation.navigate(route) : undefined);
    const hasError = Object.values(errors ?? {}).some(Boolean);
    return (
        <OfflineWithFeedback
            {...{pendingAction, errors, onClose}}
            shouldShowErrorMessages={!!onClose}
            errorRowStyles={[styles.ph5, styles.pb2]}
        >
            <MenuItemWithTopDescription
                description={label}
                title={value}
                interactive={!!open}
                shouldShowRightIcon={!!open}
                brickRoadIndicator={hasError ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                onPress={open}
                {...item}
            />
        </OfflineWithFeedback>
    );
}
