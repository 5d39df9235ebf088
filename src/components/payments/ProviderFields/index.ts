export {describeProviderAnswer, getProviderAnswerError, getProviderChoices} from './answers';
export {ProviderFieldsStep} from './ProviderFieldsStep';
