export { Options, type OptionsProps } from './Options';
export { OptionsList } from './OptionsList';
export { OptionsPicker } from './OptionsPicker';
