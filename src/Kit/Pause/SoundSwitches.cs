namespace Corvanta.Kit;

/// <summary>Each child's choice of music and effects. It holds from entering a half until leaving it.</summary>
public static class SoundSwitches
{
    public const string MusicKey = "_VOLUME_MUSIC";
    public const string EffectsKey = "_VOLUME_SFX";

    /// <summary>The child has used one of them.</summary>
    public static event Action? Flipped
    {
        add => Kept.Flipped += value;
        remove => Kept.Flipped -= value;
    }

    /// <summary>What the keys begin with. Each half names the child that plays in its own way.</summary>
    public static Func<string> Owner
    {
        get => Kept.Owner;
        set => Kept.Owner = value;
    }

    static State Kept => Theatre.Keep<State>();

    public static string KeyOf(string suffix) => Owner() + suffix;

    /// <summary>Stores the opposite, and answers whether that is on.</summary>
    public static bool Flip(string suffix)
    {
        var turnsOn = Settings.GetInt(KeyOf(suffix), 1) != 1;
        Settings.SetInt(KeyOf(suffix), turnsOn ? 1 : 0);
        Kept.Flipped?.Invoke();
        return turnsOn;
    }

    public static void ApplyBoth()
    {
        Apply(MusicKey, Mixer.Music);
        Apply(EffectsKey, Mixer.Effects);
    }

    /// <summary>Turns a group of the mixer as it is stored, and answers whether that is on.</summary>
    public static bool Apply(string suffix, string group)
    {
        var state = Settings.GetInt(KeyOf(suffix), 1);
        Log.Info($"Audio pref {KeyOf(suffix)} State {state}");
        Turn(group, state == 1);
        Log.Info($"{group} is {(state == 1 ? "ON" : "OFF")}");
        return state == 1;
    }

    /// <summary>For whoever leaves a half: a sibling must not inherit the silence.</summary>
    public static void TurnOnBoth()
    {
        Turn(Mixer.Music, true);
        Turn(Mixer.Effects, true);
    }

    static void Turn(string group, bool isOn) => Mixer.Set($"{group}_Volume", isOn ? 0 : Mixer.Silence);

    sealed class State
    {
        public Func<string> Owner { get; set; } = () => "";
        public Action? Flipped { get; set; }
    }
}
