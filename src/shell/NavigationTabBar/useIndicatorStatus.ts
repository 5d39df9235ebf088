/*
 * Works out the status and colour of two dots, that of the workspaces tab and that of the account
 * picture. The account hook builds on the workspaces hook: it weighs the wallet, then the login
 * data, and falls back on the workspaces result when the account itself shows no error.
 */
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useWalletError} from '@src/hooks/payments/useWalletError';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useRule} from '@src/hooks/useRule';
import {getAccountStatus, getPolicyStatus} from './indicatorStatus';
import type {IndicatorStatus} from './indicatorStatus';

interface Indicator {
    status?: IndicatorStatus;
    indicatorColor: string;
    policyIDWithErrors?: string;
}

/** What is wrong with the user's workspaces, for the dot of their tab. */
export function useWorkspacesTabIndicatorStatus(): Indicator {
    const theme = useTheme();
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const [syncs] = useLodex(LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS);
    const consult = useRule();
    const found = consult(() => getPolicyStatus({policies, syncs}));
    return {...found, indicatorColor: found.status ? theme.danger : theme.iconSuccessFill};
}

/** What needs the user in the account, for the dot of the user's picture. */
export function useAccountIndicatorStatus(): Indicator {
    const theme = useTheme();
    const walletError = useWalletError();
    const [loginList] = useLodex(LODEXKEYS.LOGIN_LIST);
    const [session] = useLodex(LODEXKEYS.SESSION);
    const [privateDetails] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const workspaces = useWorkspacesTabIndicatorStatus();
    // A wallet error hides whatever getAccountStatus would find, because the right side of ?? runs
    // only when walletError is null or undefined.
    const status = walletError ?? getAccountStatus({loginList, session, private_personalDetails: privateDetails});
    const isError = !!status && status !== CONST.INDICATOR_STATUS.HAS_LOGIN_LIST_INFO;
    // A workspace problem outranks a mere login hint. With HAS_LOGIN_LIST_INFO here and a status
    // there, the whole workspaces object is returned, so its danger colour and any
    // policyIDWithErrors stay together.
    if (!isError && workspaces.status) {
        return workspaces;
    }
    // With no status at all the colour is still iconSuccessFill, so a caller has to look at
    // status, not at the colour, to know whether there is anything to show.
    return {status, indicatorColor: isError ? theme.danger : theme.iconSuccessFill};
}
