/*
 * Merges the constants of the accounting connections into one flat record.
 */
import {connectionConstants} from './connections';
import {netsuiteConstants} from './netsuite';
import {quickbooksConstants} from './quickbooks';
import {sageIntacctConstants} from './sageIntacct';
import {xeroConstants} from './xero';

/**
 * Keys should differ between the groups, as a later spread replaces an equal key from an earlier
 * one.
 */
export const accountingConstants = {
    ...connectionConstants,
    ...quickbooksConstants,
    ...xeroConstants,
    ...sageIntacctConstants,
    ...netsuiteConstants,
} as const;
