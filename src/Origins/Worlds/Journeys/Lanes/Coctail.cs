namespace Corvanta.LoadingScreens;

/// <summary>A glass that fills with juice, and has the colour of the last fruit.</summary>
sealed class Coctail : Component
{
    const float LevelOfAFruit = 0.16f;
    const int JuiceOrder = 502;
    const float Paleness = 0.5f;
    const float SmallSize = 0.75f;
    const float LargeSize = 1.5f;

    readonly SpriteRenderer[] juiceSprites =
    [
        new(OrchardScenery.Juice) { Order = JuiceOrder, Masking = Masking.Inside },
        new(OrchardScenery.Foam) { Order = JuiceOrder, Masking = Masking.Inside },
    ];

    float level = 0.1f;

    public static Vector2 Corner { get; } = Screen.Spot(1730, 470);

    /// <summary>No paper is as glaring as a pure colour.</summary>
    public void ChangeColor(Rgba colour) =>
        Array.ForEach(juiceSprites, sprite => sprite.Colour = Rgba.Lerp(colour, Look.Paper.Colour.Cream, Paleness));

    /// <summary>A fruit that is none of the three changes nothing but the level.</summary>
    public void Add(string fruit)
    {
        Rgba? colour = fruit switch
        {
            "Apple" => new(1, 0, 0),
            "Bananas" => new(1, 0.92156863f, 0.015686275f),
            "Bleuberries" => new(0, 0, 1),
            _ => null,
        };
        if (colour is { } dye)
            ChangeColor(dye);
        Fill(Math.Min(1, level + LevelOfAFruit), 0.4f);
        this.PunchTurn(8, 0.5f);
    }

    /// <summary>Large, for drinking.</summary>
    public void BringTo(Vector2 place)
    {
        this.MoveTo(place, 0.7f).Eased(Ease.OutBack);
        this.ScaleTo(LargeSize, 0.7f).Eased(Ease.OutBack);
    }

    public Tween Empty(float seconds) => Fill(0, seconds);

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(SmallSize, SmallSize, 1);
        Object
            .Put("Back", new SpriteRenderer(OrchardScenery.GlassBack) { Order = JuiceOrder - 1 })
            .Object.Add(new Mask().Covering(JuiceOrder, JuiceOrder));
        Object.Put("Juice", juiceSprites[0], OrchardScenery.BottomOfGlass);
        Object.Put("Foam", juiceSprites[1], OrchardScenery.BottomOfGlass);
        Object.Put("Front", new SpriteRenderer(OrchardScenery.GlassFront) { Order = JuiceOrder + 1 });
        ChangeColor(Look.Paper.Colour.Rose);
        Show(level);
    }

    Tween Fill(float to, float seconds) => Tween.Of(this, () => level, Show, to, seconds).Eased(Ease.InOutSine);

    void Show(float now)
    {
        level = now;
        juiceSprites[0].Object.LocalScale = new Vector3(1, Math.Max(now, 0.02f), 1);
        juiceSprites[1].Object.LocalPosition = new Vector3(
            OrchardScenery.BottomOfGlass + OrchardScenery.HeightOfGlass * now * Vector2.UnitY,
            0
        );
    }
}
