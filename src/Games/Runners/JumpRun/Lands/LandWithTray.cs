using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Above it hangs a tray for all that is looked for.</summary>
abstract class LandWithTray : Land
{
    /// <summary>So often a thing is caught until its slot is full.</summary>
    public const int Quarters = 4;

    /// <summary>From the middle of one slot to the next.</summary>
    public const float SlotGap = SlotRadius * 2.3f / Screen.PixelsPerUnit;

    const float SlotRadius = 66;
    const int MostSlots = 4;
    const string Shade = "#8E86A4";

    readonly Sprite[] boards;
    readonly Sprite[] filled;

    protected LandWithTray(string sheet, params float[] standHeights)
        : base(sheet, standHeights)
    {
        boards = [.. Enumerable.Range(1, MostSlots).Select(AddBoard)];
        filled =
        [
            .. Enumerable.Range(0, Quarters + 1).Select(count => Sheet.Add($"filled {count}", c => Fill(c, count))),
        ];
    }

    /// <summary>With so many hollows.</summary>
    public Sprite Board(int slots) => boards[Math.Clamp(slots, 1, MostSlots) - 1];

    /// <summary>What is to be caught, with so many quarters of it in colour.</summary>
    public Sprite Filled(int quarters) => filled[quarters];

    protected abstract (string Colour, Print Print) BoardPaper { get; }

    Sprite AddBoard(int slots) =>
        Sheet.Add($"board {slots}", c => DrawBoard(c, slots), area: new SKRect(-420, -420, 420, 130));

    void DrawBoard(SKCanvas c, int slots)
    {
        const float gap = SlotGap * Screen.PixelsPerUnit;
        const float height = SlotRadius * 2.5f;
        var (colour, print) = BoardPaper;
        var width = slots * gap + SlotRadius * .5f;
        foreach (var side in new[] { -1, 1 })
        {
            c.Thread(side * width * .4f, -420, -height / 2);
            c.Cut(Box(side * (width / 2 + 9) - 20, -26, 40, 52, 16), Tone(colour, -.2f), 6);
        }
        c.Cut(Box(-width / 2, -height / 2, width, height, 26), colour, 11, print);
        for (var slot = 0; slot < slots; slot++)
            c.Hole(Oval((slot - (slots - 1) / 2f) * gap, 0, SlotRadius * .98f), Tone(colour, -.36f), 7);
    }

    // Like a glass that is filled from below.
    void Fill(SKCanvas c, int quarters)
    {
        const float radius = SlotRadius * .92f;
        DrawPlate(c, radius);
        c.ClipRect(new SKRect(-radius * 1.3f, -radius * 1.5f, radius * 1.3f, radius * (1 - 2f * quarters / Quarters)));
        if (quarters < Quarters)
            c.Fill(Oval(0, 0, radius), Shade, .34f);
    }
}
