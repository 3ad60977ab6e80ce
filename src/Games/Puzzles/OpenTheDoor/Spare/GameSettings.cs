namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>What is to be written, as it was chosen on this device. Nothing asks for it: the lesson decides.</summary>
static class GameSettings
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
