using Corvanta.Look.Screens;

namespace Corvanta.Core;

/// <summary>
/// Where other games fade: a torn sheet is pulled in from the right, and later on out to the left.
/// <c>var cover = Put("Cover", new PaperCover(Colour.Teal)); yield return cover.Close(0.4f);</c>
/// If it has to stay for long, a windmill turns on it. Once the game has started, all it needs is loaded.
/// </summary>
public sealed class PaperCover(Rgba paper) : Cover(slideIn, slideOut)
{
    /// <summary>The usual time for each of its two moves.</summary>
    public const float Seconds = 0.4f;

    const float Way = Screen.Width + CoverParts.EdgeWidth;
    const float Patience = 0.5f;
    const float GrowingSeconds = 0.3f;
    const float TurnsASecond = 2 / 3f;

    static readonly SoundClip slideIn = SoundClip.At("Effects/paper-slide-in.ogg");
    static readonly SoundClip slideOut = SoundClip.At("Effects/paper-slide-out.ogg");
    static readonly Rgba darkest = Look.Paper.Colour.Ink;

    readonly List<SpriteRenderer> dyed = [];
    StageObject? sheet;
    StageObject windmill = null!;
    float waited;
    bool hasBeenClosed;

    public static Asset[] Needs => [CoverParts.Sheet, slideIn, slideOut];

    /// <summary>No paper is white or black: those come out as cream and ink. Alpha does not count.</summary>
    public Rgba Paper { get; set; } = paper;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Hold(CoverParts.Sheet);
        sheet = new StageObject("Sheet", Object);
        foreach (var (heart, edge, x) in CoverParts.Edges)
        {
            Place(heart, x);
            dyed.Add(Place(edge, x));
        }
        dyed.Add(Place(CoverParts.Middle, 0));
        windmill = new StageObject("Windmill", sheet) { LocalPosition = new Vector3(Screen.Size / 2, 0) };
        Piece(windmill, CoverParts.Windmill);
        Arrange();
    }

    protected override void Arrange()
    {
        if (sheet == null)
            return;
        sheet.IsOn = Opening < 1;
        hasBeenClosed = IsClosed || (hasBeenClosed && sheet.IsOn);
        waited =
            IsClosed ? waited + Clock.UnscaledDelta
            : hasBeenClosed ? waited
            : 0;
        var pulled = (1 - MathF.Cos(MathF.PI * Opening)) / 2;
        sheet.LocalPosition = new Vector3((hasBeenClosed ? -Way : Way) * pulled, 0, 0);
        var dye = Math.Max(Paper.R, Math.Max(Paper.G, Paper.B)) < darkest.B ? darkest : Paper with { A = 1 };
        foreach (var piece in dyed)
            piece.Colour = dye;
        TurnWindmill();
    }

    SpriteRenderer Place(Sprite sprite, float x)
    {
        var piece = Piece(sheet!, sprite);
        piece.Object.LocalPosition = new Vector3(x, Screen.Height, 0);
        return piece;
    }

    void TurnWindmill()
    {
        var left = 1 - Math.Clamp((waited - Patience) / GrowingSeconds, 0, 1);
        var size = 1 - left * left * (2.7f * left - 1.7f);
        windmill.IsOn = left < 1;
        windmill.LocalScale = new Vector3(size, size, 1);
        windmill.LocalAngle = -360 * (float)(Clock.UnscaledTime * TurnsASecond % 1);
    }
}
