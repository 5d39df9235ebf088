/*
 * Passes everything on to `WorkspaceFrame` and settles the back button: a narrow layout shows it
 * even unasked, and it pops to the sidebar unless the caller gives a handler or a
 * `backButtonRoute`.
 */
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import Navigation from '@src/libs/Navigation/Navigation';
import {WorkspaceFrame} from './WorkspaceFrame';
import type {WorkspaceFrameProps} from './WorkspaceFrame';

/** The frame of the pages beside a workspace's sidebar. */
export function WorkspacePage({shouldShowBackButton = false, onBackButtonPress, ...frame}: WorkspaceFrameProps) {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return (
        <WorkspaceFrame
            {...frame}
            shouldShowBackButton={shouldShowBackButton || shouldUseNarrowLayout}
            onBackButtonPress={onBackButtonPress ?? (frame.backButtonRoute ? undefined : Navigation.popToSidebar)}
        />
    );
}
