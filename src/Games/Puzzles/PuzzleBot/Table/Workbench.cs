using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A plan on a table, with the frame in the middle and the tray beside it. It slides in from below.</summary>
sealed class Workbench(Tray tray) : Component
{
    // In units, for the first piece; with the last one the bot on the plan leaps as high as it can.
    const float LowestLeap = 0.3f;
    const float HighestLeap = 1.9f;

    static readonly Vector3 below = new(0, -11, 0);
    static readonly Vector2 drawing = Screen.Spot(236, 420);

    readonly List<Piece> pieces = [];
    SpriteRenderer frame = null!;
    Sprite? whole;
    SpriteRenderer? picture;

    public Board Board { get; } = new();

    public Tray Tray => tray;

    public Tween SlideIn() => Object.MoveTo(Vector3.Zero, 0.9f).Eased(Ease.OutCubic);

    public Tween SlideOut() => Object.MoveTo(below, 0.8f).Eased(Ease.InCubic);

    /// <summary>The finished picture stays.</summary>
    public SpriteRenderer HandOver()
    {
        picture!.Object.SetParent(null);
        return picture;
    }

    /// <summary>The pieces ride in on the tray, but for those that lie in their places.</summary>
    public Beat Spread(PuzzlePaper paper, PuzzleSettings settings, Func<Piece, bool> isLaid)
    {
        Board.Settings = settings;
        (frame.Sprite, whole) = (paper.Board, paper.Whole);
        frame.PunchScale(0.05f, 0.4f);
        foreach (var (number, (blank, picture)) in GameUtils.ShuffleList(settings.Blanks.Zip(paper.Pieces).Index()))
            pieces.Add(Object.Put("Piece", new Piece(number, blank, picture, Board, Tray)));
        var laid = pieces.Where(isLaid).ToList();
        laid.ForEach(Board.Lay);
        var left = pieces.Except(laid).ToList();
        Tray.Fill(left);
        Sounds.PuzzlePieceComingOnConvey0rBelt.Play();
        return Wait.All([.. left.Select(piece => piece.RideIn(-below.Y))]);
    }

    /// <summary>All that is still missing finds its place by itself.</summary>
    public void GoHome()
    {
        foreach (var piece in pieces.FindAll(piece => piece.CurrentState != Piece.State.Right))
        {
            Board.Free(piece);
            piece.GoHome();
        }
    }

    /// <summary>The seams vanish.</summary>
    public Story MakeWhole()
    {
        Sounds.CorrectPieceGlow.Play();
        yield return Wait.All([.. pieces.Select(piece => piece.Shine())]);
        Sounds.OutlineFadeOutAtTheEnd.Play();
        picture = Object.Put("Whole", new SpriteRenderer(whole) { Order = 100 }, Board.Centre);
        pieces.ForEach(piece => piece.Object.IsOn = false);
        Sounds.Ending.Play();
        Particles.Burst(ParticleKind.Confetti, Board.Centre);
        yield return picture.PunchScale(0.12f, 0.9f, vibrato: 4);
        yield return picture.ShakeTurn(5, 1, vibrato: 4);
    }

    protected override void OnCreated()
    {
        Object.Position = below;
        Object.Put("Plan", new SpriteRenderer(BenchPictures.Plan) { Order = 10 }, Screen.Spot(0, 0));
        var bot = Object.Put("Drawn bot", new SpriteRenderer(BenchPictures.DrawnBot) { Order = 11 }, drawing);
        Board.Settled += piece => Rejoice(bot, piece);
        Object.Put("Board", Board);
        frame = Board.Object.Put("Frame", new SpriteRenderer { Order = 15 }, Board.Centre);
        Object.Put("Tray", Tray);
    }

    void Rejoice(SpriteRenderer bot, Piece piece)
    {
        if (piece.CurrentState != Piece.State.Right)
            return;
        var height = float.Lerp(LowestLeap, HighestLeap, Board.Right / (float)pieces.Count);
        bot.JumpTo(drawing, height, 0.5f + 0.15f * height, hops: 2, local: true);
        if (Board.IsDone)
            bot.TurnBy(360, 0.6f);
    }
}
