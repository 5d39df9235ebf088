import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import type {PendingAction} from '@src/types/lodex/OfflineFeedback';
import {CustomStylesForChildrenProvider} from '@src/components/providers/CustomStylesForChildrenProvider';
import {ErrorMessageRow} from './ErrorMessageRow';
import type {ErrorMessageRowProps} from './ErrorMessageRow';
import {View} from '@src/components/controls/View';

export interface OfflineWithFeedbackProps extends ErrorMessageRowProps {
    pendingAction?: PendingAction | null;
    shouldShowErrorMessages?: boolean;
    shouldDisplayErrorAbove?: boolean;
    /** Never pale for a pending change. */
    shouldDisableOpacity?: boolean;
    /** Always pale. */
    shouldForceOpacity?: boolean;
    shouldDisableStrikeThrough?: boolean;
    /** Whether an item whose deletion is under way online is gone at once. */
    shouldHideOnDelete?: boolean;
    /** The page's drawing blends a pale item as one picture anyway. */
    needsOffscreenAlphaCompositing?: boolean;
    style?: StyleProp;
    contentContainerStyle?: StyleProp;
    children?: ReactNode;
}

const {ADD, DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Shows whether the change of an item still waits for the network, or why it failed. */
export function OfflineWithFeedback({
    pendingAction,
    errors,
    canDismissError = true,
    onClose,
    closeLabel,
    dismissError,
    retryUpload,
    errorRowStyles,
    shouldShowErrorMessages = true,
    shouldDisplayErrorAbove = false,
    shouldDisableOpacity = false,
    shouldForceOpacity = false,
    shouldDisableStrikeThrough = false,
    shouldHideOnDelete = true,
    style,
    contentContainerStyle,
    children,
}: OfflineWithFeedbackProps) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();

    const hasErrors = Object.keys(errors ?? {}).length > 0;
    const isWaiting = isOffline && !!pendingAction;
    const hasUpdateOrDeleteError = hasErrors && (pendingAction === DELETE || pendingAction === UPDATE);
    const hasAddError = hasErrors && pendingAction === ADD;
    const isPale = (!shouldDisableOpacity && ((isWaiting && !hasUpdateOrDeleteError) || hasAddError)) || shouldForceOpacity;
    const isStruckThrough = !shouldDisableStrikeThrough && isOffline && pendingAction === DELETE;
    const isHidden = shouldHideOnDelete && !isOffline && pendingAction === DELETE && !hasErrors;

    const errorRow = shouldShowErrorMessages && (
        <ErrorMessageRow
            errors={errors}
            errorRowStyles={errorRowStyles}
            onClose={onClose}
            closeLabel={closeLabel}
            canDismissError={canDismissError}
            dismissError={dismissError}
            retryUpload={retryUpload}
        />
    );
    return (
        // A list drops rows of no height from its start, and would not hear that one is back after a refusal
        <View style={[style, isHidden && {minHeight: 1}]}>
            {shouldDisplayErrorAbove && errorRow}
            {!isHidden && (
                <View style={[isPale ? styles.offlineFeedbackPending : styles.offlineFeedbackDefault, contentContainerStyle]}>
                    <CustomStylesForChildrenProvider style={isStruckThrough && [styles.offlineFeedbackDeleted, styles.userSelectNone]}>
                        {children}
                    </CustomStylesForChildrenProvider>
                </View>
            )}
            {!shouldDisplayErrorAbove && errorRow}
        </View>
    );
}
