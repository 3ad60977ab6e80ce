using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A picture in pieces: a jigsaw, or shapes that have fallen out of it. Patch looks on.</summary>
public abstract partial class PuzzleGame() : MiniGame(new AudioDB<Sounds>(), Colour.Plum)
{
    const float TimeToLook = 10;
    const int IdleBoardsUntilHelp = 3;
    const int TapsThatAskForHelp = 3;

    readonly List<(PuzzleSettings Settings, Task<PuzzlePaper> Paper)> puzzles = [];
    Routine? pulsing;
    int boardTaps;
    int idleBoards;

    private protected const float OnlookerSize = 1.7f;

    /// <summary>Where Patch watches from.</summary>
    private protected static readonly Vector2 Onlooker = Screen.Spot(230, 1100);

    private protected Patch Patch { get; } = new();

    /// <summary>A puzzle is one question, whatever its picture is cut into.</summary>
    public override IEnumerable<Question> Taught => puzzles.SelectMany(_ => base.Taught.Take(1));

    protected override string Mechanic => "drag";

    protected override float TimeToThink => Patience.Reading;

    protected override string Describe(Question question) => "";

    protected override int Chances(Question question) => Board.Places;

    internal Workbench Bench { get; private protected set; } = new(new ScrollingTray());

    internal Board Board => Bench.Board;

    protected override IEnumerable<Asset> Needs => [BenchPictures.Sheet, Bots.Front, Patch.Lines];

    // The visit and its puzzle are two scenes with one voice.
    protected override string GuidedAs => "PuzzleBot";

    protected override void Learn(Lesson lesson)
    {
        var picture = lesson.Questions.SelectMany(question => question.Parts).FirstOrDefault()?.Image?.Texture;
        if (picture == null)
            Log.Info("The puzzle has no picture of its own, and shows its bot.");
        foreach (var settings in Draw(() => PuzzlesOf(lesson).ToList()))
        {
            puzzles.Add((settings, Workers.Run(() => PuzzlePaper.Cut(picture ?? BenchPictures.Portrait(), settings))));
        }
    }

    private protected virtual IEnumerable<PuzzleSettings> PuzzlesOf(Lesson lesson) => [PuzzleSettings.Of(lesson)];

    /// <summary>From the empty frame to the whole picture.</summary>
    protected Story Solve(int number = 0)
    {
        var (settings, paper) = puzzles[number];
        yield return Wait.For(paper);
        yield return Wait.For(Spread(paper.Result, settings));
        Board.Settled += Judge;
        Begin(Agenda[number]);
        while (!Board.IsDone)
        {
            var before = Board.Right;
            yield return Ask(Wait.Until(() => Board.Right > before), Pulse, ShowOne);
        }
        if (number == 0)
            Analytics.RecordTapsForScreen1();
        Right();
        yield return Wait.For(Bench.MakeWhole());
    }

    private protected Story Spread(PuzzlePaper paper, PuzzleSettings settings)
    {
        using (InputController.Disabled)
            yield return Bench.Spread(paper, settings, isLaid: piece => HasDone(DeedOf(piece)));
        Board.Settled += Answer;
        Board.Touched += CountTaps;
    }

    protected override void OnDestroyed()
    {
        foreach (var (_, paper) in puzzles)
            Discard(paper).Forget();
    }

    private protected static async Task Discard(Task<PuzzlePaper> paper) => (await paper).Dispose();

    // Each puzzle has pieces of its own.
    string DeedOf(Piece piece) => $"{Done.Count} {piece.Number}";

    void Judge(Piece piece)
    {
        if (piece.CurrentState == Piece.State.Right)
        {
            Hit();
            Note(DeedOf(piece));
        }
        else
            Miss(isTold: piece.CurrentState == Piece.State.Wrong);
    }

    void Answer(Piece piece)
    {
        Patch.LookAt(piece.Object.Position.AsVector2());
        if (piece.CurrentState == Piece.State.Right)
        {
            idleBoards = 0;
            Patch.BeGlad();
        }
        if (Board is { IsFull: true, IsDone: false })
            StartRoutine(LookAgain());
    }

    // The child may mend it. If it doesn't, the pieces that are not at home go back by themselves; at once, if one full
    // board after the other has brought nothing.
    Story LookAgain()
    {
        var patience = ++idleBoards < IdleBoardsUntilHelp ? TimeToLook : 0;
        foreach (var piece in Board.Wrong.ToList())
            piece.PointOut();
        yield return Wait.Any(Wait.Seconds(patience), Wait.Until(() => !Board.IsFull));
        if (!Board.IsFull)
            yield break;
        foreach (var piece in Board.Wrong.ToList())
        {
            // The child may have put it right meanwhile.
            if (!Board.Wrong.Contains(piece))
                continue;
            piece.GoBack();
            yield return Wait.Seconds(0.25f);
        }
    }

    // Who keeps tapping the board does not know yet where the pieces are.
    void CountTaps()
    {
        Sounds.Tap.Play();
        Particles.Burst(ParticleKind.Sparks, Input.InWorld);
        if (++boardTaps % TapsThatAskForHelp == 0 && pulsing is not { IsRunning: true })
            Pulse();
    }

    private protected Routine Pulse() => pulsing = StartRoutine(PulseAll());

    Story PulseAll()
    {
        foreach (var piece in Bench.Tray.InSight.ToList())
        {
            Sounds.VisualHint.Play();
            piece.Pulse();
            yield return Wait.Seconds(0.3f);
        }
    }

    private protected Beat ShowOne()
    {
        var piece = Bench.Tray.InSight.Concat(Board.Wrong).First();
        Sounds.CorrectAnswerHighlight.Play();
        Particles.Burst(ParticleKind.Sparks, piece.Place);
        return Hand.Drag(piece, piece.Place);
    }
}
