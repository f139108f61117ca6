import { AccessibilityInfo, Platform, type View } from 'react-native';

/** Leads to a control that is still to be used. Phones focus text fields alone, so there it leads the screen reader. */
export function leadTo(control: View | null) {
  if (Platform.OS === 'web') control?.focus();
  else if (control) AccessibilityInfo.sendAccessibilityEvent(control, 'focus');
}
