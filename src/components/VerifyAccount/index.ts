export {VerifyAccountPageBase} from './VerifyAccountPageBase';
