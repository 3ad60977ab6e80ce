using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A plan on a table, with the frame in the middle and the tray beside it. It slides in from below.</summary>
sealed class Workbench(Tray tray) : Component
{
    static readonly Vector3 below = new(0, -11, 0);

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

    /// <summary>The pieces ride in on the tray.</summary>
    public Beat Spread(PuzzlePaper paper, PuzzleSettings settings)
    {
        Board.Settings = settings;
        (frame.Sprite, whole) = (paper.Board, paper.Whole);
        frame.PunchScale(0.05f, 0.4f);
        foreach (var (blank, picture) in GameUtils.ShuffleList(settings.Blanks.Zip(paper.Pieces)))
            pieces.Add(Object.Put("Piece", new Piece(blank, picture, Board, Tray)));
        Tray.Fill(pieces);
        Sounds.PuzzlePieceComingOnConvey0rBelt.Play();
        return Wait.All([.. pieces.Select(piece => piece.RideIn(-below.Y))]);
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
        Object.Put("Board", Board);
        frame = Board.Object.Put("Frame", new SpriteRenderer { Order = 15 }, Board.Centre);
        Object.Put("Tray", Tray);
    }
}
