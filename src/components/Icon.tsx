import {lazy, Suspense, type ComponentProps, type ComponentType} from 'react';
import {Text, type TextProps} from 'react-native';

import {harmless} from '../utils/harmless';

/** A font that a browser can't fetch leaves its icons out; the family itself would let the failure through to the page. */
async function withFont<Family extends {default: {loadFont: () => Promise<void>}}>(loading: Promise<Family>): Promise<Family> {
  const family = await loading;
  await family.default.loadFont().catch(harmless);
  return family;
}

/** A family's glyphs and font load when one of its icons is first drawn. */
const families = {
  AntDesign: lazy(() => withFont(import('@expo/vector-icons/AntDesign'))),
  Entypo: lazy(() => withFont(import('@expo/vector-icons/Entypo'))),
  EvilIcons: lazy(() => withFont(import('@expo/vector-icons/EvilIcons'))),
  FontAwesome: lazy(() => withFont(import('@expo/vector-icons/FontAwesome'))),
  Ionicons: lazy(() => withFont(import('@expo/vector-icons/Ionicons'))),
  MaterialCommunityIcons: lazy(() => withFont(import('@expo/vector-icons/MaterialCommunityIcons'))),
  MaterialIcons: lazy(() => withFont(import('@expo/vector-icons/MaterialIcons'))),
  SimpleLineIcons: lazy(() => withFont(import('@expo/vector-icons/SimpleLineIcons'))),
};

/** Names of an earlier edition of the family. */
const renamed = {'ios-arrow-forward': 'chevron-forward', 'md-checkmark': 'checkmark'} as const;

type Families = typeof families;
type GlyphOf<Type extends keyof Families> =
  | ComponentProps<Families[Type]>['name']
  | (Type extends 'Ionicons' ? keyof typeof renamed : never);
type Glyph = {[Type in keyof Families]: {type: Type; name: GlyphOf<Type>}}[keyof Families];

export type IconProps = Glyph & TextProps;

/** A glyph of a font family; `style` gives its size and colour. */
export default function Icon({type, name, style, ...props}: IconProps) {
  const Family = families[type] as ComponentType<TextProps & {name: string}>;
  return (
    <Suspense fallback={<Text style={style} />}>
      <Family
        aria-hidden={!props['aria-label'] && !props.onPress}
        {...props}
        name={name in renamed ? renamed[name as keyof typeof renamed] : name}
        style={style}
      />
    </Suspense>
  );
}
