using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

// At the till: everything goes beep, and falls into the bag.
public sealed partial class GameShopping
{
    const int OnCounter = 20;

    readonly SpriteRenderer scanner = new(TillPaper.Scanner) { Order = OnCounter - 5 };
    readonly TextRenderer display = new("", 0.5f) { Order = OnCounter - 4, Colour = "#BFF0C8" };
    readonly Bill bill = new();
    readonly List<Good> onBelt = [];
    StageObject bag = null!;
    int scanned;

    static Vector2 InBag => TillPaper.BagPlace + new Vector2(Chance.Range(-0.35f, 0.35f), 1.45f);

    static Vector2 ScanPoint => TillPaper.ScannerPlace + new Vector2(0, 0.05f);

    void PutCheckout()
    {
        Put("Checkout", new SpriteRenderer(TillPaper.Checkout), TillPaper.At(0, 0)).With(Sparkling(Sounds.Spare));
        Put("Bill", bill, TillPaper.BillPlace);
        Put("Counter", new SpriteRenderer(TillPaper.Counter) { Order = 8 }, TillPaper.At(0, 0))
            .With(Sparkling(Sounds.Spare));
        Put("Scanner", scanner, TillPaper.ScannerPlace).With(new Toy(Blink));
        Put("Till", new SpriteRenderer(TillPaper.Till) { Order = OnCounter - 5 }, TillPaper.TillPlace)
            .With(new Toy(() => Sounds.TillRings.Play()))
            .Object.Put("Sum", display, new(-0.31f, 2.27f));
        bag = Put("Bag", new SpriteRenderer(TillPaper.BagBack) { Order = OnCounter - 2 }, TillPaper.BagPlace).Object;
        bag.Add(new BoxCollider { Size = new(1.9f, 2), Offset = new(0, 1) });
        bag.Put("Front", new SpriteRenderer(TillPaper.Bag) { Order = OnCounter + 4 });
        bag.IsOn = false;
        PutTray();
    }

    // The cart rolls along, all of it is laid on the belt, and the dog brings the bag.
    Story GoToTill()
    {
        Guide.IsHeldBack = true;
        Sounds.Roll.Play();
        LayOnBelt();
        zode.JumpTo(TillPaper.DogAtTill, 3, 1.5f);
        zode.Order = ShopScenery.InHand;
        yield return view.MoveTo(TillPaper.View, 1.6f).Eased(Ease.InOutSine);
        zode.Play("hop");
        yield return Wait.Seconds(0.4f);
        Sounds.BagOpens.Play();
        (bag.IsOn, bag.LocalScale) = (true, new Vector3(1, 0.05f, 1));
        yield return bag.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }

    void LayOnBelt()
    {
        foreach (var good in inCart)
        {
            good.IsInCart = false;
            good.Touched = null;
            good.Tapped = null;
            if (IsScanned(good))
            {
                Repack(good);
                continue;
            }
            if (onBelt.Find(other => other.Ware.Kind == good.Ware.Kind) is { } first)
            {
                first.Gather(good);
                continue;
            }
            good.OriginalSize = new Vector3(1.25f, 1.25f, 1);
            good.ScaleTo(1.25f, 0.8f);
            good.Settle(OnBelt(onBelt.Count), OnCounter, 1.4f);
            onBelt.Add(good);
        }
    }

    static string DeedOf(Good good) => $"Scanned {good.Ware.Kind}";

    bool IsScanned(Good good) => HasDone(DeedOf(good));

    // Before the child was called away, it has gone beep.
    void Repack(Good good)
    {
        Charge(good.Ware.Price);
        display.Text = currency.Symbol + Amount.Show(scanned);
        (good.Order, good.Object.Position) = (OnCounter + 1, new Vector3(InBag, 0));
        PutIntoBag(good);
    }

    void Charge(int price)
    {
        scanned += price;
        bill.Grow(scanned / (float)cart.Cost);
    }

    void PutIntoBag(Good good)
    {
        good.Object.SetParent(bag);
        good.Object.Need<BoxCollider>().Enabled = false;
    }

    Story Scan()
    {
        if (onBelt.Count > 0)
            AskFor(ShopLines.NowScan);
        foreach (var good in onBelt)
        {
            good.DropTarget = scanner.Object;
            good.Role = CueRole.Wanted;
            good.Dropped = Pass;
        }
        while (onBelt.Count > 0)
        {
            var waiting = onBelt.Count;
            yield return Offer(Wait.Until(() => onBelt.Count < waiting), ShowScanning);
            Hand.Hide();
        }
        yield return Wait.Seconds(0.9f);
        yield return Wait.While(() => prices.HasMoreToSay);
    }

    // True if it has come as far as the light.
    bool Pass(Good good)
    {
        if (good.Object.Position.X < TillPaper.ScannerPlace.X - 0.9f)
            return false;
        onBelt.Remove(good);
        good.Dropped = null;
        good.DropTarget = null;
        good.Role = CueRole.Toy;
        good.Draggable = false;
        Note(DeedOf(good));
        Charge(good.Price);
        Blink();
        FallSilent();
        // What a heap costs is not the price of one.
        prices.SayNext(good.Count == 1 ? NameAndPrice(good.Ware) : currency.Spoken(good.Price));
        display.Text = currency.Symbol + Amount.Show(good.Price);
        StartRoutine(FallIntoBag(good, scanned));
        foreach (var (i, next) in onBelt.Index())
            if (!next.Dragged)
                next.Settle(OnBelt(i), OnCounter, 0.4f);
        Sounds.Belt.Play();
        return true;
    }

    Story FallIntoBag(Good good, int total)
    {
        yield return good.Settle(ScanPoint, OnCounter, 0.15f);
        good.ScaleTo(0.95f, 0.5f);
        yield return good.Settle(InBag, OnCounter + 1, 0.5f);
        PutIntoBag(good);
        bag.PunchScale(new Vector2(0.06f, -0.08f), 0.4f, vibrato: 4);
        yield return Wait.Seconds(0.8f);
        display.Text = currency.Symbol + Amount.Show(total);
    }

    static Vector2 OnBelt(int place) => TillPaper.At(305 - 190 * place, 712);

    void Blink()
    {
        Sounds.Beep.Play();
        scanner.Sprite = TillPaper.ScannerLit;
        CallAfter(nameof(Dim), 0.4f);
    }

    [Operation]
    void Dim() => scanner.Sprite = TillPaper.Scanner;

    Beat ShowScanning()
    {
        Blink();
        scanner.PunchScale(0.08f, 0.7f, vibrato: 3);
        Advise(ShopLines.ThisIsTheScanner);
        onBelt[0].Call();
        return Hand.Drag(onBelt[0], ScanPoint);
    }
}
