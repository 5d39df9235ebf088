/*
 * Joins a text input to a list of suggestions and decides what a chosen row does. The text and the
 * IDs behind its names live in useSearchText; the list reports the row that the arrow keys are on,
 * and that row is kept here so that Enter can choose it. Enter and a press on a row end in the
 * same handler, which changes the text, passes a finished query to onSearch or opens a chat. A
 * text that cannot be read as a search leaves the field open, with an error in place of the list
 * until the next edit.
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
import type {OptionData} from '@src/libs/reports/OptionListUtils';
import {parse} from '@src/libs/SearchParser/autocompleteParser';
import {buildSubstitutionsMap, buildUserReadableQueryString, sanitizeSearchValue} from '@src/libs/search/SearchQueryUtils';
import type {SubstitutionMap} from '@src/libs/search/SearchQueryUtils';
import {variables} from '@src/styles';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import {Icon} from '@src/components/controls/Icon';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {QueryInput} from './QueryInput';
import {SuggestionList} from './SuggestionList';
import {SuggestionPanel} from './SuggestionPanel';
import {useSearchText} from './useSearchText';
import type {SuggestionItem} from './useSearchSuggestions';

const {AUTOCOMPLETE_SUGGESTION, CONTEXTUAL_SUGGESTION, SEARCH} = CONST.SEARCH.SEARCH_ROUTER_ITEM_TYPE;
/**
 * Ends a text that was filled in by a suggestion. trim() removes this character too, so a field
 * holding nothing else still counts as empty.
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
    /**
     * Gets the query that readQuery built from the text, or the stored one of a recent search, not
     * the readable words in the field.
     */
    onSearch: (query: string) => void;
    /** A chat or a person was opened, or the field was left by the Escape key. */
    onDone?: () => void;
    ref?: Ref<SearchFieldHandle>;
}

/**
 * A row with a report opens it directly; one without, such as a person, goes by login.
 */
function openChat({reportID, login}: OptionData, note: Note) {
    if (reportID) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
        note('Page report navigation handled');
    } else {
        navigateToAndOpenReport(login ? [login] : [], false);
        note('Page user navigation handled', {hasLogin: !!login});
    }
}

/** What the log says of a row that is chosen. */
function describeItem(item: SuggestionItem) {
    // Only the kind of row and whether fields are set are returned, so neither names nor logins
    // get into the log from here.
    const option = item.type === 'option' ? item.option : undefined;
    return {
        itemType: option ? 'OptionData' : 'SearchQueryItem',
        searchItemType: option ? undefined : item.type,
        hasSearchQuery: !option,
        hasReportID: !!option?.reportID,
        hasLogin: !!option?.login,
    };
}

