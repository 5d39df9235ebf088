/*
 * Shows payment buttons, receipt images and a set of workspace panes, of which one is visible at a
 * time. The tab selector gets its tabs from the keys of EXAMPLES, and the chosen key decides which
 * element is rendered in the frame. Table, Choice and Settings keep their own state, which lasts
 * only as long as their tab is shown. The navigation, popover and modal providers wrap everything,
 * since the gallery has to supply the context that these controls would find in the app.
 */
import {BaseNavigationContainer, NavigationRouteContext} from '@react-navigation/core';
import {useEffect, useState} from 'react';
import type {ReactNode} from 'react';
import Lodex from '@lodex';
import {icons} from '@src/assets/icons';
import {Badge} from '@src/components/controls/Badge';
import {ButtonWithDropdownMenu} from '@src/components/controls/ButtonWithDropdownMenu';
import {TabSelector} from '@src/components/controls/TabSelector';
import {View} from '@src/components/controls/View';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import {TableListItemSkeleton} from '@src/components/feedback/Skeletons';
import {AddressStep, DocusignFullStep, FullNameStep, RegistrationNumberStep} from '@src/components/forms/StepForms';
import {ModalProvider} from '@src/components/layers/Modal';
import {PopoverContextProvider} from '@src/components/layers/Popover';
import {HighlightableMenuItem} from '@src/components/lists/HighlightableMenuItem';
import {SettingsList} from '@src/components/lists/SettingsList';
import {AmountPane} from '@src/components/workspaces/AmountPane';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import {TextPane} from '@src/components/workspaces/TextPane';
import {WorkspaceTable} from '@src/components/workspaces/WorkspaceTable';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {GallerySection} from '../types';

/**
 * Used in the route params, in the Lodex key and as the id of the stored policy. The three must
 * agree for a control that reads the policy ID from the route to find the policy.
 */
const POLICY_ID = 'GALLERY';
const ROUTE = {key: 'gallery', name: 'gallery', params: {policyID: POLICY_ID}};
/**
 * Props shared by the form steps, with a submit handler that does nothing. The examples spread it
 * first and add their own inputs after it.
 */
const STEP = {formID: LODEXKEYS.FORMS.PERSONAL_DETAILS_FORM, isEditing: true, onSubmit: () => {}};
/**
 * Maps each part of an address to the ID of its input. The address example passes this object and
 * also derives its list of fields from it, so the two cannot drift apart.
 */
const ADDRESS_IDS = {street: 'addressLine1', city: 'city', state: 'state', zipCode: 'zipPostCode', country: 'country'} as const;
/**
 * One charge serves both the small and the large receipt image, so a difference between those two
 * comes from the size and style props.
 */
const CHARGE: Transaction = {
    transactionID: '1',
    reportID: '1',
    amount: 61240,
    currency: 'USD',
    merchant: 'Skyline Air',
    created: '2026-10-14',
    hasEReceipt: true,
};
/**
 * Enough rows to show how the table copes with a long list. Keys count from 0 and texts from 1:
 * the first row is '0' with "Rate 1", the last '4999' with "Rate 5000".
 */
const RATES = Array.from({length: 5000}, (_, index) => ({keyForList: String(index), text: `Rate ${index + 1}`}));
/**
 * Both dropdown buttons use these options. The card option alone has a submenu, and the bank
 * option alone a description, so the menu shows each kind of entry.
 */
const WAYS = [
    {value: 'bank', text: 'Pay with business account', description: 'Ending in 4821', icon: icons.cash},
    {value: 'card', text: 'Pay with a card', icon: icons['credit-card'], subMenuItems: [{text: 'Debit'}, {text: 'Credit'}]},
    {value: 'elsewhere', text: 'Mark as paid', icon: icons.checkmark},
];

function Table() {
    // Deletions change this state and leave RATES as it is, so the full list is back when the
    // table is mounted again.
    const [rows, setRows] = useState(RATES);
    return (
        <WorkspaceTable
            isPane
            testID="GalleryTable"
            title="Distance rates"
            rows={rows}
            columns={[{title: 'Rate', render: () => '$0.70', isAtEnd: true}]}
            bulkActions={[
                {
                    icon: icons.trashcan,
                    getLabel: () => 'Delete rates',
                    // Refuses to delete every remaining row. With 5000 rows, choosing all 5000
                    // returns the refusal, while choosing 4999 returns undefined, which means no
                    // objection.
                    getRefusal: (chosen) => (chosen.length === rows.length ? {title: 'One rate has to stay'} : undefined),
                    getConfirmation: () => ({title: 'Delete rates', confirmText: 'Delete', danger: true}),
                    // Rows are matched by object identity, so the chosen entries must be the very
                    // objects from rows; copies with the same key would not be removed.
                    run: (chosen) => setRows(rows.filter((row) => !chosen.includes(row))),
                },
            ]}
        />
    );
}

function Choice() {
    // Has to equal the value of one of the choices below, or none of them would be the current
    // one.
    const [method, setMethod] = useState('cash');
    const choices = [
        {value: 'accrual', text: 'Accrual', alternateText: 'Expenses export when they are approved', leftElement: <Badge text="A" />},
        {value: 'cash', text: 'Cash', alternateText: 'Expenses export when they are paid', leftElement: <Badge text="C" />},
    ];
    return (
        <SettingChoiceScreen
            testID="GalleryChoice"
            title="When to export"
            choices={choices}
            value={method}
            onSelect={setMethod}
            shouldStayOpen
        />
    );
}

