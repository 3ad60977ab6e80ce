using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

// The money goes onto the tray, box after box.
public sealed partial class GameShopping
{
    const float ReachOfTray = 3.3f;
    const int InARow = 4;
    const float WidthOfUnit = 0.48f;
    const float WidthOfTray = 6.2f;

    const string Laid = "Tray";

    readonly List<Cash> money = [];
    readonly List<SpriteRenderer> units = [];
    readonly TextRenderer onTray = ShopScenery.NewAmount(0.4f, width: 0.76f, ShopScenery.OnPaper + 1);
    readonly TextRenderer stillDue = ShopScenery.NewAmount(0.4f, width: 0.76f, ShopScenery.OnPaper + 1);
    readonly SpriteRenderer trayLight = new(TillPaper.TrayLight) { Order = OnCounter - 7 };
    StageObject tray = null!;
    Payment payment = null!;
    int moves;

    IReadOnlyList<int> InWallet => [.. money.Where(each => !each.IsOnTray).Select(each => each.Value)];

    void PutTray()
    {
        tray = Put("Tray", new SpriteRenderer(TillPaper.Tray) { Order = OnCounter - 6 }, TillPaper.TrayPlace).Object;
        tray.Add(Cue.Hint().While(() => prices.IsSpeaking));
        tray.Put("Light", trayLight).Object.IsOn = false;
        Put("Purse", new SpriteRenderer(TillPaper.Purse) { Order = OnCounter - 6 }, TillPaper.PursePlace);
    }

    Story Pay()
    {
        payment = new(cart.Cost, level.GivesChange);
        Sounds.BillPrints.Play();
        bill.Say(currency.Symbol + Amount.Show(cart.Cost));
        yield return Speak(ShopLines.AllTogether);
        yield return prices.Say(currency.Spoken(cart.Cost));
        LayOutMoney();
        AskFor(ShopLines.NowPay);
        while (!payment.IsPaid)
        {
            var seen = moves;
            ShowRolesOfMoney();
            yield return Offer(Wait.Until(() => moves != seen), ShowBoxes, PointAtMoney);
            Hand.Hide();
        }
        Right();
        foreach (var cash in money)
            (cash.Role, cash.DropTarget, cash.Draggable) = (CueRole.Toy, null, false);
        yield return Wait.For(TakeMoney());
        if (payment.Missing < 0)
            yield return Wait.For(GiveChange());
        else if (level.CanSave && InWallet.Count > 0)
        {
            Sounds.Sparkle.Play();
            Particles.Burst(ParticleKind.Sparkles, TillPaper.PursePlace);
            yield return Speak(ShopLines.MoneyLeft);
        }
    }

    Cash NextMoney => money.Find(each => !each.IsOnTray && each.Value == payment.Next(InWallet))!;

    static Vector2 PlaceInPurse(int place) =>
        TillPaper.PursePlace + new Vector2(-2.2f + place % InARow * 1.47f, 0.55f - place / InARow * 1.1f);

    // Also where some has been taken back.
    Vector2 FreePlaceOnTray =>
        money
            .Select(
                (_, place) =>
                    TillPaper.TrayPlace + new Vector2(-2.1f + place % InARow * 1.4f, 0.35f - place / InARow * 0.75f)
            )
            .First(place => !money.Exists(each => each.IsOnTray && each.OriginalPosition.AsVector2() == place));

