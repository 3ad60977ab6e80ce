using Corvanta.Look.Areas;
using static Corvanta.MissionArea.MATagDefinitions;

namespace Corvanta.MissionArea;

/// <summary>A piece as the generator knows it: in which row it stands, how large it may be, and its tags.</summary>
public sealed class ElementsData
{
    // Ground lines, in pixels from the top of the screen.
    const float FarLine = 900;
    const float NearLine = 1098;
    const float Rails = 920;
    const float Quay = 838;

    static readonly string[] growing =
    [
        "Fern",
        "Fir",
        "Birch",
        "Heap",
        "Bramble",
        "Tree",
        "flower",
        "Cactus",
        "Palm",
        "Lily",
        "Line",
        "Pinwheels",
    ];
    static readonly string[] lettered = ["Engine", "ClockTower", "HillStation", "PosterPillar"];

    public ElementsData(Piece piece, AreaTheme theme, AreaTheme ground, bool isNight)
    {
        Sheet = PieceSheet.Of(piece, isNight);
        var stand = theme.Stand(Sheet.Name);
        IsNear = stand > 1000;
        var line =
            theme == ground ? stand
            : IsNear ? NearLine
            : ground == Harbour.World ? Quay
            : FarLine;
        Rise = ((IsNear ? NearLine : FarLine) - line) / Screen.PixelsPerUnit;
    }

    public enum Layer
    {
        Back,
        Mid,
        ForeTop,
        ForeBottom,
        MidPattern,
        ScatterBot,
    }

    public PieceSheet Sheet { get; }
    public bool IsNear { get; }

    /// <summary>From 1 at the far edge of the ground to 5 at the near one.</summary>
    public int Row => IsNear ? 4 : 1;

    /// <summary>So far above its row it stands: on rails, say, or on the quay.</summary>
    public float Rise { get; }

    public MinMax scaleFactor => IsNear ? new(0.98f, 1.18f) : new(0.88f, 1.06f);

    public bool MayBeMirrored => !lettered.Contains(Sheet.Name);

    public ObjectTypes ObjectTag =>
        ObjectTypes.Hideable | (growing.Any(Sheet.Name.Contains) ? ObjectTypes.Organic : ObjectTypes.Solid);

    public RevealTypes RevealTag =>
        (Sheet.Place.Peek - Sheet.Place.Hide) is var way && MathF.Abs(way.X) > MathF.Abs(way.Y)
            ? RevealTypes.Sides
            : RevealTypes.Top;

    /// <summary>Trains need their rails and boats their water, and nothing else stands there.</summary>
    public static bool CanStand(Piece piece, AreaTheme theme, AreaTheme ground)
    {
        var stand = theme.Stand(piece.Method.Name);
        var needsItsOwn = stand > 1000 ? theme == Harbour.World || ground == Harbour.World : stand == Rails;
        return theme == ground || !needsItsOwn;
    }
}
