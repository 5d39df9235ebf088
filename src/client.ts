/** Everything that the first page needs, in one piece. */
export {App} from './App';
export {startClient} from './setup';
