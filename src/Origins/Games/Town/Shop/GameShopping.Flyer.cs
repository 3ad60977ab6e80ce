namespace Corvanta.Games.Town.Shop;

// Today's prices. Where the same thing stands there twice, the child chooses the one that they will take.
public sealed partial class GameShopping
{
    // From the middle of the flyer.
    static readonly Vector2 placeOnFlyer = new(1.58f, -0.7f);

    IEnumerable<Ware> OnFlyer =>
        level.Wares.GroupBy(ware => ware.Kind).FirstOrDefault(kind => kind.Count() > 1)?.OrderBy(ware => ware.Rank)
        ?? level.List.Take(2).Select(row => level.BestOf(row.Kind));

    Story ShowFlyer()
    {
        // Behind the flyer the shop lies in the dark, and waits.
        dark.ShowDarkBackground();
        var dusk = dark.Sprite.Object.Add(new BoxCollider { Size = new(30, 20) });
        dark.Sprite.Object.Add(Sparkling(ShopSounds.Spare));
        var flyer = Put(
            "Flyer",
            new SpriteRenderer(ShopScenery.Flyer) { Order = ShopScenery.InHand },
            ShopScenery.FlyerPlace + new Vector2(0, 9)
        ).Object;
        ShopSounds.PopUp.Play();
        var goods = OnFlyer.Select((ware, i) => PutOnFlyer(flyer, ware, 2 * i - 1)).ToList();
        flyer.MoveTo(ShopScenery.FlyerPlace, 0.5f).Eased(Ease.OutBack);
        yield return Speak(ShopLines.TodaysPrices);
        foreach (var good in goods)
        {
            good.PunchScale(0.2f, 0.7f, vibrato: 3);
            yield return prices.Say(NameAndPrice(good.Ware));
        }
        if (goods[0].Ware.Kind == goods[1].Ware.Kind)
            yield return Wait.For(Choose(goods[0], goods[1]));
        dark.HideDarkBackground();
        dusk.Enabled = false;
        yield return flyer.MoveBy(new Vector2(0, 9), 0.4f).Eased(Ease.InBack);
        flyer.Destroy();
    }

    // The other one only says again what it costs.
    Story Choose(Good better, Good dearer)
    {
        var chosen = better.Tap();
        dearer.Role = CueRole.Wrong;
        Speak(
            level.Competency switch
            {
                "Local" => ShopLines.GrownNearby,
                "Best Value" => ShopLines.BigGivesMore,
                "Quality" => ShopLines.StarryCostsMore,
                "Fancy" => ShopLines.FancyOutside,
                "Ugly" => ShopLines.BumpyIsFine,
                _ => ShopLines.TwoPrices,
            }
        );
        yield return Offer(chosen, () => Hand.Tap(better));
        Hand.Hide();
        FallSilent();
        ShopSounds.Sparkle.Play();
        yield return better.Call();
    }

    Good PutOnFlyer(StageObject flyer, Ware ware, int side)
    {
        var good = flyer
            .Put(
                "Good",
                new Good(ware)
                {
                    Draggable = false,
                    Order = ShopScenery.InHand + 1,
                    Touched = touched => prices.SayNext(currency.Spoken(touched.Ware.Price)),
                },
                placeOnFlyer with
                {
                    X = placeOnFlyer.X * side,
                }
            )
            .Sized(1.7f);
        flyer.Put(
            "Price",
            new TextRenderer(currency.Symbol + Amount.Show(ware.Price), 0.6f) { Order = ShopScenery.InHand + 2 },
            new(placeOnFlyer.X * side, -1.2f)
        );
        return good;
    }
}
