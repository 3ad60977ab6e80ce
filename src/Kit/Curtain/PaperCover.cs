using Corvanta.Look.Screens;

namespace Corvanta.Kit;

/// <summary>
/// Where other games fade: a torn sheet is pulled in from the right, and later on out to the left.
/// <c>var cover = Put("Cover", new PaperCover(Colour.Teal)); yield return cover.Close(0.4f);</c>
/// If it has to stay for long, a windmill turns on it, and then friends look over its lower edge. Once the game has
/// started, all it needs is loaded.
/// </summary>
public sealed class PaperCover(Rgba paper) : Cover(slideIn, slideOut)
{
    /// <summary>The usual time for each of its two moves.</summary>
    public const float Seconds = 0.4f;

    const float Way = Screen.Width + CoverParts.EdgeWidth;
    const float Patience = 0.5f;
    const float FriendsPatience = 1.4f;
    const float TurnsASecond = 2 / 3f;

    // So little of the stage shows beside a sheet that has only begun to leave.
    const float Chink = 0.1f;

    static readonly SoundClip slideIn = SoundClip.At("Effects/paper-slide-in.ogg");
    static readonly SoundClip slideOut = SoundClip.At("Effects/paper-slide-out.ogg");
    static readonly Rgba darkest = "#16122A";

    readonly List<SpriteRenderer> dyed = [];
    readonly List<StageObject> stars = [];
    StageObject? sheet;
    StageObject windmill = null!;
    bool hasBeenClosed;

    public static Asset[] Needs => [CoverParts.Sheet, slideIn, slideOut];

    /// <summary>No paper is white or black: those come out as cream and night. Alpha does not count.</summary>
    public Rgba Paper { get; set; } = paper;

    // Some light stays in the darkest dye, or the fibre would be lost.
    Rgba Dye =>
        new(float.Lerp(darkest.R, 1, Paper.R), float.Lerp(darkest.G, 1, Paper.G), float.Lerp(darkest.B, 1, Paper.B));

    /// <summary>Closed at once, in place of any sheet that is closed already: the child sees one come and go, not two.</summary>
    public void TakeOver()
    {
        Shut();
        foreach (var before in Find.All<PaperCover>().Where(cover => cover != this && cover.Opening < Chink))
        {
            Paper = before.Paper;
            WaitOn(before);
            before.Object.Destroy();
        }
    }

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
        PinStars();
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
        var pulled = (1 - MathF.Cos(MathF.PI * Opening)) / 2;
        sheet.LocalPosition = new Vector3((hasBeenClosed ? -Way : Way) * pulled, 0, 0);
        foreach (var piece in dyed)
            piece.Colour = Dye;
        for (var i = 0; i < stars.Count; i++)
            stars[i].LocalAngle = 23 * i + 14 * MathF.Sin(2.2f * (float)Clock.UnscaledTime + i) - 120 * pulled;
        TurnWindmill();
        // Nearly nobody waits so long.
        ShowFriends(sheet, FriendsPatience);
    }

    // In five staggered rows, with the middle left to the windmill.
    void PinStars()
    {
        for (var i = 0; i < 28; i++)
        {
            var across = i * 2 % 11;
            var place = new Vector2(130 + 166 * across, 120 + 240 * (i * 2 / 11));
            place += 44 * new Vector2(MathF.Sin(2.4f * i), MathF.Cos(3.7f * i));
            if (Vector2.Distance(place, Screen.Size / 2) < 250)
                continue;
            stars.Add(Piece(sheet!, CoverParts.Stars[i * 3 % CoverParts.Stars.Count]).Object);
            stars[^1].LocalPosition = new Vector3(place, 0);
        }
    }

    SpriteRenderer Place(Sprite sprite, float x)
    {
        var piece = Piece(sheet!, sprite);
        piece.Object.LocalPosition = new Vector3(x, Screen.Height, 0);
        return piece;
    }

    void TurnWindmill()
    {
        var size = Grown(since: Patience);
        windmill.IsOn = Waited > Patience;
        windmill.LocalScale = new Vector3(size, size, 1);
        windmill.LocalAngle = -360 * (float)(Clock.UnscaledTime * TurnsASecond % 1);
    }
}
