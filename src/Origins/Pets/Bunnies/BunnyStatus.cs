namespace Corvanta.PetRoom;

/// <summary>
/// What a bunny needs. Each level says how well it is served, and sinks from second to second; at 0 it wants something, and
/// sinks no further.
/// </summary>
public sealed class BunnyStatus
{
    const float PerMinute = 1 / 60f;
    const float FullTummy = 10;
    const float FullOfWater = 5;
    const float FullBelly = 5;
    const int InRow = 2;

    float poopSpeed = 2;

    public float HungerLevel
    {
        get;
        set => IsHungry |= (field = value) <= 0;
    }

    public float ThirstLevel
    {
        get;
        set => IsThirsty |= (field = value) <= 0;
    }

    public float PoopLevel
    {
        get;
        set => HasToGo |= (field = value) <= 0;
    }

    public bool IsHungry { get; set; }

    public bool IsThirsty { get; set; }

    public bool HasToGo { get; set; }

    /// <summary>Without anything else between.</summary>
    public int EatingTimesInRow { get; private set; }

    /// <inheritdoc cref="EatingTimesInRow"/>
    public int DrinkingTimesInRow { get; private set; }

    /// <inheritdoc cref="EatingTimesInRow"/>
    public int TappingTimesInRow { get; set; }

    public bool IsTooMuchFood => HungerLevel >= FullTummy || EatingTimesInRow > InRow;

    public bool IsTooMuchWater => ThirstLevel >= FullOfWater || DrinkingTimesInRow > InRow;

    public bool IsTooMuchPoop => PoopLevel >= FullBelly;

    public void InitBunny()
    {
        HungerLevel = Chance.Range(0, 0.5f);
        ThirstLevel = Chance.Range(0, 0.5f);
        PoopLevel = Chance.Range(0, 0.5f);
    }

    public void PassSecond()
    {
        if (!IsHungry)
            HungerLevel -= Chance.Range(1.9f, 2.1f) * PerMinute;
        if (!IsThirsty)
            ThirstLevel -= Chance.Range(0.9f, 1.9f) * PerMinute;
        if (!HasToGo)
            PoopLevel -= poopSpeed * PerMinute;
    }

    /// <param name="perMinute">How fast it comes to that again.</param>
    public void UpdatePoopRate(float perMinute) => poopSpeed = Math.Max(0, perMinute);

    public void Eat(float value)
    {
        (EatingTimesInRow, DrinkingTimesInRow, TappingTimesInRow) = (EatingTimesInRow + 1, 0, 0);
        IsHungry = false;
        HungerLevel = Math.Max(HungerLevel, 0) + value;
    }

    public void Drink(float value = 1)
    {
        (EatingTimesInRow, DrinkingTimesInRow, TappingTimesInRow) = (0, DrinkingTimesInRow + 1, 0);
        IsThirsty = false;
        ThirstLevel = Math.Max(ThirstLevel, 0) + value;
    }

    public void Go()
    {
        (EatingTimesInRow, DrinkingTimesInRow, TappingTimesInRow) = (0, 0, 0);
        HasToGo = false;
        PoopLevel = Math.Max(PoopLevel, 0) + 1;
    }

    public void BePetted() => (EatingTimesInRow, DrinkingTimesInRow) = (0, 0);

    public BunnyStatusLevelSaveData Save() =>
        new()
        {
            HungerLevel = HungerLevel,
            PoopLevel = PoopLevel,
            ThirstLevel = ThirstLevel,
        };

    public void Load(BunnyStatusLevelSaveData saved) =>
        (HungerLevel, PoopLevel, ThirstLevel) = (saved.HungerLevel, saved.PoopLevel, saved.ThirstLevel);
}
