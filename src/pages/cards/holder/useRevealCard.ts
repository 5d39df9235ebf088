/*
 * Runs a reveal request and records its course in the card details context, which outlives the
 * page that asked. The returned function takes the promise already started, marks the card as
 * loading, stores details or error, clears the mark and goes back if the page still has focus.
 */
import {useNavigation} from '@react-navigation/core';
import {useCardDetailsContext} from '@src/components/cards/CardDetailsContext';
import type {TranslationPath} from '@src/languages/types';
import {CardRevealError} from '@src/libs/actions/people/PersonalDetailsActions/cardHolder';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Response} from '@src/types/lodex/Response';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Keeps what a reveal brings, details or error, for the card's page, and leads back there. */
export function useRevealCard(cardID: string, cardRoute: string) {
    const navigation = useNavigation();
    const {setCardsDetails, setIsCardDetailsLoading, setCardsDetailsErrors} = useCardDetailsContext();
    // Builds a state updater that changes this card's entry alone. For card 12, put(true) turns
    // {7: false} into {7: false, 12: true}, so requests for different cards do not overwrite each
    // other.
    const put =
        <Value>(value: Value) =>
        (all: Record<string, Value | undefined>) => ({...all, [cardID]: value});

    // Fields that are not text become empty strings. Returning an empty string makes a success
    // clear the error of an earlier attempt.
    const keep = ({pan, expiration, cvv}: Response) => {
        setCardsDetails(put({pan: textOf(pan), expiration: textOf(expiration), cvv: textOf(cvv)}));
        return '' as const;
    };
    // Only a CardRevealError carries a text meant for the holder; any other failure gets the
    // general message.
    const explain = (error: unknown) => (error instanceof CardRevealError ? error.translationKey : 'cardPage.unexpectedError');

    return async (request: Promise<Response>) => {
        setIsCardDetailsLoading(put(true));
        // A rejected request becomes a message here and does not throw, so the lines below still
        // run and the button stops loading.
        setCardsDetailsErrors(put<TranslationPath | ''>(await request.then(keep, explain)));
        setIsCardDetailsLoading(put(false));
        // Whoever has left meanwhile stays where they are
        if (navigation.isFocused()) {
            Navigation.goBack(cardRoute);
        }
    };
}
