import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { BrandIcon } from './BrandIcon';
import { CorviaIcon } from './CorviaIcon';
import { AddIcon } from './drawings/Add';
import { BagIcon } from './drawings/Bag';
import { BookAnotherStayIcon } from './drawings/BookAnotherStay';
import { CheckmarkIcon } from './drawings/Checkmark';
import { CheckOutOutlineIcon } from './drawings/CheckOutOutline';
import { ChevronDownIcon, ChevronIcon } from './drawings/Chevron';
import { CircleCloseIcon } from './drawings/CircleClose';
import { CutleryIcon } from './drawings/Cutlery';
import { DigitalKeyIcon } from './drawings/DigitalKey';
import { HotelIcon } from './drawings/Hotel';
import { HotelWithStarsIcon } from './drawings/HotelWithStars';
import { InfoIcon } from './drawings/Info';
import { LightningBoltIcon } from './drawings/LightningBolt';
import { LocationPinMini } from './drawings/LocationPinMini';
import { LockIcon } from './drawings/Lock';
import { LockOutlineIcon } from './drawings/LockOutline';
import { MobilePhoneIcon } from './drawings/MobilePhone';
import { RadioUnselected } from './drawings/RadioUnselected';
import { SoloCardIcon } from './drawings/SoloCard';
import { SubtractIcon } from './drawings/Subtract';
import { ZrCorviaLogoIcon } from './drawings/ZrCorviaLogo';
import { iconList, isIconKey, type IconKey } from './iconList';
import { ZANDIcons } from './ZANDIcons';

type Node = ReturnType<ReturnType<typeof render>['toJSON']>;

interface Drawn {
  type: string;
  props: Record<string, unknown>;
}

/** Every native element of a drawing, the root first. */
function flatten(node: Node | string): Drawn[] {
  if (Array.isArray(node)) return node.flatMap(flatten);
  if (!node || typeof node === 'string') return [];
  return [node, ...(node.children ?? []).flatMap(flatten)];
}

const colours = new Map([
  [0xff002d72, 'navy'],
  [0xff333333, 'dark'],
  [0xff555555, 'grey'],
  [0xffaaaaaa, 'disabled'],
  [0xffc5c5c5, 'pale'],
  [0xffffffff, 'white'],
  [0xff0072ce, 'blue'],
  [0xff93e1ff, 'sky'],
  [0xffff0000, 'red'],
  [0xff008000, 'green'],
]);

const getColour = (paint: unknown) => colours.get((paint as { payload?: number } | undefined)?.payload ?? 0);

/** What a guest sees of an icon: its box, and for each shape its paint and line width. */
function look(icon: ReactElement) {
  const all = flatten(render(icon).toJSON());
  const root = all.find(({ type }) => type === 'RNSVGSvgView');
  const shapes = all.filter(({ type }) => type === 'RNSVGPath' || type === 'RNSVGCircle');
  return {
    box: [Number(root?.props.bbWidth), Number(root?.props.bbHeight)],
    strokes: shapes.map(({ props }) => getColour(props.stroke)),
    fills: shapes.map(({ props }) => getColour(props.fill)),
    widths: shapes.map(({ props }) => Number(props.strokeWidth)),
  };
}

test('every name of the registry draws at least one shape', () => {
  const names = Object.keys(iconList) as IconKey[];
  expect(names).toHaveLength(95);
  for (const name of names) expect([name, look(<ZANDIcons icon={name} />).strokes.length > 0]).toEqual([name, true]);
});

test.each([
  ['heart', true],
  ['Heart', false],
  [' heart', false],
  ['toString', false],
  ['', false],
  [null, false],
])('%p is an icon: %p', (name, expected) => {
  expect(isIconKey(name)).toBe(expected);
});

test('a name that is no icon draws the information sign', () => {
  const unknown = render(<ZANDIcons icon={'constructor' as IconKey} />).toJSON();
  expect(unknown).toEqual(render(<ZANDIcons icon="information" />).toJSON());
});

test.each([
  ['a chevron by itself', <ZANDIcons key="" icon="chevronLeft" />, [20, 20]],
  ['a tick keeps its size', <CheckmarkIcon key="" width={24} height={24} />, [13, 10]],
  ['a square follows its width', <BookAnotherStayIcon key="" width={40} />, [40, 40]],
  ['a square with both sides', <CircleCloseIcon key="" width={20} height={30} />, [20, 30]],
  ['another square', <LockOutlineIcon key="" width={24} />, [24, 24]],
  ['no square keeps its height', <LockIcon key="" width={24} />, [24, 20]],
  ['a radio button keeps its size', <RadioUnselected key="" width={40} />, [24, 24]],
  ['the small pin keeps its size', <LocationPinMini key="" width={16} height={16} />, [14, 14]],
  ['the hotel with stars keeps its size', <HotelWithStarsIcon key="" width={24} />, [48, 48]],
  ['zero is no width', <InfoIcon key="" width={0} />, [12, 12]],
  ['zero is no width for a card', <SoloCardIcon key="" width={0} strokeWidth={0} />, [40, 40]],
  ["the subscription's logo", <ZrCorviaLogoIcon key="" width={76} />, [76, 50]],
])('box: %s', (_name, icon, expected) => {
  expect(look(icon).box).toEqual(expected);
});

