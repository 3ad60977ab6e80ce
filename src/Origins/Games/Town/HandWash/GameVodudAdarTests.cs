/*
 * Plays the hand-washing game through GameRehearsal and checks what is said against what can be
 * seen. Most tests open the game with a number of answers already given, 0 for a first visit and 1
 * for a later one, let a player of some Temper act until a condition holds, and then look through
 * the stage for sprites and named objects. Ticks are recognized by the sprite WashPose.Tick, the
 * runaway by the place it is nearest to. One test needs no game and only compares the texts of the
 * sound table.
 */
using System.Text.RegularExpressions;
using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Town.HandWash;

public sealed class GameVodudAdarTests
{
    // As hands are washed, and what it is called before or while it is done.
    static readonly string[] washings =
    [
        "your palms",
        "hand over|backs of your hands",
        "between your fingers",
        "bend your fingers|backs of your fingers",
        "your thumb",
        "fingertips",
        "your wrist",
    ];

    [Theory]
    [InlineData(Temper.Clever, 0)]
    [InlineData(Temper.Clumsy, 1)]
    public void What_is_said_of_germs_and_stars_is_true(Temper temper, int answered)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVodudAdar&TheVirus", answered);
        // The claims are set up on the show before it plays and checked only after LetPlay has
        // returned. The last one concerns the player and not the stage: a Clever one must never
        // hear of one or two stars.
        var claims = new Claims(
            game.Show,
            ("It's on the radio", () => IsRunawayAt(Washroom.RadioPlace)),
            ("Now it's on the", () => IsRunawayAt(Washroom.Spout)),
            ("It's on my head", () => IsRunawayAt(Washroom.Gale)),
            ("One star!", () => Stars() == 1),
            ("Two stars!", () => Stars() == 2),
            ("Three stars!", () => Stars() == 3),
            // Whoever rubs everywhere has them all.
            ("(One star|Two stars)!", () => temper != Temper.Clever)
        );

        game.Show.LetPlay(temper);

        claims.Check();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void What_is_ticked_is_what_was_spoken_of_first_from_the_palms_to_the_wrists(int answered)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVodudAdar&TheVirus", answered);
        // Holds the numbers of the washings, 0 for the palms to 6 for the wrists, which are also
        // the places in the list of patterns and the arguments of MedalPlace.
        HashSet<int> ticked = [];

        while (ticked.Count < washings.Length)
        {
            // Stops as soon as there is one tick more than is known, so that the lines looked at
            // below belong to this washing. Two new ticks at once would fail at Assert.Single.
            game.Show.LetPlay(Temper.Clever, until: () => Ticked().Count() > ticked.Count);

            var number = Assert.Single(Ticked().Except(ticked));
            // By heart, they come as the child likes.
            Assert.True(answered > 0 || number == ticked.Count);
            ticked.Add(number);
            // Only the palms on a first visit give 0 + 0 and go unchecked. By heart they give 0 +
            // 1 and must be named like the others.
            var said = game.Show.Take(Severity.Info);
            // Nobody has to be told how one begins.
            if (number + answered > 0)
                Assert.Contains(said, line => Regex.IsMatch(line, washings[number], RegexOptions.IgnoreCase));
        }

        // A tick carries no number, so its parent's position is compared with all seven medal
        // places and the nearest one gives it.
        static IEnumerable<int> Ticked() =>
            Find.All<SpriteRenderer>()
                .Where(each => each.Sprite == WashPose.Tick)
                .Select(tick => tick.Object.Parent!.Position.AsVector2())
                .Select(medal =>
                    Enumerable
                        .Range(0, washings.Length)
                        .MinBy(number => Vector2.Distance(medal, Washroom.MedalPlace(number)))
                );
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Who_is_called_away_finds_its_ticks(int answered)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVodudAdar&TheVirus", answered);
        game.Show.LetPlay(Temper.Clever, until: () => Ticks() == 3);

        game.Show.Open("GameVodudAdar&TheVirus");
        // Stops at the first tick after opening again. That there are 3 at that moment shows that
        // they come back together, and are not earned anew one by one.
        game.Show.LetPlay(Temper.Clever, until: () => Ticks() > 0);
        Assert.Equal(3, Ticks());
        game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered > answered);

        Assert.Equal(WashPose.All.Count, Ticks());

        static int Ticks() => Find.All<SpriteRenderer>().Count(each => each.Sprite == WashPose.Tick);
    }

    [Fact]
    public void The_same_part_of_the_hand_is_named_with_and_without_germs()
    {
        // Poses without words, such as the palms, are left out. Of the others only the first line
        // is compared, and one shared part is enough. Whole words count, without their last "s":
        // "Fingertips" becomes "fingertip" and does not match "finger".
        Assert.All(
            WashPose.All.Where(pose => pose.Words is not []),
            pose => Assert.True(PartsIn(pose.Name).Overlaps(PartsIn(pose.Words[0])), $"{pose.Name}, {pose.Words[0]}")
        );

        // "Fingertips" are no "fingers".
        static HashSet<string> PartsIn(WashSounds line) =>
            [
                .. SoundTable
                    .Named("Covid19.AudioClips")[$"{line}"]
                    .Takes[0]
                    .Text!.ToLowerInvariant()
                    .Split(' ', '.', ',', '!')
                    .Select(word => word.TrimEnd('s'))
                    .Intersect(["hand", "finger", "thumb", "fingertip", "wrist"]),
            ];
    }

    [Fact]
    public void The_hand_that_rubs_stays_away_until_there_is_something_to_rub()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameVodudAdar&TheVirus", 0);
        game.Show.PlayUntil(() => Find.First<Lens>() != null, atMost: 120);
        var scrub = Find.First<ScrubHand>()!;

        // The still hand passes its touches on to the ScrubHand through RubbedHere, so this drag
        // could fetch it. As long as that is not Draggable, it must not jump to the finger.
        new Finger(game.Show).Drag(Find.First<StillHand>()!.Object, Find.Named("Radio")!);

        Assert.Equal(Washroom.Away, scrub.Place);
    }

    /// <summary>
    /// Counts the children there are at this moment, so a claim has to ask while its line is being
    /// spoken.
    /// </summary>
    static int Stars() => Find.Named("Stars")!.Children.Count(part => part.Name == "Star");

    /// <summary>
    /// Asks for the nearest of the three places and not for an exact match, as the runaway may sit
    /// a little beside its spot.
    /// </summary>
    static bool IsRunawayAt(Vector2 place) =>
        ((Vector2[])[Washroom.RadioPlace, Washroom.Spout, Washroom.Gale]).MinBy(each =>
            Vector2.Distance(each, Find.Named("Runaway")!.Position.AsVector2())
        ) == place;
}
