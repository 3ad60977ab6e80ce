using System.Text;
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// A picture of pieces that a child lays on it. A piece is seen under the finger at once, raised a little, and stays where it
/// is let go.
/// </summary>
public partial class DotPaint(Course course, int activity, Stamps stamps) : Technique(course, activity)
{
    const int Many = 900;
    const float Cell = 14;
    const float Eighth = 45;
    const float BetweenSteps = 0.07f;
    protected const float DancingSeconds = 2.4f;

    readonly List<DotsData> pieces = [];

    // They hang on fingers, and belong where they lay until these let go.
    readonly HashSet<DotsData> inHand = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<Tool, float> turns = [];
    readonly Dictionary<Tool, (string Colour, Sprite Picture)> onTray = [];
    readonly Past<DotsData[]> past = new();

    public override bool HasPlacedSomethingOnCanvas => pieces.Count > 0;

    public override bool CanUndo => !past.IsEmpty;

    public override bool IsComplete => HasWantedTools && pieces.Count >= WantedPieces;

    public override IReadOnlyList<Vector2> Example
    {
        get
        {
            if (Gaps.FirstOrDefault(gap => gap.Tool == Tool.Name && !IsFilled(gap)) is { } open)
                return [open.Pixel];
            // Somewhere else each time, and never far from the middle.
            var (sin, cos) = MathF.SinCos(pieces.Count * 2.4f);
            var out_ = 90 + 37 * (pieces.Count % 7);
            return [new Vector2(Sketches.Side / 2f + cos * out_, Sketches.Side / 2f + sin * out_)];
        }
    }

    /// <summary>What plays when a piece is laid.</summary>
    public Func<Tool, string> SoundOf { get; init; } = static _ => "SFX_StickerPlacement";

    public int WantedPieces { get; init; }

    /// <summary>A finger moves what lies there. Who only taps it lays another piece on it.</summary>
    public bool PicksUp { get; init; }

    /// <summary>What the sketch has lost. Nobody minds if it isn't there.</summary>
    public IReadOnlyList<Gap> Gaps { get; init; } = [];

    public required (int Colours, int Tools) Needed { get; init; }

    /// <summary>Of the sound of its ending.</summary>
    public string EndName { get; init; } = $"{course.Lines}_End";

    protected override (int Colours, int Tools) Wanted => Needed;

    protected override string Extension => ArtFiles.Listed;

    protected Stamps Stamps => stamps;

    protected IReadOnlyList<DotsData> Pieces => pieces;

    Piece? Piece => stamps.Find(Tool.Name);

    public override Sprite PictureOf(Tool tool) => onTray.TryGetValue(tool, out var next) ? next.Picture : tool.Picture;

    public override float TurnOf(Tool tool) => turns.GetValueOrDefault(tool);

    public override bool CanTurn => Piece != null;

    public override void Turn() => turns[Tool] = TurnOf(Tool) - Eighth;

    // The pieces dance like those of a film of cut paper.
    public override Story PlayEndAnimation()
    {
        Sounds.Play(EndName);
        DotsData[] still = [.. pieces];
        var colours = Tools.Where(tool => tool.IsColour).Select(tool => Tint.Of(tool.Colour)).ToArray();
        for (var begun = Clock.Time; Clock.Time - begun < DancingSeconds; )
        {
            var now = (float)(Clock.Time - begun);
            var drawing = Workers.Run(() => Draw(still.Select((piece, i) => Dance(piece, i, now, colours))));
            yield return Wait.All(Wait.For(drawing), Wait.Seconds(BetweenSteps));
            Page.Replace(drawing.Result);
        }
        Repaint(new(0, 0, Sketches.Side, Sketches.Side));
    }

    protected virtual DotsData Dance(DotsData piece, int number, float seconds, Tint[] colours) =>
        piece with
        {
            rot = piece.rot with { z = piece.rot.z + 16 * MathF.Sin(seconds * 9 + number) },
            pos = piece.pos with { y = piece.pos.y + 0.08f * MathF.Sin(seconds * 7 + piece.pos.x * 1.4f) },
        };

    protected override async Task LoadData(byte[] bytes)
    {
        var stored = await Workers.Run(() => RecordXml.Read<AllData>(Encoding.UTF8.GetString(bytes)));
        pieces.AddRange(stored!.data.Where(piece => stamps.Find(piece.ridavID) != null));
        var drawing = await Workers.Run(() => Draw(pieces));
        if (IsDestroyed)
        {
            drawing.Dispose();
            return;
        }
        Page.Replace(drawing);
        TapCount = pieces.Count;
    }

