/*
 * Renders the children while there is a connection and a full-page notice while there is none. The
 * network hook triggers the switch in both directions, so no retry button is needed.
 */
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {BlockingMessageView} from './BlockingMessageView';
import type {BlockingMessageViewProps} from './BlockingMessageView';

interface FullPageOfflineBlockingViewProps extends Pick<
    BlockingMessageViewProps,
    'addBottomSafeAreaPadding' | 'addOfflineIndicatorBottomSafeAreaPadding'
> {
    children: ReactNode;
}

/** For pages that are of no use offline: they come back by themselves. */
export function FullPageOfflineBlockingView({children, addBottomSafeAreaPadding = true, ...props}: FullPageOfflineBlockingViewProps) {
    const theme = useTheme();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    // Stands after the hooks because they must run in the same order on every render. Going
    // offline unmounts the children, so state kept inside them is lost.
    if (!isOffline) {
        return children;
    }
    return (
        <BlockingMessageView
            {...props}
            addBottomSafeAreaPadding={addBottomSafeAreaPadding}
            icon={icons['cloud-off']}
            iconColor={theme.offline}
            title={translate('common.youAppearToBeOffline')}
            subtitle={translate('common.thisFeatureRequiresInternet')}
        />
    );
}
