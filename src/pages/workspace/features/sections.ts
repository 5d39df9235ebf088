/*
 * Holds the table from which the page of features is drawn, with the sections and their features
 * in the order of display. A further feature needs its entry here, its name in the union and texts
 * under that name.
 */
import type {IllustrationName} from '@src/assets/illustrations';
import type {SwitchedFeature} from '@src/types/lodex/workspaces/Policy';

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
    /**
     * Picks the state, the pending mark and the action of the switch, and can differ from the
     * name, as 'tax' does for 'taxes'.
     */
    field: SwitchedFeature;
    picture: IllustrationName;
}

/**
 * satisfies checks each entry against Feature, while as const keeps the literal keys, which the
 * page needs to build typed translation paths such as workspace.moreFeatures.earnSection.title.
 */
export const SECTIONS = {
    spendSection: [
        {name: 'distanceRates', field: 'areDistanceRatesEnabled', picture: 'PinkCar'},
        {name: 'tallivoCard', field: 'areTallivoCardsEnabled', picture: 'HandCard'},
        {name: 'companyCards', field: 'areCompanyCardsEnabled', picture: 'CreditCardsNew'},
        {name: 'perDiem', field: 'arePerDiemRatesEnabled', picture: 'Stopwatch'},
    ],
    manageSection: [
        {name: 'workflows', field: 'areWorkflowsEnabled', picture: 'Workflows'},
        {name: 'rules', field: 'areRulesEnabled', picture: 'Rules'},
    ],
    earnSection: [{name: 'invoices', field: 'areInvoicesEnabled', picture: 'InvoiceBlue'}],
    organizeSection: [
        {name: 'categories', field: 'areCategoriesEnabled', picture: 'FolderOpen'},
        {name: 'taxes', field: 'tax', picture: 'MoneyWings'},
        {name: 'tags', field: 'areTagsEnabled', picture: 'Tag'},
        {name: 'reportFields', field: 'areReportFieldsEnabled', picture: 'Puzzle'},
    ],
    integrateSection: [
        {name: 'connections', field: 'areConnectionsEnabled', picture: 'Accounting'},
        {name: 'receiptPartners', field: 'receiptPartners', picture: 'RealtimeReport'},
    ],
} as const satisfies Record<string, readonly Feature[]>;
