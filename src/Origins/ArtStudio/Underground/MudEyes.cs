/*
 * Finds the muddiest places on a painted page and plays a short scene of eyes opening there.
 * PlacesIn samples the picture on a grid and picks a few places well apart; Look then runs once
 * for each, showing, moving and removing its own pair of eyes.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Eyes that open wherever much mud lies on a board. They look about, and at the child, and shut again.</summary>
sealed class MudEyes(Sheet sheet)
{
    const int Most = 3;
    const int Step = 32;
    const float Apart = 270;
    const float EnoughMud = 0.6f;
    const float Gap = 27;

    readonly Sprite whites = sheet.Add(
        "mud's eyes",
        c => c.BothSides(() => c.Cut(Oval(Gap, 0, 25, 28), Colour.Cream, 4))
    );
    readonly Sprite pupils = sheet.Add("mud's pupils", DrawPupils);

    /// <summary>In the units of the page, the muddiest first.</summary>
    public static List<Vector2> PlacesIn(PaintLayer page)
    {
        List<Vector2> found = [];
        // Starting at cell 2 and ending three cells before the far side keeps the samples of
        // MudAt, up to 52 pixels away, inside the picture.
        var muddy = Enumerable
            .Range(2, Sketches.Side / Step - 4)
            .SelectMany(row => Enumerable.Range(2, Sketches.Side / Step - 4).Select(column => new Vector2(column, row)))
            .Select(cell => (Place: cell * Step, Share: MudAt(page, cell * Step)))
            .Where(spot => spot.Share >= EnoughMud)
            .OrderByDescending(spot => spot.Share);
        // Goes from the muddiest down, so a place is dropped if a muddier one was taken within 270
        // pixels.
        foreach (var (place, _) in muddy)
            if (found.Count < Most && found.TrueForAll(other => Vector2.Distance(other, place) > Apart))
                found.Add(place);
        // Converted last, because Apart is measured in pixels of the picture.
        return found.ConvertAll(page.PlaceOf);
    }

    public Story Look(Component board, Vector2 place, int number)
    {
        // Staggers the pairs: the third, number 2, opens 0.7 seconds after the first.
        yield return Wait.Seconds(0.35f * number);
        var eyes = board.Object.Put("Eyes", new SortingGroup { Order = 4 }, place).Object;
        eyes.Put("Whites", new SpriteRenderer(whites));
        var gaze = eyes.Put("Pupils", new SpriteRenderer(pupils) { Order = 1 });
        eyes.LocalScale = new Vector3(1, 0, 1);
        yield return eyes.ScaleYTo(1, 0.3f).Eased(Ease.OutBack);
        foreach (var x in (float[])[-0.08f, 0.08f, 0])
        {
            // Not waited for: the glance takes 0.15 seconds of the 0.45 below, and the rest is a
            // steady look.
            gaze.MoveXTo(x, 0.15f, local: true).Eased(Ease.InOutSine);
            yield return Wait.Seconds(0.45f);
        }
        yield return eyes.ScaleYTo(0.1f, 0.09f).ThereAndBack();
        yield return Wait.Seconds(0.5f);
        yield return eyes.ScaleYTo(0, 0.15f);
        eyes.Destroy();
    }

    // Of the part that eyes would cover.
    static float MudAt(PaintLayer page, Vector2 place)
    {
        var (muddy, all) = (0, 0);
        // Takes 5 by 3 samples, 26 pixels apart, so 9 muddy ones of 15 just reach EnoughMud. Rows
        // are counted from the opposite edge, hence Side - 1 - y.
        for (var x = -2; x <= 2; x++)
        for (var y = -1; y <= 1; y++, all++)
            if (page.Picture[(int)place.X + 26 * x, Sketches.Side - 1 - (int)place.Y - 26 * y].A > 0.5f)
                muddy++;
        return (float)muddy / all;
    }

    static void DrawPupils(SKCanvas c) =>
        c.BothSides(() =>
        {
            c.Fill(Oval(Gap, 2, 13, 15), Colour.Ink);
            c.Fill(Oval(Gap - 4, -4, 4.5f), Colour.Cream);
        });
}
