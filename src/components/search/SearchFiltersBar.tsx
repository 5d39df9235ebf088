import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {buildSearchQueryString, getDateValues, getFilterValues, replaceDates, replaceFilter} from '@src/libs/search/SearchQueryUtils';
import type {PlainTranslationPath} from '@src/languages/types';
import type {SearchDataType, SearchGroupBy, SearchQueryJSON} from '@src/types/lodex/Search';
import {DateSelectPopup, isDatePreset} from './filters/DateSelectPopup';
import type {DateValues} from './filters/DateSelectPopup';
import {DropdownButton} from './filters/DropdownButton';
import {MultiSelectPopup, SingleSelectPopup} from './filters/SelectPopups';
import type {FilterOption} from './filters/SelectPopups';

const {DATA_TYPES, DATE_PRESETS, GROUP_BY, HAS_VALUES, IS_VALUES, STATUS, SYNTAX_FILTER_KEYS, SYNTAX_OPERATORS} = CONST.SEARCH;
const {EQUAL_TO} = SYNTAX_OPERATORS;

const TYPE_LABELS: Record<SearchDataType, PlainTranslationPath> = {
    [DATA_TYPES.EXPENSE]: 'iou.expense',
    [DATA_TYPES.EXPENSE_REPORT]: 'search.values.report',
    [DATA_TYPES.CHAT]: 'common.chat',
    [DATA_TYPES.INVOICE]: 'common.invoice',
    [DATA_TYPES.TRIP]: 'common.trip',
    [DATA_TYPES.TASK]: 'common.task',
};

const STATUS_LABELS: Record<string, PlainTranslationPath> = {
    unreported: 'common.unreported',
    drafts: 'common.draft',
    outstanding: 'common.outstanding',
    approved: 'iou.approved',
    done: 'common.done',
    paid: 'search.filters.paid',
    completed: 'search.filters.completed',
    current: 'search.filters.current',
    past: 'search.filters.past',
};

const STATUSES: Record<SearchDataType, readonly string[]> = {
    [DATA_TYPES.EXPENSE]: Object.values(STATUS.EXPENSE),
    [DATA_TYPES.EXPENSE_REPORT]: Object.values(STATUS.EXPENSE_REPORT),
    [DATA_TYPES.INVOICE]: Object.values(STATUS.INVOICE),
    [DATA_TYPES.TRIP]: Object.values(STATUS.TRIP),
    [DATA_TYPES.TASK]: Object.values(STATUS.TASK),
    [DATA_TYPES.CHAT]: [],
};

const GROUP_LABELS: Partial<Record<SearchGroupBy, PlainTranslationPath>> = {[GROUP_BY.FROM]: 'common.from', [GROUP_BY.CARD]: 'common.card'};

const CHAT_FILTERS = [
    {key: SYNTAX_FILTER_KEYS.HAS, label: 'search.has', values: [HAS_VALUES.LINK, HAS_VALUES.ATTACHMENT]},
    {key: SYNTAX_FILTER_KEYS.IS, label: 'search.filters.is', values: Object.values(IS_VALUES)},
] as const;

const VALUE_LABELS: Record<string, PlainTranslationPath> = {
    link: 'common.link',
    attachment: 'common.attachment',
    read: 'search.values.read',
    unread: 'search.values.unread',
    pinned: 'search.values.pinned',
};

const textsOf = (options: readonly FilterOption[]) => options.map(({text}) => text);

/** The values of a filter that say when something happened. */
const DATE_FILTERS = [
    {key: SYNTAX_FILTER_KEYS.POSTED, label: 'search.filters.posted', isAlwaysShown: false},
    {key: SYNTAX_FILTER_KEYS.WITHDRAWN, label: 'search.filters.withdrawn', isAlwaysShown: false},
    {key: SYNTAX_FILTER_KEYS.DATE, label: 'common.date', isAlwaysShown: true},
] as const;

const formatDay = (day: string) =>
    /^\d{4}-\d\d-\d\d$/.test(day) ? DateUtils.formatWithUTCTimeZone(day, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT) : day;

interface SearchFiltersBarProps {
    queryJSON: SearchQueryJSON;
    onSearch: (query: string) => void;
}

