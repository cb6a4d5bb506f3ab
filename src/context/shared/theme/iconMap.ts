import type { LucideProps } from 'lucide-react-native';
import Accessibility from 'lucide-react-native/icons/accessibility';
import AlarmClock from 'lucide-react-native/icons/alarm-clock';
import Ambulance from 'lucide-react-native/icons/ambulance';
import Archive from 'lucide-react-native/icons/archive';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import ArrowUpDown from 'lucide-react-native/icons/arrow-up-down';
import ArrowUpLeft from 'lucide-react-native/icons/arrow-up-left';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import Bandage from 'lucide-react-native/icons/bandage';
import Bell from 'lucide-react-native/icons/bell';
import Bone from 'lucide-react-native/icons/bone';
import BookHeart from 'lucide-react-native/icons/book-heart';
import Bookmark from 'lucide-react-native/icons/bookmark';
import Briefcase from 'lucide-react-native/icons/briefcase';
import BriefcaseMedical from 'lucide-react-native/icons/briefcase-medical';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Camera from 'lucide-react-native/icons/camera';
import ChartLine from 'lucide-react-native/icons/chart-line';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Circle from 'lucide-react-native/icons/circle';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleArrowRight from 'lucide-react-native/icons/circle-arrow-right';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleCheckBig from 'lucide-react-native/icons/circle-check-big';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleUserRound from 'lucide-react-native/icons/circle-user-round';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import CloudAlert from 'lucide-react-native/icons/cloud-alert';
import CloudOff from 'lucide-react-native/icons/cloud-off';
import ContactRound from 'lucide-react-native/icons/contact-round';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Download from 'lucide-react-native/icons/download';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Eye from 'lucide-react-native/icons/eye';
import EyeClosed from 'lucide-react-native/icons/eye-closed';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileDown from 'lucide-react-native/icons/file-down';
import FileText from 'lucide-react-native/icons/file-text';
import Files from 'lucide-react-native/icons/files';
import FlaskRound from 'lucide-react-native/icons/flask-round';
import Frown from 'lucide-react-native/icons/frown';
import Gift from 'lucide-react-native/icons/gift';
import Glasses from 'lucide-react-native/icons/glasses';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import Headset from 'lucide-react-native/icons/headset';
import Heart from 'lucide-react-native/icons/heart';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import HeartOff from 'lucide-react-native/icons/heart-off';
import HeartPlus from 'lucide-react-native/icons/heart-plus';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import History from 'lucide-react-native/icons/history';
import Hospital from 'lucide-react-native/icons/hospital';
import House from 'lucide-react-native/icons/house';
import IdCard from 'lucide-react-native/icons/id-card';
import Image from 'lucide-react-native/icons/image';
import Info from 'lucide-react-native/icons/info';
import Languages from 'lucide-react-native/icons/languages';
import Laugh from 'lucide-react-native/icons/laugh';
import Layers from 'lucide-react-native/icons/layers';
import LayoutList from 'lucide-react-native/icons/layout-list';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import ListChecks from 'lucide-react-native/icons/list-checks';
import Lock from 'lucide-react-native/icons/lock';
import LogIn from 'lucide-react-native/icons/log-in';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import MailWarning from 'lucide-react-native/icons/mail-warning';
import MapPin from 'lucide-react-native/icons/map-pin';
import Meh from 'lucide-react-native/icons/meh';
import Menu from 'lucide-react-native/icons/menu';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Minimize2 from 'lucide-react-native/icons/minimize-2';
import Minus from 'lucide-react-native/icons/minus';
import MonitorCog from 'lucide-react-native/icons/monitor-cog';
import MonitorSmartphone from 'lucide-react-native/icons/monitor-smartphone';
import Navigation from 'lucide-react-native/icons/navigation';
import Paperclip from 'lucide-react-native/icons/paperclip';
import Pencil from 'lucide-react-native/icons/pencil';
import PersonStanding from 'lucide-react-native/icons/person-standing';
import Phone from 'lucide-react-native/icons/phone';
import Pill from 'lucide-react-native/icons/pill';
import PillBottle from 'lucide-react-native/icons/pill-bottle';
import Plus from 'lucide-react-native/icons/plus';
import Printer from 'lucide-react-native/icons/printer';
import Receipt from 'lucide-react-native/icons/receipt';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Reply from 'lucide-react-native/icons/reply';
import Ribbon from 'lucide-react-native/icons/ribbon';
import Salad from 'lucide-react-native/icons/salad';
import Search from 'lucide-react-native/icons/search';
import Send from 'lucide-react-native/icons/send';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import ShieldPlus from 'lucide-react-native/icons/shield-plus';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Smile from 'lucide-react-native/icons/smile';
import Sparkles from 'lucide-react-native/icons/sparkles';
import SquareActivity from 'lucide-react-native/icons/square-activity';
import Star from 'lucide-react-native/icons/star';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Syringe from 'lucide-react-native/icons/syringe';
import Tablets from 'lucide-react-native/icons/tablets';
import Thermometer from 'lucide-react-native/icons/thermometer';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Toothbrush from 'lucide-react-native/icons/toothbrush';
import Trash from 'lucide-react-native/icons/trash';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import Truck from 'lucide-react-native/icons/truck';
import Upload from 'lucide-react-native/icons/upload';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import Users from 'lucide-react-native/icons/users';
import UsersRound from 'lucide-react-native/icons/users-round';
import Venus from 'lucide-react-native/icons/venus';
import Video from 'lucide-react-native/icons/video';
import Wallet from 'lucide-react-native/icons/wallet';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import Watch from 'lucide-react-native/icons/watch';
import X from 'lucide-react-native/icons/x';
import type { ComponentType } from 'react';

