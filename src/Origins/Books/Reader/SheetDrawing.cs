namespace Corvanta.Zadarid.StoryBooks;

/// <summary>What a child has drawn on a book's sheet, as it lies with its records. The oldest line comes first.</summary>
sealed class SheetDrawing
{
    public List<Line> Lines = [];

    public sealed class Line
    {
        public string Colour = "";
        public Vector2[] Points = [];
    }
}
