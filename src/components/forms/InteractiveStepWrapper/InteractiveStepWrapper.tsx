/*
 * Puts a header with a back button, an optional step indicator and the step's content into a
 * ScreenWrapper. It holds no state; the indicator keeps its own. The back button only calls
 * handleBackButtonPress, so the parent decides where that leads.
 */
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {InteractiveStepSubHeader} from '../InteractiveStepSubHeader';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import type {ScreenWrapperProps} from '@src/components/screen/ScreenWrapper';
import {View} from '@src/components/controls/View';

/**
 * What a caller may set on the ScreenWrapper. Props outside this list, such as testID, are set by
 * the component itself or not offered.
 */
type FrameProps = Pick<
    ScreenWrapperProps,
    | 'enableEdgeToEdgeBottomSafeAreaPadding'
    | 'offlineIndicatorStyle'
    | 'onEntryTransitionEnd'
    | 'ref'
    | 'shouldEnableMaxHeight'
    | 'shouldEnablePickerAvoiding'
    | 'shouldKeyboardOffsetBottomSafeAreaPadding'
    | 'shouldShowOfflineIndicator'
    | 'shouldShowOfflineIndicatorInWideScreen'
>;

export interface InteractiveStepWrapperProps extends FrameProps {
    children: ReactNode;
    /** The screen's test ID. */
    wrapperID: string;
    headerTitle: string;
    headerSubtitle?: string;
    handleBackButtonPress: () => void;
    /** The parts of the whole flow; without them no indicator shows. */
    stepNames?: readonly string[];
    /**
     * Used by the indicator only when it mounts, so a change while this frame stays mounted
     * doesn't move the circles.
     */
    startStepIndex?: number;
}

/** The frame of one step of a long flow. */
export function InteractiveStepWrapper({
    children,
    wrapperID,
    headerTitle,
    headerSubtitle,
    handleBackButtonPress,
    stepNames,
    startStepIndex,
    shouldEnablePickerAvoiding = false,
    ...frame
}: InteractiveStepWrapperProps) {
    const styles = useThemeStyles();
    // frame is spread first, so the props after it win. An empty stepNames still counts as given
    // and makes InteractiveStepSubHeader throw. No onStepSelected is passed, so the circles are
    // disabled here.
    return (
        <ScreenWrapper
            {...frame}
            testID={wrapperID}
            forwardedFSClass={CONST.FULLSTORY.CLASS.MASK}
            includeSafeAreaPaddingBottom
            shouldEnablePickerAvoiding={shouldEnablePickerAvoiding}
        >
            <HeaderWithBackButton title={headerTitle} subtitle={headerSubtitle} onBackButtonPress={handleBackButtonPress} />
            {!!stepNames && (
                <View style={[styles.ph5, styles.justifyContentCenter, {height: CONST.BANK_ACCOUNT.STEPS_HEADER_HEIGHT}]}>
                    <InteractiveStepSubHeader stepNames={stepNames} startStepIndex={startStepIndex} />
                </View>
            )}
            {children}
        </ScreenWrapper>
    );
}
