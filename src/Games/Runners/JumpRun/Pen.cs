using Item = Corvanta.Dovodizudud.StandardCurriculumData;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Writes or paints an item onto something, as the lesson wants it.</summary>
sealed class Pen
{
    readonly LetterColours colours = new();
    bool isColourCoded;

    public void Take(Lesson lesson, bool inColours)
    {
        colours.Take(lesson.Colours);
        isColourCoded = lesson.IsColourCoded && inColours;
    }

    /// <param name="width">In units.</param>
    public Emblem Write(Item item, StageObject on, float width, int order)
    {
        var emblem = on.Put("Emblem", new Emblem(colours, width, order));
        emblem.Show(item, Guise.Picture, isColourCoded);
        return emblem;
    }
}
