import {WRITE_COMMANDS} from '@src/constants/commands';
import {write} from '@src/libs/server/API';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {getLodexLoadingData, search} from './search';

/** Holds expenses that a search has found, of which the store may know nothing; the search is made again for what came of it. */
export async function holdMoneyRequestOnSearch(queryJSON: SearchQueryJSON, transactionIDList: readonly string[], comment: string) {
    const {hash} = queryJSON;
    await write(
        WRITE_COMMANDS.HOLD_MONEY_REQUEST_ON_SEARCH,
        {hash, transactionIDList: transactionIDList.join(','), comment},
        getLodexLoadingData(hash),
    );
    await search({queryJSON, offset: 0});
}
