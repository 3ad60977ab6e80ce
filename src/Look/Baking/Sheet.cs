namespace Corvanta.Look;

/// <summary>
/// All pictures of one puppet family or one scene. Each is drawn once, at the window's real scale, and kept in the
/// <see cref="Bakery"/>'s cache; the next start only maps that file. The cache knows a picture by its code and its
/// name: whatever else it depends on, such as a word or a colour handed in, belongs in the name.
/// </summary>
public sealed class Sheet(string name, Bakery? bakery = null) : Asset
{
    readonly Bakery bakery = bakery ?? Bakery.Shared;
    readonly OrderedDictionary<string, Recipe> recipes = [];
    readonly Lock swap = new();
    Texture? texture;

    /// <summary>The area of scenery that fills the screen. Its pivot belongs at <c>Screen.Spot(0, 0)</c>.</summary>
    public static SKRect WholeScreen => new(0, 0, Screen.Width, Screen.Height);

    public override string Name => name;

    /// <summary>The largest size at which its pictures are shown, if that is clearly above 1.</summary>
    public float Zoom { get; init; } = 1;

    /// <summary>Its pictures in the order in which they were added.</summary>
    public IEnumerable<Sprite> Sprites => Recipes.Select(recipe => recipe.Sprite);

    /// <summary>The bakery's scale for which its present pictures were made.</summary>
    internal float BakedFor { get; private set; }

    /// <summary>Whoever holds it waits for no drawing.</summary>
    internal bool IsReady => IsLoaded || bakery.Has(this);

    internal IReadOnlyList<Recipe> Recipes => recipes.Values;

    public Sprite this[string picture] => RecipeOf(picture).Sprite;

    /// <summary>Adds a drawing. It counts pixels, y down, 120 to the unit; its (0, 0) is the sprite's pivot.</summary>
    /// <param name="lift">Above 0 it is a loose part whose shadow falls so far, however it is turned.</param>
    /// <param name="hang">The angle at which it usually hangs, clockwise, so that the right edge is lit.</param>
    /// <param name="area">What is kept of it. Scenery needs one; small things are measured.</param>
    /// <param name="borders">For slicing or tiling, counted from its area, whose empty margins then stay.</param>
    public Sprite Add(
        string picture,
        Action<SKCanvas> draw,
        float lift = 0,
        float hang = 0,
        SKRect? area = null,
        Borders? borders = null
    )
    {
        if (IsLoaded)
            throw new InvalidOperationException(
                $"The sheet \"{name}\" is baked already: \"{picture}\" comes too late."
            );
        var sprite = new Sprite(picture)
        {
            PixelsPerUnit = Screen.PixelsPerUnit,
            Lift = lift,
            Borders = borders ?? default,
        };
        return recipes.TryAdd(picture, new Recipe(sprite, draw, hang, area, IsCropped: borders == null))
            ? sprite
            : throw new ArgumentException($"Two pictures on the sheet \"{name}\" are called \"{picture}\".");
    }

    internal Recipe RecipeOf(string picture) =>
        recipes.GetValueOrDefault(picture)
        ?? throw new KeyNotFoundException($"There is no picture \"{picture}\" on the sheet \"{name}\".");

    /// <summary>Swaps in pictures for another scale, and answers the texture that nobody needs any more.</summary>
    internal Texture Renew(float scale)
    {
        var (fresh, cutouts) = bakery.Fetch(this, scale);
        lock (swap)
        {
            if (texture is not { } old)
                return fresh;
            Show(fresh, cutouts, scale);
            return old;
        }
    }

    protected override void Load()
    {
        var scale = bakery.Scale;
        var (fresh, cutouts) = bakery.Fetch(this, scale);
        lock (swap)
            Show(fresh, cutouts, scale);
        bakery.Watch(this);
    }

    protected override void Unload()
    {
        bakery.Forget(this);
        lock (swap)
        {
            foreach (var recipe in Recipes)
                recipe.Sprite.Cutout = null;
            texture?.Dispose();
            texture = null;
        }
    }

    void Show(Texture fresh, Cutout[] cutouts, float scale)
    {
        (texture, BakedFor) = (fresh, scale);
        for (var i = 0; i < cutouts.Length; i++)
            Recipes[i].Sprite.Cutout = cutouts[i];
    }
}
