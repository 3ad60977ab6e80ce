namespace Corvanta.Games.Town.Shop;

// When the money is not enough, or all is found: what nobody wished for rises out of the cart, and the dog says why.
public sealed partial class GameShopping
{
    // From then on they keep out of the way.
    const int NotOnListBeforeStepBack = 2;
    const int DearBeforeStepBack = 3;

    readonly DarkBackground dark = new(ShopScenery.Dark);
    int timesNotOnList;
    int timesDear;

    bool IsPutAside(Ware ware) =>
        (timesNotOnList >= NotOnListBeforeStepBack && level.Wanted(ware.Kind) == 0)
        || (timesDear >= DearBeforeStepBack && !level.IsBestBuy(ware));

    /// <param name="withDearOnes">Off, once all is found: what was dear may stay.</param>
    Story TakeOut(bool withDearOnes)
    {
        if (withDearOnes)
            yield return Wait.For(SayOneOf(tooMuch));
        // Meanwhile the child may have put in more, and hears about that first, or have taken something out by itself.
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        var (fault, places) = cart.FindFaults(withDearOnes);
        if (places is not { Count: > 0 })
            yield break;
        using var _ = InputController.Disabled;
        var wrong = places.ConvertAll(place => inCart[place]);
        dark.ShowDarkBackground();
        wrong.ForEach(good => good.Rise(2.6f));
        yield return Speak(
            fault == Fault.TooDear ? WhyBack(wrong[0].Ware)
            : fault == Fault.NotOnList && wrong.Count > 1 ? ShopLines.TheyHoppedIn
            : ReasonOf(fault)
        );
        if (fault == Fault.TooDear)
            yield return Wait.For(Compare(wrong[0].Ware));
        wrong.ForEach(Remove);
        Note(fault);
        yield return dark.HideDarkBackground();
        if (fault != Fault.TooDear)
            yield break;
        if (timesDear > 1 && CostsLess(wrong[0].Ware))
            Speak(ShopLines.SeeTheShiningOne);
        yield return Wait.For(PointOut(wrong[0].Ware.Kind));
    }

    // Now this price tag, now that one.
    Story Compare(Ware dear)
    {
        var better = level.BestOf(dear.Kind);
        yield return ShowCabinet(strip.CabinetOf(strip.Find(better)));
        var (low, high) = (strip.TagOf(better), strip.TagOf(dear));
        foreach (var tag in (StageObject[])[low, high])
            DrawOrder.Shift(tag, ShopScenery.InHand);
        foreach (var tag in (StageObject[])[high, low, high, low])
            yield return tag.PunchScale(0.5f, 0.6f, vibrato: 3);
        foreach (var tag in (StageObject[])[low, high])
            DrawOrder.Shift(tag, -ShopScenery.InHand);
    }

    void Note(Fault fault)
    {
        timesNotOnList += fault == Fault.NotOnList ? 1 : 0;
        timesDear += fault == Fault.TooDear ? 1 : 0;
        foreach (var good in strip.Goods)
            if (IsPutAside(good.Ware))
                good.StepBack();
        ShowRoles();
    }

    static ShopLines ReasonOf(Fault fault) => fault == Fault.NotOnList ? ShopLines.NotOnTheList : ShopLines.OneTooMany;

    bool CostsLess(Ware than) => level.BestOf(than.Kind).Price < than.Price;

    // The reason was heard the first time.
    ShopLines WhyBack(Ware dear) => timesDear > 0 && CostsLess(dear) ? ShopLines.BackToTheShelf : WhyDear(dear);

    // What the other one of its kind has for it.
    ShopLines WhyDear(Ware dear) =>
        level.BestOf(dear.Kind).Tag switch
        {
            "ugly" => ShopLines.FunnyShape,
            "local" => ShopLines.FarAndNear,
            "lowq" => ShopLines.StarryCostsMore,
            "big" => ShopLines.BigGivesMore,
            _ when dear.Tag == "fancy" => ShopLines.FancyPaper,
            _ => ShopLines.SameButLess,
        };
}
