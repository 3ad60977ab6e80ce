namespace Corvanta.Games.Magic.Tracing;

/// <summary>A painted word among the stars, cut from the same bright paper. It hangs on two threads.</summary>
static class ShiningWord
{
    const float Size = 1.9f;
    const float ThreadLength = 9;

    public static Hanging Put(StandardCurriculumData word, Vector2 place)
    {
        var text = new TextRenderer(word.Text, Size)
        {
            Colour = "#FFE7AE",
            OutlineColour = Colour.Marigold,
            OutlineWidth = 0.02f,
            Level = Level.Midline,
            IsLit = false,
            Order = 1,
        };
        var hanging = new Hanging(() => word.Audio.PlayAside());
        new StageObject("Shining word") { Position = new Vector3(place, 0) }
            .Add(text)
            .With(hanging);
        foreach (var side in (int[])[-1, 1])
        {
            var thread = new SpriteRenderer(Street.Rope);
            var hook = new Vector2(side * 0.36f * text.Width, ThreadLength + 0.2f * Size);
            hanging.Object.Put("Thread", thread, hook).Object.LocalScale = new Vector3(0.4f, ThreadLength, 1);
        }
        return hanging;
    }
}
