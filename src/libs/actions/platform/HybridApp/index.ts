/** @public */
export {setupNewDeckAfterTransitionFromOldDeck} from './setupNewDeckAfterTransitionFromOldDeck';
export {setReadyToShowAuthScreens} from './state';
/** @public */
export {resetSignInFlow, setUseNewDeckSignInPage} from './state';
