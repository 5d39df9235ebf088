import type {Setting} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {getRouteParamForConnection, readSetting} from '@src/libs/accounting';
import type {Setter} from '@src/libs/actions/accounting/settings';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import type {translateLocal} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ConnectionItem, ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';

/** A service's settings as data: a tree of entries, in which those with a `slug` open a pane of their own. */

export interface Mark extends Pick<Setting, 'home' | 'mark' | 'errorMark'> {
    /** What is wrong with the setting as it stands. It shows like an error until another value is chosen. */
    problem?: string;
}

interface Common {
    label: string;
    /** Whose pending marks and errors it shows. */
    marks?: readonly Mark[];
    /** It has no row, and is still there for its address. */
    isUnlisted?: boolean;
}

interface Pane extends Common {
    slug: string;
    /** What its row shows under the label. */
    shown?: string;
    /** The label, unless this is given. */
    title?: string;
    /** In markdown, like the note under the pane's body. */
    description?: string;
    note?: string;
    /** Puts the error away, where that is more than clearing the marks. */
    onClose?: () => void;
}

export interface Choice {
    value: string;
    text: string;
    alternateText?: string;
    /** Why it can't be chosen now. */
    refusal?: string;
    /** Asked before it is chosen. */
    question?: string;
}

export interface ChoiceEntry extends Pane {
    kind: 'choice';
    choices: readonly Choice[];
    value: string | undefined;
    onSelect: (value: string) => void;
    shouldSelectAgain?: boolean;
    /** Stands in for an empty list. */
    whenEmpty?: {title: string; subtitle: string};
}

export interface TextEntry extends Pane {
    kind: 'text';
    getError: (text: string) => string | undefined;
    onSave: (text: string) => void;
}

export interface PageEntry extends Pane {
    kind: 'page';
    entries: Entries;
    button?: {text: string; route: string};
    /** Heads the pane while it has no rows. */
    emptyTitle?: string;
    removal?: {title: string; prompt: string; run: () => void};
}

export interface SwitchEntry extends Common {
    kind: 'switch';
    explanation?: string;
    /** Why it can't be turned on now. */
    lockReason?: string;
    isOn: boolean;
    onToggle: (isOn: boolean) => void;
    /** What counts while it is on. */
    entries?: Entries;
}

/** A row that only tells, or leads to a pane outside the tree. */
interface FactEntry extends Pick<Pane, keyof Common | 'shown' | 'onClose'> {
    kind: 'fact';
    route?: string;
}

/** A paragraph in markdown. */
interface NoteEntry extends Common {
    kind: 'note';
}

export type PaneEntry = ChoiceEntry | TextEntry | PageEntry;
export type Entry = PaneEntry | SwitchEntry | FactEntry | NoteEntry;
/** `false` stands for an entry that makes no sense just now. */
export type Entries = ReadonlyArray<Entry | false | undefined>;

export interface Context {
    policy: Policy;
    connection: ConnectionName;
    translate: typeof translateLocal;
    localeCompare: (one: string, other: string) => number;
    canUseNetSuiteUSATax: boolean;
}

export const getSettingsRoute = (policyID: string, connection: ConnectionName, ...slugs: string[]) =>
    slugs.length === 0
        ? ROUTES.POLICY_ACCOUNTING.getRoute(policyID)
        : [ROUTES.POLICY_ACCOUNTING.getRoute(policyID), getRouteParamForConnection(connection), ...slugs.map(encodeURIComponent)].join('/');

export const present = (entries: Entries | undefined) => (entries ?? []).filter((entry) => !!entry);

/** The marks of an entry and of all under it. */
export const marksUnder = (entry: Entry): Mark[] => [
    ...(entry.marks ?? []),
    ...('entries' in entry ? present(entry.entries).flatMap(marksUnder) : []),
];

/** What lies under a switch that is off is not there. */
const panesAmong = (entries: Entries | undefined): PaneEntry[] =>
    present(entries).flatMap((entry) =>
        entry.kind === 'switch' && entry.isOn ? panesAmong(entry.entries) : 'slug' in entry ? [entry] : [],
    );

/** The pane that an address names. */
export function findPane(entries: Entries, [slug, ...rest]: readonly string[]): PaneEntry | undefined {
    const pane = panesAmong(entries).find((candidate) => candidate.slug === slug);
    return rest.length === 0 ? pane : findPane(pane?.kind === 'page' ? pane.entries : [], rest);
}

export const note = (label: string): Entry => ({kind: 'note', label});
export const fact = (label: string, shown?: string, more?: Partial<FactEntry>): Entry => ({kind: 'fact', label, shown, ...more});
export const page = (slug: string, label: string, more: Partial<PageEntry>, entries: Entries): PageEntry => ({
    kind: 'page',
    slug,
    label,
    entries,
    ...more,
});

