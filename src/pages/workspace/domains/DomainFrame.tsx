/*
 * Wraps a domain's pages in a common screen and decides what is shown: a loading indicator, a
 * not-found view or the header with the page's content. The decision rests on useDomain, so the
 * pages do not check for themselves whether the user is an admin.
 */
import type {ReactNode} from 'react';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import type {HeaderWithBackButtonProps} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import type {StyleProp} from '@src/styles';
import {useDomain} from './useDomain';

/**
 * What is picked here goes to the header untouched through the rest properties. The two styles are
 * separate: style is for the whole screen, headerStyle for the header.
 */
interface DomainFrameProps extends Pick<
    HeaderWithBackButtonProps,
    'title' | 'shouldShowBackButton' | 'shouldShowBorderBottom' | 'onBackButtonPress'
> {
    testID: string;
    style?: StyleProp;
    headerStyle?: StyleProp;
    children: ReactNode;
}

/**
 * Closes the modal first and then goes back to the list of workspaces. Both ways out of the
 * not-found view use it.
 */
function leave() {
    Navigation.dismissModal();
    Navigation.goBack(ROUTES.WORKSPACES_LIST);
}

/** The frame of a domain's pages, which are for its admins. */
export function DomainFrame({testID, style, headerStyle, children, ...header}: DomainFrameProps) {
    // Loading is checked before the admin flag, so an admin does not see the not-found view while
    // the domain is still being fetched.
    const {isAdmin, isLoading} = useDomain();
    return (
        <ScreenWrapper testID={testID} style={style}>
            {isLoading ? (
                <FullScreenLoadingIndicator />
            ) : (
                <FullPageNotFoundView shouldShow={!isAdmin} onLinkPress={leave} onBackButtonPress={leave}>
                    <HeaderWithBackButton {...header} style={headerStyle} />
                    {children}
                </FullPageNotFoundView>
            )}
        </ScreenWrapper>
    );
}
