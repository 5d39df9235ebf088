import {useIsFocused} from '@react-navigation/core';
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import type {HeaderWithBackButtonProps} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';

interface ExpensePaneProps extends Pick<HeaderWithBackButtonProps, 'subtitle' | 'threeDotsMenuItems'> {
    testID: string;
    title: string;
    onBack: () => void;
    /** What it is about is on its way. */
    isLoading?: boolean;
    /** What it is about is not there, or not the user's to change. */
    isMissing?: boolean;
    footer?: ReactNode;
    children?: ReactNode;
}

/** The frame of a pane that works on saved expenses. A pane that is closing does not tell that its draft has gone. */
export function ExpensePane({testID, onBack, isLoading = false, isMissing = false, footer, children, ...header}: ExpensePaneProps) {
    const styles = useThemeStyles();
    const isFocused = useIsFocused();
    const {isOffline} = useNetwork();
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const isWaiting = isLoading || (isMissing && !!isLoadingApp && !isOffline);
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen>
            <FullPageNotFoundView shouldShow={isMissing && !isWaiting && isFocused} onBackButtonPress={onBack}>
                <HeaderWithBackButton {...header} onBackButtonPress={onBack} />
                <View style={[styles.flex1, {minHeight: 0}]}>{isWaiting ? <FullScreenLoadingIndicator /> : !isMissing && children}</View>
                {!isWaiting && !isMissing && !!footer && <FixedFooter style={[styles.pt3, styles.gap3]}>{footer}</FixedFooter>}
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}
