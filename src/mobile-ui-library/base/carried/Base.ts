import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { BaseDatePicker } from '../BaseDatePicker';
import { BaseFullScreenModal } from '../BaseFullScreenModal';
import { BaseImage } from '../BaseImage';
import { BaseImagePlaceholder } from '../BaseImagePlaceholder';
import { BaseInput } from '../BaseInput';
import { BaseKeyboardAvoidingView } from '../BaseKeyboardAvoidingView';
import { BaseLink } from '../BaseLink';
import { BaseModal } from '../BaseModal';
import { BasePicker } from '../BasePicker';
import { BaseRefreshControl } from '../BaseRefreshControl';
import { BaseScreen } from '../BaseScreen';
import { BaseSwitch } from '../BaseSwitch';
import { BaseImageBackground } from './BaseImageBackground';

/** The base components in one record. Code that needs one imports its file, so that it loads no other. */
export const Base = {
  DatePicker: BaseDatePicker,
  Input: BaseInput,
  Link: BaseLink,
  Icon: BaseIcon,
  Modal: BaseModal,
  Picker: BasePicker,
  Screen: BaseScreen,
  Image: BaseImage,
  KeyboardAvoidingView: BaseKeyboardAvoidingView,
  RefreshControl: BaseRefreshControl,
  ImageBackground: BaseImageBackground,
  ImagePlaceholder: BaseImagePlaceholder,
  FullScreenModal: BaseFullScreenModal,
  Switch: BaseSwitch,
} as const;
