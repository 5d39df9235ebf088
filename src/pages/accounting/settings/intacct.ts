/*
 * Builds the tree of setting entries for the Intacct connection: an optional entity choice, then
 * the import, export and advanced pages. Current values come from the connection's config and the
 * options to pick from out of its data, both read once per call, so a changed policy shows up only
 * after another call. The local helpers wrap the shared entry makers for rows that occur more than
 * once or that need more than a plain setter. The chosen export types steer the rest: they decide
 * which vendor and account rows appear and whether the employee default is offered.
 */
import {Str} from '@commonkit/str';
import {INTACCT_SETTINGS} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import * as Actions from '@src/libs/actions/accounting/SageIntacctActions';
import {Parser} from '@src/libs/text/Parser';
import {choicesFrom, choicesOf, entryMakers, fact, page} from './entries';
import type {Context, Entries, Entry} from './entries';

const {NONE, DEFAULT, TAG, REPORT_FIELD} = CONST.SAGE_INTACCT_MAPPING_VALUE;
const {MAPPINGS, DIMENSION_PREFIX} = CONST.SAGE_INTACCT_CONFIG;
/**
 * Only these mappings can offer the employee default. The type is widened to string[] so that
 * includes accepts any mapping name, not just these three.
 */
const WITH_EMPLOYEE_DEFAULT: string[] = [MAPPINGS.DEPARTMENTS, MAPPINGS.CLASSES, MAPPINGS.LOCATIONS];

