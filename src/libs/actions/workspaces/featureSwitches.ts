import type {SwitchedFeature} from '@src/types/lodex/workspaces/Policy';
import {
    enableCompanyCards,
    enablePolicyConnections,
    enablePolicyInvoicing,
    enablePolicyReceiptPartners,
    enablePolicyReportFields,
    enablePolicyRules,
    enablePolicyTaxes,
    enablePolicyWorkflows,
    enableTallivoCard,
} from './features';
import {enablePolicyCategories} from './lists/categories';
import {enablePolicyDistanceRates} from './lists/distanceRates';
import {enablePerDiem} from './lists/perDiem';
import {enablePolicyTags} from './lists/tags';

/** What switches each feature of a workspace on or off. */
export const FEATURE_SWITCHES: Record<SwitchedFeature, (policyID: string, isOn: boolean) => void> = {
    areCategoriesEnabled: enablePolicyCategories,
    areTagsEnabled: enablePolicyTags,
    areDistanceRatesEnabled: enablePolicyDistanceRates,
    areWorkflowsEnabled: enablePolicyWorkflows,
    areReportFieldsEnabled: enablePolicyReportFields,
    areConnectionsEnabled: enablePolicyConnections,
    areCompanyCardsEnabled: enableCompanyCards,
    areTallivoCardsEnabled: enableTallivoCard,
    areInvoicesEnabled: enablePolicyInvoicing,
    areRulesEnabled: enablePolicyRules,
    arePerDiemRatesEnabled: enablePerDiem,
    receiptPartners: enablePolicyReceiptPartners,
    tax: enablePolicyTaxes,
};
