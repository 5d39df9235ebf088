/** What a text may go on with while it is written: emoji, people and rooms. */
export {useSuggestions} from './useSuggestions';
