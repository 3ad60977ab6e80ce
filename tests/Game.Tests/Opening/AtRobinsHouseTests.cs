/*
 * Plays the two ends of the opening in a rehearsal of the game, and judges them by the saved
 * checkpoint, the active scene, the reported events and the log. The test framework makes a new
 * instance for each case, so each begins with its own rehearsal, which Dispose ends. The static
 * properties search the stage or the save again at each reading, so they stay right when the scene
 * changes during a wait. Where a test starts in the middle of the story, it prepares a scene
 * first, then writes the save, and only then opens or launches.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Dovodizudud.ThemeSong;
using Corvanta.MissionArea;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Game.Tests;

/// <summary>The two ends of the opening experience: the way from the song to the first trip, and the homecoming.</summary>
public sealed class AtRobinsHouseTests : IDisposable
{
    readonly GameRehearsal game = new();

    static Dovodizudud.HomeRoom.DoorInteractable? FrontDoor => Find.First<Dovodizudud.HomeRoom.DoorInteractable>();

    static Doorway? WayOut => Find.First<Doorway>();

    static int Checkpoint => OECheckpointController.Instance.GetSavedCheckpoint();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A tap at the door is reported as auto "0", and a door that opened by itself as auto "1".
    /// Both ways must end at checkpoint 2 in the first mission area.
    /// </summary>
    [Theory]
    [InlineData(true, "0")]
    [InlineData(false, "1")]
    public void The_song_cannot_be_skipped_and_the_door_opens_with_a_tap_or_without(bool taps, string auto)
    {
        game.Open(OEDataUtility.OE_FRONTDOOR);
        game.Show.PlayUntil(() => Find.First<ThemeSongHandler>()?.ThemeSongTimeline.IsPlaying ?? false);
        // The touch falls while the song is playing and is the thing that might bring up the skip
        // button. The wait after it gives the button time to appear before it is looked for.
        new Finger(game.Show).Tap(new Vector2(960, 600));
        game.Show.Play(8);
        Assert.False(Find.First<ThemeSongHandler>()!.SkipButton!.IsOffered);
        game.Show.PlayUntil(() => FrontDoor is { doorAffordance.IsActive: true }, atMost: 60);
        if (taps)
            new Finger(game.Show).Tap(FrontDoor!);

        game.Show.PlayUntil(() => Checkpoint == 1, atMost: 110);
        // Who has gone finds the day one step further on, and wakes it with a touch.
        if (!taps)
        {
            // The home room must still be active after this long wait, which shows that the touch
            // below is what lets the day go on.
            game.Show.Play(300);
            Assert.Equal(OEDataUtility.OE_FIRSTTIMEINHOMEROOM, Scenes.Active.Name);
            new Finger(game.Show).Tap(Screen.Size / 2);
        }
        game.Show.PlayUntil(() => Scenes.Active.Name == OEDataUtility.OE_MISSIONAREA_1, atMost: 180);
        // TrueForAll also holds for an empty list, so covers that are gone count as much as covers
        // that are fully open.
        game.Show.PlayUntil(() => Find.All<PaperCover>().TrueForAll(cover => cover.Opening == 1));

        Assert.Equal(2, Checkpoint);
        // Assert.Single hands back the one event that matches and fails on none or two, so this
        // also checks that the door is reported once.
        Assert.Equal(auto, Assert.Single(Reported.By(game), each => each.Name == "door_opened")["auto"]);
        Assert.DoesNotContain(Reported.By(game), each => each.Name == "skipbutton_shown");
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    /// <summary>
    /// Each case names the scene that fails, the scene to start from and the scene that must be
    /// reached all the same. With the home room broken, for instance, the way from the front door
    /// leads on to the first mission area.
    /// </summary>
    [Theory]
    [InlineData(OEDataUtility.OE_FIRSTTIMEINHOMEROOM, OEDataUtility.OE_FRONTDOOR, OEDataUtility.OE_MISSIONAREA_1)]
    [InlineData(OEDataUtility.OE_MISSIONAREA_1, OEDataUtility.OE_FIRSTTIMEINHOMEROOM, "ChildProfileSelectionScn")]
    [InlineData(ThemeSongHandler.ThemeSongSceneName, OEDataUtility.OE_FRONTDOOR, OEDataUtility.OE_FIRSTTIMEINHOMEROOM)]
    public void A_room_that_cannot_be_opened_stops_nobody(string broken, string from, string comesTo)
    {
        game.Show.Write(broken, () => throw new InvalidOperationException("The glue is still wet."));

        var (dark, darkest) = (0, 0);
        game.Open(from);
        game.Show.PlayUntil(
            () =>
            {
                // Counts checks in a row that find a closed cover, and starts again at 0 when none
                // is closed. Closed, closed, open, closed gives 1, 2, 0, 1, so darkest ends as 2.
                dark = Find.All<PaperCover>().Exists(cover => cover.IsClosed) ? dark + 1 : 0;
                darkest = Math.Max(dark, darkest);
                return Scenes.Active.Name == comesTo;
            },
            atMost: 240
        );
        game.Show.Play(2);

        // The count goes up by one for each check, so the limit means three seconds when the
        // condition is asked once a frame.
        Assert.InRange(darkest, 0, 3 * Clock.FramesPerSecond);
        Assert.All(Find.All<PaperCover>(), cover => Assert.False(cover.IsClosed));
        // An error may be logged here, but only one that carries the words thrown above. Any other
        // would be a second failure caused by the first.
        Assert.All(game.Show.Take(Severity.Error), error => Assert.Contains("The glue is still wet.", error));
    }

    /// <summary>
    /// Checkpoints 41 and 42 both lead back to the wrap-up, because the homecoming is not over
    /// before 43. From 43 on it is the usual front door.
    /// </summary>
    [Theory]
    [InlineData(0, OEDataUtility.OE_FRONTDOOR)]
    [InlineData(1, OEDataUtility.OE_FIRSTTIMEINHOMEROOM)]
    [InlineData(2, OEDataUtility.OE_MISSIONAREA_1)]
    [InlineData(41, OEDataUtility.OE_HOMEROOMWRAPUP)]
    [InlineData(42, OEDataUtility.OE_HOMEROOMWRAPUP)]
    [InlineData(43, "FrontDoor")]
    public void Whoever_stopped_somewhere_goes_on_from_there(int checkpoint, string room)
    {
        game.Show.Finish(Scenes.Prepare(OEDataUtility.OE_FRONTDOOR));
        OEDataUtility.SetupSaveData((OpeningExperienceEventType)checkpoint);
        // The launch starts from an empty scene that is none of the expected rooms, so a room that
        // is loaded later was chosen by the saved checkpoint.
        Scenes.CreateEmpty("Elsewhere");

        OriginsTransitions.LaunchVadavizezas();
        game.Show.PlayUntil(() => Scenes.IsLoaded(room));
        game.Show.Play(5);

        Assert.All(Find.All<PaperCover>(), cover => Assert.False(cover.IsClosed));
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void Six_bots_come_home_once_and_the_parents_hear_of_it_once_however_often_the_end_is_seen()
    {
        game.Show.Finish(Scenes.Prepare(OEDataUtility.OE_HOMEROOMWRAPUP));
        OEMissionAreaEventManager.ResetPouch();
        var pouch = Store.Load<PouchData>();
        // Fills the pouch up to six whatever it holds after the reset: with none it adds 6, with
        // two it would add 4.
        pouch.AddBot(ScatterbotType.Round, 6 - pouch.Count);
        Store.Save(pouch);
        // Seeing the scene a second time must leave the checkpoint at 41. Only the way out, tapped
        // after the loop, finishes the opening, so the counts below would show anything done once
        // per visit.
        for (var visit = 0; visit < 2; visit++)
        {
            game.Show.Open(OEDataUtility.OE_HOMEROOMWRAPUP);
            game.Show.PlayUntil(() => WayOut is { Interactable.Enabled: true }, atMost: 40);
            game.Show.Play(3);
            Assert.Equal(41, Checkpoint);
        }

        // A door is for tapping, whatever they still have to say.
        Assert.True(Ducking.IsAnyoneHeard());
        new Finger(game.Show).Tap(WayOut!);
        // The pattern wants exactly one loaded scene with this name, so the wait lasts until the
        // home room is gone too.
        game.Show.PlayUntil(() => Scenes.All is [{ Name: MissionAreaManager.SceneName }], atMost: 30);

        Assert.Equal(43, Checkpoint);
        // The bots have moved: none is left in the pouch and six are in the collection.
        Assert.Equal((0, 6), (Store.Load<PouchData>().Count, Store.Load<CollectedScatterbotsData>().Count));
        Assert.Single(Reported.By(game), each => each.Name == "openingexperience_completed");
        var letters = Directory.GetFiles(game.BackEnd.OutboxFolder, "*.txt").Select(Path.GetFileName).ToList();
        Assert.Single(letters, letter => letter!.Contains("-certificate-"));
        Assert.Single(letters, letter => letter!.Contains("-plan-"));
        Assert.Empty(game.Show.Take(Severity.Warning));
    }
}
