import {icons} from '@src/assets/icons';
import {openExternalLink} from '@src/libs/actions/platform/Link';

/** What makes an entry of a menu lead to a page outside the client. */
export const openWebPage = (link: string) => ({
    link,
    action: () => openExternalLink(link),
    iconRight: icons['new-window'],
    shouldShowRightIcon: true,
});
