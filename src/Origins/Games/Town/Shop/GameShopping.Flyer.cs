namespace Corvanta.Games.Town.Shop;

// Today's prices: the same thing stands there twice.
public sealed partial class GameShopping
{
    Story ShowFlyer()
    {
        var twins = level
            .Cabinets.SelectMany(wares => wares)
            .GroupBy(ware => ware.Kind)
            .First(kind => kind.Count() > 1);
        var flyer = Put(
            "Flyer",
            new SpriteRenderer(ShopScenery.Flyer) { Order = ShopScenery.InHand },
            ShopScenery.FlyerPlace + new Vector2(0, 9)
        ).Object;
        ShopSounds.PopUp.Play();
        var labels = twins.OrderBy(ware => ware.Rank).Select((ware, i) => PutOnFlyer(flyer, ware, 2 * i - 1)).ToList();
        flyer.MoveTo(ShopScenery.FlyerPlace, 0.5f).Eased(Ease.OutBack);
        yield return Speak(ShopLines.TodaysPrices);
        foreach (var (ware, label) in twins.OrderBy(ware => ware.Rank).Zip(labels))
        {
            label.PunchScale(0.3f, 0.7f, vibrato: 3);
            yield return prices.Say(null, ware.Price);
        }
        yield return Speak(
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
        yield return flyer.MoveBy(new Vector2(0, 9), 0.4f).Eased(Ease.InBack);
        flyer.Destroy();
    }

    StageObject PutOnFlyer(StageObject flyer, Ware ware, int side)
    {
        var good = flyer.Put("Good", new Good(ware) { Draggable = false }, new(1.58f * side, -0.7f)).Sized(1.7f);
        good.Object.Need<SortingGroup>().Order = ShopScenery.InHand + 1;
        var label = flyer.Put(
            "Price",
            new TextRenderer(currency.Symbol + Amount.Show(ware.Price), 0.6f) { Order = ShopScenery.InHand + 2 },
            new(1.58f * side, -1.2f)
        );
        return label.Object;
    }
}
