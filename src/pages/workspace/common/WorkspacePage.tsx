import type {ReactNode} from 'react';
import {HeaderWithBackButton} from '@src/components/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/ScreenWrapper';
import {useResponsiveLayout} from '@src/hooks/useResponsiveLayout';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Style} from '@src/styles';
import {PageAccessGuard} from './PageAccessGuard';
import type {PageAccessGuardProps} from './PageAccessGuard';

interface WorkspacePageProps extends PageAccessGuardProps {
    testID: string;
    title: string;
    /** Buttons at the end of the header. */
    headerContent?: ReactNode;
}

/** Raised parts of a page, such as the head of its table, stay under the panes that lie over it. */
const ISOLATED: Style = {isolation: 'isolate'};

/** The frame of the pages beside a workspace's sidebar. */
export function WorkspacePage({testID, title, headerContent, children, ...guard}: WorkspacePageProps) {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen style={ISOLATED}>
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
