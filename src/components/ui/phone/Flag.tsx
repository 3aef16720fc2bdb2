import { flagFont } from '@/assets/flagFont';
import { size } from '@/constants';
import { Label } from '../basics/Label';

/** A flag's emoji is its country's two letters, each moved this far among the regional indicators. */
const TO_INDICATOR = 0x1f1e6 - 'A'.charCodeAt(0);

export const Flag = ({ countryCode }: { countryCode: string }) => (
  <Label aria-hidden fontSize={size(20, 30)} style={{ fontFamily: Object.keys(flagFont)[0] }}>
    {countryCode.replace(/[A-Z]/g, (letter) => String.fromCodePoint(letter.charCodeAt(0) + TO_INDICATOR))}
  </Label>
);
