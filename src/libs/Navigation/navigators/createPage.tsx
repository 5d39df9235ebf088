import {lazy} from 'react';
import type {ComponentType} from 'react';
import {icons} from '@src/assets/icons';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '../Navigation';

/** Loads the module of a page on demand; its default export is the page. */
export type PageLoader = Parameters<typeof lazy>[0];

/** The browser never fetches code again that it could not fetch once. Only a new window does. */
const reload = () => window.location.reload();

/** Stands in for a page whose code is out of reach: until the connection is back, or because the client has been updated since. */
function UnreachablePage() {
    const theme = useTheme();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork({onReconnect: reload});
    return isOffline ? (
        <BlockingMessageView
            icon={icons['cloud-off']}
            iconColor={theme.offline}
            title={translate('common.youAppearToBeOffline')}
            subtitle={translate('common.thisFeatureRequiresInternet')}
            linkTranslationKey="common.goBack"
            onLinkPress={() => Navigation.goBack()}
        />
    ) : (
        <BlockingMessageView
            icon={icons.exclamation}
            iconColor={theme.icon}
            title={translate('genericErrorPage.title')}
            linkTranslationKey="genericErrorPage.refresh"
            onLinkPress={reload}
        />
    );
}

/** Makes the page of a loader. Code that can't be fetched costs this one page and not the whole window. */
export function createPage(load: PageLoader): ComponentType {
    return lazy(async () => {
        try {
            return await load();
        } catch (error) {
            Log.warn('[Navigation] The code of a page could not be fetched', {error});
            return {default: UnreachablePage};
        }
    });
}
