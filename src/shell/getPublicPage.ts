import {createPageTable} from '@src/libs/Navigation/navigators/createPageTable';
import {connectionCompletePages} from '@src/pages/accounting/connectionCompleteScreens';
import {troubleshootPages} from '@src/pages/settings/troubleshoot/screens';
import {signInPages} from '@src/pages/sign-in-screens/screens';

/** The page of a screen that opens without a session. */
export const {getPage: getPublicPage} = createPageTable([signInPages, troubleshootPages, connectionCompletePages]);
