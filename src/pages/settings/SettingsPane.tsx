/*
 * Gives settings panes a common frame: a screen wrapper, an access check, a header, an optional
 * explanation and then the caller's content. The header sits inside the access check together with
 * the children, so both are subject to it. Access is open to delegates unless the caller sets
 * isForOwnerOnly.
 */
import type {ReactNode} from 'react';
import {DelegateNoAccessWrapper} from '@src/components/people/DelegateNoAccessWrapper';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

export interface SettingsPaneProps {
    testID: string;
    title: string;
    explanation?: string;
    onBackButtonPress?: () => void;
    /** Whether people who act in somebody else's account are kept out. */
    isForOwnerOnly?: boolean;
    children: ReactNode;
}

/**
 * Both lists are created once at module level, so the wrapper gets the same array on each render.
 * The empty one names no variant to deny.
 */
const NOBODY = [] as const;
const DELEGATES = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

/** The frame of a pane in which one setting is changed. */
export function SettingsPane({testID, title, explanation, onBackButtonPress, isForOwnerOnly = false, children}: SettingsPaneProps) {
    const styles = useThemeStyles();
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom shouldShowOfflineIndicatorInWideScreen>
            <DelegateNoAccessWrapper accessDeniedVariants={isForOwnerOnly ? DELEGATES : NOBODY}>
                <HeaderWithBackButton title={title} onBackButtonPress={onBackButtonPress} />
                {!!explanation && <Text style={[styles.textSupporting, styles.ph5, styles.mb4]}>{explanation}</Text>}
                {children}
            </DelegateNoAccessWrapper>
        </ScreenWrapper>
    );
}
