import type {ReactNode} from 'react';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';

interface HolderPaneProps {
    testID: string;
    title: string;
    onBack: () => void;
    isLoading?: boolean;
    /** There is no such card, or the page is not for a card like it. */
    isMissing?: boolean;
    children?: ReactNode;
}

/** The frame of the pages about one of the user's own cards. */
export function HolderPane({testID, title, onBack, isLoading = false, isMissing = false, children}: HolderPaneProps) {
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom shouldShowOfflineIndicatorInWideScreen>
            <FullPageNotFoundView shouldShow={isMissing && !isLoading}>
                <HeaderWithBackButton title={title} onBackButtonPress={onBack} />
                {isLoading ? <FullScreenLoadingIndicator /> : children}
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}
