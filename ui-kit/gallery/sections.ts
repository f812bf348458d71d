import Bell from 'lucide-react-native/icons/bell';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import Hash from 'lucide-react-native/icons/hash';
import Image from 'lucide-react-native/icons/image';
import KeyRound from 'lucide-react-native/icons/key-round';
import LayoutList from 'lucide-react-native/icons/layout-list';
import ListChecks from 'lucide-react-native/icons/list-checks';
import ListFilter from 'lucide-react-native/icons/list-filter';
import LoaderCircle from 'lucide-react-native/icons/loader-circle';
import MessageSquare from 'lucide-react-native/icons/message-square';
import MousePointerClick from 'lucide-react-native/icons/mouse-pointer-click';
import Palette from 'lucide-react-native/icons/palette';
import PanelBottom from 'lucide-react-native/icons/panel-bottom';
import PanelTop from 'lucide-react-native/icons/panel-top';
import Star from 'lucide-react-native/icons/star';
import TextCursorInput from 'lucide-react-native/icons/text-cursor-input';
import type { ComponentType } from 'react';
import type { IconComponent } from '../base';
import { ButtonSection } from './ButtonSection';
import { ChartSection } from './ChartSection';
import { ChoiceSection } from './ChoiceSection';
import { CodeSection } from './CodeSection';
import { DateSection } from './DateSection';
import { DialogSection } from './DialogSection';
import { DisplaySection } from './DisplaySection';
import { DrawerSection } from './DrawerSection';
import { DropdownSection } from './DropdownSection';
import { FrameSection } from './FrameSection';
import { NumberSection } from './NumberSection';
import { PictureSection } from './PictureSection';
import { ProgressSection } from './ProgressSection';
import { RatingSection } from './RatingSection';
import { TextInputSection } from './TextInputSection';
import { ThemeSection } from './ThemeSection';
import { ToastSection } from './ToastSection';

interface Section {
  arabic: string;
  english: string;
  icon: IconComponent;
  Content: ComponentType;
}

export const sections: Section[] = [
  { arabic: 'الألوان والنصوص', english: 'Colours and text', icon: Palette, Content: ThemeSection },
  { arabic: 'الأزرار', english: 'Buttons', icon: MousePointerClick, Content: ButtonSection },
  { arabic: 'حقول النص', english: 'Text fields', icon: TextCursorInput, Content: TextInputSection },
  { arabic: 'الأرقام', english: 'Numbers', icon: Hash, Content: NumberSection },
  { arabic: 'القوائم والبحث', english: 'Lists and search', icon: ListFilter, Content: DropdownSection },
  { arabic: 'الاختيار', english: 'Choices', icon: ListChecks, Content: ChoiceSection },
  { arabic: 'التواريخ', english: 'Dates', icon: CalendarDays, Content: DateSection },
  { arabic: 'رمز التحقق', english: 'Codes', icon: KeyRound, Content: CodeSection },
  { arabic: 'التقييم', english: 'Ratings', icon: Star, Content: RatingSection },
  { arabic: 'العرض', english: 'Display', icon: LayoutList, Content: DisplaySection },
  { arabic: 'الرسوم البيانية', english: 'Charts', icon: ChartColumn, Content: ChartSection },
  { arabic: 'الصور', english: 'Pictures', icon: Image, Content: PictureSection },
  { arabic: 'التقدم', english: 'Progress', icon: LoaderCircle, Content: ProgressSection },
  { arabic: 'الإشعارات', english: 'Toasts', icon: Bell, Content: ToastSection },
  { arabic: 'الحوارات', english: 'Dialogs', icon: MessageSquare, Content: DialogSection },
  { arabic: 'الأدراج', english: 'Drawers', icon: PanelBottom, Content: DrawerSection },
  { arabic: 'الإطارات', english: 'Frames', icon: PanelTop, Content: FrameSection },
];
