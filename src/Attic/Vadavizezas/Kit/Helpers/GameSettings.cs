namespace Corvanta.Games;

/// <summary>What games ask, as it was chosen on this device. None of them reads it: the lesson decides.</summary>
public static class GameSettings
{
    const string Key = "Corvanta.Curriculum";

    public static string Curriculum
    {
        get => Settings.GetText(Key, "SightWords");
        set => Save(Key, value);
    }

    public static void Save(string key, string value)
    {
        Settings.SetText(key, value);
        Settings.Save().Forget();
    }
}
