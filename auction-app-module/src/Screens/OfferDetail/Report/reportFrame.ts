import { Colors } from '../../../Theme/Colors';

export const reportFrame = { borderWidth: 1.5, borderRadius: 10, borderColor: Colors.lightishGrey };
