/*
 * Puts the content of a step either in a full screen with a header, or bare inside a page that
 * already has its own frame. Both ways pass through the not-found view, and both accept children
 * as plain nodes or as a function of the frame. The function gets the real frame from
 * ScreenWrapper in the first case and a fixed one in the second, so a step can be written once for
 * both.
 */
import {View} from '@src/components/controls/View';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/**
 * Read off the component itself, so the picked props below follow any change to its signature.
 */
type ScreenProps = Parameters<typeof ScreenWrapper>[0];

interface StepScreenWrapperProps extends Pick<
    ScreenProps,
    | 'testID'
    | 'children'
    | 'onEntryTransitionEnd'
    | 'includeSafeAreaPaddingBottom'
    | 'shouldShowOfflineIndicator'
    | 'shouldEnableKeyboardAvoidingView'
> {
    headerTitle?: string;
    onBackButtonPress?: () => void;
    /** Without it the body stands alone, as in a tab. */
    shouldShowWrapper?: boolean;
    shouldShowNotFoundPage?: boolean;
    /**
     * Its presence alone turns the menu button on, and an empty array counts as present. Leave it
     * undefined for a header without the button.
     */
    threeDotsMenuItems?: PopoverMenuItem[];
}

/**
 * What function children receive when there is no ScreenWrapper. The paddings are zero so that no
 * space is added inside the outer page, and the transition counts as ended so that content waiting
 * for it shows at once.
 */
const NO_FRAME = {
    insets: {top: 0, right: 0, bottom: 0, left: 0},
    safeAreaPaddingBottomStyle: {paddingBottom: 0},
    didScreenTransitionEnd: true,
};

/** The frame of every step of an expense. */
export function StepScreenWrapper({
    headerTitle,
    onBackButtonPress,
    shouldShowWrapper = false,
    shouldShowNotFoundPage = false,
    threeDotsMenuItems,
    children,
    ...screen
}: StepScreenWrapperProps) {
    const styles = useThemeStyles();
    // Here the header props and everything collected in screen go unused, so onEntryTransitionEnd,
    // for one, is not passed to anything.
    if (!shouldShowWrapper) {
        return (
            <FullPageNotFoundView shouldShow={shouldShowNotFoundPage}>
                {typeof children === 'function' ? children(NO_FRAME) : children}
            </FullPageNotFoundView>
        );
    }
    return (
        <ScreenWrapper {...screen}>
            {(frame) => (
                <FullPageNotFoundView shouldShow={shouldShowNotFoundPage}>
                    <View style={styles.flex1}>
                        <HeaderWithBackButton
                            title={headerTitle}
                            onBackButtonPress={onBackButtonPress}
                            shouldShowThreeDotsButton={!!threeDotsMenuItems}
                            threeDotsMenuItems={threeDotsMenuItems}
                        />
                        {typeof children === 'function' ? children(frame) : children}
                    </View>
                </FullPageNotFoundView>
            )}
        </ScreenWrapper>
    );
}
