/*
 * Follows rescued bots from the pouch to the home and checks what is shown, said and stored on the
 * way. The first test collects five bots on a Playground and compares each seat after each
 * arrival. The second restarts a whole game between sittings, so that its counts can only come
 * from what was stored for each child. The third taps a single bot in an otherwise empty room.
 */
using Corvanta.Dovodizudud.BotReward;
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.MissionArea;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.Scatterbots;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Vadavizezas.Tests.MissionArea;

public sealed class PouchTests
{
    [Fact]
    public void The_fifth_bot_leads_home_and_each_keeps_its_seat_its_colour_and_what_it_has_won()
    {
        using var ground = new Playground();
        // One game was won twice, and one bot had none to offer.
        string?[] games = ["Polly", "Pirate Keys", "Polly", null, "Knight Door"];
        var shells = Look.Cast.Bots.Colours.Split(' ');
        string[] counts = ["One", "Two", "Three", "Four", "Five"];
        foreach (var (i, game) in games.Index())
        {
            // Checked before each bot, this shows that none of the first four leads home.
            Assert.Equal(0, ground.WaysHome);
            // The rescue is noted before the collecting starts, with the same colour that the
            // found copy is painted in.
            PouchData.Rescue(ScatterbotType.Round, game, ColourOf(i));
            var found = MACollectableBot.Template.Copy();
            BotFigure.Paint(found, ColourOf(i));
            var collecting = ground.Pouch.StartRoutine(ground.Pouch.CollectBot(found));
            // Without a costume there is less to see.
            ground.Show.Play(game == null ? 2.7f : 6);
            var pouch = Find.First<MAPouch>()!;
            Assert.Equal($"{i + 1}", pouch.BotNumbers[0].Text);
            // All seats so far are compared, not just the newest, so a bot that changes its hat
            // later is noticed. A null game expects no hat, which matches a figure without that
            // child.
            Assert.Equal(games[..(i + 1)].Select(HatOf), pouch.BotContainerParent.Children.Select(HatOn));
            Assert.Equal(
                games[..(i + 1)].Select((_, bot) => shells[ColourOf(bot)]),
                pouch.BotContainerParent.Children.Select(bot => bot.GetInChildren<Look.Actor>()!.LookOf("body"))
            );
            ground.Show.PlayUntil(() => collecting.IsOver, atMost: 8);
            // The counts are gathered in the order spoken. After the third bot they must be One,
            // Two, Three, so a number that is repeated or left out fails.
            Assert.Equal(
                counts[..(i + 1)],
                ground.Show.Lines.SelectMany(line => counts.Where(count => line.Text.Contains($": {count}!")))
            );
            // The found copy is gone one frame after the collecting ends.
            ground.Show.Step();
            Assert.Empty(Find.All<MACollectableBot>());
            Assert.Equal(Camera.UsualSize, Camera.Main.Size, .5f);
        }
        Assert.Equal(1, ground.WaysHome);

        // Colours are shifted by two so that they differ from the seat numbers: bot 0 gets colour
        // 2. The remainder wraps round at the end of the list.
        int ColourOf(int bot) => (bot + 2) % shells.Length;
        static Sprite? HatOf(string? game) =>
            game == null ? null : BotRewardDataContainer.Default.CostumeOf(game)!.hatAccessorySprite;
        static Sprite? HatOn(StageObject bot) => bot.Child("Figure/hat")?.GetInChildren<SpriteRenderer>()?.Sprite;
    }

    [Fact]
    public void Each_child_keeps_pouch_and_running_total_over_restarts_and_trips_add_up()
    {
        using var game = GameRehearsal.WithFamily(4, 6);
        var children = ModuleRegistry.Instance.GetModule<IUserDataService>().UserData.AllChildProfiles;
        var (mila, theo) = (children[0].profID, children[1].profID);
        Sitting(mila, () => Rescue(ScatterbotType.Round, ScatterbotType.Puzzle));
        Sitting(theo, () => Rescue(ScatterbotType.Round));
        // Round is counted in the first place and Puzzle in the last. Mila's pouch holds one of
        // each, although Theo has played in between.
        Sitting(mila, PouchData.CarryHome, pouch: [1, 0, 0, 1]);
        Sitting(mila, () => Rescue(ScatterbotType.Round, ScatterbotType.Round), total: [1, 0, 0, 1]);
        Sitting(mila, PouchData.CarryHome, pouch: [2, 0, 0, 0], total: [1, 0, 0, 1]);
        // Her first trip brought one Round and one Puzzle, and the second two Round, so the total
        // is 3 and 1.
        Sitting(mila, PouchData.CarryHome, total: [3, 0, 0, 1]);
        Sitting(theo, PouchData.CarryHome, pouch: [1, 0, 0, 0]);

        void Sitting(string child, Action play, int[]? pouch = null, int[]? total = null)
        {
            game.Restart().Start().Show.Finish(ProfileSystem.GetChildProfiles());
            DataSystem.SetUserData("", "", child, "US", "Mila");
            // The counts are compared before anything is played, so they show what earlier
            // sittings left behind. A sitting without numbers expects four zeros.
            Assert.Equal(pouch ?? new int[4], Counts(Store.Load<PouchData>()));
            Assert.Equal(total ?? new int[4], Counts(Store.Load<CollectedScatterbotsData>()));
            play();
            game.Show.Step();
        }

        static void Rescue(params ScatterbotType[] bots) => Array.ForEach(bots, bot => PouchData.Rescue(bot));
        // Sorting by kind gives each number a fixed place, whatever order the kinds were stored
        // in.
        static int[] Counts(CollectedScatterbotsData bots) =>
            [.. bots.CollectedScatterBotsData.OrderBy(kind => kind.BotTypeVal).Select(kind => kind.Count)];
    }

    [Fact]
    public void A_bot_at_home_answers_one_tap_at_a_time_and_goes_back_to_its_habit()
    {
        using var show = new Rehearsal();
        show.Write("Room", () => MACollectableBot.Template.Copy(), MACollectableBot.Template);
        show.Open("Room");
        var (bot, finger) = (Find.First<HRTappableBot>()!, new Finger(show));
        bot.SetIdleAnimation("Bot_InsidePouchIdle-03");
        bot.ToggleInteraction(true);
        finger.Tap(bot);
        var reaction = bot.Animator.StateName;
        // Either reaction may come, but its sound has to match. Comparing both flags at once also
        // rules out that the two sounds play together.
        Assert.Equal(
            reaction == "FC_MA_Laugh" ? (true, false) : (false, true),
            (CollectableBotAudioData.Name.BotLaughs.IsPlaying(), CollectableBotAudioData.Name.BotOoh.IsPlaying())
        );
        show.Play(1);
        // This tap falls into the first reaction and must not hold the bot up: 1.9 seconds after
        // the first tap it is back at its habit.
        finger.Tap(Aim.World(0, .75f));
        show.Play(.9f);
        Assert.Equal("Bot_InsidePouchIdle-03", bot.Animator.StateName);
    }
}
