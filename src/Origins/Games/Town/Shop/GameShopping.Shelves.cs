using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

// Between the shelves: what is on the list comes into the cart.
public sealed partial class GameShopping
{
    // From the middle of its floor, to the sides and above.
    static readonly Vector2 reachOfCart = new(2.7f, 4.4f);

    readonly List<Good> inCart = [];
    readonly List<ListRow> rows = [];
    readonly TextRenderer left = new("", 0.62f)
    {
        Order = ShopScenery.OnPaper + 1,
        Area = new(0.95f, 0.7f),
        AutoSize = (0.3f, 0.62f),
    };
    ShelfStrip strip = null!;
    StageObject cartObject = null!;
    StageObject walletObject = null!;
    bool isOverBudget;
    bool isWelcome;
    int changes;

    static Vector2 IntoCart => ShopScenery.Cart + new Vector2(-0.6f, 1.7f);

    void PutShelves()
    {
        Put("Shelves", new SpriteRenderer(ShopScenery.Shelves), Screen.Spot(0, 0)).With(Sparkling(Sounds.Spare));
        cartObject = Put(
            "Cart",
            new SpriteRenderer(ShopScenery.CartBack) { Order = ShopScenery.InCart - 5 },
            ShopScenery.Cart
        ).Object;
        strip = Put("Cabinets", new ShelfStrip(), ShopScenery.CabinetPlace);
        foreach (var wares in level.Cabinets)
            strip.Add(wares, currency, MakeGood, ware => prices.SayAside(null, ware.Price), Pull);
        Put("Zode", zode, ShopScenery.Cart + new Vector2(1, 1.45f)).With(new Toy(() => Sounds.Bark.Play()));
        Put(
                "Cart's front",
                new SpriteRenderer(ShopScenery.CartFrontSprite) { Order = ShopScenery.CartFront },
                ShopScenery.Cart
            )
            .With(new Toy(SayWhatItCosts));
        PutList();
        walletObject = Put("Wallet", new Toy(SayWhatIsLeft), ShopScenery.WalletPlace)
            .With(new SpriteRenderer(ShopScenery.Wallet) { Order = ShopScenery.OnPaper - 2 })
            .Object;
        walletObject.Add(Cue.Hint().While(() => prices.IsSpeaking));
        walletObject.Put("Left", left, new(1.07f, 0.58f));
        if (strip.Count > 1)
            foreach (var side in (int[])[-1, 1])
                PutArrow(side);
        ShowWhatIsLeft();
    }

    void PutList()
    {
        var list = Put(
            "List",
            new SpriteRenderer(ShopScenery.List) { Order = ShopScenery.OnPaper - 2 },
            ShopScenery.ListPlace
        );
        foreach (var (i, (kind, count)) in level.List.Index())
            rows.Add(list.Object.Put("Row", new ListRow(kind, count, LookFor), new(0, -0.95f - 1.2f * i)));
    }

    void PutArrow(int side)
    {
        var arrow = Put("Arrow", new Toy(() => Pull(side)), ShopScenery.CabinetPlace + new Vector2(4.2f * side, 2.6f));
        arrow.With(new SpriteRenderer(ShopScenery.Arrow) { Order = ShopScenery.OnShelf + 8, FlipX = side < 0 });
    }

    Good MakeGood(Ware ware) =>
        Put(
                "Good",
                new Good(ware)
                {
                    DropTarget = cartObject,
                    Dropped = Drop,
                    Touched = touched => prices.SayAside(touched.Ware.Kind),
                }
            )
            .Sized(Good.Size);

    // The shopkeeper greets the two from her till, today's prices are looked at, and then the money.
    Story Prepare()
    {
        keeper.Play("wave");
        yield return voice.Play(Chance.Pick(hello.Entries));
        yield return view.MoveTo(Vector2.Zero, 1.2f).Eased(Ease.InOutSine);
        if (level.Competency != "List")
            using (InputController.Disabled)
                yield return Wait.For(ShowFlyer());
        walletObject.PunchScale(0.15f, 0.8f, vibrato: 3);
        yield return voice.Play(wallet.Entries[Grade == 1 ? 0 : 1]);
        yield return prices.Say(null, level.Budget);
    }

    Story FillCart()
    {
        while (!cart.IsComplete)
        {
            var seen = changes;
            ShowRoles();
            isWelcome = false;
            yield return Offer(Wait.Until(() => changes != seen), () => StartRoutine(ShowMissing()));
            Hand.Hide();
            if (isWelcome)
                Guide.Praise();
            if (isOverBudget)
                yield return Wait.For(TakeOut(withDearOnes: true));
            isOverBudget = false;
        }
        Sounds.Bark.Play();
        zode.Play("cheer");
        while (cart.FindFaults(withDearOnes: false).Places != null)
            yield return Wait.For(TakeOut(withDearOnes: false));
        yield return Wait.Seconds(0.8f);
    }

    // True if it stays where it was dropped.
    bool Drop(Good good)
    {
        var way = good.Object.Position.AsVector2() - ShopScenery.Cart;
        var isOverCart = Math.Abs(way.X) < reachOfCart.X && way.Y < reachOfCart.Y;
        if (good.IsInCart)
        {
            if (!isOverCart)
                Remove(good);
            return !isOverCart;
        }
        if (!isOverCart)
            return false;
        isWelcome = cart.Missing(good.Ware.Kind) > 0 && level.IsBestBuy(good.Ware);
        if (!cart.TryAdd(good.Ware))
        {
            Sounds.Wiggle.Play();
            walletObject.PunchTurn(9, 0.6f, vibrato: 4);
            (isOverBudget, isWelcome) = (true, false);
            changes++;
            return false;
        }
        if (isWelcome)
            Hit();
        else
        {
            Miss(isTold: false);
            Sounds.Sniff.Play();
            zode.Play("surprise");
        }
        strip.Restock(good, MakeGood(good.Ware));
        LayIntoCart(good);
        if (good.Ware.IsNotForDogs)
            Speak(ShopLines.NotForDogs);
        return true;
    }

