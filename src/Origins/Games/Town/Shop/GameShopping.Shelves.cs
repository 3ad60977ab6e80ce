using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

// Between the shelves: who stands where, and how the child gets to know the list and the wallet.
public sealed partial class GameShopping
{
    readonly List<ListRow> rows = [];
    readonly List<(StageObject Arrow, int Side)> arrows = [];
    readonly Wish wish = new();
    readonly TextRenderer cost = ShopScenery.NewAmount(0.4f, width: 0.76f, ShopScenery.CartFront + 2);
    ShelfStrip strip = null!;
    BudgetMeter meter = null!;
    readonly SpriteRenderer cartLight = new(ShopScenery.CartLight) { Order = ShopScenery.InCart - 6 };
    StageObject cartObject = null!;
    StageObject list = null!;
    StageObject walletObject = null!;

    void PutShelves()
    {
        Put("Shelves", new SpriteRenderer(ShopScenery.Shelves), Screen.Spot(0, 0)).With(Sparkling(Sounds.Spare));
        PutCart();
        strip = Put("Cabinets", new ShelfStrip(), ShopScenery.CabinetPlace);
        foreach (var cabinet in level.Cabinets)
            strip.Add(cabinet, currency, MakeGood, SayPrice, Pull);
        // Before there is a list, nothing can be right or wrong.
        OfferGoods(false);
        foreach (var side in (int[])[-1, 1])
            PutArrow(side);
        ShowArrows();
        PutList();
        walletObject = Put("Wallet", new Toy(SayWhatIsLeft), ShopScenery.WalletPlace)
            .With(new SpriteRenderer(ShopScenery.Wallet) { Order = ShopScenery.OnPaper - 2 })
            .Object;
        walletObject.Add(Cue.Hint().While(() => prices.IsSpeaking));
        meter = walletObject.Add(new BudgetMeter(level.Budget, currency));
        Put("Wish", wish, ShopScenery.WishPlace);
        Put("Dark", dark);
    }

    void OfferGoods(bool isOn)
    {
        foreach (var good in strip.Goods)
            good.Draggable = isOn;
    }

    void PutCart()
    {
        // A finger reaches through the wires of its front.
        cartObject = Put("Cart", new Toy(SayWhatItCosts), ShopScenery.Cart).Object;
        cartObject.Add(new SpriteRenderer(ShopScenery.CartBack) { Order = ShopScenery.InCart - 5 });
        cartObject.Put("Light", cartLight).Object.IsOn = false;
        cartObject
            .Put("Front", new SpriteRenderer(ShopScenery.CartFrontSprite) { Order = ShopScenery.CartFront })
            .Object.Put(
                "Price",
                new SpriteRenderer(ShopScenery.PriceTag) { Order = ShopScenery.CartFront + 1 },
                new(-1.05f, 2.2f)
            )
            .Sized(1.4f)
            .Object.Put("Cost", cost, new(0.1f, 0));
    }

    void PutList()
    {
        list = Put(
            "List",
            new SpriteRenderer(ShopScenery.List) { Order = ShopScenery.OnPaper - 2 },
            ShopScenery.ListPlace + ShopScenery.AboveStage
        ).Object;
        foreach (var (i, (kind, count)) in level.List.Index())
            rows.Add(list.Put("Row", new ListRow(kind, count, LookFor), new(0, -0.95f - 1.2f * i)));
    }

    void PutArrow(int side)
    {
        var arrow = Put("Arrow", new Toy(() => Pull(side)), ShopScenery.CabinetPlace + new Vector2(4.2f * side, 2.45f));
        arrow.With(new SpriteRenderer(ShopScenery.Arrow) { Order = ShopScenery.OnShelf + 8, FlipX = side < 0 });
        arrows.Add((arrow.Object, side));
    }

    // They point to where there is another cabinet.
    void ShowArrows()
    {
        foreach (var (arrow, side) in arrows)
            arrow.IsOn = strip.Shown + side >= 0 && strip.Shown + side < strip.Count;
    }

    // Whoever fills the cart already needs no further words.
    Story Prepare()
    {
        yield return Wait.For(ShowFlyer());
        zode.JumpTo(ShopScenery.DogInCart, 1.2f, 0.6f).Then(() => zode.Order = ShopScenery.InCart);
        Sounds.ListDown.Play();
        list.MoveTo(ShopScenery.ListPlace, 0.6f).Eased(Ease.OutBack);
        OfferGoods(true);
        ShowRoles();
        var seen = changes;
        var telling = StartRoutine(ReadList());
        yield return Wait.Until(() => !telling.IsRunning || changes != seen);
        telling.Stop();
        if (changes != seen)
            voice.Stop();
        Guide.IsHeldBack = false;
        Guide.Say(Moment.Task);
    }

    Story ReadList()
    {
        yield return Wait.Seconds(0.6f);
        yield return Wait.For(SayOneOf(listIntro));
        // Of two ice creams, both are named.
        foreach (var row in rows.SelectMany(row => Enumerable.Repeat(row, level.Wanted(row.Kind))))
        {
            row.Pop();
            yield return prices.Say(row.Kind);
        }
        yield return Wait.Seconds(0.3f);
        yield return Wait.While(() => prices.HasMoreToSay || IsSaying);
        Sounds.PopUp.Play();
        walletObject.PunchScale(0.2f, 0.9f, vibrato: 3);
        yield return voice.Play(wallet.Entries[grade == 1 ? 0 : 1]);
        yield return prices.Say(currency.Spoken(level.Budget));
    }

    void ShowWhatIsLeft()
    {
        meter.Show(cart.Left);
        cost.Text = currency.Symbol + Amount.Show(cart.Cost);
        foreach (var row in rows)
            row.Tick(level.Wanted(row.Kind) - cart.Missing(row.Kind));
        changes++;
    }

    void SayWhatIsLeft() => SaySum(cart.Left > 0 ? ShopLines.ThisMuchLeft : ShopLines.WalletIsEmpty, cart.Left);

    void SayWhatItCosts()
    {
        StartRoutine(Saying());

        // Who taps the cart after something on the shelf sends that there, and hears about it instead.
        Story Saying()
        {
            yield return Wait.Seconds(0.35f);
            if (cartLight.Object.IsOn || Clock.Time < costToldAt + Patience.BetweenReminders && costTold == changes)
                yield break;
            (costTold, costToldAt) = (changes, Clock.Time);
            SaySum(cart.Cost > 0 ? ShopLines.CartCosts : ShopLines.CartIsEmpty, cart.Cost);
        }
    }

    // The sum belongs to the words before it, and there is none of nothing.
    void SaySum(ShopLines line, int sum)
    {
        if (!Ducking.IsAnyoneHeard() && !prices.HasMoreToSay)
            StartRoutine(Saying());

        Story Saying()
        {
            var words = Speak(line);
            var place = spoken.Count;
            yield return words;
            if (sum > 0 && spoken.Count == place)
                yield return prices.Say(currency.Spoken(sum));
        }
    }
}
