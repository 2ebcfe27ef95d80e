/*
 * Maps names to icon components, and takes both the key type and the run-time check from that one
 * object, so the three can't drift apart. A name from content arrives as a loose string; isIconKey
 * tests it and narrows it to IconKey, and only then is it fit for a lookup in iconList. The keys
 * are the public names: renaming a component leaves them alone, while renaming a key turns away
 * content that still uses the old one. Keys mostly drop the component's Icon ending, but earnIcon
 * keeps it, so look a key up instead of deriving it.
 */
import { AccountIcon } from './drawings/Account';
import { AddIcon } from './drawings/Add';
import { AmenitiesIcon } from './drawings/Amenities';
import { BagIcon } from './drawings/Bag';
import { BedOutlineIcon } from './drawings/BedOutline';
import { BookAnotherStayIcon } from './drawings/BookAnotherStay';
import { BookARideIcon } from './drawings/BookARide';
import { CarOutlineIcon } from './drawings/CarOutline';
import { ChatIcon } from './drawings/Chat';
import { CheckmarkIcon } from './drawings/Checkmark';
import { CheckmarkCircleFilledIcon } from './drawings/CheckmarkCircleFilled';
import { CheckmarkCircleOutlineIcon } from './drawings/CheckmarkCircleOutline';
import { CheckOutOutlineIcon } from './drawings/CheckOutOutline';
import { ChevronDownIcon, ChevronLeftIcon, ChevronRightIcon, ChevronUpIcon } from './drawings/Chevron';
import { CircleCloseIcon } from './drawings/CircleClose';
import { CutleryIcon } from './drawings/Cutlery';
import { DigitalFolioIcon } from './drawings/DigitalFolio';
import { DigitalKeyIcon } from './drawings/DigitalKey';
import { DigitalTippingIcon } from './drawings/DigitalTipping';
import { EyeIcon } from './drawings/Eye';
import { EyeOffIcon } from './drawings/EyeOff';
import { FamilyIcon } from './drawings/Family';
import { GiftIcon } from './drawings/Gift';
import { HeartIcon } from './drawings/Heart';
import { HotelIcon } from './drawings/Hotel';
import { HotelDiningIcon } from './drawings/HotelDining';
import { HotelOutlineStarsIcon } from './drawings/HotelOutlineStars';
import { HotelWithStarsIcon } from './drawings/HotelWithStars';
import { ImageIcon } from './drawings/Image';
import { InfoIcon } from './drawings/Info';
import { KeyLargeLinkIcon } from './drawings/KeyLargeLink';
import { LightningBoltIcon } from './drawings/LightningBolt';
import { ListIcon } from './drawings/List';
import { LocationPinMini } from './drawings/LocationPinMini';
import { LocationPinOutlineIcon } from './drawings/LocationPinOutline';
import { LockIcon } from './drawings/Lock';
import { LockOutlineIcon } from './drawings/LockOutline';
import { MapIcon } from './drawings/Map';
import { MobileCheckInIcon } from './drawings/MobileCheckIn';
import { MobileCheckoutIcon } from './drawings/MobileCheckout';
import { MobilePhoneIcon } from './drawings/MobilePhone';
import { MoneyBagIcon } from './drawings/MoneyBag';
import { PinIcon } from './drawings/Pin';
import { PinInvertedIcon } from './drawings/PinInverted';
import {
  AppInfoIcon,
  ArrowIcon,
  ArrowRightIcon,
  BagEarnPoints,
  BagRedeemPoints,
  BedIcon,
  CalendarIcon,
  CarIcon,
  CarOdometerOutline,
  CheckInIcon,
  ClockIcon,
  ClockOutlineIcon,
  CloseIcon,
  CloseAltIcon,
  ContactUsIcon,
  DollarSignIcon,
  EarnIcon,
  EditIcon,
  FilterIcon,
  GlobeIcon,
  HamburgerIcon,
  HeadsetIcon,
  InformationIcon,
  LocationPinIcon,
  MicrophoneIcon,
  PhoneIcon,
  PlaneIcon,
  RedeemMoneyHandIcon,
  RefreshIcon,
  RoomUpgradeIcon,
  SearchIcon,
  ShareIcon,
  ShareLocationIcon,
  ThreeArrowsIcon,
  WifiIcon,
  WifiOutlineIcon,
} from './drawings/plainIcons';
import { RadioSelected } from './drawings/RadioSelected';
import { RadioUnselected } from './drawings/RadioUnselected';
import { SoloCardIcon } from './drawings/SoloCard';
import { StarIcon } from './drawings/Star';
import { StarHalfIcon } from './drawings/StarHalf';
import { StarOutlineIcon } from './drawings/StarOutline';
import { SubtractIcon } from './drawings/Subtract';
import { SuitcaseIcon } from './drawings/Suitcase';
import { SupportIcon } from './drawings/Support';
import { TagIcon } from './drawings/Tag';
import { WheelchairIcon } from './drawings/Wheelchair';
import { ZrCorviaLogoIcon } from './drawings/ZrCorviaLogo';

