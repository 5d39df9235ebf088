export {describeProviderAnswer, getProviderAnswerError} from './answers';
export {ProviderFieldsStep} from './ProviderFieldsStep';
