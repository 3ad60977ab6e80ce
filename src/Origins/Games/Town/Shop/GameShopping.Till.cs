using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

// At the till: everything goes beep, and falls into the bag.
public sealed partial class GameShopping
{
    const int KeepersOrder = 5;
    const int OnCounter = 20;

    readonly SpriteRenderer scanner = new(ShopScenery.Scanner) { Order = OnCounter - 5 };
    readonly TextRenderer display = new("", 0.5f) { Order = OnCounter - 4, Colour = "#BFF0C8" };
    StageObject bag = null!;
    int scanned;

    void PutCheckout()
    {
        view.Object.Position = new Vector3(Screen.Width / Screen.PixelsPerUnit, 0, 0);
        Put("Checkout", new SpriteRenderer(ShopScenery.Checkout), ShopScenery.AtTill(0, 0))
            .With(Sparkling(Sounds.Spare));
        keeper.Order = KeepersOrder;
        Put("Shopkeeper", keeper, ShopScenery.Keeper).Sized(1.16f).With(new Toy(() => keeper.Play("wave")));
        Put("Counter", new SpriteRenderer(ShopScenery.Counter) { Order = 8 }, ShopScenery.AtTill(0, 0))
            .With(Sparkling(Sounds.Spare));
        Put("Scanner", scanner, ShopScenery.ScannerPlace).With(new Toy(Blink));
        Put("Till", new SpriteRenderer(ShopScenery.Till) { Order = OnCounter - 5 }, ShopScenery.TillPlace)
            .With(new Toy(() => Sounds.TillRings.Play()))
            .Object.Put("Sum", display, new(-0.31f, 2.27f));
        bag = Put(
            "Bag",
            new SpriteRenderer(ShopScenery.BagBack) { Order = OnCounter - 2 },
            ShopScenery.BagPlace
        ).Object;
        bag.Add(new BoxCollider { Size = new(1.9f, 2), Offset = new(0, 1) });
        bag.Put("Front", new SpriteRenderer(ShopScenery.Bag) { Order = OnCounter + 4 });
        PutTray();
    }

    // The cart rolls along, and all of it is laid on the belt.
    Story GoToTill()
    {
        Guide.IsHeldBack = true;
        Sounds.Roll.Play();
        foreach (var (i, good) in inCart.Index())
        {
            (good.IsInCart, good.Touched) = (false, null);
            good.OriginalSize = new Vector3(1.25f, 1.25f, 1);
            good.ScaleTo(1.25f, 0.8f);
            good.Settle(OnBelt(i), OnCounter, 1.4f);
        }
        zode.JumpTo(ShopScenery.DogAtTill, 3, 1.5f);
        zode.Order = ShopScenery.InHand;
        yield return view.MoveTo(ShopScenery.AtTill(960, 600), 1.6f).Eased(Ease.InOutSine);
    }

    Story Scan()
    {
        Speak(ShopLines.NowScan);
        foreach (var good in inCart)
            (good.DropTarget, good.Role, good.Dropped) = (scanner.Object, CueRole.Wanted, Pass);
        while (inCart.Count > 0)
        {
            var waiting = inCart.Count;
            yield return Offer(Wait.Until(() => inCart.Count < waiting), PointAtScanner);
            Hand.Hide();
        }
        yield return Wait.Seconds(0.9f);
    }

    // True if it has come as far as the light.
    bool Pass(Good good)
    {
        if (good.Object.Position.X < ShopScenery.ScannerPlace.X - 0.9f)
            return false;
        inCart.Remove(good);
        (good.Dropped, good.DropTarget, good.Role, good.Draggable) = (null, null, CueRole.Toy, false);
        scanned += good.Ware.Price;
        Blink();
        display.Text = currency.Symbol + Amount.Show(good.Ware.Price);
        StartRoutine(FallIntoBag(good, scanned));
        foreach (var (i, next) in inCart.Index())
            if (!next.Dragged)
                next.Settle(OnBelt(i), OnCounter, 0.4f);
        Sounds.Belt.Play();
        return true;
    }

    Story FallIntoBag(Good good, int total)
    {
        yield return good.Settle(ScanPoint, OnCounter, 0.15f);
        good.ScaleTo(0.95f, 0.5f);
        yield return good.Settle(
            ShopScenery.BagPlace + new Vector2(Chance.Range(-0.35f, 0.35f), 1.45f),
            OnCounter + 1,
            0.5f
        );
        good.Object.SetParent(bag);
        good.Object.Need<BoxCollider>().Enabled = false;
        display.Text = currency.Symbol + Amount.Show(total);
    }

    static Vector2 OnBelt(int place) => ShopScenery.AtTill(330 - 150 * place, 712);

    static Vector2 ScanPoint => ShopScenery.ScannerPlace + new Vector2(0, 0.05f);

    void Blink()
    {
        Sounds.Beep.Play();
        scanner.Sprite = ShopScenery.ScannerLit;
        CallAfter(nameof(Dim), 0.4f);
    }

    [Operation]
    void Dim() => scanner.Sprite = ShopScenery.Scanner;

    Beat PointAtScanner()
    {
        Speak(ShopLines.ThisIsTheScanner);
        return Hand.Drag(inCart[0], ScanPoint);
    }
}
