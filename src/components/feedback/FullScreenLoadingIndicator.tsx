/*
 * Centers a spinner and, once the wait counts as long, adds an explanation and a button that
 * leaves the screen. A timing hook decides when that is, and it is told whether the way back is
 * wanted at all.
 */
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useIsLong} from '@src/hooks/timing/useIsLong';
import Navigation from '@src/libs/Navigation/Navigation';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import type {StyleProp} from '@src/styles';
import {ActivityIndicator} from './ActivityIndicator';
import type {ActivityIndicatorProps} from './ActivityIndicator';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface FullScreenLoadingIndicatorProps extends Pick<ActivityIndicatorProps, 'testID' | 'extraLoadingContext'> {
    style?: StyleProp;
    /**
     * Large by default, as fits a whole screen; smaller areas can pass their own size.
     */
    iconSize?: ActivityIndicatorProps['size'];
    /** Offers a way back when the wait grows long. */
    shouldUseGoBackButton?: boolean;
}

/** Covers a screen while what it shows is on its way. */
export function FullScreenLoadingIndicator({
    style,
    iconSize = CONST.ACTIVITY_INDICATOR_SIZE.LARGE,
    shouldUseGoBackButton = false,
    testID = '',
    extraLoadingContext,
}: FullScreenLoadingIndicatorProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The markup tests only isLong, so the caller's flag takes effect solely through this
    // argument. Both the text and the button depend on it.
    const isLong = useIsLong(shouldUseGoBackButton);
    // Behind a page that a link has opened there may be nothing
    const leave = () => (navigationRef.canGoBack() ? Navigation.goBack() : Navigation.goBackToHome());

    // The status region is there from the start and only its content comes later, because screen
    // readers announce changes inside a live region they already know. Its display value of
    // contents keeps the empty wrapper from taking part in the layout. The caller's style comes
    // last in the list, after the full-screen defaults.
    return (
        <View aria-busy style={[styles.fullScreenLoading, styles.w100, style]}>
            <ActivityIndicator size={iconSize} testID={testID} extraLoadingContext={extraLoadingContext} />
            <View role="status" style={{display: 'contents'}}>
                {isLong && (
                    <View style={[styles.alignItemsCenter, styles.gap4, styles.ph5]}>
                        <Text style={[styles.loadingMessage, styles.textAlignCenter]}>
                            {translate('common.thisIsTakingLongerThanExpected')}
                        </Text>
                        <Button text={translate('common.goBack')} onPress={leave} />
                    </View>
                )}
            </View>
        </View>
    );
}
