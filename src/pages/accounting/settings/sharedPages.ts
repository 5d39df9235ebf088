/*
 * Builds the settings pages and fields whose structure several accounting connections share, so
 * that each connection supplies only its own setters and labels. One call fixes the context and
 * the section, and the helpers it returns close over both. The section goes into the translation
 * keys, which is how the same page gets different wording. A setter passed to a helper also
 * carries its `setting`, which the import helpers read from the policy to tell the current state.
 * Nothing is written while pages are built; writes happen through the setters when a user changes
 * an entry.
 */
import CONST from '@src/constants/CONST';
import {readSetting} from '@src/libs/accounting';
import type {Setter} from '@src/libs/actions/accounting/settings';
import {choicesFrom, entryMakers, fact, note, page} from './entries';
import type {Context, PageEntry} from './entries';

const {TAG, REPORT_FIELD, NONE} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

/** Pages that both QuickBooks services and Xero have, in the words of one of them. */
export function sharedPages(context: Context, section: 'qbo' | 'qbd' | 'xero') {
    // The policy is captured here, so the helpers describe the settings as they were at this call.
    // After a change, `sharedPages` has to be called again with the new policy to give up-to-date
    // text.
    const {policy, translate} = context;
    const {toggle, choice} = entryMakers(context);
    const importLabel = translate('workspace.accounting.import');
    const displayedAs = translate('workspace.common.displayedAs');

    const chartOfAccounts = (set: Setter) =>
        page(
            'accounts',
            translate('workspace.accounting.accounts'),
            {shown: translate('workspace.accounting.importAsCategory'), description: translate(`workspace.${section}.accountsDescription`)},
            [
                fact(displayedAs, translate('workspace.common.categories')),
                note(translate(`workspace.${section}.accountsSwitchTitle`)),
                toggle(set, translate('workspace.common.enabled'), {
                    explanation: translate(`workspace.${section}.accountsSwitchDescription`),
                }),
            ],
        );

    /** A page with the one switch that imports something. Its `entries` are there while that is on. */
    const importSwitch = (slug: string, label: string, description: string, set: Setter, {entries, ...more}: Partial<PageEntry> = {}) =>
        page(
            slug,
            label,
            {
                description,
                shown: translate(readSetting(policy, set.setting) ? 'workspace.accounting.imported' : 'workspace.accounting.notImported'),
                ...more,
            },
            [toggle(set, importLabel, {entries})],
        );

    /** Whether something is imported, and as what. A `restriction` says why it can't be as tags. */
    function dimension(slug: string, label: string, description: string, set: Setter, restriction?: string) {
        // A setting with no stored value counts as NONE, so the switch below shows as off and the
        // page's text comes from the NONE label rather than from a key ending in "undefined".
        const mapping = (readSetting(policy, set.setting) ?? NONE) as typeof NONE | typeof TAG;
        // With a restriction, the tag choice stays in the list and carries the reason as its
        // `refusal`; without one, `refusal` is undefined. Report fields have no such condition.
        const choices = [
            {
                value: TAG,
                text: translate('workspace.common.tags'),
                alternateText: translate('workspace.qbd.tagsDisplayedAsDescription'),
                refusal: restriction,
            },
            {
                value: REPORT_FIELD,
                text: translate('workspace.common.reportFields'),
                alternateText: translate('workspace.qbd.reportFieldsDisplayedAsDescription'),
            },
        ];
        // The setting holds a mapping rather than a boolean, so the switch has to be translated
        // into one. Turning it on gives TAG, or REPORT_FIELD when a restriction rules tags out;
        // turning it off gives NONE. The previous mapping isn't remembered: without a restriction,
        // going from REPORT_FIELD to off and on again ends at TAG.
        const onToggle = (isOn: boolean) => set(policy.id, isOn ? (restriction ? REPORT_FIELD : TAG) : NONE);
        // `isOn` is passed explicitly because the stored value is a mapping, and any mapping other
        // than NONE counts as on. The nested choice uses the same setter as the switch, so both
        // change one setting.
        return page(slug, label, {description, shown: translate(`workspace.accounting.importTypes.${mapping}`), note: restriction}, [
            toggle(set, importLabel, {isOn: mapping !== NONE, onToggle, entries: [choice('displayed-as', displayedAs, set, choices)]}),
        ]);
    }

    const exportDate = (set: Setter) =>
        choice(
            'date',
            translate(`workspace.${section}.exportDate.label`),
            set,
            choicesFrom(CONST.QUICKBOOKS_EXPORT_DATE, (value) => ({
                text: translate(`workspace.${section}.exportDate.values.${value}.label`),
                alternateText: translate(`workspace.${section}.exportDate.values.${value}.description`),
            })),
            {description: translate(`workspace.${section}.exportDate.description`)},
        );

    const whenEmpty = {
        title: translate(`workspace.${section}.noAccountsFound`),
        subtitle: translate(`workspace.${section}.noAccountsFoundDescription`),
    };

    return {chartOfAccounts, importSwitch, dimension, exportDate, whenEmpty};
}