function Settings() {
    const [isOn, setIsOn] = useState(true);
    // Starts with an error so that the account row shows one from the beginning. Closing it sets
    // undefined, and nothing here brings it back until Settings is mounted again.
    const [errors, setErrors] = useState<Record<string, string> | undefined>({1: 'The account could not be changed.'});
    // Built on each render so that the row carries the current errors. It is nested under the
    // first setting, whose switch works; the second setting is fixed to on, has a handler that
    // does nothing and gives a reason for its lock.
    const account = {label: 'Account', value: 'Checking', onPress: () => {}, errors, onClose: () => setErrors(undefined)};
    return (
        <>
            <SettingsList
                settings={[
                    {label: 'Sync paid reports', explanation: 'Marks the bill as paid.', isOn, onToggle: setIsOn, settings: [account]},
                    {label: 'Categories', isOn: true, onToggle: () => {}, lockReason: 'Categories come from your accounting service.'},
                ]}
            />
            <HighlightableMenuItem highlighted title="Taxes" icon={icons.receipt} />
        </>
    );
}

/**
 * Each key is the name of a tab, its title and the lookup for its content, and the order here is
 * the order of the tabs. The elements are created once when the module loads, but a component
 * mounts only when its tab is shown.
 */
const EXAMPLES: Record<string, ReactNode> = {
    Table: <Table />,
    Settings: <Settings />,
    Choice: <Choice />,
    Text: <TextPane testID="GalleryText" title="GL code" value="6410" onSave={() => {}} />,
    Amount: <AmountPane testID="GalleryAmount" title="Max amount" value="2000.00" onSave={() => {}} />,
    Empty: (
        <EmptyStateComponent
            SkeletonComponent={TableListItemSkeleton}
            headerMedia="FolderOpen"
            title="No rates yet"
            subtitle="Add one to pay for distance."
            buttons={[{text: 'Add rate', success: true, onPress: () => {}}]}
        />
    ),
    Name: <FullNameStep {...STEP} formTitle="What's your legal name?" firstNameInputID="legalFirstName" lastNameInputID="legalLastName" />,
    Address: (
        <AddressStep
            {...STEP}
            formTitle="What's your address?"
            stepFields={Object.values(ADDRESS_IDS)}
            inputFieldsIDs={ADDRESS_IDS}
            defaultValues={{country: 'US'}}
            shouldDisplayCountrySelector
        />
    ),
    Number: <RegistrationNumberStep {...STEP} inputID="phoneNumber" country="GB" />,
    Signing: (
        <DocusignFullStep
            formID={LODEXKEYS.FORMS.ENABLE_GLOBAL_REIMBURSEMENTS}
            inputID="achAuthorizationForm"
            currency="USD"
            onOpenSigningForm={() => {}}
            onBackButtonPress={() => {}}
            onSubmit={() => {}}
        />
    ),
};

function Workspaces() {
    const styles = useThemeStyles();
    // Must be a key of EXAMPLES; for any other name the frame would stay empty.
    const [shown, setShown] = useState('Settings');
    // Stores a policy under the ID from the route, once after mounting. Merging changes these four
    // fields and keeps others that may already be stored under the key.
    useEffect(() => {
        void Lodex.merge(`${LODEXKEYS.DARUZUZION.POLICY}${POLICY_ID}`, {id: POLICY_ID, type: 'team', role: 'admin', outputCurrency: 'USD'});
    }, []);
    // The key on the frame changes with the tab, so React discards the old frame and its content
    // and mounts a new one. Rates deleted in the table are therefore back after switching to
    // another tab and returning.
    return (
        <BaseNavigationContainer>
            <NavigationRouteContext value={ROUTE}>
                <PopoverContextProvider>
                    <ModalProvider>
                        <View style={[styles.flexRow, styles.gap3]}>
                            <ButtonWithDropdownMenu success isSplitButton options={WAYS} menuWidth={336} />
                            <ButtonWithDropdownMenu customText="Ways to pay" options={WAYS} />
                        </View>
                        <View style={[styles.flexRow, styles.gap3]}>
                            <ReceiptImage transaction={CHARGE} size="icon" style={{width: 36, height: 36}} />
                            <ReceiptImage source="notes.txt" filename="notes.txt" style={{width: 140, height: 140}} />
                            <ReceiptImage transaction={CHARGE} style={{width: 280, height: 240}} />
                        </View>
                        <TabSelector
                            tabs={Object.keys(EXAMPLES).map((name) => ({name, title: name}))}
                            selectedTab={shown}
                            onSelect={setShown}
                        />
                        <View key={shown} style={[styles.border, styles.overflowHidden, {height: 520, maxWidth: 400}]}>
                            {EXAMPLES[shown]}
                        </View>
                    </ModalProvider>
                </PopoverContextProvider>
            </NavigationRouteContext>
        </BaseNavigationContainer>
    );
}

export const section: GallerySection = {title: 'Money and workspaces', place: 70, Content: Workspaces};
