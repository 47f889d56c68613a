import { BaseOtpInput, type OtpInputProps } from '@/design/base/BaseOtpInput';
import { fonts } from '@/design/fonts';
import * as designV1 from '@/design/v1';

import { control } from './control';

/** Takes a one-time code. */
export const OtpInput = (input: OtpInputProps) => <BaseOtpInput {...input} look={look} />;

const look = {
  row: { gap: 10 },
  cell: { ...control.box, height: 60, paddingHorizontal: 0 },
  filled: control.focused,
  active: control.focused,
  error: control.error,
  caret: designV1.colors.primary,
  digit: (text: string) => (
    <designV1.Text style={{ fontFamily: fonts.displayBold, fontSize: 24, lineHeight: 30 }}>
      {text}
    </designV1.Text>
  ),
};
