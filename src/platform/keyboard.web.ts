import { createElement, Fragment, type ReactNode } from 'react';
import { ScrollView, View, type ScrollViewProps, type ViewProps } from 'react-native';

/** The browser moves a focused field into view by itself. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) =>
  createElement(Fragment, null, children);

interface AvoidingProps extends ViewProps {
  behavior?: string;
  keyboardVerticalOffset?: number;
}
export const KeyboardAvoidingView = ({ behavior, keyboardVerticalOffset, ...view }: AvoidingProps) =>
  createElement(View, view);

interface AwareProps extends ScrollViewProps {
  bottomOffset?: number;
  disableScrollOnKeyboardHide?: boolean;
  enabled?: boolean;
  extraKeyboardSpace?: number;
}
export const KeyboardAwareScrollView = ({
  bottomOffset,
  disableScrollOnKeyboardHide,
  enabled,
  extraKeyboardSpace,
  ...scroll
}: AwareProps) => createElement(ScrollView, scroll);

export const useKeyboardVisible = () => false;
