/*
 * Reads the card list once, collects a small change for each card that still has `isVirtual` at
 * its top level, and merges these changes back in one call. With no cards or nothing to move it
 * logs that and writes nothing, so a second run changes nothing.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import type {Card} from '@src/types/lodex/cards/Card';

/** Earlier versions kept beside the name-value pairs of a card what belongs among them. */
type StoredCard = Card & {isVirtual?: boolean};

/** Moves `isVirtual` of each card to where cards are read now. */
export async function RenameCardIsVirtual(): Promise<void> {
    const cards: Record<string, StoredCard | null | undefined> = (await Lodex.get(LODEXKEYS.CARD_LIST)) ?? {};
    if (Object.keys(cards).length === 0) {
        Log.info('[Migrate Lodex] Skipped migration RenameCardIsVirtual because there are no cards linked to the account');
        return;
    }
    // A value already among the name-value pairs wins over the old one, and the null makes the
    // merge remove the top-level field.
    const outdated = Object.entries(cards).flatMap(([cardID, card]) =>
        card?.isVirtual === undefined
            ? []
            : [[cardID, {nameValuePairs: {isVirtual: card.nameValuePairs?.isVirtual ?? card.isVirtual}, isVirtual: null}] as const],
    );
    if (outdated.length === 0) {
        Log.info('[Migrate Lodex] Skipped migration RenameCardIsVirtual because there were no cards with the isVirtual property');
        return;
    }
    Log.info('[Migrate Lodex] Running  RenameCardIsVirtual migration');
    await Lodex.merge(LODEXKEYS.CARD_LIST, Object.fromEntries(outdated));
    Log.info(`[Migrate Lodex] Ran migration RenameCardIsVirtual and renamed ${outdated.length} properties`);
}
