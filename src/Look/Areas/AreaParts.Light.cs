namespace Corvanta.Look.Areas;

// What happens to a whole drawing on its way onto a sheet.
public static partial class AreaParts
{
    // Around a drawing: for its shadows, and for the halo of its lamps.
    const float RoomForLight = 64;

    /// <summary>By night a drawing is dimmed to this colour, and its lit paper shines; without one it is day.</summary>
    public static void InLight(SKCanvas c, string? dusk, Action<SKCanvas> draw)
    {
        if (dusk == null)
        {
            draw(c);
            return;
        }
        try
        {
            Night = mask = true;
            using var recorder = new SKPictureRecorder();
            DrawFlat(recorder.BeginRecording(c.LocalClipBounds, useRTree: true), draw);
            using var lamps = recorder.EndRecording();
            mask = false;
            // Three layers are laid over each other, and most drawings fill little of their area.
            c.Save();
            c.ClipRect(SKRect.Inflate(lamps.CullRect, RoomForLight, RoomForLight));
            Through(c, SKColorFilter.CreateBlendMode(Rgb(dusk), SKBlendMode.Modulate), draw);
            using var halo = SKImageFilter.CreateBlur(16, 16, SKImageFilter.CreateColorFilter(Marked("#FFC873", .45f)));
            using var soft = new SKPaint { ImageFilter = halo };
            c.DrawPicture(lamps, soft);
            Through(c, Marked("#FFE9AE", .9f), k => k.DrawPicture(lamps));
            c.Restore();
        }
        finally
        {
            Night = mask = false;
        }
    }

    /// <summary>The same lights and shadows on paper of another colour; without one, as it is.</summary>
    public static void Dyed(SKCanvas c, string? dye, Action<SKCanvas> draw)
    {
        const float strength = .8f;
        if (dye == null || mask)
        {
            draw(c);
            return;
        }
        float[] weights = [.3f, .59f, .11f];
        float[] wanted = [Rgb(dye).Red / 255f, Rgb(dye).Green / 255f, Rgb(dye).Blue / 255f];
        // Halfway to middle grey, so that a light dye lightens dark paper and does not muddy it.
        var grey = (weights.Zip(wanted, (weight, part) => weight * part).Sum() + .55f) / 2;
        var matrix = new float[20];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
                matrix[row * 5 + column] = strength * .8f * weights[column] + (row == column ? 1 - strength : 0);
            matrix[row * 5 + 4] = strength * (wanted[row] - .8f * grey);
        }
        matrix[18] = 1;
        Through(c, SKColorFilter.CreateColorMatrix(matrix), draw);
    }

    /// <summary>A piece with room for a bot in it, but without the bot.</summary>
    internal static HidingPlace Vacant(SKCanvas c, Piece piece, PieceLook look) => AsBaked(1, c, piece, look);

    /// <summary>Only those sheets of a piece that lie in front of its bot.</summary>
    internal static void InFrontOfBot(SKCanvas c, Piece piece, PieceLook look, string? dusk)
    {
        // Its shadows lie on the whole piece already.
        float[] solidOnly = [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 2.5f, -1.5f];
        using var marks = Marked(Colour.Ink, 1);
        using var cutAway = new SKPaint { ColorFilter = marks, BlendMode = SKBlendMode.DstOut };
        Through(c, SKColorFilter.CreateColorMatrix(solidOnly), k => InLight(k, dusk, l => Vacant(l, piece, look)));
        c.SaveLayer(cutAway);
        DrawFlat(c, k => AsBaked(2, k, piece, look));
        c.Restore();
    }

    static HidingPlace AsBaked(int pass, SKCanvas c, Piece piece, PieceLook look)
    {
        try
        {
            Baking = pass;
            return piece(c, 0, 0, 1, look);
        }
        finally
        {
            Baking = 0;
        }
    }

    /// <summary>Keeps what was marked in pure green, and gives it a colour.</summary>
    static SKColorFilter Marked(string colour, float strength)
    {
        var matrix = new float[20];
        var wanted = Rgb(colour);
        (matrix[4], matrix[9], matrix[14]) = (wanted.Red / 255f, wanted.Green / 255f, wanted.Blue / 255f);
        (matrix[15], matrix[16], matrix[17]) = (-2 * strength, strength, -2 * strength);
        return SKColorFilter.CreateColorMatrix(matrix);
    }

    static void Through(SKCanvas c, SKColorFilter filter, Action<SKCanvas> draw)
    {
        using (filter)
        using (var paint = new SKPaint { ColorFilter = filter })
            c.SaveLayer(paint);
        draw(c);
        c.Restore();
    }
}