test.each([
  ['disabled plus', <AddIcon key="" disabled />, ['disabled']],
  ['disabled plus with a colour', <AddIcon key="" disabled stroke="red" />, ['red']],
  ['disabled minus', <SubtractIcon key="" disabled />, ['disabled']],
  ['tick with an empty colour', <CheckmarkIcon key="" stroke="" />, ['white']],
  ['key: the stroke wins', <DigitalKeyIcon key="" stroke="red" fill="green" />, ['red', 'red']],
  ['small pin stays white', <LocationPinMini key="" />, ['white']],
])('lines: %s', (_name, icon, expected) => {
  expect(look(icon).strokes).toEqual(expected);
});

test.each([
  ['way out, by color', <CheckOutOutlineIcon key="" color="red" />, ['red']],
  ['way out, fill before color', <CheckOutOutlineIcon key="" color="red" fill="green" />, ['green']],
  ['cutlery by itself', <CutleryIcon key="" />, ['dark']],
  ['cutlery, by stroke', <CutleryIcon key="" stroke="red" />, ['red']],
  ['hotel by itself', <HotelIcon key="" />, ['navy', undefined]],
  ['disabled radio button', <RadioUnselected key="" disabled />, ['pale', undefined]],
  ['radio button, empty colour', <RadioUnselected key="" fill="" />, ['white', undefined]],
  ['phone in two colours', <MobilePhoneIcon key="" />, ['blue', 'sky', undefined]],
  ['phone in one colour', <MobilePhoneIcon key="" stroke="red" />, ['red', 'red', undefined]],
])('fill: %s', (_name, icon, expected) => {
  expect(look(icon).fills).toEqual(expected);
});

test.each([
  ['tick, zero', <CheckmarkIcon key="" strokeWidth={0} />, [2]],
  ['bolt keeps its own', <LightningBoltIcon key="" strokeWidth={4} />, [2]],
  ['bag takes the given one', <BagIcon key="" strokeWidth={3} />, [3]],
])('line width: %s', (_name, icon, expected) => {
  expect(look(icon).widths).toEqual(expected);
});

test('the plain sign has no circle, and an empty variant is none', () => {
  const circled = render(<ZANDIcons icon="add" />).toJSON();
  expect(render(<ZANDIcons icon="add" variant="" />).toJSON()).toEqual(circled);
  expect(render(<ZANDIcons icon="add" variant="bare" />).toJSON()).not.toEqual(circled);
});

test.each([
  ['left', <ChevronIcon key="" direction="left" />, '90deg', 20],
  ['any other word', <ChevronIcon key="" direction={'north' as 'up'} />, '0deg', 20],
  ['the caller turns the down one up', <ChevronDownIcon key="" direction="up" />, '180deg', 20],
  ['a size as text', <ChevronIcon key="" width="24" height="24" />, '0deg', 24],
  ['a size that is no number', <ChevronIcon key="" width="wide" />, '0deg', 20],
])('chevron: %s', (_name, icon, rotate, width) => {
  const [container] = flatten(render(icon).toJSON());
  expect(StyleSheet.flatten(container?.props.style as object)).toMatchObject({ width, transform: [{ rotate }] });
});

test.each([
  ['by itself', <BrandIcon key="" testID="logo" uri="https://images.example/logo.png" />, 32],
  ['a given size', <BrandIcon key="" testID="logo" uri="https://images.example/logo.SVG?v=2" size={44} />, 44],
  ['the style wins', <BrandIcon key="" testID="logo" uri="https://images.example/l.png" style={{ width: 9 }} />, 9],
])('brand logo: %s', (_name, icon, width) => {
  expect(StyleSheet.flatten(render(icon).getByTestId('logo').props.style)).toMatchObject({ width });
});

test('a brand without a logo draws nothing', () => {
  expect(render(<BrandIcon uri="" />).toJSON()).toBeNull();
});

test("the subscription's badge keeps its box, whatever the style says", () => {
  const [badge] = flatten(render(<CorviaIcon width={40} style={{ width: 90, height: 90 }} />).toJSON());
  expect(StyleSheet.flatten(badge?.props.style as object)).toMatchObject({ width: 40, height: 28 });
});
