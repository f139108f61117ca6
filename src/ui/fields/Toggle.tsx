import { Platform, Switch, type SwitchProps } from 'react-native';
import { Colors } from '../theme/Colors';

type Props = Omit<SwitchProps, 'trackColor'> & { label?: string; onColor: string };

const look: object = Platform.select({
  web: { activeThumbColor: Colors.WHITE, style: { height: 25 } },
  default: { style: { alignSelf: 'center' } }, // iPhones would put it at the top of its row
});

/** The platform's switch. Phones know no `aria-label` for it. */
export const Toggle = ({ label, onColor, ...others }: Props) => (
  <Switch
    accessibilityLabel={label}
    trackColor={{ false: Colors.BLACK, true: onColor }}
    thumbColor={Colors.WHITE}
    {...look}
    {...others}
  />
);
