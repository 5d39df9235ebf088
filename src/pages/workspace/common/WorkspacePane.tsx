/*
 * Puts a header and content behind the access guard, inside a screen wrapper, with the admin
 * requirement filled in when the caller names none.
 */
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import {PageAccessGuard} from './PageAccessGuard';
import type {PageAccessGuardProps} from './PageAccessGuard';

interface WorkspacePaneProps extends PageAccessGuardProps {
    testID: string;
    title: string;
    onBackButtonPress?: () => void;
}

/**
 * Replaced, not extended, by a caller's own list: passing only PAID lets members in who are not
 * admins, and an empty list drops both demands.
 */
const ADMIN_ONLY = [CONST.POLICY.ACCESS_VARIANTS.ADMIN] as const;

/** The frame of a pane in which something of a workspace is changed: for its admins, unless it says otherwise. */
export function WorkspacePane({testID, title, onBackButtonPress, accessVariants = ADMIN_ONLY, children, ...guard}: WorkspacePaneProps) {
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom shouldShowOfflineIndicatorInWideScreen>
            <PageAccessGuard accessVariants={accessVariants} {...guard}>
                <HeaderWithBackButton title={title} onBackButtonPress={onBackButtonPress} />
                {children}
            </PageAccessGuard>
        </ScreenWrapper>
    );
}