/** Where searches are typed, with what could be meant below it. */
export function SearchField({query = '', isAlone = false, reportID, onSearch, onDone, ref}: SearchFieldProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const names = useQueryNames();
    const listID = useId();
    const input = useRef<TextInputElement>(null);
    const [isOpen, setIsOpen] = useState(isAlone);
    // The row is only marked, while the real focus stays in the input. Its id goes into
    // aria-activedescendant, which tells screen readers where the arrow keys are.
    const [focusedRow, setFocusedRow] = useState<{item: SuggestionItem; id: string}>();
    // While isTyped is false, text is the shown search in words. The list then gets an empty text,
    // so it offers recent searches and chats instead of matches for what is already shown.
    const {text, isTyped, hasError, changeText, forgetTyped, readQuery} = useSearchText(query, names);

    useImperativeHandle(ref, () => ({
        focus: () => {
            input.current?.focus();
            // Whoever calls the field up wants to search for something else.
            input.current?.select();
        },
        blur: () => input.current?.blur(),
        isFocused: () => document.activeElement === input.current,
    }));
    // Only a field that is there for itself takes the focus when it appears; one over results
    // waits for a click or for the handle.
    useEffect(() => {
        if (isAlone) {
            focusAfterEarlyTyping(input.current);
        }
    }, [isAlone]);

    // Typing and filled-in suggestions both pass through here. The second kind brings the IDs
    // behind the names it wrote, which could not be found again from the words alone.
    const change = (newText: string, added?: SubstitutionMap) => {
        changeText(newText, added);
        setIsOpen(true);
    };
    // A field on its own keeps its list open even without the focus, hence isAlone and not false.
    const leave = () => {
        setIsOpen(isAlone);
        input.current?.blur();
    };
    // Dropping the draft makes the field show the query prop again, so the new search appears in
    // it once the parent passes it down.
    const search = (newQuery: string) => {
        forgetTyped();
        leave();
        onSearch(newQuery);
    };
    // Where no query comes back, readQuery has set the error, and the field keeps its text and
    // focus so that the text can be mended.
    const submit = (typed: string) => {
        const newQuery = readQuery(typed);
        if (newQuery) {
            search(newQuery);
        }
    };
    // Each case returns by itself, so what gets past all of them can only be a person or chat. The
    // order also lets the type of item narrow down to the one that has an option.
    const follow = (item: SuggestionItem, note: Note) => {
        if (item.type === AUTOCOMPLETE_SUGGESTION) {
            const {mapKey, autocompleteID, text: value} = item.suggestion;
            // Cuts off the value being typed and keeps what stands before it: with "from:ad" and a
            // start of 5, "from:" is kept. Without an autocomplete part the end is undefined, and
            // slice keeps the whole text.
            const kept = text.slice(0, parse(text).autocomplete?.start);
            const newText = `${kept}${sanitizeSearchValue(value)}${NO_BREAK_SPACE}`;
            change(newText, autocompleteID ? {[mapKey]: autocompleteID} : {});
            note('Page autocomplete suggestion handled', {
                keptLength: kept.length,
                newLength: newText.length,
                hasSubstitution: !!autocompleteID,
            });
            return;
        }
        // With nothing typed there is nothing to look for yet, so the scope is written into the
        // field and the user goes on typing after it.
        if (item.type === CONTEXTUAL_SUGGESTION && !text.trim()) {
            change(`${buildUserReadableQueryString(item.scope, names)}${NO_BREAK_SPACE}`, buildSubstitutionsMap(item.scope, names));
            return;
        }
        // With words typed, the scope goes in front of them and the search starts at once.
        if (item.type === CONTEXTUAL_SUGGESTION) {
            submit(`${item.scope.inputQuery} ${text}`);
            return;
        }
        if (item.type === SEARCH && !item.query) {
            note('Page list item press skipped - no search query');
            return;
        }
        if (item.type === SEARCH) {
            // The list follows the typing a moment late
            if (item.key === 'findItem') {
                submit(text);
            } else {
                // A stored search is a finished query already and need not be read from words
                // again.
                search(item.query);
            }
            note('Page search submitted', {searchQuery: item.query});
            return;
        }
        // The field closes before the page changes, and onDone runs first, so whatever holds the
        // field can go away before the chat opens.
        leave();
        onDone?.();
        openChat(item.option, note);
    };
    const choose = (item: SuggestionItem) => traceStep('Page list item press', describeItem(item), (note) => follow(item, note));
    const handleKey = (event: KeyboardEvent<HTMLElement>) => {
        // While an input method is composing, as for Japanese, Enter and Escape belong to it:
        // Enter accepts the word and must not start a search.
        if (event.nativeEvent.isComposing) {
            return;
        }
        if (event.key === 'Enter') {
            // Rows behind the list must not open with the same press, nor the composer of a chat that it opens begin a line
            event.preventDefault();
            event.stopPropagation();
            // The list reports no row while it lags behind the typing, so a quick Enter searches
            // for the text itself.
            if (focusedRow) {
                choose(focusedRow.item);
            } else {
                submit(text);
            }
        } else if (event.key === 'Escape' && !isAlone) {
            // Keeps handlers further up from acting on the same press. A field on its own does not
            // get here and lets Escape pass.
            event.stopPropagation();
            forgetTyped();
            leave();
            onDone?.();
        }
    };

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
                    },
                    isOpen && !isAlone
                        ? styles.fieldOutline(2, hasError ? theme.danger : theme.borderFocus)
                        : styles.fieldOutline(1, hasError ? theme.danger : theme.borderQuiet),
                ]}
            >
                <Icon src={icons['magnifying-glass']} fill={theme.icon} />
                <QueryInput
                    inputRef={input}
                    value={text}
                    role="combobox"
                    accessibilityLabel={translate('common.search')}
                    aria-expanded={isOpen}
                    aria-controls={isOpen ? listID : undefined}
                    aria-activedescendant={isOpen ? focusedRow?.id : undefined}
                    aria-autocomplete="list"
                    aria-invalid={hasError}
                    placeholder={translate('search.placeholder')}
                    onChangeText={(newText) => change(newText)}
                    onFocus={() => setIsOpen(true)}
                    onBlur={() => {
                        // Rows and the clear button prevent the default of mouse down, because
                        // this blur would otherwise close the list before the press arrives.
                        setIsOpen(isAlone);
                        // The list may be gone after this and can no longer report, so the row is
                        // forgotten here.
                        setFocusedRow(undefined);
                    }}
                    onKeyPress={handleKey}
                />
                {!!text && (
                    <HeaderButton
                        icon={icons.close}
                        label={translate('common.clear')}
                        onMouseDown={(event) => event.preventDefault()}
                        onPress={() => {
                            input.current?.clear();
                            // The mouse leaves the focus in the field, but a press by keyboard
                            // comes while the button has it, and the button is drawn only while
                            // there is text.
                            input.current?.focus();
                        }}
                    />
                )}
            </View>
            {isOpen && (
                <SuggestionPanel isAlone={isAlone}>
                    {hasError ? (
                        <View style={styles.p4}>
                            <FormHelpMessage message={translate('errorPage.wrongTypeSubtitle')} />
                        </View>
                    ) : (
                        <SuggestionList
                            id={listID}
                            text={isTyped ? text : ''}
                            names={names}
                            reportID={reportID}
                            onFocusedItemChange={(item, id) => setFocusedRow(item && id ? {item, id} : undefined)}
                            onChoose={choose}
                        />
                    )}
                </SuggestionPanel>
            )}
        </View>
    );
}
