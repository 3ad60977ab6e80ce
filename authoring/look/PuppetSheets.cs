using Corvanta.Look.Cast;

namespace Corvanta.Show;

/// <summary>For each puppet, moments of each motion in a row, photographed on the real stage.</summary>
static class PuppetSheets
{
    const int Moments = 10;
    const int CellWidth = 180;
    const int CellHeight = 240;

    static readonly Box view = new(new Vector2(675, 200), new Vector2(1245, 960));

    /// <summary>Writes puppets/NAME.jpg for these puppets, or for all if none is named. Answers 0 if all exist.</summary>
    public static int Write(string[] names)
    {
        var known = CastShelves.Puppets.Concat(PetBunnies.All).ToDictionary(puppet => puppet.Name);
        if (!Array.TrueForAll(names, known.ContainsKey))
        {
            Console.Error.WriteLine($"the puppets are: {string.Join(", ", known.Keys)}");
            return 2;
        }
        foreach (var name in names.Length > 0 ? names : [.. known.Keys])
            Write(known[name]);
        return 0;
    }

    static void Write(Puppet puppet)
    {
        using var show = new Rehearsal();
        Camera.Main.Background = Colour.Sand;
        Camera.Main.Object.Hold(puppet);
        var motions = puppet.Clips.ToArray();
        using var surface = SKSurface.Create(new SKImageInfo(Moments * CellWidth, motions.Length * CellHeight));
        foreach (var motion in motions)
        {
            Film(show, puppet, motion, surface.Canvas);
            Out.Caption(surface.Canvas, $"{motion.Name}, {motion.Length} s", 6, 20);
            surface.Canvas.Translate(0, CellHeight);
        }
        Out.Save(surface, $"puppets/{puppet.Name}.jpg");
    }

    static void Film(Rehearsal show, Puppet puppet, Motion motion, SKCanvas canvas)
    {
        var actor = new StageObject(puppet.Name) { Position = new Vector3(0, -2.6f, 0) }.Add(new Actor(puppet));
        actor.Play(motion);
        for (var moment = 0; moment < Moments; moment++)
        {
            show.Play(motion.Length / Moments);
            using var photograph = Capture.OfScreen(view);
            using var image = photograph.ToImage();
            Out.DrawSmaller(canvas, image, SKRect.Create(moment * CellWidth, 0, CellWidth, CellHeight));
        }
        actor.Object.DestroyNow();
    }
}
