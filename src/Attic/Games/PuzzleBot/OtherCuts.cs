namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>Ways to cut a picture that no lesson asks for.</summary>
static class OtherCuts
{
    /// <summary>Square cells without knobs: each fits everywhere.</summary>
    public static List<Blank> Squares(int side)
    {
        var cell = Blank.Board / side;
        return
        [
            .. Enumerable
                .Range(0, side * side)
                .Select(i => new Blank(Craft.Box(i % side * cell, i / side * cell, cell, cell, 2), "square")),
        ];
    }

    /// <summary>A diamond between four corners, none like another.</summary>
    public static List<Blank> Custom()
    {
        const float board = Blank.Board;
        const float half = board / 2;
        return
        [
            new(Craft.Poly(2, half, 0, board, half, half, board, 0, half), "diamond"),
            new(Craft.Poly(2, 0, 0, half, 0, 0, half), "upper left"),
            new(Craft.Poly(2, half, 0, board, 0, board, half), "upper right"),
            new(Craft.Poly(2, board, half, board, board, half, board), "lower right"),
            new(Craft.Poly(2, 0, half, half, board, 0, board), "lower left"),
        ];
    }

    /// <summary>From edge to edge, side by side or one below the other.</summary>
    public static List<Blank> Strips(int count, bool areUpright, bool areNumbered = false)
    {
        var width = Blank.Board / count;
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(i => new Blank(
                    areUpright
                        ? Craft.Box(i * width, 0, width, Blank.Board, 2)
                        : Craft.Box(0, i * width, Blank.Board, width, 2),
                    "strip",
                    areNumbered ? $"{i + 1}" : ""
                )),
        ];
    }
}
