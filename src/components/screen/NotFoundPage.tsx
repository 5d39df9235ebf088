import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import Navigation from '@src/libs/Navigation/Navigation';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import type {FullPageNotFoundViewProps} from '@src/components/feedback/FullPageNotFoundView';
import {ScreenWrapper} from './ScreenWrapper';

export interface NotFoundPageProps extends Omit<FullPageNotFoundViewProps, 'shouldShow' | 'children'> {
    isReportRelatedPage?: boolean;
    shouldShowOfflineIndicator?: boolean;
}

/** A whole screen whose subject doesn't exist, or isn't for the user to see. */
export function NotFoundPage({onBackButtonPress, isReportRelatedPage = false, shouldShowOfflineIndicator, ...props}: NotFoundPageProps) {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [topmostReportID] = useState(() => Navigation.getTopmostReportId());
    const [topmostReport] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${topmostReportID || CONST.DEFAULT_NUMBER_ID}`);

    const isTopmostReportThere = !!topmostReport && !topmostReport.errorFields?.notFound;
    const goHome = () => {
        Navigation.goBackToHome();
        // A wide window shows a report beside the inbox: another one takes the place of one that isn't there
        if (!isSmallScreenWidth && topmostReportID && !isTopmostReportThere && Navigation.getTopmostReportId() === topmostReportID) {
            Navigation.setParams({reportID: ''});
        }
    };
    const goBack = () => {
        // Behind a narrow screen lies the report; when that one is missing too, a step back would lead to the next empty page.
        if (isReportRelatedPage && isSmallScreenWidth && topmostReportID && !isTopmostReportThere) {
            Navigation.dismissModal();
        } else if (onBackButtonPress) {
            onBackButtonPress();
        } else if (navigationRef.canGoBack()) {
            Navigation.goBack();
        } else {
            goHome();
        }
    };
    return (
        <ScreenWrapper testID="NotFoundPage" shouldShowOfflineIndicator={shouldShowOfflineIndicator}>
            <FullPageNotFoundView onLinkPress={goHome} {...props} shouldShow onBackButtonPress={goBack} />
        </ScreenWrapper>
    );
}
