import type {ReactNode} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import type {HeaderWithBackButtonProps} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {PageAccessGuard} from './PageAccessGuard';
import type {PageAccess} from './PageAccessGuard';

type HeaderProps = Pick<HeaderWithBackButtonProps, 'subtitle' | 'icon' | 'threeDotsMenuItems' | 'shouldShowBackButton'>;

export interface WorkspaceFrameProps extends PageAccess, HeaderProps {
    testID: string;
    title: string;
    /** Buttons at the end of the header. */
    headerContent?: ReactNode;
    /** Where the way back leads, when that is not simply the screen before. */
    backButtonRoute?: string;
    onBackButtonPress?: () => void;
    /** A spinner stands in for body and footer, unless nothing can come because the client is offline. */
    isLoading?: boolean;
    shouldUseScrollView?: boolean;
    footer?: ReactNode;
    children?: ReactNode;
}

const {ADMIN, PAID} = CONST.POLICY.ACCESS_VARIANTS;

/** What pages and panes of a workspace have in common. They are for admins, and those of a feature for paid workspaces, unless they say otherwise. */
export function WorkspaceFrame({
    testID,
    title,
    subtitle,
    icon,
    threeDotsMenuItems,
    shouldShowBackButton,
    headerContent,
    backButtonRoute,
    onBackButtonPress = () => Navigation.goBack(backButtonRoute),
    isLoading = false,
    shouldUseScrollView = false,
    footer,
    includeSafeAreaPaddingBottom,
    children,
    ...access
}: WorkspaceFrameProps & {includeSafeAreaPaddingBottom?: boolean}) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    const body = shouldUseScrollView ? (
        <ScrollView style={styles.flex1} contentContainerStyle={[styles.flexGrow1, styles.pb5]} addBottomSafeAreaPadding>
            {children}
        </ScrollView>
    ) : (
        children
    );
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom={includeSafeAreaPaddingBottom} shouldShowOfflineIndicatorInWideScreen>
            <PageAccessGuard {...access} accessVariants={access.accessVariants ?? (access.featureName ? [ADMIN, PAID] : [ADMIN])}>
                <HeaderWithBackButton {...{title, subtitle, icon, threeDotsMenuItems, shouldShowBackButton, onBackButtonPress}}>
                    {headerContent}
                </HeaderWithBackButton>
                {isLoading && !isOffline ? (
                    <View style={styles.flex1}>
                        <FullScreenLoadingIndicator />
                    </View>
                ) : (
                    <>
                        {body}
                        {footer}
                    </>
                )}
            </PageAccessGuard>
        </ScreenWrapper>
    );
}
