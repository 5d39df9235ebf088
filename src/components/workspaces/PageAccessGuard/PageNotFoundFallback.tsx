import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import type {FullPageNotFoundViewProps} from '@src/components/feedback/FullPageNotFoundView';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import Navigation from '@src/libs/Navigation/Navigation';

interface PageNotFoundFallbackProps extends FullPageNotFoundViewProps {
    /** Absent where the page is none of a workspace's own. */
    policyID: string | undefined;
    /** The user has no pages of this workspace at all. */
    isWorkspaceLost: boolean;
}

/** Stands in place of a page that the user can't have, and leads back to one that they can. */
export function PageNotFoundFallback({policyID, isWorkspaceLost, ...view}: PageNotFoundFallbackProps) {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const isOverChat = useRootNavigationState((state) => state?.routes.at(-2)?.name === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR);
    const isInPane = useRootNavigationState((state) => state?.routes.at(-1)?.name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR);
    const goBack = () => {
        if (!policyID) {
            Navigation.goBack();
        } else if (!isWorkspaceLost) {
            Navigation.goBack(ROUTES.WORKSPACE_OVERVIEW.getRoute(policyID));
        } else if (isOverChat && isInPane) {
            Navigation.dismissModal();
        } else {
            Navigation.goBack(isOverChat ? undefined : ROUTES.WORKSPACES_LIST);
        }
    };
    return (
        <FullPageNotFoundView
            shouldShowBackButton={!!view.shouldForceFullScreen || shouldUseNarrowLayout}
            shouldDisplaySearchRouter={view.shouldForceFullScreen}
            onBackButtonPress={goBack}
            {...(!!policyID && {
                linkTranslationKey: 'workspace.common.goToWorkspaces',
                onLinkPress: () => Navigation.navigate(ROUTES.WORKSPACES_LIST),
            })}
            {...view}
            shouldShow
        />
    );
}
