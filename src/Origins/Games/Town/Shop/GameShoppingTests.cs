using System.Globalization;
using Corvanta.Game.Tests;
using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;
using Records = Corvanta.OriginDataSystem.DataSystem;

namespace Corvanta.Games.Town.Shop;

public sealed class GameShoppingTests
{
    /// <summary>Small hands pull a little at what they had bought, and let go too early.</summary>
    [Fact]
    public void Who_is_called_away_finds_its_cart_and_the_till_and_loses_nothing()
    {
        using var game = new GameRehearsal();
        game.Open("GameShopping_UK");
        game.Show.LetPlay(Temper.Clever, until: () => InCart().Count > 0);

        game.Show.Open("GameShopping_UK");
        game.Show.Play(6);
        PullALittle(game, InCart()[0]);
        Assert.Single(InCart());

        game.Show.LetPlay(Temper.Clever, until: IsAtTill);
        game.Show.Open("GameShopping_UK");
        game.Show.PlayUntil(IsAtTill, atMost: 15);
        game.Show.Play(2);
        PullALittle(game, Find.All<Good>().Find(good => good.DropTarget?.Name == "Scanner")!);
        game.Show.LetPlay(Temper.Clever);

        Assert.True(InGame.IsWon);

        static bool IsAtTill() => Find.Named("Bag") is { IsOn: true };
    }

    [Theory]
    [InlineData("Cart")]
    [InlineData("Zode")]
    public void A_thing_that_was_only_pulled_a_little_was_tapped_and_goes_to_whom_is_tapped_next(string place)
    {
        using var game = new GameRehearsal();
        game.Open("GameShopping_UK");
        game.Show.LetPlay(Temper.Clever, until: () => InCart().Count > 0);
        game.Show.Play(3);
        var wanted = Find.All<Good>().First(good => good.Role == CueRole.Wanted);

        PullALittle(game, wanted);
        new Finger(game.Show).Tap(Find.Named(place)!);

        game.Show.PlayUntil(() => wanted.IsInCart, atMost: 3);
    }

    [Fact]
    public void Who_is_called_away_from_the_till_finds_in_the_bag_what_it_has_scanned_and_on_the_tray_what_it_has_paid()
    {
        using var game = new GameRehearsal();
        OpenAt(game, "GameShopping_UK", 3);
        game.Show.LetPlay(Temper.Clever, until: () => InBag() is [_, ..]);
        var scanned = InBag();
        game.Show.Open("GameShopping_UK");
        game.Show.PlayUntil(() => Find.Named("Bag") is { IsOn: true }, atMost: 15);
        Assert.Equal(scanned, InBag());

        game.Show.LetPlay(Temper.Clever, until: () => OnTray() is [_, ..]);
        var (all, paid) = (InBag(), OnTray());
        game.Show.Open("GameShopping_UK");
        game.Show.PlayUntil(() => Find.First<Cash>() != null, atMost: 25);
        Assert.Equal(paid, OnTray());
        Assert.Equal(all.Count, InBag().Count);
        Assert.DoesNotContain(Find.All<Good>(), good => good.DropTarget?.Name == "Scanner");

        game.Show.LetPlay(Temper.Clever);
        Assert.True(InGame.IsWon);

        static List<string> InBag() =>
            Find.Named("Bag")?.AllInChildren<Good>().ConvertAll(good => good.Ware.Kind) ?? [];

        static List<int> OnTray() => Find.All<Cash>().FindAll(cash => cash.IsOnTray).ConvertAll(cash => cash.Value);
    }

    [Fact]
    public void A_cart_that_was_filled_when_there_was_only_one_list_still_belongs_to_that()
    {
        const string shop = "GameShopping_UK";
        using var game = new GameRehearsal();
        game.Open(shop);
        game.Show.LetPlay(Temper.Clever, until: () => InCart().Count > 0);
        var before = Kinds();
        var record = DataSystemUtility.LoadGameData(shop);
        var grade = record.GetGradeDataForCurrentGradeIndex();
        grade.Completed = 1;
        grade.Notes.Decisions.Clear();
        DataSystemUtility.SaveGameData(shop, record);

        game.Show.Open(shop);
        game.Show.Play(6);
        Assert.Equal(before, Kinds());
        game.Show.LetPlay(Temper.Clever);
        Assert.True(InGame.IsWon);

        static List<string> Kinds() => InCart().ConvertAll(good => good.Ware.Kind);
    }

