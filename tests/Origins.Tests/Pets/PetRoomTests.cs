using Corvanta.HQ;
using Corvanta.Look.Cast;
using Corvanta.Origins.Tests.Children;
using Corvanta.PetRoom;

namespace Corvanta.Origins.Tests.Pets;

public sealed class PetRoomTests : ClassicTest
{
    static PetManager Room => Find.First<PetManager>()!;

    int Flowers => Game.Show.Lines.Count(line => line.Text.EndsWith("a flower for you!"));

    static PetSaveData Pets => PetSaveManager.LoadPetSaveData();

    [Theory]
    [InlineData(0, false, "HQ-3in1")]
    [InlineData(2, false, "PetRoomTransition")]
    [InlineData(2, true, "CatchThePet")]
    public void The_basket_in_the_headquarters_leads_to_the_bunnies(int bunnies, bool hides, string scene)
    {
        Give(bunnies, hides);
        Game.Open("HQ-3in1");
        var basket = Find.Named("Basket")!.Need<HQThing>();
        Game.Show.PlayUntil(() => basket.IsOpen);
        basket.Object.Need<Tappable>().Tapped.Run(basket);
        Game.Show.Play(3);
        Assert.Equal(scene, Scenes.Active.Name);
    }

    [Fact]
    public void A_child_feeds_a_bunny_and_fills_the_tank()
    {
        Visit(bunnies: 1);
        var (finger, bunny) = (new Finger(Game.Show), Room.Bunnies[0]);
        bunny.Status.HungerLevel = -0.01f;

        OpenShed(finger);
        finger.Tap(Room.Shed.FindAnyFoodBoxInStock()!.Object);
        Game.Show.PlayUntil(() => bunny.Status.HungerLevel > 2.5f, atMost: 40);
        Assert.Equal(1, bunny.Status.EatingTimesInRow);

        bunny.Status.ThirstLevel = -0.01f;
        finger.Tap(Room.Tank.Object);
        Game.Show.PlayUntil(() => bunny.Status.DrinkingTimesInRow > 0 && !Room.Tank.IsEngaged, atMost: 60);
        Assert.False(Room.Tank.IsEmpty);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_bunny_runs_after_food_in_the_childs_hand_until_it_is_given_it(int fingers)
    {
        Visit(bunnies: 1);
        var hand = Enumerable.Range(0, fingers).Select(id => new Finger(Game.Show, id)).ToList();
        var bunny = Room.Bunnies[0];
        OpenShed(hand[0]);
        var far = Meadow.Nearest.Spot(bunny.Here.X < 0 ? 0.9f : 0.1f, 0.5f);

        hand.ForEach(finger => finger.Press(Room.Shed.FindAnyFoodBoxInStock()!.Object));
        hand.ForEach(finger => finger.MoveTo(Aim.World(far.X, far.Y), frames: 12));
        Game.Show.PlayUntil(() => Vector2.Distance(bunny.Here, far) < 1.5f, atMost: 20);
        Assert.Equal(0, bunny.Status.EatingTimesInRow);

        hand.ForEach(finger => finger.MoveTo(bunny, frames: 12));
        hand.ForEach(finger => finger.Release());
        Game.Show.PlayUntil(() => bunny.Status.EatingTimesInRow == 1, atMost: 6);
        Assert.DoesNotContain(Find.All<FoodPiece>(), piece => piece.IsHeld);
    }

    [Fact]
    public void A_broom_sweeps_up_whatever_it_is_pushed_over()
    {
        Visit(bunnies: 1);
        for (var pile = 1; pile <= 3; pile++)
            Room.Poops.CreatePoop(4, Meadow.Nearest.Spot(0.25f * pile, 0.5f), Meadow.Nearest);
        var finger = new Finger(Game.Show);
        OpenShed(finger);

        finger.Press(Room.Shed.Broom.Object);
        foreach (var pile in Room.Poops.Piles.ToList())
            finger.MoveTo(pile, frames: 20);
        finger.Release();

        Game.Show.PlayUntil(() => Room.Poops.Piles.Count == 0, atMost: 2);
    }

    [Fact]
    public void A_broom_sweeps_up_what_it_is_brought_near_to()
    {
        Visit(bunnies: 1);
        Room.Poops.CreatePoop(4, Meadow.Nearest.Spot(0.6f, 0.5f), Meadow.Nearest);
        var (finger, pile) = (new Finger(Game.Show), Room.Poops.Piles[0].Here);
        OpenShed(finger);

        finger.Drag(Room.Shed.Broom.Object, Aim.World(pile.X - 0.8f, pile.Y));

        Game.Show.PlayUntil(() => !Room.Poops.IsAvailablePoop, atMost: 3);
    }

    [Fact]
    public void A_short_push_is_enough_for_the_broom()
    {
        Visit(bunnies: 1);
        Room.Poops.CreatePoop(4, Meadow.Nearest.Spot(0.5f, 0.5f), Meadow.Nearest);
        Room.Poops.ShowBroomStick();
        Game.Show.Play(1);
        var broom = Room.Poops.BroomStick.Object.Position;
        new Finger(Game.Show).Drag(
            Aim.World(broom.X, broom.Y + 0.8f),
            Aim.World(broom.X + 20f / Screen.PixelsPerUnit, broom.Y + 0.8f)
        );
        Game.Show.PlayUntil(() => !Room.Poops.IsAvailablePoop, atMost: 3);
    }

    [Fact]
    public void A_pile_that_the_broom_has_come_for_is_not_dug_under()
    {
        Visit(bunnies: 1);
        Room.Poops.CreatePoop(4, Meadow.Nearest.Spot(0.5f, 0.5f), Meadow.Nearest);
        Room.Poops.ShowBroomStick();
        Game.Show.Play(1);

        Room.Poops.GrowOver(Room.Poops.Piles[0]);
        Assert.True(Room.Poops.IsAvailablePoop);
        new Finger(Game.Show).Tap(Room.Poops.BroomStick.Object);
        Game.Show.PlayUntil(() => !Room.Poops.IsAvailablePoop, atMost: 3);
    }

    [Fact]
    public void A_child_that_goes_on_tapping_hears_only_once_where_the_broom_is()
    {
        Visit(bunnies: 1);
        Room.Poops.CreatePoop(4, Meadow.Nearest.Spot(0.7f, 0.5f), Meadow.Nearest);
        var before = Game.Show.Lines.Count(IsAboutShed);
        for (var tap = 0; tap < 8; tap++)
        {
            Room.Poops.Touched(Room.Poops.Piles[0]);
            Game.Show.Play(0.6f);
        }
        Assert.Equal(before + 1, Game.Show.Lines.Count(IsAboutShed));

        static bool IsAboutShed(LogLine line) =>
            line.Text.Contains("the shed. Tap it") || line.Text.Contains("Tap the shed");
    }

    [Fact]
    public void A_child_that_only_watches_hears_the_garden_and_at_night_is_led_out_once()
    {
        Visit(bunnies: 3);
        Game.Show.Play(60);
        var told = Game.Show.Lines.Count;
        Game.Show.Play(120);
        Assert.InRange(Game.Show.Lines.Skip(told).Count(line => line.Text.Contains("Pellix: ")), 0, 1);

        Room.Night.OnNightIn();
        Game.Show.Play(120);
        Assert.Single(Game.Show.Lines, line => line.Text.Contains("Time to be quiet now."));
    }

    [Fact]
    public void The_bunny_that_was_cared_for_most_brings_a_flower_on_the_next_day()
    {
        Visit(bunnies: 3);
        var friend = Room.Bunnies[2];
        Game.Show.PlayUntil(() => !friend.IsBusy && !friend.IsBelow);
        new Finger(Game.Show).Tap(friend);

        Visit(bunnies: 3);
        Assert.Equal(1, Flowers);
        Settings.Delete(Settings.Keys.Single(key => key.StartsWith("PetVisit")));
        Visit(bunnies: 3);
        Assert.Equal(2, Flowers);
        Assert.Contains(Game.Show.Lines.TakeLast(12), line => line.Text.EndsWith($": {friend.Name}"));
    }

    [Fact]
    public void Three_strokes_send_a_bunny_to_sleep_and_the_fifth_pat_sends_it_away()
    {
        Visit(bunnies: 1);
        var (finger, bunny) = (new Finger(Game.Show), Room.Bunnies[0]);
        for (var stroke = 0; stroke < 3; stroke++)
        {
            finger.Drag(bunny, Aim.World(bunny.Head.X + 0.5f, bunny.Head.Y));
            Game.Show.Play(1);
        }
        Game.Show.PlayUntil(() => bunny.IsAsleep, atMost: 3);
        Game.Show.PlayUntil(() => !bunny.IsAsleep, atMost: 35);

        var place = bunny.Here;
        for (var pat = 0; pat < 5; pat++)
        {
            Game.Show.Play(0.4f);
            Game.Show.PlayUntil(() => !bunny.IsBusy && !bunny.IsBelow);
            // Quick ones are one, and so are those of several fingers.
            finger.Press(bunny);
            new Finger(Game.Show, 1).Tap(bunny);
            finger.Release();
            finger.Tap(bunny);
            Assert.Equal((pat + 1) % 5, bunny.Status.TappingTimesInRow);
        }
        Game.Show.Play(4);
        Assert.NotEqual(place, bunny.Here);
    }

    [Fact]
    public void A_double_tap_on_its_roof_or_one_with_two_fingers_opens_the_shed_or_closes_it()
    {
        Visit(bunnies: 1);
        var shed = Room.Shed.Object.Position;
        var (finger, other, roof) = (
            new Finger(Game.Show),
            new Finger(Game.Show, 1),
            Aim.World(shed.X + 1, shed.Y + 4)
        );
        foreach (var opens in (bool[])[true, false])
        {
            finger.Tap(roof);
            finger.Tap(roof);
            Game.Show.Play(1);
            Assert.Equal(opens, Room.Shed.IsOpenShed);
        }
        finger.Press(roof);
        other.Press(roof);
        finger.Release();
        other.Release();
        Game.Show.Play(1);
        Assert.True(Room.Shed.IsOpenShed);
    }

    [Fact]
    public void Six_piles_make_all_sulk_until_one_is_swept_and_the_others_lie_there_tomorrow()
    {
        Visit(bunnies: 2);
        for (var pile = 0; pile < 6; pile++)
            Room.Poops.CreatePoop(4, Meadow.All[pile % 3].Spot(0.7f, 0.5f), Meadow.All[pile % 3]);
        Assert.True(Room.IsDirty);

        var finger = new Finger(Game.Show);
        OpenShed(finger);
        finger.Tap(Room.Shed.Broom.Object);
        Game.Show.Play(0.5f);
        finger.Tap(Room.Poops.BroomStick.Object);
        Game.Show.PlayUntil(() => !Room.IsDirty, atMost: 3);

        Room.SaveBeforeBackToHQ();
        var levels = Room.Bunnies.Select(bunny => bunny.Status.HungerLevel).ToArray();
        Game.Show.Open("PetRoomTransition");
        Game.Show.PlayUntil(() => Room.IsInGame);
        Assert.Equal(5, Room.Poops.Piles.Count);
        Assert.Equal(levels, Room.Bunnies.Select(bunny => bunny.Status.HungerLevel));
    }

    [Fact]
    public void A_bunny_that_is_patted_is_introduced_by_its_own_name()
    {
        Visit(bunnies: 3);
        var bunny = Room.Bunnies[1];
        Game.Show.PlayUntil(() => !bunny.IsBusy && !bunny.IsBelow && !Room.Dialogue.IsSpeaking);
        var told = Game.Show.Lines.Count;

        new Finger(Game.Show).Tap(bunny);

        Game.Show.PlayUntil(() => Game.Show.Lines.Skip(told).Any(line => line.Text.Contains("Pellix: ")));
        Assert.Contains(bunny.Name, Game.Show.Lines.Last(line => line.Text.Contains("Pellix: ")).Text);
    }

    [Fact]
    public void What_a_bunny_likes_best_is_what_Pellix_says() =>
        Assert.All(
            PetBunny.Names.Zip(BunnyNature.All),
            bunny =>
                Assert.Contains(
                    bunny.Second.Food.TrimEnd('y'),
                    PetSounds.Deeds[$"{bunny.First}.food"].Text,
                    StringComparison.OrdinalIgnoreCase
                )
        );

    /// <summary>So a child learns who is who.</summary>
    [Fact]
    public void Pellix_tells_of_whoever_does_what_he_says_and_likes_what_it_eats()
    {
        Visit(bunnies: 2);
        var (finger, read, named) = (new Finger(Game.Show), Game.Show.Lines.Count, "");
        List<string> tales = [];
        string[] visible = ["food", "munch", "look", "sniff", "wash", "nibble", "leap", "dig", "drink"];
        Dictionary<string, string> doing = [];
        for (var second = 0; second < 360; second++)
        {
            // Somebody listens, and brings what the bunny likes best, or something else.
            if (second % 20 == 0)
            {
                finger.Tap(Aim.World(0, 4.6f));
                var (meal, bunny) = (second / 20, Room.Bunnies[second / 20 % 2]);
                bunny.Status.HungerLevel = -0.01f;
                Room.Food.Give(
                    Find.All<FoodBag>(includeInactive: true)
                        .Find(crate => crate.FoodName == bunny.Nature.Food == (meal % 4 < 2))!
                );
            }
            for (var frame = 0; frame < Clock.FramesPerSecond; frame++)
            {
                Game.Show.Step();
                for (; read < Game.Show.Lines.Count; read++)
                    if (Game.Show.Lines[read].Text.Split("Pellix: ") is [_, var words])
                        Hear(words);
            }
        }
        Assert.NotEmpty(tales.Intersect(["food", "munch"]));
        Assert.NotEmpty(tales.Except(["food", "munch"]));

        // First the name, and then what it does. Some have words of their own.
        void Hear(string words)
        {
            var entry = PetSounds.Deeds.Entries.FirstOrDefault(entry => entry.Takes.Any(take => take.Text == words));
            if (entry == null)
                return;
            if (PetBunny.Names.Contains(entry.Name) || entry.Name.Contains('.'))
            {
                named = entry.Name.Split('.')[0];
                doing = Room.Bunnies.ToDictionary(bunny => bunny.Name, DeedOf);
            }
            var deed = entry.Name.Split('.')[^1];
            if (!visible.Contains(deed))
                return;
            tales.Add(deed);
            Assert.Equal(deed, doing[named]);
        }

        static string DeedOf(Bunny bunny) =>
            Find.All<FoodPiece>().Find(piece => piece.TakenBy == bunny && bunny.IsBusy) is { } piece
                ? piece.Name == bunny.Nature.Food
                    ? "food"
                    : "munch"
                : bunny.Actor.Doing;
    }

    [Fact]
    public void A_new_bunny_is_shown_once()
    {
        Settings.SetInt(BunnyList.CATCH_NEW_PET, 1);
        Visit(bunnies: 3);
        Assert.Equal(0, Settings.GetInt(BunnyList.CATCH_NEW_PET, 0));
        Assert.Equal(Pets.ListBunnyType, Room.Bunnies.Select(bunny => bunny.Kind));
    }

    /// <summary>Whatever a child does or leaves undone: nobody begs, sulks or stays below for long, and all are up again.</summary>
    [Theory]
    [InlineData(1, 6)]
    [InlineData(30, 10, Explicit = true)]
    public void Nobody_starves_sulks_for_ever_or_is_stuck_in_a_burrow(int days, int minutes)
    {
        for (var day = 0; day < days; day++)
        {
            Visit(bunnies: 8 - day % 3);
            var care = day % 3;
            var troubles = Room.Bunnies.ToDictionary(bunny => bunny, _ => new Trouble());
            for (var second = 0; second < 60 * minutes && Room.IsInGame; second++)
            {
                Game.Show.Play(1);
                Assert.DoesNotContain(Game.Show.Lines, line => line.Severity == Severity.Error);
                if (care > 0 && second % (30 * care) == 0)
                    Care();
                foreach (var (bunny, trouble) in troubles)
                    trouble.Watch(bunny, Room.IsDirty, $"day {day}, second {second}");
            }
            Room.SaveBeforeBackToHQ();
        }
    }

    void OpenShed(Finger finger)
    {
        finger.Tap(Room.Shed.Object);
        Game.Show.Play(1.5f);
    }

    static void Care()
    {
        Room.Food.Give(Room.Shed.FindAnyFoodBoxInStock()!);
        if (Room.Tank.IsEmpty)
            ((IPressed)Room.Tank).OnPressed(null!);
    }

    void Visit(int bunnies)
    {
        Give(bunnies, hides: false);
        Game.Show.Open("PetRoomTransition");
        Game.Show.PlayUntil(() => Room.IsInGame);
    }

    static void Give(int bunnies, bool hides)
    {
        if (!Progression.HasLoadedData)
            LoadChild();
        if (!Progression.IsStarted)
            Progression.SetStarted();
        if (bunnies > 0)
            BunnyList.SetBunnyToCatchForLevel(bunnies);
        PetSaveManager.SetTimeToCatchBunny(hides);
    }

    sealed class Trouble
    {
        int hungry;
        int thirsty;
        int below;
        int sulking;
        int still;
        Vector2 place;

        public void Watch(Bunny bunny, bool isDirty, string when)
        {
            Count(ref hungry, bunny.Status.IsHungry, 180, "hungry");
            Count(ref thirsty, bunny.Status.IsThirsty, 180, "thirsty");
            Count(ref below, bunny.IsBelow, 10, "in a burrow");
            Count(ref sulking, isDirty, 60, "cross");
            Count(ref still, bunny.Here == place && !bunny.IsAsleep, 150, "on the same spot");
            place = bunny.Here;

            void Count(ref int seconds, bool isSo, int atMost, string what)
            {
                seconds = isSo ? seconds + 1 : 0;
                Assert.True(seconds <= atMost, $"{bunny.Name} has been {what} for {seconds} s: {when}");
            }
        }
    }
}
