/*
 * Provides the text field for searches together with its list of suggestions. The shown query is
 * turned into readable text, and once something is typed a draft takes over, paired with a map of
 * substitutions from which the query is built again on submitting. Typing, clearing and completing
 * a value all pass through the same change step, while Enter and a choice from the list lead to a
 * submit, to more text in the field or to a report or person. Keyboard focus stays in the input;
 * the list only reports which of its rows is marked.
 */
import {useEffect, useId, useImperativeHandle, useRef, useState} from 'react';
import type {KeyboardEvent, Ref} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useQueryNames} from '@src/hooks/search/useQueryNames';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {navigateToAndOpenReport} from '@src/libs/actions/reports/ReportChatActions';
import {focusAfterEarlyTyping} from '@src/libs/focus/earlyTyping';
import {traceStep} from '@src/libs/diagnostics/traceStep';
import type {Note} from '@src/libs/diagnostics/traceStep';
import Navigation from '@src/libs/Navigation/Navigation';
import {parse} from '@src/libs/SearchParser/autocompleteParser';
import {
    buildSearchQueryJSON,
    buildSubstitutionsMap,
    buildTypedQuery,
    buildUserReadableQueryString,
    getUpdatedSubstitutionsMap,
    sanitizeSearchValue,
} from '@src/libs/search/SearchQueryUtils';
import type {SubstitutionMap} from '@src/libs/search/SearchQueryUtils';
import {FontUtils, toCSS, variables} from '@src/styles';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';
import {QueryMarks} from './QueryMarks';
import {SuggestionList} from './SuggestionList';
import type {SuggestionItem} from './useSearchSuggestions';

const {AUTOCOMPLETE_SUGGESTION, CONTEXTUAL_SUGGESTION, SEARCH} = CONST.SEARCH.SEARCH_ROUTER_ITEM_TYPE;
/**
 * Added after text that a choice puts into the field, so that typing can go on right behind it.
 */
const NO_BREAK_SPACE = '\u00A0';

export interface SearchFieldHandle {
    focus: () => void;
    blur: () => void;
    isFocused: () => boolean;
}

interface SearchFieldProps {
    /** The search that is shown. Without one the field starts empty. */
    query?: string;
    /** The field is there for itself, with its list always open, in place of standing over results. */
    isAlone?: boolean;
    /** The chat or report that is open behind the field, in which a search is offered. */
    reportID?: string;
    onSearch: (query: string) => void;
    /** A chat or a person was opened, or the field was left by the Escape key. */
    onDone?: () => void;
    ref?: Ref<SearchFieldHandle>;
}

