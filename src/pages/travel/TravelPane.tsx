/*
 * Gives the travel pages one common frame: a header with a back button, scrolling content and an
 * optional footer that stays below the scroll area.
 */
import type {ReactNode} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';

interface TravelPaneProps {
    testID: string;
    title: string;
    /**
     * Handed to Navigation.goBack when the header's back button is pressed.
     */
    backTo?: string;
    /**
     * Any falsy value leaves the footer out together with its container, so a page may pass the
     * result of a condition directly.
     */
    footer?: ReactNode;
    children: ReactNode;
}

export function TravelPane({testID, title, backTo, footer, children}: TravelPaneProps) {
    const styles = useThemeStyles();
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={title} onBackButtonPress={() => Navigation.goBack(backTo)} />
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5, styles.gap4]}>
                {children}
            </ScrollView>
            {!!footer && <FixedFooter>{footer}</FixedFooter>}
        </ScreenWrapper>
    );
}
