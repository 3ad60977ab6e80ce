using Corvanta.Look;
using Corvanta.Look.Areas;

namespace Corvanta.MissionArea;

/// <summary>One area in one light, as the generator has laid it out, and how it is put on the stage.</summary>
public sealed partial class GeneratedAreaData(string name, LandscapeSheet landscape)
{
    const int MidgroundOrder = 6;
    const int UntaggedOrder = 2;
    const int ForegroundOrder = 7;

    // In units: so wide a thing must be for a small finger.
    const float SmallestTarget = 1.2f;

    public string Name => name;
    public AreaDifficulties AreaDifficulty { get; init; }

    /// <summary>The base, whose scale is the area's width; the frame; the sky; the ground.</summary>
    public required IReadOnlyList<SavedElementData> GroundData { get; init; }

    public required IReadOnlyList<SavedElementData> PatternData { get; init; }
    public required IReadOnlyList<SavedElementData> BackgroundData { get; init; }
    public required IReadOnlyList<SavedElementData> MidgroundData { get; init; }
    public required IReadOnlyList<SavedElementData> ForegroundData { get; init; }

    /// <summary>Places on the ground where a bot can stand free of all pieces.</summary>
    public required IReadOnlyList<Vector2> OpenSpots { get; init; }

    /// <summary>What drifts through the air.</summary>
    public ParticleKind? Weather { get; init; }

    /// <summary>All pieces that it shows, each once.</summary>
    public IEnumerable<PieceSheet> Pieces => MidgroundData.Select(each => each.Piece).OfType<PieceSheet>().Distinct();

    /// <summary>They must be held before it is put on the stage.</summary>
    public IEnumerable<Sheet> Sheets => Pieces.Select(piece => piece.Sheet).Append(landscape.Sheet);

    /// <summary>What its pieces do is seen only once the view has left the door.</summary>
    public Later Moves => LazyInitializer.EnsureInitialized(ref field, () => new(Pieces.Select(piece => piece.Moves)));

    /// <summary>None for a record with nothing to show.</summary>
    public static StageObject? LoadElementData(SavedElementData element, StageObject? parent)
    {
        if (element is { Sprite: null, ChildElements: [] })
            return null;
        var made = new StageObject(element.Name, parent)
        {
            Position = element.Position,
            Angle = element.Rotation.Z,
            LocalScale = element.Scale,
            IsOn = element.Enabled,
        };
        if (element.Sprite != null)
        {
            made.Add(PictureOf(element));
            made.Add(new TagData()).Initialize(element);
        }
        foreach (var child in element.ChildElements)
            LoadElementData(child, made);
        return made;
    }

    /// <summary>Takes the place of whatever the director's layers held.</summary>
    public void LoadData(MissionAreaManager manager)
    {
        manager.ClearObjects();
        var ground = GroundData
            .Select(each => LoadElementData(each, manager.GroundParent)!.Add(new AreaObject()))
            .ToList();
        (manager.aoBase, manager.aoGradientTop) = (ground[0], ground[1]);
        (manager.aoGradientBottom, manager.aoGround) = (ground[2], ground[3]);
        manager.aoGradientTop.spriteRenderer.Order = ForegroundOrder;
        manager.aoGradientTop.Object.Add(new InView());
        manager.aoGradientBottom.Object.Add(new InView());
        manager.apGround =
        [
            .. LoadPlain(PatternData, manager.PatternParent).Select(each => each.Add(new AreaPattern())),
        ];
        LoadPlain(BackgroundData, manager.backLayer.Object);
        LoadMidground(MidgroundData, manager.midLayer.Object);
        LoadForeground(ForegroundData, manager.foreLayer.Object);
        manager.Area = this;
    }

    internal static List<StageObject> LoadPlain(IEnumerable<SavedElementData> elements, StageObject parent) =>
        [.. elements.Select(element => LoadElementData(element, parent)).OfType<StageObject>()];

    internal static void LoadForeground(IEnumerable<SavedElementData> elements, StageObject parent) =>
        LoadPlain(elements, parent).ForEach(element => Sort(element, ForegroundOrder));

    internal static void LoadMidground(IEnumerable<SavedElementData> elements, StageObject parent)
    {
        foreach (var element in elements)
        {
            if (LoadElementData(element, parent) is not { } made)
                continue;
            Sort(made, element.Tagged ? MidgroundOrder : UntaggedOrder);
            MakeTappable(made, element.Piece);
        }
    }

    static void MakeTappable(StageObject element, PieceSheet? piece)
    {
        if (piece != null)
        {
            element.Add(new SceneryPiece(piece));
            if (piece.Place.Dial is { } dial)
                element.Add(new TowerClock(dial.Middle, dial.Radius));
        }
        else
        {
            var paper = element.Need<SpriteRenderer>().LocalBounds;
            var (min, max) = paper.Including(Box.Around(paper.Centre, new Vector2(SmallestTarget)));
            element.Add(new PolygonCollider(min, new(max.X, min.Y), max, new(min.X, max.Y)));
            element.Add(new Trinket());
        }
        element.Add(new ElementInputHandler());
    }

    static void Sort(StageObject element, int order) =>
        element.AllInChildren<SpriteRenderer>(includeInactive: true).ForEach(picture => picture.Order += order);

    static SpriteRenderer PictureOf(SavedElementData element) =>
        new(element.Sprite)
        {
            Colour = element.Color,
            FlipX = element.FlipX,
            FlipY = element.FlipY,
            Size = element.Size,
            Fill = element.DrawMode,
        };
}
