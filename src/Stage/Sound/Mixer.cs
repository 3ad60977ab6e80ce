namespace Corvanta.Stage;

/// <summary>What a named value of the mixer turns.</summary>
public enum Knob
{
    /// <summary>In decibels: 0 leaves a group as it is, <see cref="Mixer.Silence"/> and below silence it.</summary>
    Volume,

    /// <summary>In hertz: what is higher is muffled.</summary>
    Cutoff,
}

/// <summary>
/// The one mixer. Groups hang below "Master"; their knobs are turned by name, or all at once by snapshots. It starts
/// with "BGM" and "SFX"; each group has a value NAME_Volume, and the music "BGM_LowPass_CutOffFreq".
/// </summary>
public static class Mixer
{
    public const string Master = "Master";
    public const string Music = "BGM";
    public const string Effects = "SFX";
    public const float Silence = -80;
    public const float OpenCutoff = 22000;

    static MixerBoard Board => Theatre.Keep<SoundDesk>().Board;

    public static bool HasGroup(string name) => Board.HasGroup(name);

    /// <summary>Adds a group, if there is none of this name.</summary>
    public static void AddGroup(string name, string parent = Master) => Board.AddGroup(name, parent);

    /// <summary>Gives a knob a name, or one more.</summary>
    public static void Expose(string name, string group, Knob knob = Knob.Volume) => Board.Expose(name, group, knob);

    public static float Get(string name) => Board.Named(name).Value;

    /// <summary>Takes a value out of the snapshots' hands until <see cref="Release"/>.</summary>
    public static void Set(string name, float value) => Board.Named(name).Held = Math.Max(Silence, value);

    public static void Release(string name) => Board.Named(name).Held = null;

    /// <summary>Lowers a group by so many decibels below wherever its volume stands, which stays as it is set.</summary>
    public static void Duck(string group, float decibels) => Board.Duck(group, decibels);

    /// <summary>Values that a snapshot does not name are at rest in it.</summary>
    public static void AddSnapshot(string name, params (string Name, float Value)[] values) =>
        Board.Snapshots[name] = values.ToDictionary(entry => Board.Named(entry.Name), entry => entry.Value);

    public static bool HasSnapshot(string name) => Board.Snapshots.ContainsKey(name);

    /// <summary>Cross-fades from wherever the values are now, in unscaled time.</summary>
    public static void FadeTo(string snapshot, float seconds) => Board.FadeTo(Board.Snapshots[snapshot], seconds);

    /// <summary>Nothing is heard until it is let go again, and every sound waits where it is.</summary>
    public static void Hold(bool isHeld) => Theatre.Keep<SoundDesk>().Loudspeaker?.IsHeld = isHeld;

    /// <summary>A share of the full level, from 0 to 1, in decibels.</summary>
    public static float ToDecibels(float level) => level > 0 ? Math.Max(Silence, 20 * MathF.Log10(level)) : Silence;

    public static float ToLevel(float decibels) => decibels > Silence ? MathF.Pow(10, decibels / 20) : 0;
}
