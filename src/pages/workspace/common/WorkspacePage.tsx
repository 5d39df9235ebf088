/*
 * Frames a page with a screen wrapper, the access guard and a header. The header lies inside the
 * guard, so a refusal replaces it together with the content. The remaining props go to the guard
 * as they are; with no `accessVariants` it asks for neither an admin nor a paid workspace.
 */
import type {ReactNode} from 'react';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import Navigation from '@src/libs/Navigation/Navigation';
import {PageAccessGuard} from './PageAccessGuard';
import type {PageAccessGuardProps} from './PageAccessGuard';

interface WorkspacePageProps extends PageAccessGuardProps {
    testID: string;
    title: string;
    /** Buttons at the end of the header. */
    headerContent?: ReactNode;
}

/** The frame of the pages beside a workspace's sidebar. */
export function WorkspacePage({testID, title, headerContent, children, ...guard}: WorkspacePageProps) {
    // Only a narrow layout needs the back button, as the sidebar is not beside the page there.
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen>
            <PageAccessGuard {...guard}>
                <HeaderWithBackButton
                    title={title}
                    shouldShowBackButton={shouldUseNarrowLayout}
                    onBackButtonPress={Navigation.popToSidebar}
                >
                    {headerContent}
                </HeaderWithBackButton>
                {children}
            </PageAccessGuard>
        </ScreenWrapper>
    );
}
