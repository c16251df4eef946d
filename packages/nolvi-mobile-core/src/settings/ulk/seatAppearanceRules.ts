/*
 * Turns the theme's seat map rules into the library's appearance rules. Each theme rule is tried
 * with every seat type in turn and finally without one. For each try, the looks of the three
 * states are found, a try that brings nothing is dropped, and the rest become a rule with id,
 * criteria and appearance. Their order carries meaning, so it must survive from the theme to the
 * result.
 */
import { SeatType } from "ulk-domain/sales-api/contract";
import type { SeatAppearance, SeatAppearanceRule } from "ulk-ui/frame";
import type {
  SeatLook,
  SeatMapRule,
  SeatMapRuleStateAppearance,
  ThemeMode,
} from "../../content/Theme.ts";
import { withoutAbsent } from "../../content/withoutAbsent.ts";
import { ThemeModeType } from "../../defaults/vocabulary.ts";
import { shadeColor } from "../../theme/shadeColor.ts";

/**
 * The area VIP with a normal seat gives "vip-normal", and a rule with neither gives
 * "all-areas-all". The legend builds its references with this function too, and the class name
 * contains the id.
 */
export const seatAppearanceRuleId = ({ areaCategory }: SeatMapRule, seatType?: SeatType) =>
  `${areaCategory ?? "all-areas"}-${seatType ?? "all"}`.toLowerCase();

const keysOfLooks = {
  [SeatType.Normal]: "normal",
  [SeatType.Wheelchair]: "wheelchair",
  [SeatType.Companion]: "companion",
} as const;

/**
 * The first entry is the key of the part's own look, the second the key of its icon in the look of
 * the whole sofa.
 */
const partsOfSofa = {
  [SeatType.SofaLeft]: ["sofaLeft", "left"],
  [SeatType.SofaMiddle]: ["sofaMiddle", "middle"],
  [SeatType.SofaRight]: ["sofaRight", "right"],
} as const;

const isPartOfSofa = (seatType: SeatType): seatType is keyof typeof partsOfSofa =>
  seatType in partsOfSofa;

/**
 * The look of seats of one type and state; without a type, of all seats that have no look of their
 * own.
 */
const getLook = (state: SeatMapRuleStateAppearance, seatType?: SeatType): SeatLook => {
  const { all, sofa, sofaLeft, sofaMiddle, sofaRight } = state;
  if (!seatType) return all ?? {};
  if (!isPartOfSofa(seatType)) {
    // Without a look of its own the type gets an empty one, and not that of all seats. Otherwise
    // each type would get a rule that repeats the one for all.
    const look = state[keysOfLooks[seatType as keyof typeof keysOfLooks]];
    return look ? { ...all, ...look } : {};
  }
  const [part, icon] = partsOfSofa[seatType];
  // One part with its own look switches off the general sofa look for all three. With sofa and
  // sofaLeft both set, the middle and right parts get nothing here.
  if (sofaLeft || sofaMiddle || sofaRight) return state[part] ? { ...all, ...state[part] } : {};
  if (!sofa) return {};
  // The set of icons is taken out, as a single seat needs just the icon of its part.
  const { icons, ...look } = sofa;
  return { ...look, icon: icons?.[icon] };
};

const createAppearance = (look: SeatLook, common: SeatLook, mode: ThemeMode) => {
  const color = look.color ?? common.color;
  // A hover colour from the theme comes first, be it the type's or that of all seats. Only without
  // one is it derived from the colour, and without a colour it stays undefined.
  const hoverColor =
    look.hoverColor ?? common.hoverColor ?? (color && shadeColor(color, mode.type, 20));
  const appearance: SeatAppearance = withoutAbsent({
    iconName: look.icon ?? common.icon,
    iconFillColor: color,
    iconStrokeColor: color,
    iconFillColorHover: hoverColor,
    iconStrokeColorHover: hoverColor,
  });
  // An appearance with no members becomes undefined, so that its state can be left out of the
  // rule.
  return Object.keys(appearance).length > 0 ? appearance : undefined;
};

// Grey 300
const quietColors = { [ThemeModeType.Light]: "#e6e7eb", [ThemeModeType.Dark]: "#484a52" };

const createRule = (rule: SeatMapRule, mode: ThemeMode, seatType?: SeatType) => {
  const { available = {}, selected = {}, unavailable = {} } = rule;
  const [free, chosen, taken] = [available, selected, unavailable].map((state) =>
    getLook(state, seatType),
  ) as [SeatLook, SeatLook, SeatLook];
  // The colours of selected and unavailable seats don't count, so a theme rule that sets nothing
  // else makes no rule. Their icons do count.
  const isNeeded = free.icon || free.color || free.hoverColor || chosen.icon || taken.icon;
  if (!isNeeded) return [];

  // Different colours by type would hide whether a seat is free.
  const hasColor = Boolean(free.color ?? available.all?.color);
  // Once available seats are coloured, the other states get the colour passed in here instead of
  // their own: success for selected seats and a grey for unavailable ones.
  const inColor = ({ icon }: SeatLook, color: string): SeatLook =>
    hasColor ? { icon, color } : { icon };
  const { success } = mode.colorScheme.notification;
  const takenAppearance = createAppearance(
    inColor(taken, quietColors[mode.type]),
    unavailable.all ?? {},
    mode,
  );
  const id = seatAppearanceRuleId(rule, seatType);
  const appearance = withoutAbsent({
    default: createAppearance(free, available.all ?? {}, mode),
    selected: createAppearance(inColor(chosen, success), selected.all ?? {}, mode),
    unavailable: takenAppearance,
    house: takenAppearance,
  });
  // Criteria are added only for what is limited. The rule for all seats in all areas has none.
  const created: SeatAppearanceRule = {
    id,
    criteria: {
      ...(rule.areaCategory && { areaCategories: [rule.areaCategory] }),
      ...(seatType && { seatTypes: [seatType] }),
    },
    customisations: { className: `rule-${id}`, appearance },
  };
  return [created];
};

/**
 * The undefined at the end stands for all seats and must stay last, or it would win over the
 * single types. This holds within one theme rule. All results of the first theme rule come before
 * those of the second, so the order in the theme counts as well.
 */
const seatTypes = [
  SeatType.Normal,
  SeatType.Wheelchair,
  SeatType.Companion,
  SeatType.SofaLeft,
  SeatType.SofaMiddle,
  SeatType.SofaRight,
  undefined,
];

/** The first rule that matches a seat wins, so those for single kinds of seats come first. */
export const createSeatAppearanceRules = (rules: readonly SeatMapRule[], mode: ThemeMode) =>
  rules.flatMap((rule) => seatTypes.flatMap((seatType) => createRule(rule, mode, seatType)));
