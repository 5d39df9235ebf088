/*
 * Shares revealed card details, loading flags and reveal errors, each keyed by card ID, with the
 * components below the provider. Consumers write through the setters, while the provider watches
 * the store and drops entries that no longer hold. It does so during render by comparing with the
 * values last seen, so outdated details aren't left on screen while an effect waits to run.
 */
import {pickBy} from 'es-toolkit';
import {createContext, use, useState} from 'react';
import type {Dispatch, ReactNode, SetStateAction} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {TranslationPath} from '@src/languages/types';
import {hasErrors} from '@src/libs/basics/hasErrors';
import {lacksCardHolderDetails} from '@src/libs/cards/cardHolder';
import {accountIDSelector} from '@src/libs/store/selectors/account';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

export interface RevealedCardDetails {
    pan: string;
    expiration: string;
    cvv: string;
}

/**
 * A card without an entry reads as undefined, which callers have to handle.
 */
type ByCard<Value> = Record<string, Value | undefined>;
type Setter<Value> = Dispatch<SetStateAction<ByCard<Value>>>;

interface CardDetailsContextValue {
    cardsDetails: ByCard<RevealedCardDetails>;
    setCardsDetails: Setter<RevealedCardDetails>;
    isCardDetailsLoading: ByCard<boolean>;
    setIsCardDetailsLoading: Setter<boolean>;
    /** Why the last reveal failed; empty after a success. */
    cardsDetailsErrors: ByCard<TranslationPath | ''>;
    setCardsDetailsErrors: Setter<TranslationPath | ''>;
}

const CardDetailsContext = aroundScreens(
    createContext<CardDetailsContextValue>({
        cardsDetails: {},
        // The default setters do nothing, so a consumer that gets the default value sees empty
        // records and its writes have no effect.
        setCardsDetails: () => {},
        isCardDetailsLoading: {},
        setIsCardDetailsLoading: () => {},
        cardsDetailsErrors: {},
        setCardsDetailsErrors: () => {},
    }),
);

export const useCardDetailsContext = () => use(CardDetailsContext);

/** Holds the numbers of revealed cards in this window's memory alone, until their holder signs out or locks the account. */
export function CardDetailsContextProvider({children}: {children?: ReactNode}) {
    const [cards] = useLodex(LODEXKEYS.CARD_LIST);
    const [accountID] = useLodex(LODEXKEYS.SESSION, {selector: accountIDSelector});
    const [lacksDetails] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS, {selector: lacksCardHolderDetails});
    const [isLocked] = useLodex(LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {selector: (lock) => !!lock?.isLocked});
    const [cardsDetails, setCardsDetails] = useState<ByCard<RevealedCardDetails>>({});
    const [isCardDetailsLoading, setIsCardDetailsLoading] = useState<ByCard<boolean>>({});
    const [cardsDetailsErrors, setCardsDetailsErrors] = useState<ByCard<TranslationPath | ''>>({});

    // Holds the store values of the last check. Updating it in the same branch that tests it makes
    // the next render find no difference, which ends the repetition.
    const [seen, setSeen] = useState({cards, accountID, lacksDetails});
    if (seen.cards !== cards || seen.accountID !== accountID || seen.lacksDetails !== lacksDetails) {
        setSeen({cards, accountID, lacksDetails});
        // An error survives only if its card has errors in the new list too. With errors for cards
        // 1 and 2 and a list in which just card 2 has some, the entry for card 2 remains.
        setCardsDetailsErrors(pickBy(cardsDetailsErrors, (_error, cardID) => hasErrors({errors: cards?.[cardID]?.errors})));
        // Revealed details outlast changes to the cards or the personal details. Just a different
        // account clears them here.
        if (seen.accountID !== accountID) {
            setCardsDetails({});
        }
    }
    // Runs on each render while the lock is on, so details that arrive late are dropped as well.
    // The check for emptiness is needed: setting a new empty object every time would make the
    // provider render without end.
    if (isLocked && !isEmptyObject(cardsDetails)) {
        setCardsDetails({});
    }
    return (
        <CardDetailsContext
            value={{
                cardsDetails,
                setCardsDetails,
                isCardDetailsLoading,
                setIsCardDetailsLoading,
                cardsDetailsErrors,
                setCardsDetailsErrors,
            }}
        >
            {children}
        </CardDetailsContext>
    );
}
