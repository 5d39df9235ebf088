/**
 * English text for replacing a card, from choosing a reason and confirming the address to the
 * success message. The two reasons have different effects: a damaged card keeps working until the
 * new one is activated, while a lost or stolen card is deactivated as soon as the order is placed.
 * Keep each info text with its reason.
 */
export const reportCardLostOrDamaged = {
    address: 'Address',
    addressError: 'Address is required',
    cardDamaged: 'My card was damaged',
    cardDamagedInfo:
        'Your new card will arrive in 2-3 business days. Your current card will continue to work until you activate your new one.',
    cardLostOrStolen: 'My card was lost or stolen',
    cardLostOrStolenInfo:
        'Your current card will be permanently deactivated as soon as your order is placed. Most cards arrive in a few business days.',
    confirmAddressTitle: 'Please confirm the mailing address for your new card.',
    deactivateCardButton: 'Deactivate card',
    nextButtonLabel: 'Next',
    reasonError: 'Reason is required',
    reasonTitle: 'Why do you need a new card?',
    screenTitle: 'Report card lost or damaged',
    shipNewCardButton: 'Ship new card',
    successDescription: "You'll need to activate it once it arrives in a few business days. In the meantime, you can use a virtual card.",
    successTitle: 'Your new card is on the way!',
};
