import { styleRecord } from '../record';

// The platform's own views and lists: they take style properties but have no look of their own.
const plain = styleRecord({});

export const View = plain;
export const ScrollView = plain;
export const FlatList = plain;
export const SectionList = plain;
export const VirtualizedList = plain;
export const KeyboardAvoidingView = plain;
export const ImageBackground = plain;
export const SafeAreaView = plain;
