export { Options, type OptionsProps } from './Options';
export { OptionsList, type OptionsListProps } from './OptionsList';
export { OptionsPicker } from './OptionsPicker';