    [Fact]
    public void Whoever_goes_away_in_the_middle_finds_its_cart_and_its_list_as_they_were()
    {
        using var game = new GameRehearsal();
        game.Open("GameShopping_UK");
        game.Show.LetPlay(Temper.Clever, until: () => InCart().Count > 0);
        var before = InCart().Count;

        game.Show.Play(300);
        Assert.Equal(before, InCart().Count);
        new Finger(game.Show).Tap(new Vector2(20, 20));
        game.Show.Play(3);

        Assert.Contains(game.Show.Lines, line => Nap.Greeting.Takes.Any(take => line.Text.Contains(take.Text!)));
        game.Show.LetPlay(Temper.Clever);
        Assert.True(InGame.IsWon);
    }

    [Fact]
    public void Something_may_be_taken_out_of_the_cart_while_the_dog_says_that_it_is_too_much()
    {
        using var game = new GameRehearsal();
        OpenAt(game, "GameShopping_UK", 5);
        var child = PretendChild.Start(Temper.Clever, Scenes.Named("GameShopping_UK")!);
        game.Show.PlayUntil(() => InCart().Count > 0, atMost: 200);
        child.Object.DestroyNow();
        game.Show.Play(3);
        var finger = new Finger(game.Show);

        // What nobody wished for, until there is no money left for more.
        for (var before = -1; InCart().Count > before; )
        {
            before = InCart().Count;
            var wrong = Sighting.All(cue => cue.Role == CueRole.Wrong && cue.Gesture is Gesture.Drag)[0];
            finger.Drag(wrong.OnScreen, Sight.Centre(((Gesture.Drag)wrong.Cue.Gesture!).To));
            game.Show.Play(1);
        }
        finger.Tap(InCart()[^1]);

        game.Show.LetPlay(Temper.Clever);
    }

    /// <summary>Added up by somebody who reads the tags on the shelves, and what is printed on notes and coins.</summary>
    [Theory]
    [InlineData("GameShopping_UK", 4)]
    [InlineData("GameShopping_USA", 12)]
    public void Price_tags_and_bill_and_voice_and_money_agree(string scene, int grade)
    {
        using var game = new GameRehearsal();
        OpenAt(game, scene, grade);
        var tags = Find.All<Good>(includeInactive: true).ToDictionary(good => good.Ware, TagUnder);
        var budget = Find.First<GameShopping>()!.Budget;
        List<Good> bought = [];
        List<string> said = [];

        game.Show.LetPlay(Temper.Clever, until: () => InCart() is [] ? Written("Sum", "Bill") != "" : KeepCart());
        var bill = Worth(Written("Sum", "Bill"));
        Assert.Equal(bought.Sum(good => Worth(tags[good.Ware])), bill);

        Find.First<PiecedVoice>()!.Begins += said.Add;
        game.Show.PlayUntil(() => Find.First<Cash>() != null);
        Assert.Equal(bill, SumIn(said));

        game.Show.LetPlay(
            Temper.Clever,
            until: () =>
            {
                var laid = Find.All<Cash>().Where(cash => cash.IsOnTray).Sum(Printed);
                Assert.Equal(laid, Worth(Written("Sum", "On the tray")));
                Assert.Equal(Math.Max(0, bill - laid), Worth(Written("Sum", "Still due")));
                return laid >= bill;
            }
        );
        Assert.Equal(1, InGame.Answered);

        bool KeepCart()
        {
            bought = InCart();
            Assert.Equal(budget, Worth(Written("Left", "Wallet")) + bought.Sum(good => Worth(tags[good.Ware])));
            return false;
        }

        static string TagUnder(Good good) =>
            good
                .Object.Parent!.AllInChildren<TextRenderer>(includeInactive: true)
                .MinBy(text => Vector2.Distance(text.Object.Position.AsVector2(), good.Object.Position.AsVector2()))!
                .Plain;

        static string Written(string name, string on) => Find.Named(on)!.Child(name)!.Need<TextRenderer>().Plain;

        static decimal Printed(Cash cash) =>
            decimal.Parse(cash.Object.Need<SpriteRenderer>().Sprite!.Name, CultureInfo.InvariantCulture);
    }

