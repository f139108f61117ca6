/*
 * Builds one stack from the page that asks for the current password and the page that takes the
 * new one.
 */
import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { ChangePasswordCurrentPasswordPage } from './password/ChangePasswordCurrentPasswordPage';
import { ChangePasswordNewPasswordPage } from './password/ChangePasswordNewPasswordPage';

/**
 * Both pages get this same object, so a parameter added here reaches both.
 */
const noTitle = { initialParams: { navbarTitle: null } };

/** Changes the password. */
export const ChangePasswordStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ChangePasswordCurrentPasswordPage: page(() => ChangePasswordCurrentPasswordPage, noTitle),
    ChangePasswordNewPasswordPage: page(() => ChangePasswordNewPasswordPage, noTitle),
  },
});