    void LayIntoCart(Good good)
    {
        good.Object.SetParent(null);
        (good.IsInCart, good.DropTarget, good.Role) = (true, null, CueRole.Toy);
        inCart.Add(good);
        Sounds.Drop.Play();
        good.Settle(ShopScenery.InsideCart(inCart.Count - 1), ShopScenery.InCart + 1);
        good.OriginalSize = Vector3.One;
        good.ScaleTo(1, 0.3f);
        ShowWhatIsLeft();
    }

    // Back to the shelf, where another one stands already.
    void Remove(Good good)
    {
        cart.RemoveAt(inCart.IndexOf(good));
        inCart.Remove(good);
        good.Dropped = null;
        Sounds.BackToWallet.Play();
        good.JumpTo(ShopScenery.CabinetPlace + new Vector2(0, 2), 2.5f, 0.7f).Then(good.Object.Destroy);
        good.ScaleTo(0.3f, 0.7f);
        foreach (var (i, other) in inCart.Index())
            other.Settle(ShopScenery.InsideCart(i), ShopScenery.InCart + 1);
        ShowWhatIsLeft();
    }

    void ShowWhatIsLeft()
    {
        left.Text = currency.Symbol + Amount.Show(cart.Left);
        foreach (var row in rows)
            row.Tick(level.Wanted(row.Kind) - cart.Missing(row.Kind));
        changes++;
    }

    void SayWhatIsLeft() => StartRoutine(SaySum(ShopLines.ThisMuchLeft, cart.Left));

    void SayWhatItCosts() => StartRoutine(SaySum(ShopLines.CartCosts, cart.Cost));

    Story SaySum(ShopLines line, int sum)
    {
        if (Ducking.IsAnyoneHeard())
            yield break;
        yield return Speak(line);
        yield return prices.Say(null, sum);
    }

    void LookFor(string kind)
    {
        prices.SayAside(kind);
        var good = strip.Goods.First(good => good.Ware.Kind == kind && level.IsBestBuy(good.Ware));
        ShowCabinet(ShelfStrip.CabinetOf(good));
        good.Call();
    }

    // After the last cabinet comes the first.
    void Pull(int side) => ShowCabinet((strip.Shown + side + strip.Count) % strip.Count);

    void ShowCabinet(int cabinet)
    {
        strip.Show(cabinet);
        ShowRoles();
    }

    // What a child sees: whatever is missing stands here, or else behind its row of the list.
    void ShowRoles()
    {
        foreach (var good in strip.Goods)
            good.Role = cart.Missing(good.Ware.Kind) > 0 && level.IsBestBuy(good.Ware) ? CueRole.Wanted : CueRole.Wrong;
        var isHere = strip.Goods.Any(good => good.Role == CueRole.Wanted && ShelfStrip.CabinetOf(good) == strip.Shown);
        foreach (var row in rows)
            row.Role = !isHere && cart.Missing(row.Kind) > 0 ? CueRole.Wanted : CueRole.Toy;
    }

    Story ShowMissing()
    {
        var good = strip
            .Goods.OrderByDescending(good => ShelfStrip.CabinetOf(good) == strip.Shown)
            .First(good => cart.Missing(good.Ware.Kind) > 0 && level.IsBestBuy(good.Ware));
        if (ShelfStrip.CabinetOf(good) != strip.Shown)
        {
            Speak(ShopLines.AnotherShelf);
            ShowCabinet(ShelfStrip.CabinetOf(good));
            yield return Wait.Seconds(0.7f);
        }
        yield return Hand.Drag(good, IntoCart);
    }

    // What the other one of its kind has for it.
    ShopLines WhyDear(Ware dear) =>
        level
            .Cabinets.SelectMany(wares => wares)
            .First(ware => ware.Kind == dear.Kind && level.IsBestBuy(ware))
            .Tag switch
        {
            "ugly" => ShopLines.FunnyShape,
            "local" => ShopLines.FarAndNear,
            "cheap" when dear.Tag == "" => ShopLines.SameButLess,
            _ when dear.Tag == "fancy" => ShopLines.FancyPaper,
            _ => ShopLines.BackToTheShelf,
        };

    /// <param name="withDearOnes">Off, once all is found: what was dear may stay.</param>
    Story TakeOut(bool withDearOnes)
    {
        var (fault, places) = cart.FindFaults(withDearOnes);
        if (withDearOnes)
            yield return voice.Play(Chance.Pick(tooMuch.Entries));
        if (places is not { Count: > 0 })
            yield break;
        using var _ = InputController.Disabled;
        var wrong = places.ConvertAll(place => inCart[place]);
        wrong.ForEach(good => good.Call());
        yield return Speak(
            !withDearOnes ? ShopLines.TheyHoppedIn
            : fault == Fault.NotOnList ? ShopLines.NotOnTheList
            : fault == Fault.TooMany ? ShopLines.OneTooMany
            : WhyDear(wrong[0].Ware)
        );
        wrong.ForEach(Remove);
        yield return Wait.Seconds(0.7f);
        if (fault != Fault.TooDear || !withDearOnes)
            yield break;
        Speak(ShopLines.SeeTheShiningOne);
        var better = strip.Goods.First(good => good.Ware.Kind == wrong[0].Ware.Kind && level.IsBestBuy(good.Ware));
        ShowCabinet(ShelfStrip.CabinetOf(better));
        better.Call();
    }
}
