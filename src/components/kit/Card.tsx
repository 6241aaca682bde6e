import { View as PlainView } from 'react-native';
import * as records from './records';
import { styled } from './styled';

export const Card = styled(PlainView, [records.Card]);
