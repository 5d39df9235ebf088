/** The settings of the five accounting services, as client and service both know them. */
import {INTACCT_SETTINGS} from './intacct';
import {NETSUITE_JOINT_SETTINGS, NETSUITE_SETTINGS} from './netsuite';
import {QBD_SETTINGS, QBO_SETTINGS, QUICKBOOKS_JOINT_SETTINGS} from './quickbooks';
import type {JointSetting} from './Setting';
import {XERO_SETTINGS} from './xero';

/**
 * Each key is the connection name its settings were made with, so that name finds them here.
 * Settings made per tracking category or form type come from functions instead.
 */
export const CONNECTION_SETTINGS = {
    quickbooksOnline: QBO_SETTINGS,
    quickbooksDesktop: QBD_SETTINGS,
    xero: XERO_SETTINGS,
    netsuite: NETSUITE_SETTINGS,
    intacct: INTACCT_SETTINGS,
};

/**
 * The two records merge by key before the list is taken, so a key used in both would lose the
 * QuickBooks command.
 */
export const JOINT_SETTINGS: readonly JointSetting[] = Object.values({...QUICKBOOKS_JOINT_SETTINGS, ...NETSUITE_JOINT_SETTINGS});

export * from './intacct';
export * from './netsuite';
export * from './quickbooks';
export * from './xero';
export type {Allowed, JointSetting, Setting} from './Setting';