/** Where searches are typed, with what could be meant below it. */
export function SearchField({query = '', isAlone = false, reportID, onSearch, onDone, ref}: SearchFieldProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const names = useQueryNames();
    const listID = useId();
    const input = useRef<HTMLInputElement>(null);
    // A field that stands alone starts open, and the places that close the list set it to this
    // same value, so there it stays open.
    const [isOpen, setIsOpen] = useState(isAlone);
    const [hasError, setHasError] = useState(false);
    /** What was typed since the shown search; nothing while the field still says what is shown. */
    const [draft, setDraft] = useState<{text: string; substitutions: SubstitutionMap}>();
    // The row marked in the list: its item is what Enter chooses, and its id tells assistive
    // technology which row is active while the input keeps the focus.
    const [focusedRow, setFocusedRow] = useState<{item: SuggestionItem; id: string}>();
    const [shownQuery, setShownQuery] = useState(query);
    // When another search is shown, the draft and the error belong to the old one and are dropped.
    // Doing so during render avoids a moment in which the old draft stands over the new results.
    if (shownQuery !== query) {
        setShownQuery(query);
        setDraft(undefined);
        setHasError(false);
    }
    // A query that can't be parsed is shown as it is, with no substitutions.
    const parsed = query ? buildSearchQueryJSON(query) : undefined;
    const shownText = parsed ? buildUserReadableQueryString(parsed, names) : query;
    // Only a missing draft falls back on the shown text. An empty draft is a cleared field and has
    // to stay empty, so || would bring the old query back here.
    const text = draft?.text ?? shownText;
    const substitutions = draft?.substitutions ?? (parsed ? buildSubstitutionsMap(parsed, names) : {});

    // Calls go through the ref to the input, so focusing and blurring do nothing while it isn't
    // mounted.
    useImperativeHandle(ref, () => ({
        focus: () => {
            input.current?.focus();
            // Whoever calls the field up wants to search for something else.
            input.current?.select();
        },
        blur: () => input.current?.blur(),
        isFocused: () => document.activeElement === input.current,
    }));
    // Only a field that stands alone takes the focus by itself; over results it waits until it is
    // called up.
    useEffect(() => {
        if (isAlone) {
            focusAfterEarlyTyping(input.current);
        }
    }, [isAlone]);

    // Substitutions known so far are kept, those added win where a key is the same, and the map is
    // then adjusted to the new text. The error goes at the first change, which also brings the
    // suggestions back in place of its message.
    const change = (newText: string, added: SubstitutionMap = {}) => {
        setDraft({text: newText, substitutions: getUpdatedSubstitutionsMap(newText, {...substitutions, ...added})});
        setHasError(false);
        setIsOpen(true);
    };
    // Typed text is built into a query with the help of the substitutions, whereas a ready query
    // is passed on unchanged. If nothing can be built, the draft stays in the field for correction
    // and the search isn't run.
    const submit = (typed: string, isTyped = true) => {
        const newQuery = isTyped ? buildTypedQuery(typed, substitutions, names, parsed) : typed;
        if (!newQuery) {
            setHasError(true);
            return;
        }
        // Cleared here too, because the reset during render happens only if the query changes.
        // Submitting the same search again would otherwise leave the draft standing.
        setDraft(undefined);
        setIsOpen(isAlone);
        input.current?.blur();
        onSearch(newQuery);
    };
    // Carries out a choice. Completing a value or taking up a scope only alters the text and
    // leaves the list open; the other paths submit a search or leave the field.
    const follow = (item: SuggestionItem, note: Note) => {
        if (item.type === AUTOCOMPLETE_SUGGESTION) {
            const {mapKey, autocompleteID, text: value} = item.suggestion;
            // Keeps what comes before the value being completed. If the start is 5, "from:al"
            // keeps "from:", and a suggestion "Alice" that sanitizing leaves alone gives
            // "from:Alice" and the space. Without a value to complete the start is undefined, and
            // slice keeps the whole text.
            const kept = text.slice(0, parse(text).autocomplete?.start);
            const newText = `${kept}${sanitizeSearchValue(value)}${NO_BREAK_SPACE}`;
            // Only a suggestion with an ID needs a substitution; for others the text itself is the
            // value.
            change(newText, autocompleteID ? {[mapKey]: autocompleteID} : {});
            note('Page autocomplete suggestion handled', {
                keptLength: kept.length,
                newLength: newText.length,
                hasSubstitution: !!autocompleteID,
            });
            return;
        }
        // With nothing typed, the scope is written into the field to be continued, and no search
        // runs yet. trim also removes no-break spaces, so a field holding just those counts as
        // blank.
        if (item.type === CONTEXTUAL_SUGGESTION && !text.trim()) {
            change(`${buildUserReadableQueryString(item.scope, names)}${NO_BREAK_SPACE}`, buildSubstitutionsMap(item.scope, names));
            return;
        }
        if (item.type === CONTEXTUAL_SUGGESTION) {
            // The scope goes in front of the words already typed: a scope "in:123" and the text
            // "taxi" are submitted as "in:123 taxi".
            submit(`${item.scope.inputQuery} ${text}`);
            return;
        }
        if (item.type === SEARCH && !item.query) {
            note('Page list item press skipped - no search query');
            return;
        }
        if (item.type === SEARCH) {
            // The list follows the typing a moment late
            const isTyped = item.key === 'findItem';
            // For the item that searches for the typed words, the current text is used, as the
            // query of the item may lack the last letters. Other items carry a finished query that
            // must not be built a second time.
            submit(isTyped ? text : item.query, isTyped);
            note('Page search submitted', {searchQuery: item.query});
            return;
        }
        // What remains is a chat or a person. The field is closed before navigating, and the draft
        // is left untouched.
        setIsOpen(isAlone);
        input.current?.blur();
        onDone?.();
        const {option} = item;
        // A known report takes precedence over the login. Without either, the action is called
        // with an empty list of people.
        if (option.reportID) {
            Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(option.reportID));
            note('Page report navigation handled');
        } else {
            navigateToAndOpenReport(option.login ? [option.login] : [], false);
            note('Page user navigation handled', {hasLogin: !!option.login});
        }
    };
    // Gathers plain facts for the trace, such as whether there is a report or a login, and hands
    // the action itself over as the callback, so that its notes belong to the same step.
    const choose = (item: SuggestionItem) => {
        const option = item.type === 'option' ? item.option : undefined;
        const facts = {
            itemType: option ? 'OptionData' : 'SearchQueryItem',
            searchItemType: option ? undefined : item.type,
            hasSearchQuery: !option,
            hasReportID: !!option?.reportID,
            hasLogin: !!option?.login,
        };
        traceStep('Page list item press', facts, (note) => follow(item, note));
    };
    // While an input method is composing, Enter confirms the characters and Escape drops them, so
    // neither may submit or close anything here.
    const handleKey = (event: KeyboardEvent<HTMLInputElement>) => {
        if (event.nativeEvent.isComposing) {
            return;
        }
        if (event.key === 'Enter') {
            // Rows behind the list must not open with the same press
            event.stopPropagation();
            // A marked row wins over the text. Blurring removes the mark, so Enter after a return
            // to the field submits what is typed.
            if (focusedRow) {
                choose(focusedRow.item);
            } else {
                submit(text);
            }
        } else if (event.key === 'Escape' && !isAlone) {
            event.stopPropagation();
            setDraft(undefined);
            setIsOpen(false);
            input.current?.blur();
        }
    };

    // The open field is raised one step above sticky content so that its floating list covers it.
    // The list receives an empty text as long as there is no draft, so an untouched field doesn't
    // offer completions of the search already shown. An error takes the place of the list until
    // the next change.
    return (
        <View style={[styles.pRelative, {zIndex: isOpen ? variables.zIndexSticky + 1 : undefined}]}>
            <View
                style={[
                    styles.flexRow,
                    styles.alignItemsCenter,
                    styles.gap2,
                    styles.ph3,
                    {
                        height: variables.inputHeightSmall,
                        borderRadius: variables.inputBorderRadius,
                        backgroundColor: theme.cardBG,
                        boxShadow: `inset 0 0 0 ${isOpen && !isAlone ? 2 : 1}px ${
                            hasError ? theme.danger : isOpen && !isAlone ? theme.borderFocus : theme.borderQuiet
                        }`,
                    },
                ]}
            >
                <Icon src={icons['magnifying-glass']} fill={theme.icon} />
                <View style={[styles.flex1, styles.pRelative, {minWidth: 0}]}>
                    <QueryMarks text={text} input={input} />
                    <input
                        ref={input}
                        type="text"
                        role="combobox"
                        aria-label={translate('common.search')}
                        aria-expanded={isOpen}
                        aria-controls={isOpen ? listID : undefined}
                        aria-activedescendant={isOpen ? focusedRow?.id : undefined}
                        aria-autocomplete="list"
                        aria-invalid={hasError}
                        autoComplete="off"
                        spellCheck={false}
                        maxLength={CONST.SEARCH_QUERY_LIMIT}
                        placeholder={translate('search.placeholder')}
                        value={text}
                        onChange={(event) => change(event.target.value)}
                        onFocus={() => setIsOpen(true)}
                        onBlur={() => {
                            setIsOpen(isAlone);
                            setFocusedRow(undefined);
                        }}
                        onKeyDown={handleKey}
                        style={toCSS([
                            FontUtils.fontFamily.platform.TLV_NEUE,
                            {
                                position: 'relative',
                                width: '100%',
                                padding: 0,
                                border: 'none',
                                outline: 'none',
                                background: 'transparent',
                                color: theme.text,
                                fontSize: variables.fontSizeNormal,
                                lineHeight: `${variables.lineHeightNormal}px`,
                            },
                        ])}
                    />
                </View>
                {!!text && (
                    <HeaderButton
                        icon={icons.close}
                        label={translate('common.clear')}
                        onMouseDown={(event) => event.preventDefault()}
                        onPress={() => {
                            // Sets an empty draft and not a missing one, which would show the old
                            // query again. The button prevents the default of the mouse press, so
                            // the input isn't blurred and the list doesn't close in between.
                            change('');
                            input.current?.focus();
                        }}
                    />
                )}
            </View>
            {isOpen && (
                <View
                    style={
                        isAlone
                            ? // The rows' icons stand below that of the field
                              {marginInline: -8, maxHeight: `calc(100vh - ${variables.searchHeaderHeight * 2}px)`, overflow: 'auto'}
                            : {
                                  position: 'absolute',
                                  top: variables.inputHeightSmall + 4,
                                  left: 0,
                                  right: 0,
                                  maxHeight: 420,
                                  overflow: 'auto',
                                  borderRadius: variables.componentBorderRadiusCard,
                                  backgroundColor: theme.cardBG,
                                  boxShadow: theme.elevation.floating,
                              }
                    }
                >
                    {hasError ? (
                        <View style={styles.p4}>
                            <FormHelpMessage message={translate('errorPage.wrongTypeSubtitle')} />
                        </View>
                    ) : (
                        <SuggestionList
                            id={listID}
                            text={draft ? text : ''}
                            names={names}
                            reportID={reportID}
                            onFocusedItemChange={(item, id) => setFocusedRow(item && id ? {item, id} : undefined)}
                            onChoose={choose}
                        />
                    )}
                </View>
            )}
        </View>
    );
}
