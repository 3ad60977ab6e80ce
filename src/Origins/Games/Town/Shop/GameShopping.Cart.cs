using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

// Into the cart, and out of it again. The dog has something to say about whatever it did not wish for.
public sealed partial class GameShopping
{
    // From the middle of its floor, to the sides and above.
    static readonly Vector2 reachOfCart = new(2.7f, 4.4f);

    // Whoever lifts something over the rim wants it out.
    static readonly Vector2 rimOfCart = new(2, 2.7f);

    const string Bought = "Cart";

    readonly List<Good> inCart = [];
    Ware? tooDear;
    bool isWelcome;

    // The child has put something in, and nobody has asked yet whether it is still there.
    bool isUnderWay;
    int changes;

    // Of them, when the child was last told what the cart costs. Who asks on hears it only now and then.
    int costTold = -1;
    double costToldAt;

    static Vector2 IntoCart => ShopScenery.Cart + new Vector2(-0.6f, 1.7f);

    Good MakeGood(Ware ware)
    {
        var good = Put(
                "Good",
                new Good(ware)
                {
                    DropTarget = cartObject,
                    // "Drag it to me!"
                    OtherPlaces = [zode.Object],
                    Dropped = Drop,
                    Carried = isCarried => cartLight.Object.IsOn = isCarried && onBelt.Count == 0,
                    Touched = touched => prices.SayAside(touched.Ware.Kind),
                }
            )
            .Sized(Good.Size);
        if (IsPutAside(ware))
            good.StepBack();
        return good;
    }

    void KeepCart()
    {
        var wares = level.Wares.ToList();
        if (inCart.Count == 0)
            Forget(Bought);
        else
            Note(Bought, string.Join(' ', cart.Wares.Select(ware => wares.IndexOf(ware))));
    }

    // Whoever was called away stands before the shelves, with all that lay in the cart, or at the till.
    void TakeUpCart()
    {
        if (!HasDone(Bought))
            return;
        foreach (var ware in Recall(Bought).Split(' ').Select(place => level.Wares.ElementAt(int.Parse(place))))
            if (cart.TryAdd(ware))
                LayIntoCart(MakeGood(ware));
        view.Object.Position = new Vector3(inCart.Exists(IsScanned) ? TillPaper.View : default, 0);
        strip.Object.IsOn = true;
        list.Position = new Vector3(ShopScenery.ListPlace, 0);
        OfferGoods(true);
        (zode.Object.Position, zode.Order) = (new Vector3(ShopScenery.DogInCart, 0), ShopScenery.InCart);
        StandAtTill();
    }

    Story FillCart()
    {
        for (var isDone = false; !isDone; )
        {
            var seen = changes;
            var change = Wait.Until(() => changes != seen);
            ShowRoles();
            isWelcome = false;
            yield return cart.IsComplete
                ? Wait.Any(change, StartRoutine(ThinkAgain()))
                : Offer(change, ShowWishes, () => StartRoutine(ShowMissing()));
            Hand.Hide();
            isDone = cart.IsComplete && changes == seen;
            if (isWelcome)
                BeGlad();
            if (tooDear is { } refused)
            {
                yield return Wait.For(TakeOut(withDearOnes: true));
                Fetch(refused);
            }
            tooDear = null;
        }
        Bark();
        zode.Play("cheer");
        while (cart.FindFaults(withDearOnes: false).Places != null)
            yield return Wait.For(TakeOut(withDearOnes: false));
        // What is in the cart now stays there.
        using (InputController.Disabled)
            yield return Wait.Seconds(0.8f);
    }

    // What is on the list, and only lacked the money, need not be carried twice.
    void Fetch(Ware refused)
    {
        if (cart.Missing(refused.Kind) <= 0 || !level.IsBestBuy(refused) || !cart.TryAdd(refused))
            return;
        var good = strip.Find(refused);
        good.LeaveShelf();
        LayIntoCart(good);
        KeepCart();
    }

    // Whoever has just heard that there is a better buy may still take that.
    Story ThinkAgain()
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        if (cart.FindFaults().Fault == Fault.TooDear)
            yield return Wait.Seconds(Patience.Thinking);
    }

    void BeGlad()
    {
        if (MissingRows.Sum(row => cart.Missing(row.Kind)) == 1 && !spoken.Contains(ShopLines.JustOneMore))
            Speak(ShopLines.JustOneMore);
        else
            Guide.Praise();
    }

    // True if it stays where it was dropped.
    bool Drop(Good good)
    {
        var way = good.Object.Position.AsVector2() - ShopScenery.Cart;
        var reach = good.IsInCart ? rimOfCart : reachOfCart;
        var isOverCart = Math.Abs(way.X) < reach.X && way.Y < reach.Y;
        if (good.IsInCart)
        {
            if (!isOverCart)
                Remove(good);
            return !isOverCart;
        }
        // Once all lies on the belt, nothing more is bought.
        if (!isOverCart || onBelt.Count > 0)
            return false;
        if (!cart.TryAdd(good.Ware))
        {
            Sounds.Wiggle.Play();
            walletObject.PunchTurn(9, 0.6f, vibrato: 4);
            tooDear = good.Ware;
            changes++;
            return false;
        }
        LayIntoCart(good);
        KeepCart();
        if (cart.FaultOf(cart.Wares.Count - 1) is { } fault)
            Doubt(good.Ware, fault);
        else
        {
            (isWelcome, isUnderWay) = (true, !Hand.Acts);
            Hit();
            zode.Play("hop");
        }
        return true;
    }

    // It may stay for now, and the child may think of it.
    void Doubt(Ware ware, Fault fault)
    {
        Miss(isTold: false);
        Sounds.Sniff.Play();
        zode.Play("surprise");
        Speak(
            ware.IsNotForDogs ? ShopLines.NotForDogs
            : fault == Fault.TooDear ? WhyDear(ware)
            : ReasonOf(fault)
        );
        if (fault == Fault.TooDear)
            strip.Find(level.BestOf(ware.Kind)).Call();
    }

    void LayIntoCart(Good good)
    {
        good.IsInCart = true;
        good.DropTarget = null;
        good.OtherPlaces = [];
        good.Role = CueRole.Toy;
        good.Tapped = TakeBack;
        inCart.Add(good);
        Sounds.Drop.Play();
        good.Settle(ShopScenery.InsideCart(inCart.Count - 1), ShopScenery.InCart + 1);
        good.OriginalSize = Vector3.One;
        good.ScaleTo(1, 0.3f);
        ShowWhatIsLeft();
    }

    // What nobody wished for leaves at a tap, too.
    bool TakeBack(Good good)
    {
        if (!good.IsInCart || cart.FaultOf(inCart.IndexOf(good)) == null)
            return false;
        Remove(good);
        return true;
    }

    // Back to the shelf, where another one stands already.
    void Remove(Good good)
    {
        cart.RemoveAt(inCart.IndexOf(good));
        inCart.Remove(good);
        good.Dropped = null;
        good.Tapped = null;
        good.Draggable = false;
        good.IsInCart = false;
        Sounds.BackToWallet.Play();
        good.JumpTo(ShopScenery.CabinetPlace + new Vector2(0, 2), 2.5f, 0.7f).Then(good.Object.Destroy);
        good.ScaleTo(0.3f, 0.7f);
        foreach (var (i, other) in inCart.Index())
            other.Settle(ShopScenery.InsideCart(i), ShopScenery.InCart + 1);
        ShowWhatIsLeft();
        KeepCart();
    }
}
