import { type ComponentRef, useRef, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { BaseIcon } from '../icon/BaseIcon';
import { measureOnPage, type Place } from '../measureOnPage';
import { TouchableOpacity } from '../TouchableOpacity';
import { colors } from '../theme/theme';
import { TooltipPopover } from './TooltipPopover';

type Props = { title: string; description: string; iconStyle?: StyleProp<TextStyle> };

/** An information icon that explains itself in a small box above it. */
export const Tooltip = ({ title, description, iconStyle }: Props) => {
  const icon = useRef<ComponentRef<typeof View>>(null);
  const [anchor, setAnchor] = useState<Place>();
  const open = () => measureOnPage(icon.current, setAnchor);
  return (
    <>
      <TouchableOpacity role="button" aria-label={title} onPress={open}>
        <View ref={icon} collapsable={false}>
          <BaseIcon name="Tooltip" style={[{ fontSize: 16, color: colors['red-700'] }, iconStyle]} />
        </View>
      </TouchableOpacity>
      {anchor && (
        <TooltipPopover
          anchor={anchor}
          title={title}
          description={description}
          onClose={() => setAnchor(undefined)}
        />
      )}
    </>
  );
};
