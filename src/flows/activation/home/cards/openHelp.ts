/*
 * Asks for the help widget by firing SHOW_HELP_WIDGET on the shared EventBus.
 */
import { EventBus, SHOW_HELP_WIDGET } from '../../../../stores/EventBus';

export const openHelp = () => EventBus.getInstance().fireEvent(SHOW_HELP_WIDGET);
