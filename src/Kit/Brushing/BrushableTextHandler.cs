using Corvanta.Look.Paper;
using Corvanta.Look.Strokes;

namespace Corvanta.Dovodizudud;

/// <summary>
/// A letter, blend or number for a child to paint: a groove with dots in it, which fills where a finger goes.
/// <c>letter.PrepareBrushableText("b"); letter.Draw = true;</c>
/// </summary>
/// <param name="room">The text is as large as fits into this, and is centred on the object.</param>
public sealed partial class BrushableTextHandler(Vector2 room) : Component
{
    readonly SortingGroup paint = new() { Order = 2 };
    BristleMarks? marks;
    bool isComplete;

    /// <summary>To be named among a scene's needs.</summary>
    public static Asset Needs => TracingDots.Sheet;

    /// <summary>No font size is larger, so that an "a" is smaller than an "A".</summary>
    public float LargestSize { get; set; } = 7;

    /// <summary>So far beside a dot, in units of the world, a finger still paints.</summary>
    public float SegmentValidationCheckSize { get; set; } = 0.3f;

    /// <summary>Of the groove.</summary>
    public Rgba RidavColor { get; set; } = TracingDots.Groove;

    /// <summary>The width of the brush, as a share of the font size.</summary>
    public float RidavSize { get; set; } = 0.21f;

    /// <summary>So often in each unit of its way a finger is looked at, however fast it goes.</summary>
    public int RidavBlendSmoothness { get; set; } = 10;

    /// <summary>All of it sorts and fades as one.</summary>
    public SortingGroup Group { get; } = new();

    /// <summary>The painted text, in the colour of the paint.</summary>
    public TextRenderer SiteText { get; } = new("", 1) { Colour = Colour.Coral, Level = Level.Midline };

    /// <summary>The groove.</summary>
    public TextRenderer DuplicateText { get; } =
        new("", 1)
        {
            Level = Level.Midline,
            OutlineWidth = 0.006f,
            Order = 1,
        };

    public BrushableMaterialDrawer brushableMaterialDrawer { get; } = new();

    /// <summary>Around the text, from its preparation to <see cref="EndBrushing"/>.</summary>
    public BoxCollider DrawArea { get; } = new() { Enabled = false };

    /// <summary>One for each character that can be written.</summary>
    public List<BrushingSegmentSet> ActiveSegmentSets { get; } = [];

    /// <summary>All dots, in the order of writing.</summary>
    public List<BrushingSegment> Segments { get; } = [];

    public int TotalSegmentsCompleted
    {
        get
        {
            var count = 0;
            foreach (var dot in Segments)
                count += dot.Completed ? 1 : 0;
            return count;
        }
    }

    /// <inheritdoc cref="BrushingSegmentSet.StrokesLeft"/>
    public int StrokesLeft => ActiveSegmentSets.Sum(static set => set.StrokesLeft);

    /// <summary>Lays out a new text, unpainted. False if none of it can be written: a game then goes on without it.</summary>
    public bool PrepareBrushableText(string text)
    {
        Build();
        StopDemonstration();
        Print(text);
        LayDots();
        marks!.Lay();
        var area = SiteText.LocalBounds.Grown(RidavSize * SiteText.Size);
        brushableMaterialDrawer.Initialize(paint, area, RidavSize * SiteText.Size / 2);
        (DrawArea.Size, DrawArea.Offset, DrawArea.Enabled) = (area.Size, area.Centre, true);
        (paint.Clip, isComplete) = (area, false);
        PointOutNextStroke();
        if (Segments.Count == 0)
            Log.Warning($"Matching brushable segment set could not be found for text [{text}].", this);
        return Segments.Count > 0;
    }

    public void EndBrushing() => (DrawArea.Enabled, Draw) = (false, false);

    /// <summary>Paints what is left and tells nobody; with <paramref name="callEvent"/> it ends the brushing too.</summary>
    public void AutoComplete(bool callEvent)
    {
        Segments.ForEach(dot => dot.Completed = true);
        brushableMaterialDrawer.ClearDrawingArea();
        PointOutNextStroke();
        if (callEvent)
            EndBrushing();
    }

    /// <summary>The paint goes and the dots come back. <see cref="OnBrushingComplete"/> does not come a second time.</summary>
    public void ResetDrawing()
    {
        Segments.ForEach(dot => dot.Completed = false);
        brushableMaterialDrawer.ResetDrawingArea();
        PointOutNextStroke();
    }

    public void EnableCompletionBoundaries() => Segments.ForEach(dot => dot.Collider.Enabled = true);

    public void DisableCompletionBoundaries() => Segments.ForEach(dot => dot.Collider.Enabled = false);

    protected override void OnCreated() => Build();

    void Build()
    {
        if (marks != null)
            return;
        marks = new BristleMarks(SiteText, ActiveSegmentSets) { Order = 1 };
        Object.Add(Group);
        Object.Add(DrawArea);
        Object.Add(brushableMaterialDrawer);
        Object.Put("Duplicate Text", DuplicateText);
        Object.Put("Paint", paint).Object.Put("Text", SiteText).Object.Put("Bristles", marks);
    }

    void Print(string text)
    {
        (SiteText.Text, SiteText.Size) = (text, 1);
        var ink = SiteText.LocalBounds.Size;
        SiteText.Size = Math.Min(LargestSize, Math.Min(room.X / ink.X, room.Y / ink.Y));
        SiteText.SetAlpha(1);
        (DuplicateText.Text, DuplicateText.Size, DuplicateText.Spacing) = (text, SiteText.Size, SiteText.Spacing);
        (DuplicateText.Colour, DuplicateText.OutlineColour) = (RidavColor, Rgba.Lerp(RidavColor, Colour.Bark, 0.45f));
    }

    void LayDots()
    {
        ActiveSegmentSets.ForEach(set => set.Object.Destroy());
        ActiveSegmentSets.Clear();
        for (var i = 0; i < SiteText.Plain.Length; i++)
            if (Letter.All.TryGetValue(SiteText.Plain[i], out var letter))
                ActiveSegmentSets.Add(BrushingSegmentSet.Put(Object, letter, SiteText.Characters[i], SiteText.Size));
        Segments.Clear();
        Segments.AddRange(ActiveSegmentSets.SelectMany(set => set.CompletionSegments));
    }
}
