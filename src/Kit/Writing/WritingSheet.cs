using Corvanta.Look.Strokes;

namespace Corvanta.Kit;

/// <summary>
/// Paper, slate or stone to write on with a finger. Whatever is on it is read after each stroke:
/// <c>sheet.Expect("b"); yield return sheet.Written();</c>. Who derives from it puts the picture under the ink.
/// </summary>
/// <param name="order">Of that picture.</param>
/// <param name="eraserPlace">Where it comes when it is wanted.</param>
public abstract partial class WritingSheet(int order, Sprite eraserPicture, Vector2 eraserPlace) : Component
{
    const int PointsBetweenDots = 8;

    StageObject model = null!;
    Eraser eraser = null!;
    Cue? cue;
    List<Vector2[]> lines = [];
    string wanted = "";

    /// <summary>In which the child writes.</summary>
    public abstract Rgba Ink { get; }

    /// <summary>Written by the hand, only to be looked at.</summary>
    protected abstract Rgba Shown { get; }

    /// <summary>To write over.</summary>
    protected abstract Rgba Faint { get; }

    /// <summary>What is right.</summary>
    protected abstract Rgba Proud { get; }

    /// <summary>What was asked for is there.</summary>
    public bool IsRight { get; private set; }

    /// <summary>A clean sheet for this text.</summary>
    public virtual void Expect(string text)
    {
        (wanted, lines, IsRight) = (text, WritingModel.Of(text), false);
        Clear();
        HideModel();
        PointOut();
    }

    /// <summary>For tests: what that is.</summary>
    internal string Expected => wanted;

    public Beat Written() => Wait.Until(() => IsRight);

    /// <summary>It calls for a finger.</summary>
    public Story Pulse()
    {
        var hint = Object.Add(Cue.Hint());
        Sound(PenSound.Calls);
        yield return Object.ScaleBy(1.05f, 0.2f).Times(4).ThereAndBack();
        hint.Destroy();
    }

    /// <summary>A pale letter to write over, and where each line begins; then also the dots to follow.</summary>
    public void ShowModel(bool withDots)
    {
        HideModel();
        foreach (var line in lines)
        {
            var pale = model.Put(
                "Line",
                new PaperLine(Pen)
                {
                    Colour = Faint,
                    Lift = 0,
                    Order = order + 10,
                }
            );
            Array.ForEach(line, pale.Add);
            for (var i = 0; i < (withDots ? line.Length : 1); i += PointsBetweenDots)
            {
                var dot = new SpriteRenderer(i == 0 ? TracingDots.Start : TracingDots.Dot) { Order = order + 11 };
                model.Put("Dot", dot, line[i]).Sized(0.34f);
            }
        }
        model.Add(Cue.Hint(Object));
    }

    protected internal abstract void Sound(PenSound sound);

    protected override void OnCreated()
    {
        model = new StageObject("Model", Object);
        eraser = Object.Put("Eraser", new Eraser(this, eraserPicture, order + 30), eraserPlace);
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
