namespace Corvanta.Look;

/// <summary>Gets sheets their pixels: from its cache, or else by baking them. Safe on any thread.</summary>
public sealed class Bakery
{
    // Few, so that dragging a window does not bake twenty times; the usual screens meet one exactly.
    static readonly float[] steps = [0.6f, 0.75f, 0.9f, 1, 1.2f, 1.5f, 1.8f];

    // A scene asks for all its sheets together. So many keep the processors busy; more would only take more memory.
    const int SheetsAtOnce = 3;

    // More than each one's share, since a large sheet is often the last.
    static readonly int cuttersAtSheet = Math.Max(2, Environment.ProcessorCount / SheetsAtOnce + 1);

    readonly Lock turn = new();
    readonly SemaphoreSlim ovens = new(SheetsAtOnce);
    readonly Lock sideOven = new();

    readonly BackBurner backBurner = new();
    readonly HashSet<Sheet> loaded = [];
    Task? renewal;
    int sheetsBaked;
    int sheetsInWork;

    /// <summary>The one that all sheets use unless they are given another.</summary>
    public static Bakery Shared { get; } = new();

    /// <summary>Where the system wants this user's caches.</summary>
    public static string UsersFolder => SheetCache.UsersFolder();

    /// <summary>Of the cache. Until it is set, a program that runs from a checkout uses "artifacts/sheets".</summary>
    public string Folder
    {
        get => field ??= SheetCache.CheckoutsFolder() ?? UsersFolder;
        set;
    }

    /// <summary>Baked pixels to the pixel of a drawing.</summary>
    public float Scale { get; private set; } = steps[0];

    /// <summary>How many sheets it has not found in the cache.</summary>
    public int SheetsBaked => Volatile.Read(ref sheetsBaked);

    /// <summary>Ends when every loaded sheet has the present scale.</summary>
    public Task Renewal => renewal ?? Task.CompletedTask;

    /// <summary>How long a scale must last before it is baked for.</summary>
    internal TimeSpan Calm { get; init; } = TimeSpan.FromSeconds(0.4);

    /// <summary>Takes the step that suits a window. Loaded sheets are baked anew in the background and swapped in.</summary>
    public void FitTo(ScreenFit window)
    {
        const float unnoticed = 0.97f;
        var step = 0;
        while (step < steps.Length - 1 && steps[step] < window.Scale * unnoticed)
            step++;
        if (steps[step] == Scale)
            return;
        lock (turn)
        {
            Scale = steps[step];
            BeginRenewal();
        }
    }

    /// <summary>Somebody plays, and is not to wait. Nobody who plays without a window ever waits.</summary>
    public bool LooksAhead { get; set; }

    /// <summary>
    /// Bakes what the cache lacks for a scene that is soon to come, one drawing after the other, on a thread that gives
    /// way to all others. Whoever opens the scene earlier bakes for himself and waits for nothing.
    /// </summary>
    public void BakeAhead(IEnumerable<Asset> needs)
    {
        if (!LooksAhead)
            return;
        backBurner.Add(() =>
        {
            foreach (var sheet in needs.SelectMany(need => need.WithContents).OfType<Sheet>().Distinct())
                BakeAhead(sheet, Scale);
            if (backBurner.IsAtLast)
                new SheetCache(Folder).PackUnused();
        });
    }

    /// <summary>The disk is full: what can be baked anew makes room for what cannot.</summary>
    public void MakeRoom() => SheetCache.Try(() => new SheetCache(Folder).Tidy());

    /// <summary>For developers: a loaded picture's name and sheet, and the file and line that draw it.</summary>
    public string? WayTo(Sprite picture)
    {
        lock (turn)
            foreach (var sheet in loaded)
                if (sheet.Recipes.FirstOrDefault(recipe => recipe.Sprite == picture) is { } recipe)
                    return $"\"{picture.Name}\" of \"{sheet.Name}\": {Whereabouts.Of(recipe.Draw)}";
        return null;
    }

    internal bool Has(Sheet sheet) => SheetCache.IsReady(new SheetCache(Folder).FileOf(sheet, Scale));

    internal (Texture Texture, Cutout[] Cutouts) Fetch(Sheet sheet, float scale)
    {
        var cache = new SheetCache(Folder);
        var file = cache.FileOf(sheet, scale);
        if (SheetCache.Open(file, sheet.Recipes.Count) is { } known)
            return known.Cut(sheet.Name);
        // Beside a scene that plays, one drawing at a time leaves it the processors, and needs the least memory.
        if (SceneLoad.HasTime)
            lock (sideOven)
                return BakeAndStore(sheet, scale, cache, file);
        ovens.Wait();
        try
        {
            return BakeAndStore(sheet, scale, cache, file);
        }
        finally
        {
            ovens.Release();
        }
    }

    internal void Watch(Sheet sheet)
    {
        lock (turn)
        {
            loaded.Add(sheet);
            BeginRenewal();
        }
    }

    internal void Forget(Sheet sheet)
    {
        lock (turn)
            loaded.Remove(sheet);
    }

    (Texture Texture, Cutout[] Cutouts) BakeAndStore(Sheet sheet, float scale, SheetCache cache, string file)
    {
        // Somebody else may have had the same idea while this one waited.
        if (SheetCache.Open(file, sheet.Recipes.Count) is { } known)
            return known.Cut(sheet.Name);
        var baked = Bake(sheet, scale, SceneLoad.HasTime ? 1 : cuttersAtSheet, out var isFlawless);
        if (!isFlawless || !cache.TryStore(file, baked) || SheetCache.Open(file, sheet.Recipes.Count) is not { } stored)
            return baked.Cut(sheet.Name);
        baked.Dispose();
        return stored.Cut(sheet.Name);
    }

    void BakeAhead(Sheet sheet, float scale)
    {
        var cache = new SheetCache(Folder);
        var file = cache.FileOf(sheet, scale);
        if (SheetCache.IsReady(file) || !cache.HasRoom)
            return;
        using var baked = Bake(sheet, scale, 1, out var isFlawless);
        if (isFlawless)
            cache.TryStore(file, baked);
    }

    BakedSheet Bake(Sheet sheet, float scale, int cutters, out bool isFlawless)
    {
        Interlocked.Increment(ref sheetsBaked);
        Interlocked.Increment(ref sheetsInWork);
        try
        {
            return Oven.Bake(sheet, scale * sheet.Zoom, cutters, out isFlawless);
        }
        finally
        {
            // Whoever is the last.
            if (Interlocked.Decrement(ref sheetsInWork) == 0)
                Slab.SweepUp();
        }
    }

    void BeginRenewal()
    {
        if (renewal == null && loaded.Any(IsStale))
            renewal = Task.Run(RenewAll);
    }

    bool IsStale(Sheet sheet) => sheet.BakedFor != Scale;

    async Task RenewAll()
    {
        while (true)
        {
            var scale = Scale;
            await Task.Delay(Calm);
            Sheet[] stale;
            lock (turn)
            {
                stale = [.. loaded.Where(IsStale)];
                if (stale.Length == 0)
                {
                    renewal = null;
                    return;
                }
            }
            foreach (var sheet in stale.TakeWhile(_ => scale == Scale))
                _ = Retire(sheet.Renew(scale));
        }
    }

    // The game thread may just have taken one of its cutouts in hand.
    static async Task Retire(Texture old)
    {
        await Task.Delay(TimeSpan.FromSeconds(1));
        old.Dispose();
    }
}
