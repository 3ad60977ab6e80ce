using System.Globalization;
using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A picture in pieces: a jigsaw, or shapes that have fallen out of it. Patch looks on.</summary>
public abstract partial class PuzzleGame() : MiniGame(new AudioDB<Sounds>(), Colour.Plum)
{
    const float TimeToLook = 10;

    readonly Workbench bench = new();
    List<Blank> blanks = [];
    Task<PuzzlePaper>? cutting;

    private protected const float OnlookerSize = 1.7f;

    /// <summary>Where Patch watches from.</summary>
    private protected static readonly Vector2 Onlooker = Screen.Spot(230, 1100);

    private protected Patch Patch { get; } = new();

    internal Workbench Bench => bench;

    internal Board Board => bench.Board;

    protected override IEnumerable<Asset> Needs => [BenchPictures.Sheet, Bots.Front, Patch.Lines];

    protected override void Learn(Lesson lesson)
    {
        var game = lesson.Game;
        var isJigsaw = game.Competency == "Jigsaw";
        var isHard = game.CurriculumDifficulty.Equals("Hard");
        var ground = new Ground(isHard, ShowsPlaces: !game.CurriculumDifficulty.Equals("Medium"), IsPunched: !isJigsaw);
        blanks = isJigsaw
            ? Blank.Jigsaw(game.CurriculumUnits.GetCurrentDataNumeric())
            : Blank.Loose([.. lesson.Wanted.Select(shape => shape.Text)]);
        var picture = lesson.Questions.SelectMany(question => question.Parts).FirstOrDefault()?.Image?.Texture;
        if (picture == null)
            Log.Info("The puzzle has no picture of its own, and shows its bot.");
        cutting = Workers.Run(() => PuzzlePaper.Cut(picture ?? BenchPictures.Portrait(), blanks, ground));
        Analytics.CreateQuestion("", "", 0, mechanic: "drag");
    }

    /// <summary>From the empty frame to the whole picture.</summary>
    protected Story Solve()
    {
        yield return Wait.For(cutting!);
        using (InputController.Disabled)
            yield return bench.Spread(cutting!.Result, blanks);
        Board.Settled += Judge;
        Analytics.StartQuestion();
        while (!Board.IsDone)
        {
            var before = Board.Right;
            yield return Ask(Wait.Until(() => Board.Right > before), () => StartRoutine(PulseAll()), ShowOne);
        }
        Analytics.CompleteQuestion(0, Accuracy());
        yield return Wait.For(bench.MakeWhole());
    }

    protected override void OnDestroyed()
    {
        if (cutting != null)
            Discard(cutting).Forget();
    }

    static async Task Discard(Task<PuzzlePaper> cutting) => (await cutting).Dispose();

    void Judge(Piece piece)
    {
        Patch.LookAt(piece.Object.Position.AsVector2());
        if (piece.CurrentState == Piece.State.Wrong)
            Miss();
        else
            Analytics.QuestionInteracted();
        if (piece.CurrentState == Piece.State.Right)
            Patch.BeGlad();
        if (Board is { IsFull: true, IsDone: false })
            StartRoutine(LookAgain());
    }

    // The child may mend it. If it doesn't, the pieces that are not at home go back by themselves.
    Story LookAgain()
    {
        foreach (var piece in Board.Wrong.ToList())
            piece.PointOut();
        yield return Wait.Any(Wait.Seconds(TimeToLook), Wait.Until(() => !Board.IsFull));
        if (!Board.IsFull)
            yield break;
        foreach (var piece in Board.Wrong.ToList())
        {
            piece.GoBack();
            yield return Wait.Seconds(0.25f);
        }
    }

    Story PulseAll()
    {
        foreach (var piece in bench.Tray.InSight.ToList())
        {
            Sounds.VisualHint.Play();
            piece.Pulse();
            yield return Wait.Seconds(0.3f);
        }
    }

    Beat ShowOne()
    {
        var piece = bench.Tray.InSight.Concat(Board.Wrong).First();
        Sounds.CorrectAnswerHighlight.Play();
        Particles.Burst(ParticleKind.Sparks, piece.Place);
        return Hand.Drag(piece, piece.Place);
    }

    // Each piece needs one try.
    string Accuracy()
    {
        var needless = Analytics.SessionAnalytics.QuestionInteractionCount - blanks.Count;
        return Math.Clamp(1 - needless / (float)blanks.Count, 0, 1).ToString(CultureInfo.InvariantCulture);
    }
}
