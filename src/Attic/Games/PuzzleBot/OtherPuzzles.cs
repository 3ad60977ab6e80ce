/*
 * Plays a table of puzzles in order, each entry pairing settings with a way to make its tray.
 * PuzzlesOf gives the settings to the base class and Play walks the same table, so the index
 * passed to Solve follows the order of those settings. Each round has a bench of its own, which is
 * gone before the next is put up.
 */
using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>The same picture, cut in all the ways that no lesson asks for.</summary>
[Scene("Other Puzzles"), NeedsLesson("PuzzleBot")]
public sealed class OtherPuzzles : PuzzleGame
{
    /// <summary>
    /// The settings are made once and shared, but the trays are functions, so that each round gets
    /// a new tray with no pieces left from an earlier one.
    /// </summary>
    static readonly (PuzzleSettings Settings, Func<Tray> Tray)[] puzzles =
    [
        (new(OtherCuts.Squares(side: 2), BGTypes.WHITE_SILHOUETTES), () => new FixedTray()),
        (new(OtherCuts.Custom()) { Behaviour = PieceBehaviours.SNAPPING }, () => new FixedTray()),
        (new(OtherCuts.Strips(4, areUpright: true, areNumbered: true), BGTypes.BOARD_BG_ONLY), () => new FrameTray()),
        (new(OtherCuts.Strips(3, areUpright: false), BGTypes.IMAGE_BG_ONLY), () => new ScrollingTray()),
    ];

    private protected override IEnumerable<PuzzleSettings> PuzzlesOf(Lesson lesson) =>
        puzzles.Select(puzzle => puzzle.Settings);

    protected override void Cast()
    {
        Put("Room", new SpriteRenderer(BenchPictures.Room), Screen.Spot(0, 0)).With(Sparkling(Sounds.Tap));
        Put("Patch", Patch, Onlooker).Sized(OnlookerSize);
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        yield return Enter();
        foreach (var (number, puzzle) in puzzles.Index())
        {
            Bench = Put("Bench", new Workbench(puzzle.Tray()));
            yield return Bench.SlideIn();
            yield return Wait.For(Solve(number));
            yield return Bench.SlideOut();
            // Only after the slide has ended, since the bench must still exist while it moves out.
            Bench.Object.Destroy();
        }
        Finish();
    }
}
