namespace Corvanta.Stage;

/// <summary>The groups and dials behind <see cref="Mixer"/>.</summary>
sealed class MixerBoard
{
    readonly Dictionary<string, Group> groups = [];
    readonly Dictionary<string, Dial> named = [];
    readonly List<Dial> dials = [];
    float faded = 1;
    float fadeSeconds;

    public MixerBoard()
    {
        AddGroup(Mixer.Master, parent: null);
        AddGroup(Mixer.Music, Mixer.Master);
        AddGroup(Mixer.Effects, Mixer.Master);
        Expose("BGM_LowPass_CutOffFreq", Mixer.Music, Knob.Cutoff);
    }

    public Dictionary<string, Dictionary<Dial, float>> Snapshots { get; } = [];

    public bool HasGroup(string name) => groups.ContainsKey(name);

    public void AddGroup(string name, string? parent)
    {
        var group = new Group(parent == null ? null : groups[parent], new Dial(0), new Dial(Mixer.OpenCutoff));
        if (!groups.TryAdd(name, group))
            return;
        dials.AddRange(group.Volume, group.Cutoff);
        Expose($"{name}_Volume", name, Knob.Volume);
    }

    public void Expose(string name, string group, Knob knob) =>
        named[name] = knob == Knob.Volume ? groups[group].Volume : groups[group].Cutoff;

    public void Duck(string group, float decibels) => groups[group].Ducked = decibels;

    public Dial Named(string name) =>
        named.GetValueOrDefault(name) ?? throw new ArgumentException($"The mixer has no value \"{name}\".");

    /// <summary>What happens to a sound on its way from a group to the loudspeaker.</summary>
    public (float Gain, float Cutoff) Through(string groupName)
    {
        if (!HasGroup(groupName))
        {
            Log.Error($"The mixer has no group \"{groupName}\".");
            AddGroup(groupName, Mixer.Master);
        }
        var (gain, cutoff) = (1f, Mixer.OpenCutoff);
        for (var group = groups[groupName]; group != null; group = group.Parent)
            (gain, cutoff) = (
                gain * Mixer.ToLevel(group.Volume.Value - group.Ducked),
                Math.Min(cutoff, group.Cutoff.Value)
            );
        return (gain, cutoff);
    }

    public void FadeTo(Dictionary<Dial, float> snapshot, float seconds)
    {
        foreach (var dial in dials)
            (dial.From, dial.To) = (dial.Free, snapshot.GetValueOrDefault(dial, dial.Rest));
        fadeSeconds = seconds;
        Show(seconds > 0 ? 0 : 1);
    }

    public void Step()
    {
        if (faded < 1)
            Show(Math.Min(1, faded + Clock.UnscaledDelta / fadeSeconds));
    }

    void Show(float share)
    {
        faded = share;
        foreach (var dial in dials)
            dial.Free = float.Lerp(dial.From, dial.To, share);
    }

    sealed record Group(Group? Parent, Dial Volume, Dial Cutoff)
    {
        public float Ducked { get; set; }
    }

    internal sealed class Dial
    {
        public Dial(float rest) => Rest = From = To = Free = rest;

        public float Rest { get; }
        public float From { get; set; }
        public float To { get; set; }

        /// <summary>Where the snapshots have it.</summary>
        public float Free { get; set; }

        /// <summary>Where somebody has set it by name.</summary>
        public float? Held { get; set; }

        public float Value => Held ?? Free;
    }
}