export const choicesOf = (items: readonly ConnectionItem[] | undefined): Choice[] =>
    (items ?? []).map(({id, name}) => ({value: id, text: name}));

/** The choices of a constant, with their texts. */
export const choicesFrom = <Value extends string>(
    values: Readonly<Record<string, Value>> | readonly Value[],
    describe: (value: Value) => string | Omit<Choice, 'value'>,
): Choice[] =>
    Object.values(values).map((value: Value) => {
        const described = describe(value);
        return typeof described === 'string' ? {value, text: described} : {value, ...described};
    });

/** Makes the entries of one workspace's connection. */
export function entryMakers({policy, connection, translate}: Context) {
    const toggle = (set: Setter, label: string, more: Partial<SwitchEntry> = {}): SwitchEntry => ({
        kind: 'switch',
        label,
        marks: [set.setting],
        isOn: !!readSetting(policy, set.setting),
        onToggle: (isOn) => set(policy.id, isOn),
        ...more,
    });

    /** With a setting in place of its setter, `more` says how a choice is saved. */
    function choice(
        slug: string,
        label: string,
        target: Setter | Setting,
        choices: readonly Choice[],
        more: Partial<ChoiceEntry> = {},
    ): ChoiceEntry {
        const setting = 'setting' in target ? target.setting : target;
        const stored = readSetting(policy, setting) as ConnectionItem | string | undefined;
        const value = (typeof stored === 'object' ? stored.id : stored) ?? more.value;
        const shown = choices.find((option) => option.value === value)?.text ?? translate('workspace.qbo.notConfigured');
        const onSelect = (chosen: string) => 'setting' in target && target(policy.id, chosen);
        return {kind: 'choice', slug, label, choices, marks: [setting], shown, onSelect, ...more, value};
    }

    /** A switch that chooses the first of some values, or none. */
    const toggleFirst = (
        setting: Setting,
        label: string,
        save: (value: string) => void,
        [first]: readonly Choice[],
        more: Partial<SwitchEntry> = {},
    ): SwitchEntry => ({
        kind: 'switch',
        label,
        marks: [setting],
        isOn: !!readSetting(policy, setting),
        lockReason:
            first || readSetting(policy, setting)
                ? undefined
                : translate(`workspace.${connection === 'intacct' ? 'sageIntacct' : 'qbo'}.noAccountsFoundDescription`),
        onToggle: (isOn) => save(isOn ? (first?.value ?? '') : ''),
        ...more,
    });

    function exporter(set: Setter): ChoiceEntry {
        const admins = Object.entries(policy.employeeList ?? {}).filter(
            ([, {role, pendingAction}]) => role === CONST.POLICY.ROLE.ADMIN && pendingAction !== 'delete',
        );
        const description = `${translate('workspace.accounting.exportPreferredExporterNote')}\n\n${translate('workspace.accounting.exportPreferredExporterSubNote')}`;
        const choices = admins.map(([login]) => ({value: login, text: formatPhoneNumber(login)}));
        return choice('exporter', translate('workspace.accounting.preferredExporter'), set, choices, {description, value: policy.owner});
    }

    /** The switch for the advanced page, and the page of its own that others link to. */
    function autoSync(
        set: Setter,
        setMethod: Setter,
        explanation: string,
        section: 'qbo' | 'qbd' | 'xero' | 'sageIntacct' | 'netsuite.advancedConfig',
    ): Entry[] {
        const texts = `workspace.${section}.accountingMethods` as const;
        const label = translate('workspace.accounting.autoSync');
        const choices = choicesFrom(CONST.INTEGRATIONS.ACCOUNTING_METHOD, (value) => ({
            text: translate(`${texts}.values.${value}`),
            alternateText: translate(`${texts}.alternateText.${value}`),
        }));
        const method = choice('accounting-method', translate(`${texts}.label`), setMethod, choices, {
            description: translate(`${texts}.description`),
            value: CONST.INTEGRATIONS.ACCOUNTING_METHOD.CASH,
            shouldSelectAgain: (section === 'qbo' || connection === 'netsuite') && !readSetting(policy, setMethod.setting),
        });
        const own = toggle(set, label, {explanation, entries: [method]});
        const here = getSettingsRoute(policy.id, connection, 'advanced');
        const route = getUrlWithBackToParam(`${here}/auto-sync/${method.slug}`, here);
        return [
            {...own, entries: [fact(method.label, method.shown, {route, marks: method.marks})]},
            page('auto-sync', label, {isUnlisted: true}, [own, connection === 'netsuite' && {...method, isUnlisted: true}]),
        ];
    }

    return {toggle, toggleFirst, choice, exporter, autoSync};
}
