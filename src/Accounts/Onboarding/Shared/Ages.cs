namespace Corvanta.Accounts;

/// <summary>The ages among which a parent chooses.</summary>
public static class Ages
{
    public const int Youngest = 2;
    public const int Oldest = 8;

    /// <summary>The age to send for a place in the list. Only a setting raises it.</summary>
    public static int At(int index)
    {
        var age = Math.Max(index + Youngest, GameSettings.Current.LowestAge);
        if (age != index + Youngest)
            Log.Info($">>>>>>>>>>>>>>>>   force value :: {age}");
        return age;
    }
}
