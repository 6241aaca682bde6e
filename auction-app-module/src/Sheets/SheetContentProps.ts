/** What the host hands to every content. */
export interface SheetContentProps {
  closeBottomSheet: () => void;
}
