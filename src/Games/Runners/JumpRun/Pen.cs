namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Writes or paints an item onto something, as the lesson wants it.</summary>
sealed class Pen(Land land)
{
    readonly LetterColours colours = new();
    bool isColourCoded;

    public void Take(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        isColourCoded = lesson.IsColourCoded && land.HasLettering;
    }

    /// <param name="width">In units.</param>
    public Emblem Write(Item item, StageObject on, float width, int order)
    {
        var emblem = on.Put("Emblem", new Emblem(colours, width, order));
        emblem.Show(item, Guise.Picture, isColourCoded);
        foreach (var picture in emblem.Object.AllInChildren<SpriteRenderer>())
            picture.Colour = land.InkOf(item);
        return emblem;
    }
}