/** Every icon that can be drawn by its name. */
export const iconList = {
  account: AccountIcon,
  add: AddIcon,
  amenities: AmenitiesIcon,
  appInfo: AppInfoIcon,
  arrow: ArrowIcon,
  arrowRight: ArrowRightIcon,
  bag: BagIcon,
  bagEarnPoints: BagEarnPoints,
  bagRedeemPoints: BagRedeemPoints,
  bed: BedIcon,
  bedOutline: BedOutlineIcon,
  bookAnotherStay: BookAnotherStayIcon,
  bookARide: BookARideIcon,
  calendar: CalendarIcon,
  car: CarIcon,
  carOdometerOutline: CarOdometerOutline,
  carOutline: CarOutlineIcon,
  chat: ChatIcon,
  checkIn: CheckInIcon,
  checkmark: CheckmarkIcon,
  checkmarkCircleFilled: CheckmarkCircleFilledIcon,
  checkmarkCircleOutline: CheckmarkCircleOutlineIcon,
  checkOutOutline: CheckOutOutlineIcon,
  chevronDown: ChevronDownIcon,
  chevronLeft: ChevronLeftIcon,
  chevronRight: ChevronRightIcon,
  chevronUp: ChevronUpIcon,
  circleClose: CircleCloseIcon,
  clock: ClockIcon,
  clockOutline: ClockOutlineIcon,
  close: CloseIcon,
  closeAlt: CloseAltIcon,
  contactUs: ContactUsIcon,
  cutlery: CutleryIcon,
  digitalFolio: DigitalFolioIcon,
  digitalKey: DigitalKeyIcon,
  digitalTipping: DigitalTippingIcon,
  dollarSign: DollarSignIcon,
  earnIcon: EarnIcon,
  edit: EditIcon,
  eye: EyeIcon,
  eyeOff: EyeOffIcon,
  family: FamilyIcon,
  filter: FilterIcon,
  gift: GiftIcon,
  globe: GlobeIcon,
  hamburger: HamburgerIcon,
  headset: HeadsetIcon,
  heart: HeartIcon,
  hotel: HotelIcon,
  hotelDining: HotelDiningIcon,
  hotelOutlineStars: HotelOutlineStarsIcon,
  hotelWithStars: HotelWithStarsIcon,
  image: ImageIcon,
  info: InfoIcon,
  information: InformationIcon,
  keyLargeLink: KeyLargeLinkIcon,
  lightningBolt: LightningBoltIcon,
  list: ListIcon,
  locationPin: LocationPinIcon,
  locationPinMini: LocationPinMini,
  locationPinOutline: LocationPinOutlineIcon,
  lock: LockIcon,
  lockOutline: LockOutlineIcon,
  map: MapIcon,
  microphone: MicrophoneIcon,
  mobileCheckIn: MobileCheckInIcon,
  mobileCheckout: MobileCheckoutIcon,
  mobilePhone: MobilePhoneIcon,
  moneyBag: MoneyBagIcon,
  phone: PhoneIcon,
  pin: PinIcon,
  pinInverted: PinInvertedIcon,
  plane: PlaneIcon,
  radioSelected: RadioSelected,
  radioUnselected: RadioUnselected,
  redeemMoneyHand: RedeemMoneyHandIcon,
  refresh: RefreshIcon,
  roomUpgrade: RoomUpgradeIcon,
  search: SearchIcon,
  share: ShareIcon,
  shareLocation: ShareLocationIcon,
  soloCard: SoloCardIcon,
  star: StarIcon,
  starHalf: StarHalfIcon,
  starOutline: StarOutlineIcon,
  subtract: SubtractIcon,
  suitcase: SuitcaseIcon,
  support: SupportIcon,
  tag: TagIcon,
  threeArrows: ThreeArrowsIcon,
  wheelchair: WheelchairIcon,
  wifi: WifiIcon,
  wifiOutline: WifiOutlineIcon,
  zrCorviaLogo: ZrCorviaLogoIcon,
} as const;

/**
 * A union of the literal keys above, so a new entry widens it with no second list to edit, and a
 * removed one makes typed uses of that key fail to compile. Types are gone at run time, which is
 * why isIconKey below has to ask the object itself. It rejects null and undefined before the
 * lookup, and it counts own keys alone: 'chevronUp' passes, while 'toString', which objects
 * inherit, doesn't. A plain test with the in operator would accept that name and hand back a
 * function that is no icon.
 */
export type IconKey = keyof typeof iconList;

/** Whether a name that came from content is an icon's. Letter case and blanks count. */
export const isIconKey = (name: string | null | undefined): name is IconKey => !!name && Object.hasOwn(iconList, name);