import { Icon, type IconMap } from '@core/models';
import { createIcon } from '@ui';

import { HalfStar, Tooth } from './iconDrawings';

const outline = (drawing: ComponentType<LucideProps>) => createIcon(drawing, { strokeWidth: 1.8 });
const solid = (drawing: ComponentType<LucideProps>) => createIcon(drawing, { solid: true, strokeWidth: 1.8 });

export const iconMap: IconMap = {
  [Icon.ABOUT]: outline(Info),
  [Icon.ACCIDENT]: outline(Bandage),
  [Icon.ALARM_CLOCK]: outline(AlarmClock),
  [Icon.AMBULANCE]: outline(Ambulance),
  [Icon.ANGLE_DOWN]: outline(ChevronDown),
  [Icon.ANGLE_LEFT]: outline(ChevronLeft),
  [Icon.ANGLE_RIGHT]: outline(ChevronRight),
  [Icon.ANGLE_RIGHT_MATERIAL]: outline(ChevronRight),
  [Icon.ANGLE_UP]: outline(ChevronUp),
  [Icon.APPOINTMENT_REMINDERS]: outline(Bell),
  [Icon.ARCHIVED]: outline(Archive),
  [Icon.ARROWS_LONG_LEFT]: outline(ArrowLeft),
  [Icon.ARROWS_LONG_RIGHT]: outline(ArrowRight),
  [Icon.ARROWS_LONG_UP]: outline(ArrowUp),
  [Icon.ATTACH]: outline(Paperclip),
  [Icon.ATTENTION]: outline(TriangleAlert),
  [Icon.BANK_CARDS]: outline(CreditCard),
  [Icon.BOOKMARK_RIBBON]: outline(Bookmark),
  [Icon.CALENDAR]: outline(CalendarDays),
  [Icon.CAMERA]: outline(Camera),
  [Icon.CANCEL]: outline(CircleX),
  [Icon.CHAT]: outline(MessageCircle),
  [Icon.CHECKED]: outline(CircleCheck),
  [Icon.CHECKMARK]: outline(Check),
  [Icon.CHEVRON_DOWN_ROUND]: outline(ChevronDown),
  [Icon.CHEVRON_RIGHT_ROUND]: outline(ChevronRight),
  [Icon.CHEVRON_UP_ROUND]: outline(ChevronUp),
  [Icon.CIRCLE]: outline(Circle),
  [Icon.CIRCLED_RIGHT]: outline(CircleArrowRight),
  [Icon.CIRCLE_CHECKED_INVERSE]: outline(CircleCheckBig),
  [Icon.CLOCK]: outline(Clock),
  [Icon.CLOSE_LEFT_RAIL]: outline(X),
  [Icon.COMMERCIAL_DEVELOPMENT_MANAGEMENT]: outline(Settings),
  [Icon.COMPUTER_SUPPORT]: outline(MonitorCog),
  [Icon.CUSTOMER_SUPPORT]: outline(Headset),
  [Icon.DELETE]: outline(X),
  [Icon.DISABILITY]: outline(Accessibility),
  [Icon.DISLIKE]: outline(HeartOff),
  [Icon.DOCTORS_BAG]: outline(BriefcaseMedical),
  [Icon.DOCUMENT]: outline(FileText),
  [Icon.DOCUMENTS]: outline(Files),
  [Icon.DOWNLOAD]: outline(Download),
  [Icon.EDIT]: outline(Pencil),
  [Icon.ERROR]: outline(CircleAlert),
  [Icon.ERROR_CLOUD]: outline(CloudAlert),
  [Icon.EXTERNAL_LINK]: outline(ExternalLink),
  [Icon.EYE]: outline(Eye),
  [Icon.FAMILY]: outline(Users),
  [Icon.FAX]: outline(Printer),
  [Icon.FILLED_LIKE]: solid(Heart),
  [Icon.FILLED_STAR]: solid(Star),
  [Icon.FITNESS_TRACKER]: outline(Watch),
  [Icon.GLASSES]: outline(Glasses),
  [Icon.GROUPS]: outline(UsersRound),
  [Icon.HANDSHAKE_HEART]: outline(HeartHandshake),
  [Icon.HAPPY]: outline(Smile),
  [Icon.HAPPY_ALT]: outline(Laugh),
  [Icon.HEALTH_BOOK]: outline(BookHeart),
  [Icon.HEART_HEALTH]: outline(HeartPlus),
  [Icon.HEART_MONITOR]: outline(SquareActivity),
  [Icon.HEART_WITH_PULSE]: outline(HeartPulse),
  [Icon.HELP]: outline(CircleQuestionMark),
  [Icon.HOME]: outline(House),
  [Icon.HONESTY]: outline(HandHeart),
  [Icon.HOSPITAL_3]: outline(Hospital),
  [Icon.IDEA]: outline(Lightbulb),
  [Icon.ID_CARD]: outline(IdCard),
  [Icon.INFO]: outline(Info),
  [Icon.INVISIBLE]: outline(EyeOff),
  [Icon.IN_TRANSIT]: outline(Truck),
  [Icon.JOB]: outline(Briefcase),
  [Icon.KESTROVA_RX]: outline(PillBottle),
  [Icon.LANGUAGE]: outline(Languages),
  [Icon.LAYERS]: outline(Layers),
  [Icon.LIKE]: outline(Heart),
  [Icon.LOCATION_2]: outline(Navigation),
  [Icon.LOCK]: outline(Lock),
  [Icon.LOGIN]: outline(LogIn),
  [Icon.LOGOUT]: outline(LogOut),
  [Icon.LOYALTY]: outline(Gift),
  [Icon.MARKER]: outline(MapPin),
  [Icon.MARKER_SOLID]: solid(MapPin),
  [Icon.MEDICAL_DOCTOR]: outline(UserRoundPlus),
  [Icon.MEMBERSHIP_CARD]: outline(WalletCards),
  [Icon.MENU]: outline(Menu),
  [Icon.MENU_CARE_TEAM]: outline(ContactRound),
  [Icon.MENU_KEBAB]: outline(EllipsisVertical),
  [Icon.MESSAGE]: outline(Mail),
  [Icon.MINUS]: outline(Minus),
  [Icon.MORTAR_AND_PESTLE]: outline(FlaskRound),
  [Icon.OK]: outline(CircleCheck),
  [Icon.OVERVIEW_PAGES_3]: outline(LayoutList),
  [Icon.PAID_BILL]: outline(Receipt),
  [Icon.PAST]: outline(History),
  [Icon.PDF]: outline(FileText),
  [Icon.PDF_WINDOW]: outline(FileDown),
  [Icon.PHARMACIST]: outline(Tablets),
  [Icon.PHONE]: outline(Phone),
  [Icon.PICTURE]: outline(Image),
  [Icon.PILL]: outline(Pill),
  [Icon.PLAY_ROUND]: outline(CirclePlay),
  [Icon.PLUS]: outline(CirclePlus),
  [Icon.PLUS_MATH]: outline(Plus),
  [Icon.PRESCRIPTION_PILL_BOTTLE]: outline(PillBottle),
  [Icon.REFRESH]: outline(RefreshCw),
  [Icon.REPLY]: outline(Reply),
  [Icon.RIBBON]: outline(Ribbon),
  [Icon.RX_PILL_BOTTLE]: outline(PillBottle),
  [Icon.SAD]: outline(Frown),
  [Icon.SAD_ALT]: outline(Meh),
  [Icon.SAD_CLOUD]: outline(CloudOff),
  [Icon.SEARCH_1]: outline(Search),
  [Icon.SEND]: outline(Send),
  [Icon.SHARE]: outline(Share2),
  [Icon.SHRINK]: outline(Minimize2),
  [Icon.SICK]: outline(Thermometer),
  [Icon.SORTING_ARROWS]: outline(ArrowUpDown),
  [Icon.SORTING_OPTIONS]: outline(SlidersHorizontal),
  [Icon.SPARKLES]: outline(Sparkles),
  [Icon.STAR]: outline(Star),
  [Icon.STAR_HALF_EMPTY]: outline(HalfStar),
  [Icon.STETHOSCOPE]: outline(Stethoscope),
  [Icon.STOCKS]: outline(ChartLine),
  [Icon.SUPPLEMENTAL_HEALTH]: outline(ShieldPlus),
  [Icon.SYRINGE]: outline(Syringe),
  [Icon.TEST_PARTIAL_PASSED]: outline(ListChecks),
  [Icon.THUMB_DOWN]: outline(ThumbsDown),
  [Icon.THUMB_DOWN_FILLED]: solid(ThumbsDown),
  [Icon.THUMB_UP]: outline(ThumbsUp),
  [Icon.THUMB_UP_FILLED]: solid(ThumbsUp),
  [Icon.TOOTH]: outline(Tooth),
  [Icon.TOOTHBRUSH]: outline(Toothbrush),
  [Icon.TRASH]: outline(Trash),
  [Icon.TRUST]: outline(ShieldCheck),
  [Icon.UPLOAD]: outline(Upload),
  [Icon.UP_ARROW]: outline(ArrowUp),
  [Icon.UP_LEFT_ARROW]: outline(ArrowUpLeft),
  [Icon.UP_RIGHT_ARROW]: outline(ArrowUpRight),
  [Icon.URGENT_MESSAGE]: outline(MailWarning),
  [Icon.USER_MALE_CIRCLE]: outline(CircleUserRound),
  [Icon.UTERUS]: outline(Venus),
  [Icon.VEGAN_FOOD]: outline(Salad),
  [Icon.VIDEO_CONFERENCE]: outline(Video),
  [Icon.VIRTUAL_PRIMARY_CARE]: outline(MonitorSmartphone),
  [Icon.VISIBLE]: outline(Eye),
  [Icon.VISION]: outline(Glasses),
  [Icon.VISUALY_IMPAIRED]: outline(EyeClosed),
  [Icon.WALLET]: outline(Wallet),
  [Icon.WHEELCHAIR]: outline(Accessibility),
  [Icon.XRAY]: outline(Bone),
  [Icon.YOGA]: outline(PersonStanding),
};
