using System.Collections.Concurrent;
using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>One piece of scenery in one light, ready for the stage. All areas that show the piece share it.</summary>
public sealed class PieceSheet
{
    // Lighter than the landscape's, so that what can be touched stands out at night.
    const string Dusk = "#C2BEF0";

    static readonly SKRect room = new(-420, -760, 420, 90);
    static readonly float[] steps = [0, .35f, .7f, 1];
    static readonly ConcurrentDictionary<(Piece, bool), Lazy<PieceSheet>> made = new();
    static readonly ConcurrentDictionary<Piece, SKRect> sizes = new();

    readonly Piece piece;
    readonly string? dusk;

    PieceSheet(Piece piece, bool isNight)
    {
        (this.piece, dusk) = (piece, isNight ? Dusk : null);
        Sheet = new Sheet($"piece-{piece.Method.DeclaringType!.Name}-{Name}-{(isNight ? "night" : "day")}");
        Moves = new Sheet($"{Sheet.Name}-moves");
        Surprise = [.. steps.Select(AddStep)];
        (Shut, Ajar) = (AddOccupied(0), AddOccupied(1));
        Size = sizes.GetOrAdd(piece, Measure);
        Place = PlaceAt(1) with { Hide = PlaceAt(0).Hide };
    }

    public string Name => piece.Method.Name;

    /// <summary>The piece at rest.</summary>
    public Sheet Sheet { get; }

    /// <summary>All its other pictures.</summary>
    public Sheet Moves { get; }

    /// <summary>It can do more than stand there.</summary>
    public bool CanMove => Ajar.Front.IsLoaded;

    /// <summary>From rest to all the way out.</summary>
    public IReadOnlyList<Sprite> Surprise { get; }

    /// <summary>With a bot hidden in it: all of it, and what lies in front of the bot.</summary>
    public (Sprite Whole, Sprite Front) Shut { get; }

    /// <summary>The same while the bot looks out.</summary>
    public (Sprite Whole, Sprite Front) Ajar { get; }

    /// <summary>In pixels around its foot.</summary>
    public SKRect Size { get; }

    public HidingPlace Place { get; }

    /// <summary>The first call for a piece measures it, which belongs on a worker.</summary>
    public static PieceSheet Of(Piece piece, bool isNight) =>
        made.GetOrAdd((piece, isNight), _ => new Lazy<PieceSheet>(() => new PieceSheet(piece, isNight))).Value;

    public void Draw(SKCanvas c, float surprise = 0) =>
        InLight(c, dusk, k => piece(k, 0, 0, 1, new PieceLook(surprise)));

    static PieceLook Occupied(float peek) => new(Bot: new Pose(), Peek: peek);

    Sprite AddStep(float step) =>
        (step == 0 ? Sheet : Moves).Add(step == 0 ? Name : $"{Name} {step}", c => Draw(c, step), area: room);

    (Sprite, Sprite) AddOccupied(float peek) =>
        (
            Moves.Add(
                $"{Name} around {peek}",
                c => InLight(c, dusk, k => Vacant(k, piece, Occupied(peek))),
                area: room
            ),
            Moves.Add($"{Name} before {peek}", c => InFrontOfBot(c, piece, Occupied(peek), dusk), area: room)
        );

    HidingPlace PlaceAt(float peek)
    {
        HidingPlace? place = null;
        using var nowhere = new SKNoDrawCanvas(1, 1);
        DrawFlat(nowhere, c => place = Vacant(c, piece, Occupied(peek)));
        return place!;
    }

    // The room it takes around its foot, by the drawing itself.
    static SKRect Measure(Piece p)
    {
        int n = 260;
        using var s = SKSurface.Create(new SKImageInfo(n, n, SKColorType.Rgba8888, SKAlphaType.Premul));
        s.Canvas.Clear();
        s.Canvas.Scale(.25f);
        p(s.Canvas, n * 2, n * 4 - 120, 1, null);
        using var im = s.Snapshot();
        using var b = SKBitmap.FromImage(im);
        var px = b.Pixels;
        int l = n;
        int t = n;
        int R = 0;
        int B = 0;
        for (int y = 0; y < n; y++)
        for (int x = 0; x < n; x++)
            if (px[y * n + x].Alpha > 170)
            {
                l = Math.Min(l, x);
                R = Math.Max(R, x);
                t = Math.Min(t, y);
                B = Math.Max(B, y);
            }
        return new SKRect(l * 4 - n * 2, t * 4 - n * 4 + 120, R * 4 - n * 2 + 4, B * 4 - n * 4 + 124);
    }
}