    [Theory]
    [InlineData("ShoppingGameCurriculum_UK", false)]
    [InlineData("ShoppingGameCurriculum_UK", true)]
    [InlineData("ShoppingGameCurriculum_US", false)]
    [InlineData("ShoppingGameCurriculum_US", true)]
    public void Every_level_can_be_bought_and_paid(string table, bool takesDearOne)
    {
        using var show = new Rehearsal();
        for (var grade = 1; grade <= 30; grade++)
        for (var visits = 0; visits < ShoppingLevel.ListsOfGrade; visits++)
        {
            var level = ShoppingLevel.Of(table, grade, visits);
            var cart = new Cart(level);
            foreach (var (kind, count) in level.List)
                for (var i = 0; i < count; i++)
                {
                    var twins = level.Wares.Where(ware => ware.Kind == kind).ToList();
                    var best = Assert.Single(twins, level.IsBestBuy);
                    var chosen = takesDearOne && cart.Wares.Count == 0 ? twins.Find(ware => ware != best) : null;
                    Assert.True(cart.TryAdd(chosen ?? best), $"{table} {grade}: there is no money for {kind}.");
                }
            Assert.True(cart.IsComplete);
            Assert.Null(cart.FindFaults(withDearOnes: false).Places);

            var (payment, wallet) = (new Payment(cart.Cost, level.GivesChange), level.Money.ToList());
            while (!payment.IsPaid)
            {
                var next = payment.Next(wallet);
                Assert.True(payment.TryAdd(next, wallet), $"{table} {grade}: {cart.Cost} cannot be paid.");
                wallet.Remove(next);
            }
            Assert.True(level.GivesChange || payment.Missing == 0, $"{table} {grade}: there is no exact money.");
            Assert.Equal(-payment.Missing, payment.Change.Sum());
        }
    }

