using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

// The shopkeeper takes the money with his trunk, and out of it comes what was too much.
public sealed partial class GameShopping
{
    Vector2 TrunkTip => trunk.PlaceOf("ring7") - new Vector2(0, 0.3f);

    // The shopkeeper and his trunk.
    Beat Act(string motion)
    {
        trunk.Play(motion);
        return keeper.Play(motion);
    }

    void Toot()
    {
        if (keeper.Doing != "idle")
            return;
        Sounds.TrunkGives.Play();
        Act("give");
    }

    // Up the trunk, which is no place for money to stay, and out again into the till.
    Story TakeMoney()
    {
        Sounds.ExactlyPaid.Play();
        yield return Wait.Seconds(0.7f);
        yield return Act("reach");
        var taken = money.FindAll(each => each.IsOnTray);
        foreach (var cash in taken)
        {
            money.Remove(cash);
            Sounds.TrunkTakes.Play();
            cash.ScaleTo(0.15f, 0.4f);
            yield return cash.MoveTo(TrunkTip, 0.4f).Eased(Ease.InBack);
            Swallow(cash);
        }
        yield return Wait.Seconds(0.4f);
        Sounds.EarsFlap.Play();
        yield return Act("swallow");
        yield return Wait.For(FillTill(taken));
        yield return bill.Stamp();
        yield return Wait.Seconds(0.5f);
    }

    // A lump goes up the trunk.
    void Swallow(Cash cash)
    {
        cash.Object.IsOn = false;
        var lump = Put(
            "Lump",
            new SpriteRenderer(TillPaper.Lump) { Order = trunk.Order + 1 },
            TrunkTip + new Vector2(0, 0.3f)
        );
        lump.MoveTo(trunk.PlaceOf("ring1"), 0.5f).Eased(Ease.InOutSine).Then(lump.Object.Destroy);
    }

    Story FillTill(List<Cash> taken)
    {
        var drawer = Put(
            "Drawer",
            new SpriteRenderer(TillPaper.Drawer) { Order = OnCounter - 6 },
            TillPaper.TillPlace + new Vector2(0, 0.5f)
        );
        Sounds.TillRings.Play();
        drawer.MoveBy(new Vector2(0, -0.6f), 0.25f).Eased(Ease.OutBack);
        Act("blow");
        yield return Wait.Seconds(0.6f);
        Sounds.TrunkGives.Play();
        foreach (var cash in taken)
        {
            (cash.Object.IsOn, cash.Object.Position) = (true, new Vector3(TrunkTip, 0));
            cash.ScaleTo(0.5f, 0.3f);
            cash.JumpTo(TillPaper.TillPlace - new Vector2(0, 0.2f), 1.6f, 0.6f).Then(() => Ring(cash));
            yield return Wait.Seconds(0.16f);
        }
        yield return Wait.Seconds(0.8f);
        Particles.Burst(ParticleKind.Stars, TillPaper.TillPlace);
    }

    static void Ring(Cash cash)
    {
        (cash.IsCoin ? Sounds.CoinDown : Sounds.NoteDown).Play();
        cash.Object.Destroy();
    }

    // One after the other, and then it is the child's.
    Story GiveChange()
    {
        List<Cash> change = [];
        foreach (var value in payment.Change)
        {
            Act("give");
            yield return Wait.Seconds(0.5f);
            Sounds.TrunkGives.Play();
            var cash = Put("Change", new Cash(value, currency) { Draggable = false }, TrunkTip);
            cash.Sized(cash.Size);
            cash.Settle(
                TillPaper.TrayPlace + new Vector2(-2.1f + change.Count % 4 * 1.4f, 0.35f - change.Count / 4 * 0.75f),
                0.6f
            );
            change.Add(cash);
            yield return Wait.Seconds(0.6f);
        }
        yield return Speak(ShopLines.WeGetBack);
        yield return prices.Say(currency.Spoken(-payment.Missing));
        AskFor(ShopLines.OurMoney);
        yield return Offer(Wait.Any([.. change.Select(cash => cash.Tap())]), () => Hand.Tap(change[0]));
        Hand.Hide();
        foreach (var (i, cash) in change.Index())
        {
            Sounds.BackToWallet.Play();
            cash.JumpTo(PlaceInPurse(InARow + i), 2, 0.7f).After(0.12f * i);
        }
        yield return Wait.Seconds(0.9f);
    }
}
