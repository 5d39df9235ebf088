/*
 * Picks the builder that belongs to a workspace's connection and runs it to get the entries of its
 * settings. The hook gathers what needs React, such as translation, locale comparison and beta
 * access, and hands it over in one context object, so the builders can stay plain functions.
 */
import CONST from '@src/constants/CONST';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {isConnectionUnverified} from '@src/libs/accounting';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import type {Context, Entries} from './entries';
import {intacctEntries} from './intacct';
import {netsuiteEntries} from './netsuite';
import {quickbooksDesktopEntries} from './quickbooksDesktop';
import {quickbooksOnlineEntries} from './quickbooksOnline';
import {xeroEntries} from './xero';

/**
 * The Record type makes the compiler demand a builder for every ConnectionName. These are
 * references, not calls, so a builder runs only when its connection is looked up.
 */
export const ENTRIES: Record<ConnectionName, (context: Context) => Entries> = {
    quickbooksOnline: quickbooksOnlineEntries,
    quickbooksDesktop: quickbooksDesktopEntries,
    xero: xeroEntries,
    netsuite: netsuiteEntries,
    intacct: intacctEntries,
};

/** All settings of a workspace's connection; none before its first sync. */
export function useEntries(policy: Policy | undefined, connection: ConnectionName | undefined): Entries {
    // All three hooks stay above the early return, since React needs the same hooks in the same
    // order on each render, even while the policy is still undefined.
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    const {isBetaEnabled} = usePermissions();
    // Past this check both values are defined, which the lookup in ENTRIES and the context rely
    // on.
    if (!policy || !connection || isConnectionUnverified(policy, connection)) {
        return [];
    }
    const canUseNetSuiteUSATax = isBetaEnabled(CONST.BETAS.NETSUITE_USA_TAX);
    return consult(() => ENTRIES[connection]({policy, connection, translate, localeCompare, canUseNetSuiteUSATax}));
}
