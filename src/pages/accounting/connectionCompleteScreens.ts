import SCREENS from '@src/constants/SCREENS';

const complete = () => import('./connecting/ConnectionCompletePage');

/** Where an outside service sends the browser back to, which may have no session. */
export const connectionCompletePages = {
    [SCREENS.CONNECTION_COMPLETE]: complete,
    [SCREENS.BANK_CONNECTION_COMPLETE]: complete,
};
