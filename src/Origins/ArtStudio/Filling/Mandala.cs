using System.Text;
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// A picture of regions: colour runs out from under the finger until its region is full, and then into the pieces that
/// mirror it. A finger that goes on over others fills them too.
/// </summary>
public sealed class Mandala(Course course, int activity, IReadOnlyList<Region> regions, Pigment pigment)
    : Technique(course, activity)
{
    const float ShareToComplete = 0.8f;
    const float FillingSeconds = 0.3f;
    const float BetweenPieces = 0.045f;

    // So much is covered in the very frame of the touch.
    const float FirstDrop = 60;

    /// <summary>What the finger does with the colours.</summary>
    public static readonly Tool Finger = new("Finger", DrawModes.FLOOD_FILL, ArtSigns.Halo);

    static readonly Vector2 middle = new(Sketches.Side / 2f);

    readonly Dictionary<string, Routine> flowing = [];
    Dictionary<string, Tint> colours = [];
    readonly Past<Dictionary<string, Tint>> past = new();
    (Region? Region, Vector2[] Spot) example = (null, []);

    /// <summary>A scroll as wide as the picture, which rolls up on it in the end. Without one, it turns like a wheel.</summary>
    public Sprite? Scroll { get; init; }

    public override bool HasPlacedSomethingOnCanvas => colours.Count > 0;

    public override bool CanUndo => !past.IsEmpty;

    public override bool IsComplete => HasWantedTools && colours.Count >= ShareToComplete * regions.Count;

    public override IReadOnlyList<Vector2> Example
    {
        get
        {
            var empty = regions.FirstOrDefault(region => !colours.ContainsKey(region.Name)) ?? regions[0];
            if (example.Region != empty)
                example = (empty, [empty.SpotAmong(regions) + middle]);
            return example.Spot;
        }
    }

    /// <summary>A region that is still empty shows the colour in hand.</summary>
    public override Action<SKCanvas> ShineWhere =>
        canvas =>
        {
            var empty = regions.FirstOrDefault(region => !colours.ContainsKey(region.Name));
            canvas.Translate(middle.X, middle.Y);
            foreach (var region in regions)
            foreach (var piece in region.Pieces)
                Glow.Shine(canvas, piece, region == empty ? Pot.Colour : Colour.Marigold);
        };

    protected override (int Colours, int Tools) Wanted => (3, 0);

    protected override string Extension => ArtFiles.Listed;

    public override Story PlayEndAnimation()
    {
        Sounds.Play($"{Course.Lines}_End");
        if (Scroll != null)
            yield return Wait.For(RollUp(Object, Scroll));
        else
            yield return Paper.TurnBy(720, 3).Eased(Ease.InOutSine);
    }

    // From its lower edge to the upper one, and down again.
    Story RollUp(StageObject picture, Sprite scroll)
    {
        const float Seconds = 1.3f;
        const float Highest = 0.94f;
        var group = picture.Need<SortingGroup>();
        var (half, clip) = (Easel.Side / 2, group.Clip);
        var roll = new StageObject("Scroll").Add(new SpriteRenderer(scroll) { Order = group.Order + 1 });
        yield return Tween.Over(roll, Seconds, Roll).Eased(Ease.InOutSine);
        yield return Wait.Seconds(0.3f);
        yield return Tween.Over(roll, Seconds, share => Roll(1 - share)).Eased(Ease.InOutSine);
        group.Clip = clip;
        roll.Object.Destroy();

        void Roll(float share)
        {
            var edge = half * (2 * Highest * share - 1);
            group.Clip = new Box(new(-half, edge), new(half, half));
            roll.Object.Position = picture.ToWorld(new Vector3(0, edge, 0));
            roll.Object.LocalScale = picture.LocalScale;
        }
    }

    protected override async Task LoadData(byte[] bytes)
    {
        var stored = await Workers.Run(() => RecordXml.Read<FillInActData>(Encoding.UTF8.GetString(bytes)));
        // A picture that was begun long ago may have had other regions.
        foreach (var entry in stored!.data.Where(entry => regions.Any(region => region.Name == entry.name)))
            colours[entry.name] = entry.col;
        var drawing = await Workers.Run(() => Texture.Drawn(Sketches.Side, Sketches.Side, DrawAll, "regions"));
        if (IsDestroyed)
        {
            drawing.Dispose();
            return;
        }
        Page.Replace(drawing);
    }

    protected override Func<byte[]> Pack()
    {
        FillInData[] all = [.. colours.Select(entry => new FillInData { name = entry.Key, col = entry.Value })];
        return () => Encoding.UTF8.GetBytes(RecordXml.Write(new FillInActData { data = all, total = all.Length }));
    }

    protected override bool IsOnGround(Vector2 place) => RegionAt(place) != null;

    protected override Stroke? Begin(Vector2 place) => IsOnGround(place) ? new Steady(Enter(place)) : null;

    protected override Stroke Enter(Vector2 place) => new Pouring(this);

    protected override void Remember() => past.Add(new(colours));

    protected override bool TakeBack()
    {
        var before = past.Take();
        var changed = regions.Where(region => ColourOf(region, colours) != ColourOf(region, before)).ToList();
        colours = before;
        changed.ForEach(Show);
        return changed.Count > 0;
    }

    Region? RegionAt(Vector2 place) => Region.At(regions, place - middle);

    static Tint? ColourOf(Region region, Dictionary<string, Tint> some) =>
        some.TryGetValue(region.Name, out var colour) ? colour : null;

    void Fill(Region region, Vector2 from)
    {
        if (Tool.IsEraser)
        {
            colours.Remove(region.Name);
            Show(region);
            return;
        }
        Sounds.Play("SFX_Tap");
        colours[region.Name] = Tint.Of(Pot.Colour);
        CountUse(withColour: true);
        flowing.GetValueOrDefault(region.Name)?.Stop();
        // The touched piece first.
        var pieces = region.Pieces.OrderBy(piece => !piece.Contains(from.X, from.Y)).ToArray();
        flowing[region.Name] = StartRoutine(Flow(pieces, from));
    }

    // The first piece has its colour at once, which comes out from under how it has looked before.
    Story Flow(SKPath[] pieces, Vector2 from)
    {
        using var copy = Page.Picture.Copy(PartOf(pieces[0]));
        using var old = copy.ToImage();
        Show(pieces[0]);
        var (begun, shown) = (Clock.Time, 1);
        for (var seconds = 0f; seconds < FillingSeconds || shown < pieces.Length; )
        {
            if (seconds < FillingSeconds)
                Cover(pieces[0], old, from, seconds / FillingSeconds);
            for (; shown < pieces.Length && seconds >= shown * BetweenPieces; shown++)
                Show(pieces[shown]);
            yield return Wait.Frame;
            seconds = (float)(Clock.Time - begun);
        }
        if (!IsBusy && !IsClosed)
            SaveData();
    }

    void Cover(SKPath piece, SKImage old, Vector2 from, float share)
    {
        var reach = Math.Max(piece.Bounds.Width, piece.Bounds.Height);
        var drop = Craft.Oval(from.X, from.Y, FirstDrop + reach * share);
        var part = PartOf(piece);
        var corner = SKMatrix.CreateTranslation(part.Left - middle.X, part.Top - middle.Y);
        Page.Paint(
            part,
            canvas =>
            {
                // Another colour has come meanwhile.
                if (old.Handle == 0)
                    return;
                using var before = old.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, corner);
                using var asItWas = new SKPaint { Shader = before, BlendMode = SKBlendMode.Src };
                canvas.Translate(middle.X, middle.Y);
                // In a third of a second, nobody sees that this edge is not smooth.
                canvas.ClipPath(drop, SKClipOperation.Difference);
                canvas.DrawPath(piece, asItWas);
            },
            isWet: true
        );
    }

    void Show(Region region)
    {
        foreach (var piece in region.Pieces)
            Show(piece);
    }

    void Show(SKPath piece) => Page.Paint(PartOf(piece), DrawAll);

    // Some lie on others.
    void DrawAll(SKCanvas canvas)
    {
        canvas.Clear();
        canvas.Translate(middle.X, middle.Y);
        foreach (var region in regions)
        foreach (var piece in region.Pieces)
            if (canvas.QuickReject(piece))
                continue;
            else if (colours.TryGetValue(region.Name, out var colour))
                pigment.Fill(canvas, piece, colour.Html);
            else
                Pigment.Wipe(canvas, piece);
    }

    static SKRectI PartOf(SKPath piece)
    {
        var part = SKRect.Inflate(piece.Bounds, 2, 2);
        part.Offset(middle.X, middle.Y);
        return SKRectI.Intersect(SKRectI.Ceiling(part, true), new SKRectI(0, 0, Sketches.Side, Sketches.Side));
    }

    sealed class Pouring(Mandala picture) : Stroke
    {
        Region? last;

        public override void MoveTo(Vector2 place)
        {
            var region = picture.RegionAt(place);
            if (region != null && region != last)
                picture.Fill(region, place - middle);
            last = region ?? last;
        }
    }
}
