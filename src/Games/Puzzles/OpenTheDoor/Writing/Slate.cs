using Corvanta.Look.Strokes;
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>
/// Cream paper to write on with a finger. Whatever is on it is read after each stroke:
/// <c>slate.Expect("b"); yield return slate.Written();</c>.
/// </summary>
sealed partial class Slate : Component
{
    public const int Order = 200;

    const int InkOrder = Order + 20;
    const int PointsBetweenDots = 8;
    const float Dim = 1.4f;
    const float Bright = 2.1f;

    static readonly Vector2 EraserPlace = new(3.75f, -2);
    static readonly Vector2 FirstCrayon = new(3.3f, 1.9f);

    readonly List<Crayon> crayons = [];

    readonly SpriteRenderer paper = new() { Order = Order };
    readonly SpriteRenderer rays = new(SlatePaper.Rays) { Order = Order - 5, IsLit = false };
    StageObject model = null!;
    Eraser eraser = null!;
    Cue? cue;
    List<Vector2[]> lines = [];
    string wanted = "";

    /// <summary>The colour in which the child writes.</summary>
    public Rgba Crayon { get; set; } = SlatePaper.Ink;

    /// <summary>What was asked for is there.</summary>
    public bool IsRight { get; private set; }

    /// <summary>The more is written, the further it shines.</summary>
    public Tween Shine(float share) => rays.ScaleTo(float.Lerp(Dim, Bright, share), 0.6f).Eased(Ease.OutBack);

    /// <summary>A clean sheet for this text.</summary>
    public void Expect(string text)
    {
        (wanted, lines, IsRight) = (text, Model.Of(text), false);
        paper.Sprite = Shape.All.ContainsKey(text) ? SlatePaper.Blank : SlatePaper.Board;
        Clear();
        HideModel();
        PointOut();
    }

    public Beat Written() => Wait.Until(() => IsRight);

    /// <summary>They stick in its upper right edge, and the chosen one stands out.</summary>
    public void AddCrayons()
    {
        foreach (var (i, colour) in SlatePaper.Colours.Index())
        {
            var place = FirstCrayon - new Vector2(0, 0.85f * i);
            crayons.Add(Object.Put("Crayon", new Crayon(this, colour, SlatePaper.Crayons[i], place.X), place));
        }
        Take(crayons[0]);
    }

    public void Take(Crayon crayon)
    {
        Crayon = crayon.Colour;
        crayons.ForEach(each => each.StandOut(each == crayon));
    }

    /// <summary>It calls for a finger.</summary>
    public Story Pulse()
    {
        var hint = Object.Add(Cue.Hint());
        Sounds.SFX_TapOnMe.Play();
        yield return Object.ScaleBy(1.05f, 0.2f).Times(4).ThereAndBack();
        hint.Destroy();
    }

    /// <summary>A pale letter to write over; then also the dots to follow.</summary>
    public void ShowModel(bool withDots)
    {
        HideModel();
        foreach (var line in lines)
        {
            var paper = model.Put(
                "Line",
                new PaperLine(Pen)
                {
                    Colour = SlatePaper.Faint,
                    Lift = 0,
                    Order = Order + 10,
                }
            );
            Array.ForEach(line, paper.Add);
            for (var i = 0; withDots && i < line.Length; i += PointsBetweenDots)
            {
                var dot = new SpriteRenderer(i == 0 ? TracingDots.Start : TracingDots.Dot) { Order = Order + 11 };
                model.Put("Dot", dot, line[i]).Sized(0.34f);
            }
        }
        model.Add(Cue.Hint(Object));
    }

    protected override void OnCreated()
    {
        Object.Put("Rays", rays).Sized(Dim);
        Object.Add(paper);
        Object.Add(new BoxCollider { Size = SlatePaper.Size });
        model = new StageObject("Model", Object);
        eraser = Object.Put("Eraser", new Eraser(this), EraserPlace);
    }

    void HideModel()
    {
        model.Destroy();
        model = new StageObject("Model", Object);
    }

    // For the pretend child: the next stroke of what is wanted.
    void PointOut()
    {
        cue?.Destroy();
        if (!IsRight && lines.Count > 0)
            cue = Object.Add(Cue.Trace(lines[ink.Count % lines.Count]).While(() => TakesInk));
    }
}