/** The filters of a search as buttons that show and change their values. */
export function SearchFiltersBar({queryJSON, onSearch}: SearchFiltersBarProps) {
    const {translate, localeCompare} = useLocalize();
    const [personalDetails = {}] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const {type, groupBy} = queryJSON;
    const change = (changed: Partial<SearchQueryJSON>) => onSearch(buildSearchQueryString({...queryJSON, ...changed}));

    const toOptions = (values: readonly string[], labels: Partial<Record<string, PlainTranslationPath>>) =>
        values.flatMap((value): FilterOption[] => {
            const label = labels[value];
            return label ? [{value, text: translate(label)}] : [];
        });
    const types = toOptions(Object.values(DATA_TYPES), TYPE_LABELS);
    const groups = toOptions(Object.values(GROUP_BY), GROUP_LABELS);
    const statuses = toOptions(STATUSES[type], STATUS_LABELS);
    const people = Object.values(personalDetails)
        .flatMap((person): FilterOption[] => {
            const text = defaultDisplayName(person ?? undefined, person?.login, false);
            return person && text ? [{value: String(person.accountID), text}] : [];
        })
        .sort((a, b) => localeCompare(a.text, b.text));

    const typeOption = types.find(({value}) => value === type) ?? null;
    const groupOption = groups.find(({value}) => value === groupBy) ?? null;
    const chosenStatuses = statuses.filter(({value}) => [queryJSON.status].flat().includes(value));
    const senderIDs = getFilterValues(queryJSON, SYNTAX_FILTER_KEYS.FROM, EQUAL_TO);
    const senders = senderIDs.map((id) => people.find(({value}) => value === id) ?? {value: id, text: id});
    const replaceValues = (key: string, options: readonly FilterOption[]) =>
        onSearch(
            replaceFilter(
                queryJSON,
                key,
                options.map(({value}) => ({operator: EQUAL_TO, value})),
            ),
        );
    const describeDates = ({On, After, Before}: DateValues) =>
        [
            isDatePreset(On) ? translate(`search.datePresets.${On}`) : On && formatDay(On),
            After && `${translate('common.after')} ${formatDay(After)}`,
            Before && `${translate('common.before')} ${formatDay(Before)}`,
        ].filter((text) => text !== undefined);

    return (
        <>
            <DropdownButton
                label={translate('common.type')}
                value={typeOption?.text}
                renderPopup={(closeOverlay) => (
                    <SingleSelectPopup
                        label={translate('common.type')}
                        value={typeOption}
                        items={types}
                        closeOverlay={closeOverlay}
                        // Other kinds have other statuses
                        onChange={(option) =>
                            onSearch(buildSearchQueryString({...queryJSON, type: toType(option?.value), status: '', groupBy: undefined}))
                        }
                    />
                )}
            />
            {!!groupBy && (
                <DropdownButton
                    label={translate('search.groupBy')}
                    value={groupOption?.text}
                    renderPopup={(closeOverlay) => (
                        <SingleSelectPopup
                            label={translate('search.groupBy')}
                            value={groupOption}
                            items={groups}
                            closeOverlay={closeOverlay}
                            onChange={(option) => change({groupBy: Object.values(GROUP_BY).find((value) => value === option?.value)})}
                        />
                    )}
                />
            )}
            {statuses.length > 0 && (
                <DropdownButton
                    label={translate('common.status')}
                    value={textsOf(chosenStatuses)}
                    renderPopup={(closeOverlay) => (
                        <MultiSelectPopup
                            label={translate('common.status')}
                            value={chosenStatuses}
                            items={statuses}
                            closeOverlay={closeOverlay}
                            onChange={(options) => change({status: options.map(({value}) => value)})}
                        />
                    )}
                />
            )}
            {type === DATA_TYPES.CHAT &&
                CHAT_FILTERS.map(({key, label, values}) => {
                    const items = toOptions(values, VALUE_LABELS);
                    const chosen = items.filter(({value}) => getFilterValues(queryJSON, key, EQUAL_TO).includes(value));
                    return (
                        <DropdownButton
                            key={key}
                            label={translate(label)}
                            value={textsOf(chosen)}
                            renderPopup={(closeOverlay) => (
                                <MultiSelectPopup
                                    label={translate(label)}
                                    value={chosen}
                                    items={items}
                                    closeOverlay={closeOverlay}
                                    onChange={(options) => replaceValues(key, options)}
                                />
                            )}
                        />
                    );
                })}
            {DATE_FILTERS.map(({key, label, isAlwaysShown}) => {
                const dates = getDateValues(queryJSON, key);
                const texts = describeDates(dates);
                return (
                    (isAlwaysShown || texts.length > 0) && (
                        <DropdownButton
                            key={key}
                            label={translate(label)}
                            value={texts}
                            renderPopup={(closeOverlay) => (
                                <DateSelectPopup
                                    label={translate(label)}
                                    value={dates}
                                    presets={[DATE_PRESETS.THIS_MONTH, DATE_PRESETS.LAST_MONTH]}
                                    closeOverlay={closeOverlay}
                                    onChange={(values) => onSearch(replaceDates(queryJSON, key, values))}
                                />
                            )}
                        />
                    )
                );
            })}
            <DropdownButton
                label={translate('common.from')}
                value={textsOf(senders)}
                renderPopup={(closeOverlay) => (
                    <MultiSelectPopup
                        isSearchable
                        label={translate('common.from')}
                        value={senders}
                        items={people}
                        closeOverlay={closeOverlay}
                        onChange={(options) => replaceValues(SYNTAX_FILTER_KEYS.FROM, options)}
                    />
                )}
            />
        </>
    );
}

const toType = (value: string | undefined): SearchDataType =>
    Object.values(DATA_TYPES).find((type) => type === value) ?? DATA_TYPES.EXPENSE;