    protected override Func<byte[]> Pack()
    {
        if (pieces.Count > Many)
            ForgetCovered();
        DotsData[] all = [.. pieces];
        return () => Encoding.UTF8.GetBytes(RecordXml.Write(new AllData { data = all, total = all.Length }));
    }

    // With what hangs on a finger, or walks about.
    protected override Func<Texture> Seen()
    {
        DotsData[] all = [.. pieces];
        return () => Draw(all);
    }

    protected override Stroke? Begin(Vector2 place) =>
        PicksUp && !Tool.IsEraser && PieceAt(place) is { } lying ? new Moving(this, lying) : Enter(place);

    protected override Stroke? Enter(Vector2 place) => Tool.IsEraser ? new Erasing(this) : new Carrying(this);

    protected override bool Reaches(Vector2 place) => Sketches.Onto(place) != null;

    protected override void Remember() => past.Add([.. pieces]);

    protected override bool TakeBack()
    {
        var before = past.Take();
        var changed = new HashSet<DotsData>(pieces, ReferenceEqualityComparer.Instance);
        changed.SymmetricExceptWith(before);
        pieces.Clear();
        pieces.AddRange(before);
        foreach (var piece in changed)
            Repaint(stamps.PartOf(piece));
        return changed.Count > 0;
    }

    protected override void OnTaken(Tool tool)
    {
        if (stamps.Find(Tool.Name) is { Colours.Count: 0 } piece && Pot != null)
            stamps.Prepare(piece, Pot.Colour);
    }

    bool IsFilled(Gap gap) =>
        pieces.Exists(piece => piece.ridavID == gap.Tool && piece.pos == Stamps.PlaceOf(gap.Pixel));

    // The topmost.
    DotsData? PieceAt(Vector2 place) => pieces.FindLast(piece => !inHand.Contains(piece) && stamps.IsAt(piece, place));

    /// <summary>It lies on the paper, and does not walk about.</summary>
    protected virtual bool IsStill(DotsData piece) => !inHand.Contains(piece);

    protected virtual void Add(DotsData piece, bool withColour = true)
    {
        pieces.Add(piece);
        Page.Paint(stamps.PartOf(piece), canvas => stamps.Lay(canvas, piece));
        CountUse(withColour);
    }

    /// <summary>Several at once, in place of those that lay there.</summary>
    protected void Add(IReadOnlyList<DotsData> some, HashSet<DotsData> covered)
    {
        pieces.RemoveAll(covered.Contains);
        // The others disappear under the new ones.
        foreach (
            var piece in covered.Where(piece => !some.Any(dot => dot.pos == piece.pos && dot.scale.x >= piece.scale.x))
        )
            Repaint(stamps.PartOf(piece));
        pieces.AddRange(some);
        foreach (var piece in some)
            Page.Paint(stamps.PartOf(piece), canvas => stamps.Lay(canvas, piece));
        CountUse(withColour: true);
    }

    protected void Remove(DotsData piece)
    {
        pieces.Remove(piece);
        Repaint(stamps.PartOf(piece));
    }

    protected void Repaint(SKRect part)
    {
        var touched = pieces.FindAll(piece => IsStill(piece) && stamps.PartOf(piece).IntersectsWith(part));
        Page.Paint(
            part,
            canvas =>
            {
                canvas.Clear();
                touched.ForEach(piece => stamps.Lay(canvas, piece));
            }
        );
    }

    Texture Draw(IEnumerable<DotsData> some) =>
        Texture.Drawn(
            Sketches.Side,
            Sketches.Side,
            canvas =>
            {
                foreach (var piece in some)
                    stamps.Lay(canvas, piece);
            },
            "pieces"
        );

    // However long a child goes on, what nobody can see any more is let go.
    void ForgetCovered()
    {
        const int Layers = 5;
        var cells = new Dictionary<(int, int), int>();
        pieces.Reverse();
        pieces.RemoveAll(piece =>
        {
            var (at, radius) = (Stamps.PixelOf(piece), stamps.RadiusOf(piece) * 0.8f);
            var isSeen = false;
            for (var x = (int)((at.X - radius) / Cell); x <= (at.X + radius) / Cell; x++)
            for (var y = (int)((at.Y - radius) / Cell); y <= (at.Y + radius) / Cell; y++)
                isSeen |= (cells[(x, y)] = cells.GetValueOrDefault((x, y)) + 1) <= Layers;
            return !isSeen;
        });
        pieces.Reverse();
    }
}
