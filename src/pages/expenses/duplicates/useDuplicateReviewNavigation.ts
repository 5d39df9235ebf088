/*
 * Works out the neighbours of a review page from the fields that differ, taken in the fixed review
 * order and not in the order given. Pages call it with their own field or with "confirmation".
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {DUPLICATE_REVIEW_ROUTES} from '@src/libs/actions/expenses/duplicates';
import type {DuplicateField} from '@src/libs/expenses/duplicates';
import Navigation from '@src/libs/Navigation/Navigation';

/** The way through the pages of a review: one for each field that differs, and then the confirmation. */
export function useDuplicateReviewNavigation(
    fields: readonly string[],
    currentScreen: DuplicateField | 'confirmation',
    threadReportID: string,
    backTo?: string,
) {
    const ordered = CONST.REVIEW_DUPLICATES_ORDER.filter((field) => fields.includes(field));
    // With merchant and tag differing, in that order, tag is at 1: previous is merchant, next is
    // undefined and leads to the confirmation, which itself sits at 2. A field that does not
    // differ gets -1, so its next page is the first differing one.
    const position = currentScreen === 'confirmation' ? ordered.length : ordered.indexOf(currentScreen);
    const [previous, next] = [ordered[position - 1], ordered[position + 1]];
    return {
        currentScreenIndex: Math.max(position, 0),
        // The page to return to is handed on at each step, so that it is still known when the user
        // goes back from the first field.
        navigateToNextScreen: () =>
            Navigation.navigate(
                (next ? DUPLICATE_REVIEW_ROUTES[next] : ROUTES.TRANSACTION_DUPLICATE_CONFIRMATION_PAGE).getRoute(threadReportID, backTo),
            ),
        goBack: () =>
            Navigation.goBack(
                previous
                    ? DUPLICATE_REVIEW_ROUTES[previous].getRoute(threadReportID, backTo)
                    : backTo || ROUTES.TRANSACTION_DUPLICATE_REVIEW_PAGE.getRoute(threadReportID),
            ),
    };
}
