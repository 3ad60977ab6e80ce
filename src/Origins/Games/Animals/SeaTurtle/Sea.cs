namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>It glides past her, the near sheets faster than the far ones. What she meets is carried along.</summary>
sealed class Sea : Component
{
    /// <summary>Units a second, for <see cref="Swim"/>.</summary>
    public const float Gentle = 1.7f;
    public const float Cruising = 3.1f;
    public const float Rushing = 7;

    const float SpeedingUp = 3.4f;
    const float Braking = 1.25f;
    const float Creeping = 0.35f;

    readonly List<(StageObject Tile, float Share, int Number)> tiles = [];
    float goal;
    float top = Cruising;

    /// <summary>Drifts with the water. Places on it are counted from where she began.</summary>
    public StageObject Drift { get; private set; } = null!;

    public float Travelled { get; private set; }

    /// <summary>So far it is to where she will rest.</summary>
    public float Left => goal - Travelled;

    /// <summary>In units a second.</summary>
    public float Speed { get; private set; }

    /// <summary>The deeper, the darker.</summary>
    public void Light(Rgba light, float seconds)
    {
        foreach (var (tile, _, _) in tiles)
            tile.Need<SpriteRenderer>().TintTo(light, seconds);
    }

    /// <summary>She has so much to swim, and comes to rest there.</summary>
    public Beat Swim(float way, float atMost = Cruising)
    {
        (goal, top) = (Travelled + way, atMost);
        return Wait.Until(() => Travelled >= goal);
    }

    protected override void OnCreated()
    {
        PutTiles([Reef.FarHills, Reef.FarHills], Reef.Far, 0.22f);
        PutTiles([Reef.NearHills, Reef.NearHills], Reef.Middle, 0.5f);
        PutTiles(Reef.Ground, Reef.Sand, 1);
        Drift = new StageObject("Drift", Object);
        Flow();
    }

    protected override void Update()
    {
        var wanted = Left <= 0 ? 0 : Math.Min(top, Creeping + Braking * Left);
        Speed = wanted < Speed ? wanted : Math.Min(wanted, Speed + SpeedingUp * Clock.Delta);
        Travelled = Math.Min(goal, Travelled + Speed * Clock.Delta);
        Flow();
    }

    void PutTiles(Sprite[] ground, int order, float share)
    {
        foreach (var (number, sheet) in ground.Index())
            tiles.Add(
                (Object.Put("Ground", new SpriteRenderer(sheet) { Order = order }, Reef.Corner).Object, share, number)
            );
    }

    void Flow()
    {
        Drift.LocalPosition = new Vector3(-Travelled, 0, 0);
        foreach (var (tile, share, number) in tiles)
        {
            var x = (Reef.Period * number - share * Travelled) % (2 * Reef.Period);
            tile.LocalPosition = tile.LocalPosition with
            {
                X = Reef.Corner.X + (x < -Reef.Period ? x + 2 * Reef.Period : x),
            };
        }
    }
}
