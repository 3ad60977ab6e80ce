using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

// What is still missing: the dog dreams of it, the list leads to its shelf, and there it shines.
public sealed partial class GameShopping
{
    // Of what is frozen.
    static readonly ParticleKind breath = ParticleKind.Dust with { Burst = 16, Speed = (1, 3), Size = (0.4f, 0.9f) };

    // What stands before the child comes first.
    IEnumerable<ListRow> MissingRows =>
        rows.Where(row => cart.Missing(row.Kind) > 0)
            .OrderByDescending(row => strip.CabinetOf(strip.Find(level.BestOf(row.Kind))) == strip.Shown);

    void Bark()
    {
        Sounds.Bark.Play();
        if (MissingRows.FirstOrDefault() is { } row && zode.Order == ShopScenery.InCart)
            wish.Show(row.Kind);
    }

    // Whoever was called away in the middle of its shopping finds the cart as it left it, and the list, too.
    Story AwaitChild()
    {
        isUnderWay = false;
        Hand.Hide();
        yield return Wait.For(Nap.Take());
        yield return Guide.Say(Nap.Greeting, Moment.Task);
        yield return Guide.Say(Moment.Task);
    }

    Beat ShowWishes()
    {
        foreach (var row in MissingRows)
            row.Pop();
        return wish.Show(MissingRows.First().Kind);
    }

    void LookFor(string kind)
    {
        prices.SayNext(kind);
        if (cart.Missing(kind) > 0)
            StartRoutine(PointOut(kind));
        else
            inCart.Where(good => good.Ware.Kind == kind).ToList().ForEach(good => good.Call());
    }

    Story PointOut(string kind)
    {
        yield return ShowCabinet(strip.CabinetOf(strip.Find(level.BestOf(kind))));
        Sounds.Sparkle.Play();
        // Which of them is the best buy, the child finds out.
        var alike = strip.Goods.Where(good => good.Ware.Kind == kind).ToList();
        zode.LookAt(alike[0].Object.Position.AsVector2());
        alike.ForEach(good => good.Call());
    }

    // Beside the first and the last one there is none, and they come back.
    void Pull(int side) => ShowCabinet(Math.Clamp(strip.Shown + side, 0, strip.Count - 1));

    Beat ShowCabinet(int cabinet)
    {
        if (cabinet != strip.Shown && level.Cabinets[cabinet].Category == "Frozen Foods")
            Shiver();
        var moving = strip.Show(cabinet);
        ShowArrows();
        ShowRoles();
        return moving;
    }

    void Shiver()
    {
        Particles.Burst(breath, ShopScenery.CabinetPlace + new Vector2(0, 2));
        zode.Shake(0.07f, 1.2f, vibrato: 14);
        zode.Play("surprise");
    }

    // What a child sees: whatever is missing stands here, or else behind its row of the list.
    void ShowRoles()
    {
        foreach (var good in strip.Goods)
            good.Role =
                !good.Draggable ? CueRole.Toy
                : cart.Missing(good.Ware.Kind) > 0 && level.IsBestBuy(good.Ware) ? CueRole.Wanted
                : CueRole.Wrong;
        var isHere = strip.Goods.Any(good => good.Role == CueRole.Wanted && strip.CabinetOf(good) == strip.Shown);
        foreach (var row in rows)
            row.Role = !isHere && cart.Missing(row.Kind) > 0 ? CueRole.Wanted : CueRole.Toy;
    }

    Story ShowMissing()
    {
        if (isUnderWay && Nap.IsDue)
        {
            yield return Wait.For(AwaitChild());
            yield break;
        }
        var wanted = level.BestOf(MissingRows.First().Kind);
        var cabinet = strip.CabinetOf(strip.Find(wanted));
        if (cabinet != strip.Shown)
        {
            Speak(ShopLines.AnotherShelf);
            yield return ShowCabinet(cabinet);
        }
        // While the shelves moved, another one may have taken its place.
        yield return Hand.Drag(strip.Find(wanted), IntoCart);
    }
}
