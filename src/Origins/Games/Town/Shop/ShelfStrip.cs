/*
 * Lines up the cabinets on one object and slides that object until the shown one stands at
 * CabinetPlace. Add builds a cabinet with its goods, price tags and swipe. A swipe moves the strip
 * through GiveWay; Show slides it to a cabinet, or back after a pull, and ends in Arrive. The list
 * of goods holds what stands on the shelves, as a good that is taken makes way for a new one.
 */
namespace Corvanta.Games.Town.Shop;

/// <summary>The cabinets beside each other. One of them fills the view, and the child pulls the next one in.</summary>
sealed class ShelfStrip : Component
{
    /// <summary>
    /// Cabinet n lies 16 * n to the right of the first, and Rest goes as far to the left: with
    /// Shown at 2 the strip stands 32 left of CabinetPlace.X.
    /// </summary>
    const float Between = 16;
    const float Seconds = 0.5f;

    readonly List<Good> goods = [];
    readonly List<StageObject> cabinets = [];
    readonly Dictionary<Ware, StageObject> tags = [];
    Tween? moving;
    bool isPulled;

    public int Shown { get; private set; }

    public int Count => cabinets.Count;

    /// <summary>Where they stand, unless a finger pulls at them.</summary>
    public float Rest => ShopScenery.CabinetPlace.X - Between * Shown;

    public IReadOnlyList<Good> Goods => goods;

    public void Add(
        Cabinet cabinet,
        Currency currency,
        Func<Ware, Good> make,
        Action<Ware> priceTapped,
        Action<int> pulled
    )
    {
        // Count does not include this cabinet yet, so the first lies at 0 and the second at 16.
        var paper = Object.Put(
            "Cabinet",
            new SpriteRenderer(CabinetPaper.Of(cabinet.Category)),
            new(Between * Count, 0)
        );
        foreach (var (i, ware) in cabinet.Wares.Index())
        {
            var place = CabinetPaper.OnBoard(i, cabinet.Columns);
            Stock(make, ware, paper.Object, place);
            var tag = paper.Object.Put("Price", new Toy(() => priceTapped(ware)), place - new Vector2(0.1f, 0.22f));
            tag.With(new SpriteRenderer(ShopScenery.PriceTag) { Order = ShopScenery.OnShelf + 2 });
            tag.Object.Put(
                "Amount",
                ShopScenery.NewAmount(
                    0.34f,
                    width: 0.76f,
                    ShopScenery.OnShelf + 3,
                    currency.Symbol + Amount.Show(ware.Price)
                ),
                new(0.1f, 0)
            );
            tags[ware] = tag.Object;
        }
        paper.Object.Add(new BoxCollider { Size = new(6.6f, 4.4f), Offset = new(0, 2) });
        paper.Object.Add(new Swipe(GiveWay, pulled));
        cabinets.Add(paper.Object);
        HideOthers();
    }

    /// <summary>
    /// Gives the one on the shelf now, not one that was taken before. It is null if the strip has
    /// no such ware, in spite of the mark at the end.
    /// </summary>
    public Good Find(Ware ware) => goods.Find(good => good.Ware == ware)!;

    public StageObject TagOf(Ware ware) => tags[ware];

    /// <summary>The cabinet in which this is sold.</summary>
    public int CabinetOf(Good good) => cabinets.IndexOf(good.Object.Parent!);

    public Beat Show(int cabinet)
    {
        // Nothing to slide: the caller gets the last slide to wait for, or one frame if there was
        // none. After a pull the strip has to go back even to the same cabinet, but then without
        // the sound.
        if (cabinet == Shown && !isPulled)
            return moving ?? Wait.Frame;
        if (cabinet != Shown)
            ShopSounds.Shelves.Play();
        (Shown, isPulled) = (cabinet, false);
        moving?.Kill();
        // The one that leaves and the one that comes are both seen on the way; Arrive turns the
        // others off again.
        cabinets.ForEach(each => each.IsOn = true);
        return moving = this.MoveXTo(Rest, Seconds).Eased(Ease.OutBack).Then(Arrive);
    }

    // Not while they are on their way.
    void GiveWay(float way)
    {
        if (moving is { IsOver: false })
            return;
        isPulled = true;
        // The way is counted from Rest, not from the last position, so repeated calls do not add
        // up.
        Object.Position = Object.Position with { X = Rest + way };
    }

    void Arrive()
    {
        // A good goes back to a remembered position when it is let go, and that has shifted along
        // with the strip.
        goods.ForEach(good => good.FeelAtHome());
        HideOthers();
    }

    // The till is as near as the next cabinet.
    void HideOthers()
    {
        foreach (var (i, cabinet) in cabinets.Index())
            cabinet.IsOn = i == Shown;
    }

    // Another one stands there as soon as it is taken.
    Good Stock(Func<Ware, Good> make, Ware ware, StageObject cabinet, Vector2 place)
    {
        var good = make(ware);
        good.Object.SetParent(cabinet);
        good.Object.LocalPosition = new Vector3(place, 0);
        good.Taken = () =>
        {
            // It leaves the list first, so that Find and Arrive no longer reach it. The new one
            // gets a Taken of its own, and so the shelf fills up each time.
            goods.Remove(good);
            Stock(make, ware, cabinet, place).Role = good.Role;
            // The shelves may move on without it.
            good.Object.SetParent(null);
        };
        goods.Add(good);
        return good;
    }
}