    void LayOutMoney()
    {
        // Whoever was called away finds on the tray what it had laid there.
        var laid = Recall(Laid).Split(' ');
        foreach (var (i, value) in level.Money.Index())
        {
            var cash = Put("Money", new Cash(value, currency), TillPaper.At(-200, 1000));
            cash.Sized(cash.Size);
            cash.Dropped = DropMoney;
            cash.Carried = isCarried => trayLight.Object.IsOn = isCarried;
            money.Add(cash);
            if (laid.Contains($"{i}") && payment.TryAdd(value, InWallet))
                LayOnTray(cash);
            else
                cash.Settle(PlaceInPurse(i), 0.4f + 0.1f * i);
        }
        var count = (cart.Cost + 1) / Amount.One;
        var width = Math.Min(WidthOfUnit, WidthOfTray / count);
        for (var i = 0; i < count; i++)
            units.Add(
                Put(
                        "Unit",
                        new SpriteRenderer(TillPaper.Unit) { Order = ShopScenery.OnPaper - 2 },
                        TillPaper.TrayPlace + new Vector2((i - (count - 1) / 2f) * width, -1.5f)
                    )
                    .Sized(width / WidthOfUnit)
            );
        PutTag("On the tray", onTray, side: -1);
        PutTag("Still due", stillDue, side: 1).Colour = TillPaper.Unpaid;
        ShowSums();

        SpriteRenderer PutTag(string name, TextRenderer sum, int side)
        {
            var tag = Put(
                    name,
                    new SpriteRenderer(ShopScenery.PriceTag) { Order = ShopScenery.OnPaper },
                    TillPaper.TrayPlace + new Vector2(side * (width * count / 2 + 0.7f), -1.5f)
                )
                .Sized(1.2f);
            tag.Object.Put("Sum", sum, new(0.1f, 0));
            return tag;
        }
    }

    void LayOnTray(Cash cash)
    {
        cash.Settle(FreePlaceOnTray);
        cash.IsOnTray = true;
    }

    void ShowSums()
    {
        foreach (var (i, unit) in units.Index())
            unit.Sprite =
                payment.OnTray >= Math.Min((i + 1) * Amount.One, cart.Cost) ? TillPaper.UnitPaid : TillPaper.Unit;
        onTray.Text = currency.Symbol + Amount.Show(payment.OnTray);
        stillDue.Text = currency.Symbol + Amount.Show(Math.Max(0, payment.Missing));
    }

    bool DropMoney(Cash cash)
    {
        var place = cash.Object.Position.AsVector2();
        var isGiven = IsOverKeeper(place);
        var isOverTray = isGiven || Vector2.Distance(place, TillPaper.TrayPlace) < ReachOfTray;
        if (isOverTray == cash.IsOnTray)
            return false;
        if (cash.IsOnTray)
        {
            cash.IsOnTray = false;
            payment.TakeBack(cash.Value);
            Sounds.BackToWallet.Play();
            cash.Settle(PlaceInPurse(money.IndexOf(cash)));
        }
        else if (payment.TryAdd(cash.Value, InWallet))
        {
            Hit();
            if (isGiven)
                Act("give");
            (cash.IsCoin ? Sounds.CoinDown : Sounds.NoteDown).Play();
            LayOnTray(cash);
        }
        else
        {
            Miss(isTold: false);
            Speak(ShopLines.WorthTooMuch);
            wish.Object.Position = new Vector3(TillPaper.WishAtTill, 0);
            wish.ShowSum(stillDue.Text);
            return false;
        }
        Note(Laid, string.Join(' ', money.Index().Where(each => each.Item.IsOnTray).Select(each => each.Index)));
        ShowSums();
        FallSilent();
        if (payment.OnTray > 0)
            prices.Say(currency.Spoken(payment.OnTray));
        moves++;
        return true;
    }

    // Whoever pays gives the money to the shopkeeper, and he lays it down.
    static bool IsOverKeeper(Vector2 place) =>
        Math.Abs(place.X - TillPaper.Keeper.X) < 1.7f && place.Y > TillPaper.Keeper.Y - 0.3f;

    void ShowRolesOfMoney()
    {
        var next = payment.Next(InWallet);
        foreach (var cash in money)
        {
            cash.DropTarget = cash.IsOnTray ? null : tray;
            cash.Role =
                cash.IsOnTray ? CueRole.Toy
                : cash.Value == next ? CueRole.Wanted
                : CueRole.Wrong;
        }
    }

    // One after the other fills.
    Beat ShowBoxes()
    {
        foreach (var (i, unit) in units.Index())
            unit.PunchScale(0.4f, 0.6f, vibrato: 3).After(0.12f * i);
        return Advise(ShopLines.FillTheBoxes);
    }

    Beat PointAtMoney()
    {
        Advise(ShopLines.TakeTheWigglyOne);
        NextMoney.PunchTurn(14, 1, vibrato: 6);
        return Hand.Drag(NextMoney, TillPaper.TrayPlace);
    }
}
