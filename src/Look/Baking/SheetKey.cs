namespace Corvanta.Look;

/// <summary>
/// Sums up what a sheet's pixels depend on, so that a changed drawing is a file that does not exist yet: its names and
/// measures, the code that its drawings reach, and what they carry along.
/// </summary>
static class SheetKey
{
    // Whatever these do shows in no drawing.
    static readonly Type[] backstage =
    [
        typeof(Theatre),
        typeof(ContentFolder),
        typeof(Asset),
        typeof(Sheet),
        typeof(Motion),
    ];

    // Needed only after a build, and then for several sheets at once.
    static readonly WeakReference<CodeLibrary?> shelf = new(null);

    public static string Of(Sheet sheet)
    {
        lock (shelf)
        {
            if (!shelf.TryGetTarget(out var library))
                shelf.SetTarget(library = new CodeLibrary());
            return Of(sheet, library);
        }
    }

    /// <summary>What tells the sheets of one build apart.</summary>
    public static string FaceOf(Sheet sheet)
    {
        var face = new Fingerprint();
        face.Add($"{sheet.Name} {sheet.Zoom}");
        foreach (var (sprite, draw, hang, area, isCropped) in sheet.Recipes)
        {
            face.Add($"{sprite.Name} {sprite.Lift} {hang} {area} {isCropped}");
            face.Add($"{draw.Method.Module.Name} {draw.Method.MetadataToken}");
        }
        return face.ToString();
    }

    static string Of(Sheet sheet, CodeLibrary library)
    {
        var trail = new CodeTrail([.. backstage.Select(library.Get)]);
        trail.Follow(library.Get(typeof(Cutter).GetMethod(nameof(Cutter.Cut))!));
        var key = new Fingerprint();
        key.Add(Carried(sheet, library, trail));
        key.Add(trail.Sum);
        key.Add($"{sheet.Name} {sheet.Zoom} {typeof(SKCanvas).Module.ModuleVersionId}");
        foreach (var (sprite, _, hang, area, isCropped) in sheet.Recipes)
            key.Add($"{sprite.Name} {sprite.Lift} {hang} {area} {isCropped}");
        return key.ToString();
    }

    // What is carried may lead to more code, and that code may read more of what is carried.
    static ulong Carried(Sheet sheet, CodeLibrary library, CodeTrail trail)
    {
        while (true)
        {
            var luggage = new Luggage(library, trail);
            foreach (var recipe in sheet.Recipes)
                luggage.Unpack(recipe.Draw);
            if (trail.IsRead)
                return luggage.Sum;
            trail.ReadOn();
        }
    }
}