export function intacctEntries(context: Context): Entries {
    const {policy, translate} = context;
    const {toggle, toggleFirst, choice, exporter, autoSync} = entryMakers(context);
    // A policy without this connection ends up with two empty objects, so the code below can read
    // single fields without checking the connection again. The defaults stand in for undefined,
    // not for null.
    const {config = {}, data = {}} = policy.connections?.intacct ?? {};
    // These fallbacks decide which rows appear as well as what is shown: with no export config,
    // the out-of-pocket page gets its optional vendor, and the card page gets both the account and
    // the optional vendor.
    const {reimbursable: outOfPocket = 'EXPENSE_REPORT', nonReimbursable: card = 'CREDIT_CARD_CHARGE'} = config.export ?? {};
    const dimensions = config.mappings?.dimensions ?? [];
    const whenEmpty = {
        title: translate('workspace.sageIntacct.noAccountsFound'),
        subtitle: translate('workspace.sageIntacct.noAccountsFoundDescription'),
    };
    const importLabel = translate('workspace.accounting.import');
    const displayedAs = translate('workspace.common.displayedAs');
    const exportAs = translate('workspace.accounting.exportAs');

    // Makes the page of one mapping. NONE stands for "not imported" and is what a missing value
    // becomes; it is not among the choices, so the inner choice can only change how the data is
    // displayed, while switching off goes through the switch, whose callback turns an empty choice
    // into NONE.
    function mapping(name: Actions.SageIntacctMappingName) {
        const mappingTitle = translate('workspace.intacct.mappingTitle', {mappingName: name});
        const value = config.mappings?.[name] ?? NONE;
        const save = (chosen: string) => Actions.updateSageIntacctMappingValue(policy.id, name, chosen);
        // The employee default comes first, but just for the three mappings listed above and while
        // out-of-pocket expenses are not exported as vendor bills. Departments with EXPENSE_REPORT
        // thus get DEFAULT, TAG and REPORT_FIELD, and with VENDOR_BILL only the last two.
        // setOutOfPocket keeps to the same condition when the export type changes.
        const choices = [
            ...(WITH_EMPLOYEE_DEFAULT.includes(name) && outOfPocket !== 'VENDOR_BILL'
                ? [
                      {
                          value: DEFAULT,
                          text: translate('workspace.intacct.employeeDefault'),
                          alternateText: translate('workspace.common.appliedOnExport'),
                      },
                  ]
                : []),
            {value: TAG, text: translate('workspace.common.tags'), alternateText: translate('workspace.common.lineItemLevel')},
            {
                value: REPORT_FIELD,
                text: translate('workspace.common.reportFields'),
                alternateText: translate('workspace.common.reportLevel'),
            },
        ];
        // DEFAULT has a text of its own. Every other value, NONE included, is put into the
        // translation key, so a new mapping value also needs a text under importTypes.
        const shown = translate(value === DEFAULT ? 'workspace.intacct.employeeDefault' : `workspace.accounting.importTypes.${value}`);
        return page(
            name,
            Str.UCFirst(mappingTitle),
            {shown, description: Parser.htmlToMarkdown(translate('workspace.intacct.toggleImportTitle', {mappingTitle}))},
            [
                toggleFirst(INTACCT_SETTINGS[name], importLabel, (chosen) => save(chosen || NONE), choices, {
                    isOn: value !== NONE,
                    entries: [choice('displayed-as', displayedAs, INTACCT_SETTINGS[name], choices, {onSelect: save})],
                }),
            ],
        );
    }

    // The mark is the prefix followed by the dimension's name, and the lookup of refused
    // dimensions cuts that same prefix off again. Both must use the same prefix, or the row of a
    // refused dimension would not find its error.
    const markOf = (name: string) => ({home: INTACCT_SETTINGS.entity.home, mark: `${DIMENSION_PREFIX}${name}`});
    // A refused new dimension is no longer in the list, and leaves only its error
    const refused = Object.keys(config.errorFields ?? {}).flatMap((key) =>
        key.startsWith(DIMENSION_PREFIX) ? key.slice(DIMENSION_PREFIX.length) : [],
    );
    // Gets the names of the listed and the refused dimensions, with doubles removed by a Set: A
    // and B listed, B and C refused gives rows A, B and C, while the page's count still says 2.
    // Only a listed name gets a route, so C shows its error but cannot be opened.
    const dimensionRow = (name: string) =>
        fact(translate('workspace.intacct.userDefinedDimension'), name, {
            marks: [markOf(name)],
            route: dimensions.some(({dimension}) => dimension === name)
                ? ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_DIMENSION.getRoute(policy.id, name)
                : undefined,
        });

    // The id is what gets saved and the text is what is displayed. A vendor with id 7, name V7 and
    // no value is shown as V7; if it has a value, that is shown instead.
    const vendors = (data.vendors ?? []).map(({id, name, value = name}) => ({value: id, text: value}));
    // Used in two ways: directly on the card page, where it brings its own description, and inside
    // optionalVendor, where the switch above it already carries the explanation and the
    // description stays undefined.
    const vendorChoice = (name: Actions.SageIntacctVendorSetting, description?: string) =>
        choice('vendor', translate('workspace.sageIntacct.defaultVendor'), INTACCT_SETTINGS[name], vendors, {
            description,
            whenEmpty,
            onSelect: (id) => Actions.updateSageIntacctDefaultVendor(policy.id, name, id),
        });
    // Puts the vendor choice under a switch. Both work on the same setting and save through the
    // same action, so there is no separate flag for "has a default vendor" that could disagree
    // with the vendor itself.
    const optionalVendor = (name: Actions.SageIntacctVendorSetting, isReimbursable: boolean): Entry =>
        toggleFirst(
            INTACCT_SETTINGS[name],
            translate('workspace.sageIntacct.defaultVendor'),
            (id) => Actions.updateSageIntacctDefaultVendor(policy.id, name, id),
            vendors,
            {
                explanation: translate('workspace.sageIntacct.defaultVendorDescription', {isReimbursable}),
                entries: [vendorChoice(name)],
            },
        );

    // Changing the export type can touch the mappings too, since vendor bills rule out the
    // employee default. The mappings handed over are those of the config these entries were built
    // from, and the other types leave them alone.
    function setOutOfPocket(type: string) {
        Actions.updateSageIntacctReimbursableExpensesExportDestination(policy.id, type);
        if (type === CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL) {
            Actions.changeMappingsValueFromDefaultToTag(policy.id, config.mappings);
        }
    }

    // Importing employees and the approval mode are changed together: on saves APPROVAL_MANUAL,
    // off saves an empty string. Since one switch makes two changes, its entry below lists the
    // marks of both settings, so that feedback on either can appear there.
    function setImportEmployees(isOn: boolean) {
        Actions.updateSageIntacctImportEmployees(policy.id, isOn);
        Actions.updateSageIntacctApprovalMode(policy.id, isOn ? CONST.SAGE_INTACCT.APPROVAL_MODE.APPROVAL_MANUAL : '');
    }

    // The top level is put in front of the entities from the data, so the list has at least one
    // element. The check for more than one below therefore means "the data holds an entity": with
    // two entities there are three choices, with none the row is left out. Its value matches the
    // one handed to the entity choice.
    const entities = [{value: '', text: translate('workspace.common.topLevel')}, ...choicesOf(data.entities)];
    // The type becomes part of the translation key. This function serves both the choices and the
    // text shown for the page, so the two cannot drift apart; cardText does the same for company
    // cards.
    const outOfPocketText = (type: typeof outOfPocket) => translate(`workspace.sageIntacct.reimbursableExpenses.values.${type}`);
    const cardText = (type: typeof card) => translate(`workspace.sageIntacct.nonReimbursableExpenses.values.${type}`);
    const dates = choicesFrom(CONST.SAGE_INTACCT_EXPORT_DATE, (value) => ({
        text: translate(`workspace.sageIntacct.exportDate.values.${value}.label`),
        alternateText: translate(`workspace.sageIntacct.exportDate.values.${value}.description`),
    }));

    // The order here is the order of the entries. A condition that fails leaves false in its
    // place, which the lists must accept. On the card page, CREDIT_CARD_CHARGE brings an account
    // and an optional vendor; any other type brings just a vendor choice without a switch. The tax
    // page shows the solution's ID when tax is synced, and falls back to the "imported" text while
    // no solution is set.
    return [
        entities.length > 1 &&
            choice('entity', translate('workspace.intacct.entity'), Actions.updateSageIntacctEntity, entities, {
                value: '',
                shouldSelectAgain: true,
            }),
        page('import', importLabel, {}, [
            fact(
                translate(outOfPocket === 'EXPENSE_REPORT' ? 'workspace.intacct.expenseTypes' : 'workspace.accounting.accounts'),
                translate('workspace.accounting.importAsCategory'),
            ),
            toggle(Actions.updateSageIntacctBillable, translate('common.billable')),
            ...Object.values(MAPPINGS).map(mapping),
            page(
                'tax',
                translate('common.tax'),
                {
                    shown: config.tax?.syncTax
                        ? (config.tax.taxSolutionID ?? translate('workspace.accounting.imported'))
                        : translate('workspace.accounting.notImported'),
                    description: translate('workspace.intacct.importTaxDescription'),
                },
                [
                    toggle(Actions.updateSageIntacctSyncTaxConfiguration, importLabel, {
                        entries: [
                            choice(
                                'solution',
                                translate('workspace.sageIntacct.taxSolution'),
                                Actions.updateSageIntacctTaxSolutionID,
                                choicesFrom(data.taxSolutionIDs ?? [], (id) => id),
                                {shouldSelectAgain: true, whenEmpty},
                            ),
                        ],
                    }),
                ],
            ),
            page(
                'user-dimensions',
                translate('workspace.intacct.userDefinedDimensions'),
                {
                    shown:
                        dimensions.length > 0
                            ? translate('workspace.intacct.userDimensionsAdded', {count: dimensions.length})
                            : translate('workspace.accounting.notImported'),
                    description: `[${translate('workspace.intacct.detailedInstructionsLink')}](${CONST.HELP_DOC_LINKS.Intacct})${translate('workspace.intacct.detailedInstructionsRestOfSentence')}`,
                    button: {
                        text: translate('workspace.intacct.addUserDefinedDimension'),
                        route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_DIMENSION.getRoute(policy.id),
                    },
                    emptyTitle: translate('workspace.intacct.addAUserDefinedDimension'),
                },
                [...new Set([...dimensions.map(({dimension}) => dimension), ...refused])].map(dimensionRow),
            ),
        ]),
        page('export', translate('workspace.accounting.export'), {description: translate('workspace.sageIntacct.exportDescription')}, [
            exporter(Actions.updateSageIntacctExporter),
            choice('date', translate('workspace.sageIntacct.exportDate.label'), Actions.updateSageIntacctExportDate, dates, {
                description: translate('workspace.sageIntacct.exportDate.description'),
            }),
            page(
                'reimbursable',
                translate('workspace.accounting.exportOutOfPocket'),
                {shown: outOfPocketText(outOfPocket), description: translate('workspace.sageIntacct.reimbursableExpenses.description')},
                [
                    choice(
                        'type',
                        exportAs,
                        INTACCT_SETTINGS.reimbursable,
                        choicesFrom(CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE, outOfPocketText),
                        {onSelect: setOutOfPocket},
                    ),
                    outOfPocket === 'EXPENSE_REPORT' && optionalVendor('reimbursableExpenseReportDefaultVendor', true),
                ],
            ),
            page(
                'non-reimbursable',
                translate('workspace.accounting.exportCompanyCard'),
                {shown: cardText(card), description: translate('workspace.sageIntacct.nonReimbursableExpenses.description')},
                [
                    choice(
                        'type',
                        exportAs,
                        Actions.updateSageIntacctNonreimbursableExpensesExportDestination,
                        choicesFrom(CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE, cardText),
                    ),
                    card === 'CREDIT_CARD_CHARGE' &&
                        choice(
                            'account',
                            translate('workspace.sageIntacct.creditCardAccount'),
                            Actions.updateSageIntacctNonreimbursableExpensesExportAccount,
                            choicesOf(data.creditCards),
                            {whenEmpty},
                        ),
                    card === 'CREDIT_CARD_CHARGE'
                        ? optionalVendor('nonReimbursableCreditCardChargeDefaultVendor', false)
                        : vendorChoice(
                              'nonReimbursableVendor',
                              translate('workspace.sageIntacct.defaultVendorDescription', {isReimbursable: false}),
                          ),
                ],
            ),
        ]),
        page('advanced', translate('workspace.accounting.advanced'), {}, [
            ...autoSync(
                Actions.updateSageIntacctAutoSync,
                Actions.updateSageIntacctAccountingMethod,
                translate('workspace.sageIntacct.autoSyncDescription'),
                'sageIntacct',
            ),
            toggle(Actions.updateSageIntacctImportEmployees, translate('workspace.sageIntacct.inviteEmployees'), {
                explanation: translate('workspace.sageIntacct.inviteEmployeesDescription'),
                marks: [INTACCT_SETTINGS.importEmployees, INTACCT_SETTINGS.approvalMode],
                onToggle: setImportEmployees,
            }),
            toggle(Actions.updateSageIntacctSyncReimbursedReports, translate('workspace.sageIntacct.syncReimbursedReports'), {
                explanation: translate('workspace.sageIntacct.syncReimbursedReportsDescription'),
                entries: [
                    choice(
                        'payment-account',
                        translate('workspace.sageIntacct.paymentAccount'),
                        Actions.updateSageIntacctSyncReimbursementAccountID,
                        choicesOf(data.bankAccounts),
                        {whenEmpty},
                    ),
                ],
            }),
        ]),
    ];
}
