import {mergeUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {TranslationPath} from '@src/languages/types';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {asFallback} from '@src/libs/server/Network/waitingWrites/fallbacks';

/** The service says what was wrong with a login or a code, but not when it fails itself. */
export const blameService = (text: TranslationPath) => asFallback(mergeUpdate(LODEXKEYS.ACCOUNT, {errors: errorWithTranslationKey(text)}));