    [Theory]
    [InlineData("13", true, "10 5", "1 1")]
    [InlineData("9.5", true, "5 5", "0.5")]
    [InlineData("2.5", true, "20", "10 5 1 1 0.5")]
    [InlineData("13", false, "10 2 1", "")]
    [InlineData("13", false, "10 5 2 1", "")]
    [InlineData("4", false, "1 1 1 2", "1")]
    public void Change_is_counted_out_to_the_last_half(string bill, bool givesChange, string paid, string change)
    {
        var payment = new Payment(Amount.Read(bill), givesChange);
        var wallet = Read(paid);
        foreach (var value in wallet.ToList())
            if (payment.TryAdd(value, wallet))
                wallet.Remove(value);

        Assert.Equal(Read(change), payment.Change);

        static List<int> Read(string money) =>
            [.. money.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Amount.Read)];
    }

    [Fact]
    public void Who_asks_the_list_sees_all_that_is_called_so_and_not_only_the_best_buy()
    {
        using var game = new GameRehearsal();
        OpenAt(game, "GameShopping_UK", 3);
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Good>().Exists(good => good.Role == CueRole.Wanted));
        var row = Find.All<ListRow>().First(row => Alike(row).Count > 1);

        new Finger(game.Show).Tap(row);
        game.Show.Play(2);

        Assert.All(Alike(row), good => Assert.True(good.Object.Child("Glow")!.IsOn));

        static List<Good> Alike(ListRow row) =>
            Find.All<Good>(includeInactive: true).FindAll(good => !good.IsInCart && good.Ware.Kind == row.Kind);
    }

    [Fact]
    public void What_nobody_needs_leaves_the_cart_before_what_is_dear()
    {
        using var show = new Rehearsal();
        var level = ShoppingLevel.Of("ShoppingGameCurriculum_UK", 3);
        var wares = level.Wares.ToList();
        var dear = wares.Find(ware => level.Wanted(ware.Kind) > 0 && !level.IsBestBuy(ware))!;
        var cart = new Cart(level);
        cart.TryAdd(dear);
        Assert.Equal((Fault.TooDear, 0), (cart.FindFaults().Fault, Assert.Single(cart.FindFaults().Places)));

        // Who has thought better of it has bought one too many, and keeps the better one.
        cart.TryAdd(level.BestOf(dear.Kind));
        Assert.Equal((Fault.TooMany, 0), (cart.FindFaults().Fault, Assert.Single(cart.FindFaults().Places)));
        cart.RemoveAt(1);

        cart.TryAdd(wares.Find(ware => level.Wanted(ware.Kind) == 0)!);
        Assert.Equal((Fault.NotOnList, 1), (cart.FindFaults().Fault, Assert.Single(cart.FindFaults().Places)));
    }

    [Fact]
    public void What_is_taken_leaves_another_in_its_place_even_while_the_shelves_move()
    {
        using var show = new Rehearsal();
        var strip = new StageObject("Shelves").Add(new ShelfStrip());
        foreach (var cabinet in ShoppingLevel.Of("ShoppingGameCurriculum_UK", 12).Cabinets)
            strip.Add(cabinet, Currency.Pounds, MakeGood, _ => { }, _ => { });
        var taken = strip.Goods[0];
        var place = taken.Object.LocalPosition;
        strip.Show(1);
        show.Play(0.2f);

        taken.LeaveShelf();

        Assert.Equal(place, strip.Find(taken.Ware).Object.LocalPosition);

        static Good MakeGood(Ware ware) => new StageObject("Good").Add(new Good(ware));
    }

    [Fact]
    public void Shelves_follow_the_finger_and_come_back_where_there_are_no_more()
    {
        using var game = new GameRehearsal();
        OpenAt(game, "GameShopping_UK", 12);
        game.Show.LetPlay(Temper.Clever, until: () => InCart().Count > 0);
        var strip = Find.First<ShelfStrip>()!;
        strip.Show(0);
        game.Show.Play(1);
        var rest = strip.Object.Position.X;
        // Above the goods, and beside them.
        var grip = Camera.Main.ToScreen(ShopScenery.CabinetPlace + new Vector2(0, 4.1f));

        Assert.Equal((0, true), Pull(-100));
        Assert.Equal((0, true), Pull(300));
        Assert.Equal((1, false), Pull(-300));
        strip.Show(strip.Count - 1);
        game.Show.Play(1);
        Assert.Equal((strip.Count - 1, false), Pull(-300));

        (int Shown, bool IsAtRest) Pull(float way)
        {
            Input.Feed(new PointerDown(grip));
            game.Show.Step();
            Input.Feed(new PointerMove(grip + new Vector2(way / 3, 0)));
            game.Show.Play(0.3f);
            Assert.Equal(way / 3 / Screen.PixelsPerUnit, strip.Object.Position.X - strip.Rest, 0.02f);
            Input.Feed(new PointerMove(grip + new Vector2(way, 0)));
            game.Show.Step();
            Input.Feed(new PointerUp(grip + new Vector2(way, 0)));
            game.Show.Play(1);
            return (strip.Shown, Math.Abs(strip.Object.Position.X - rest) < 0.01f);
        }
    }

    [Fact]
    public void Things_are_called_what_they_look_like_and_the_list_is_read_from_above()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameShopping_UK");
        List<string> said = [];
        Find.First<PiecedVoice>()!.Begins += said.Add;
        game.Show.LetPlay(Temper.Clever, until: () => Find.Named("Flyer") != null);
        game.Show.PlayUntil(() => !Find.First<GameShopping>()!.Guide.IsHeldBack);
        var rows = Find.All<ListRow>()
            .OrderByDescending(row => row.Object.Position.Y)
            .Select(row => LookOf(row.Object));
        Assert.Contains(string.Join(' ', rows), string.Join(' ', said));

        foreach (var good in Find.All<Good>())
        {
            game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
            new Finger(game.Show).Tap(good);
            game.Show.Play(0.2f);
            Assert.Equal(LookOf(good.Object), said[^1]);
        }

        foreach (var priced in Find.All<Toy>().FindAll(toy => toy.Object.Name is "Price" or "Wallet"))
        {
            game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
            said.Clear();
            new Finger(game.Show).Tap(priced);
            game.Show.Play(6);
            Assert.Equal(Worth(priced.Object.AllInChildren<TextRenderer>()[0].Plain), SumIn(said));
        }
    }

    /// <summary>Also of a child that takes whatever it likes.</summary>
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Guessing)]
    public void The_list_has_a_tick_for_each_thing_and_what_the_dog_says_of_the_cart_is_so(Temper temper)
    {
        using var game = new GameRehearsal();
        OpenAt(game, "GameShopping_UK", 2);
        List<string> bought = [];
        var claims = new Claims(
            game.Show,
            ("isn't on our list|Nobody wished", () => Looks().Exists(look => BoxesFor(look) == 0)),
            (
                "enough of these|plenty of those",
                () => Looks().Exists(look => Looks().Count(look.Equals) > BoxesFor(look))
            ),
            ("Just one more thing", () => Find.All<ListRow>().Sum(Missing) == 1)
        );
        game.Show.LetPlay(
            temper,
            until: () =>
            {
                bought = Looks() is [_, ..] looks ? looks : bought;
                return Find.Named("Bag") is { IsOn: true };
            }
        );

        // Nothing is to be said of a cart that fills up as it should.
        if (temper != Temper.Clever)
            claims.Check();
        foreach (var row in Find.All<ListRow>())
        {
            var got = bought.Count(LookOf(row.Object).Equals);
            Assert.Equal((got, got), (Count(row, "Box"), Count(row, "Tick")));
        }

        static List<string> Looks() => InCart().ConvertAll(good => LookOf(good.Object));

        static int Missing(ListRow row) => Math.Max(0, Count(row, "Box") - Looks().Count(LookOf(row.Object).Equals));

        static int BoxesFor(string look) =>
            Find.All<ListRow>().Where(row => LookOf(row.Object) == look).Sum(row => Count(row, "Box"));

        static int Count(ListRow row, string part) =>
            row.Object.Children.Count(each => each.Name == part && each.LocalScale.X > 0.5f);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    public void What_the_dog_says_of_two_prices_is_seen_on_the_flyer(int grade)
    {
        using var game = new GameRehearsal();
        OpenAt(game, "GameShopping_USA", grade);
        var claims = new Claims(
            game.Show,
            ("bumpy one", () => OnFlyer("").Exists(good => good.Ware.Tag == "ugly")),
            ("one has a bow", () => OnFlyer("ribbon") is [_]),
            ("little house", () => OnFlyer("little house") is [_]),
            ("starry one", () => OnFlyer("little star") is [_]),
            ("the big one", () => OnFlyer("").Exists(good => good.Ware.Tag == "big"))
        );
        game.Show.LetPlay(Temper.Thinking, until: () => InCart() is [_, ..]);
        claims.Check();

        static List<Good> OnFlyer(string badge) =>
            Find.Named("Flyer")!
                .AllInChildren<Good>()
                .FindAll(good =>
                    badge == ""
                    || good.Object.AllInChildren<SpriteRenderer>().Exists(part => part.Sprite!.Name == badge)
                );
    }

    // It climbs by itself, whatever the child's grade.
    static void OpenAt(GameRehearsal game, string scene, int grade)
    {
        game.Show.Finish(Scenes.Prepare(scene));
        Records.SetCurrentGameData(scene);
        var record = Records.GetCurrentGameData()!;
        while (record.GradeList.Count < grade)
            record.GradeList.Add(new());
        record.CurrentGrade = grade;
        Records.SaveCurrentGameData();
        game.Show.Open(scene);
    }

    static void PullALittle(GameRehearsal game, Good good)
    {
        var at = Sight.Centre(good.Object);
        new Finger(game.Show).Drag(at, at + new Vector2(50, 10));
        game.Show.Play(2);
    }

    static decimal Worth(string price) => decimal.Parse(price[1..], CultureInfo.InvariantCulture);

    // "13", "UK more", "50", "UK parts"
    static decimal SumIn(List<string> said) =>
        said.Zip(said.Skip(1))
            .Where(pair => pair.First.All(char.IsDigit))
            .Sum(pair => decimal.Parse(pair.First) / (pair.Second.EndsWith("parts") ? 100 : 1));

    static List<Good> InCart() => Find.All<Good>().FindAll(good => good.IsInCart);

    static string LookOf(StageObject thing) => thing.Child("Picture")!.Need<SpriteRenderer>().Sprite!.Name;
}
