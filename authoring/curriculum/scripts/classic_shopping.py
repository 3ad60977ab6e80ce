"""The levels of the shop, in pounds and in dollars: what is on the list, what stands on the shelves, and the wallet."""

import random

LEVELS = 30
# Whoever comes back in the same level finds another list, and another sum in the wallet.
SEEDS = [0, 200]
CABINETS = {
    "Fruits": "apple pear banana orange strawberry melon pineapple cherries lemon grapes",
    "Vegetables": "carrot tomato broccoli corn potato pumpkin peas mushroom onion",
    "Bakery": "bread baguette croissant pretzel muffin cake biscuits",
    "Dairy": "milk cheese butter yoghurt eggs",
    "Frozen Foods": "icecream pizza icecubes waffles fishsticks",
    "Breakfast": "cereal honey jam juice tea cocoa",
    "Groceries": "rice pasta flour soup beans chocolate",
    "Stationery": "pencil crayons scissors glue book",
    "Health and Beauty": "soap toothbrush toothpaste shampoo sponge",
}
# For each competency the tag of what is right to buy, and of its dearer twin.
TWINS = {
    "List": None,
    "Identical + different price": ("cheap", ""),
    "Ugly": ("ugly", ""),
    "Fancy": ("", "fancy"),
    "Local": ("local", "imported"),
    "Quality": ("lowq", "highq"),
    "Best Value": ("big", ""),
    "Mixed": ("cheap", "fancy"),
}
NATURAL = {"Fruits", "Vegetables"}
# They stand on the shelves, but a list that a dog has along never asks for them.
NOT_FOR_DOGS = {"chocolate", "cocoa", "grapes", "onion"}
POUNDS = [20, 10, 5, 2, 1]
DOLLARS = [20, 10, 5, 1]


def shopping_levels():
    return {
        "GameTables/ShoppingGameCurriculum_UK": levels(POUNDS),
        "GameTables/ShoppingGameCurriculum_US": levels(DOLLARS),
    }


def levels(values):
    return [level(number, values, random.Random(seed + number)) for seed in SEEDS for number in range(1, LEVELS + 1)]


def level(number, values, dice):
    competency = list(TWINS)[0 if number < 3 else (number - 2) % len(TWINS)]
    names = dice.sample(list(CABINETS), 1 if number < 4 else 2 if number < 18 else 3)
    if competency in ("Ugly", "Local") and not NATURAL & set(names):
        names[0] = dice.choice(sorted(NATURAL))
    names = [name for name in CABINETS if name in names]
    size = 5 if number < 6 else 6
    has_halves = number > 12
    shelves = {name: sorted(dice.sample(CABINETS[name].split(), size - 1), key=NOT_FOR_DOGS.__contains__)
               for name in names}
    prices = {kind: dice.choice([1, 2, 3]) + (dice.choice([0, .5]) if has_halves else 0)
              for kinds in shelves.values() for kind in kinds}

    # One of each cabinet is needed, the first of them with a dearer twin.
    home = next((name for name in names if name in NATURAL), names[0])
    order = [home] + [name for name in names if name != home]
    wanted = [shelves[name][0] for name in order]
    if len(wanted) < 2:
        wanted.append(shelves[home][1])
    counts = {kind: 1 for kind in wanted}
    if number > 1:
        counts[wanted[1]] = 2
    if number > 8 and len(wanted) == 2:
        counts[wanted[0]] = 2
    goods = {name: [(kind, prices[kind]) for kind in kinds] for name, kinds in shelves.items()}
    if TWINS[competency]:
        right, dear = TWINS[competency]
        kind = wanted[0]
        more = 0 if competency == "Best Value" else 1
        goods[home][0] = (right + kind, prices[kind])
        goods[home].insert(1 + dice.randrange(len(goods[home])), (dear + kind, prices[kind] + more))

    total = sum(prices[kind] * count for kind, count in counts.items())
    gets_change = number > 4 and number % 2 == 1
    money = change_level(total, values) if gets_change else exact_level(total, values)
    budget = int(sum(value * count for value, count in money))
    return {
        "ItemsOnList-Items-Number": "|".join(f"{kind}-{count}" for kind, count in counts.items()),
        **{f"{name}-ItemPrice": "|".join(f"{good}-{price:g}" for good, price in dice.sample(goods[name], len(goods[name])))
           for name in names},
        "Items per cabinet": "|".join("6" if len(goods[name]) > 4 else "4" for name in names),
        "Money": "|".join(f"{count}-{value:g}" for value, count in money),
        "Money Description": "change back|2" if gets_change else "exact|1",
        "Budget": budget,
        "Competency": competency,
        "Save Money": "yes" if budget > total and not gets_change else "no",
    }


def exact_level(total, values):
    """Small money pays it exactly, with one more for whoever takes the dearer twin."""
    money = []
    rest = total
    for value in [value for value in values if value <= 5]:
        count = int(rest // value)
        if value > 1 and count and rest == count * value:
            count -= 1
        rest -= count * value
        count += value == 1
        if count:
            money.append([value, count])
    return money + [[.5, 2]] if rest else money


def change_level(total, values):
    return [[min(value for value in values if value >= max(total + 1, 5)), 1]]
