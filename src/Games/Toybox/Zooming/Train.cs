using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>Whatever was found comes along on a string, and swings out in every bend. Touched, it says its word.</summary>
sealed class Train(IPlaced engine, Sprite tube) : Component
{
    public static readonly Sheet Sheet = new("word-train");

    const int Order = Traveller.Order - 4;
    const int InFront = 70;
    const float Size = 1;
    const float SizeOnBoard = 1.9f;
    const float PictureSize = 1.25f;

    // From the middle of one to that of the next.
    const float Coupling = 2.4f;
    const float Gap = 1.9f;

    // No string holds that: whoever pulls has come in again from the left.
    const float Leap = 4;

    static readonly Sprite thread = Sheet.Add("cord", c => c.Cut(Box(0, -5, 120, 10, 5), Colour.Cream, 3));

    readonly List<(SpriteRenderer Paper, SpriteRenderer Cord)> wagons = [];
    Vector2 before;

    public IPlaced Engine { get; set; } = engine;

    Vector2 Front => Engine.Object.Position.AsVector2();

    /// <summary>Hops onto the end of the string.</summary>
    public Tween Take(Item word, Vector2 from)
    {
        var (end, length) = wagons is [.., var last]
            ? (last.Paper.Object.Position.AsVector2(), Gap)
            : (Front, Coupling);
        var paper = PutWagon(word, from).Sized(SizeOnBoard);
        paper.Object.Need<SortingGroup>().Order = InFront;
        paper.ScaleTo(Size, 0.7f);
        return paper.JumpTo(end - length * Vector2.UnitX, 1.2f, 0.7f).Then(() => Hitch(paper));
    }

    /// <summary>It was found before.</summary>
    public void Couple(Item word) => Hitch(PutWagon(word, Front));

    /// <summary>Cuts the string. All stay where they are, in the order in which they were found.</summary>
    public List<SpriteRenderer> Unhitch()
    {
        List<SpriteRenderer> papers = [.. wagons.Select(wagon => wagon.Paper)];
        wagons.ForEach(wagon => wagon.Cord.Object.Destroy());
        wagons.Clear();
        return papers;
    }

    SpriteRenderer PutWagon(Item word, Vector2 place)
    {
        var paper = Object
            .Put($"Found {word.Text}", new SpriteRenderer(tube), place)
            .With(new Toy(() => word.Audio.PlayAside()))
            .With(new SortingGroup());
        paper.Object.PutItem(word, PictureSize, order: 1);
        return paper;
    }

    void Hitch(SpriteRenderer wagon)
    {
        wagon.Object.Need<SortingGroup>().Order = Order;
        wagons.Add((wagon, Object.Put("Cord", new SpriteRenderer(thread) { Order = Order - 1 })));
    }

    protected override void LateUpdate()
    {
        var hasLeapt = Vector2.Distance(Front, before) > Leap;
        var (ahead, length) = (before = Front, Coupling);
        foreach (var (paper, cord) in wagons)
        {
            var behind = hasLeapt ? -length * Vector2.UnitX : paper.Object.Position.AsVector2() - ahead;
            behind *= Math.Min(1, length / behind.Length());
            paper.Object.Position = new Vector3(ahead + behind, 0);
            cord.Object.Position = new Vector3(ahead, 0);
            cord.Object.LocalAngle = Angles.Of(behind);
            cord.Object.LocalScale = new Vector3(behind.Length(), 1, 1);
            (ahead, length) = (ahead + behind, Gap);
        }
    }
}
