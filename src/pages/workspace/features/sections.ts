import type {IllustrationName} from '@src/assets/illustrations';
import {
    enableCompanyCards,
    enablePerDiem,
    enablePolicyCategories,
    enablePolicyConnections,
    enablePolicyDistanceRates,
    enablePolicyInvoicing,
    enablePolicyReceiptPartners,
    enablePolicyReportFields,
    enablePolicyRules,
    enablePolicyTags,
    enablePolicyTaxes,
    enablePolicyWorkflows,
    enableTallivoCard,
} from '@src/libs/actions/workspaces';
import type {PolicyFeatureName} from '@src/types/lodex/workspaces/Policy';

export interface Feature {
    /** Of its texts. */
    name:
        | 'distanceRates'
        | 'tallivoCard'
        | 'companyCards'
        | 'perDiem'
        | 'workflows'
        | 'rules'
        | 'invoices'
        | 'categories'
        | 'taxes'
        | 'tags'
        | 'reportFields'
        | 'connections'
        | 'receiptPartners';
    field: PolicyFeatureName;
    picture: IllustrationName;
    enable: (policyID: string, isOn: boolean) => void;
}

export const SECTIONS = {
    spendSection: [
        {name: 'distanceRates', field: 'areDistanceRatesEnabled', picture: 'PinkCar', enable: enablePolicyDistanceRates},
        {name: 'tallivoCard', field: 'areTallivoCardsEnabled', picture: 'HandCard', enable: enableTallivoCard},
        {name: 'companyCards', field: 'areCompanyCardsEnabled', picture: 'CreditCardsNew', enable: enableCompanyCards},
        {name: 'perDiem', field: 'arePerDiemRatesEnabled', picture: 'Stopwatch', enable: enablePerDiem},
    ],
    manageSection: [
        {name: 'workflows', field: 'areWorkflowsEnabled', picture: 'Workflows', enable: enablePolicyWorkflows},
        {name: 'rules', field: 'areRulesEnabled', picture: 'Rules', enable: enablePolicyRules},
    ],
    earnSection: [{name: 'invoices', field: 'areInvoicesEnabled', picture: 'InvoiceBlue', enable: enablePolicyInvoicing}],
    organizeSection: [
        {name: 'categories', field: 'areCategoriesEnabled', picture: 'FolderOpen', enable: enablePolicyCategories},
        {name: 'taxes', field: 'tax', picture: 'MoneyWings', enable: enablePolicyTaxes},
        {name: 'tags', field: 'areTagsEnabled', picture: 'Tag', enable: enablePolicyTags},
        {name: 'reportFields', field: 'areReportFieldsEnabled', picture: 'Puzzle', enable: enablePolicyReportFields},
    ],
    integrateSection: [
        {name: 'connections', field: 'areConnectionsEnabled', picture: 'Accounting', enable: enablePolicyConnections},
        {name: 'receiptPartners', field: 'receiptPartners', picture: 'RealtimeReport', enable: enablePolicyReceiptPartners},
    ],
} as const satisfies Record<string, readonly Feature[]>;
