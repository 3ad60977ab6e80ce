/*
 * Writes a timeline track out as C# source text, one statement to a line, that repeats its timing
 * with tweens. Each overload reads its own kind of track and builds its lines through Spell, for a
 * cue that begins and ends, or Later, for a single moment. Nothing is played here, and the
 * variable name goes into the text just as it is given.
 */
namespace Corvanta.Dovodizudud;

/// <summary>For a developer who outgrows a timeline: a player's track, written as the tweens that would do the same.</summary>
public static class TimelineTrackConverters
{
    public static (string Script, List<SoundClip?>? Assets) ToScript(
        this ActivationTrack track,
        StageObject? bound,
        string variable
    )
    {
        var lines = track.Cues.Select(cue => Spell(cue, variable, Switch(true), Switch(false))).ToList();
        // AsFound takes the state that the bound object has while the script is written, not when
        // it runs. A null result adds no closing line.
        var afterwards = track.Afterwards switch
        {
            Afterwards.AsFound => bound?.IsOn,
            Afterwards.On => true,
            Afterwards.Off => false,
            _ => null,
        };
        if (bound != null && afterwards is { } isOn)
            lines.Add(Later(track.Player.Duration, variable, Switch(isOn)));
        return (string.Join('\n', lines), null);

        string Switch(bool on) => $"{variable}.IsOn = {(on ? "true" : "false")}";
    }

    public static (string Script, List<SoundClip?>? Assets) ToScript(this AnimationTrack track, string variable)
    {
        List<string> lines = [];
        foreach (var cue in track.GetClips<AnimationCue>())
        {
            var play = $"{{ {variable}.Speed = 1; {variable}.Play(\"{cue.Clip.Name}\"); }}";
            // Enough passes to fill the cue: 5 seconds with a clip of 2 give 3 passes, starting 0,
            // 2 and 4 seconds in. A clip without length gets one pass, which avoids dividing by
            // zero.
            var passes = cue.Clip.Length > 0 ? (int)MathF.Ceiling(cue.Length / cue.Clip.Length) : 1;
            lines.AddRange(
                Enumerable.Range(0, passes).Select(i => Later(cue.Start + i * cue.Clip.Length, variable, play))
            );
            // Freezes the animator at the cue's end, cutting short a pass that would run over.
            // This is why each play sets the speed back to 1.
            lines.Add(Later(cue.End, variable, $"{variable}.Speed = 0"));
        }
        return (string.Join('\n', lines), null);
    }

    /// <summary>The script expects the clips in a list named like the variable, with "References" at its end.</summary>
    public static (string Script, List<SoundClip?>? Assets) ToScript(this SoundTrack track, string variable)
    {
        var (cues, source) = (track.GetClips<SoundCue>(), variable + "Source");
        // The index written into each line is the clip's place in the returned list, so clips that
        // are null must stay in it.
        var lines = cues.Select(
                (cue, i) =>
                    Spell(
                        cue,
                        variable,
                        $"{source}.Overlay({variable}References[{i}], {cue.Volume}f)",
                        $"{source}.Stop()"
                    )
            )
            .Prepend($"var {source} = {variable}.Get<SoundSource>() ?? {variable}.Add(new SoundSource());");
        return (string.Join('\n', lines), cues.ConvertAll(cue => cue.Clip));
    }

    /// <summary>
    /// The second rest counts from the first call: start 2 and length 3 make the end come at 5
    /// seconds.
    /// </summary>
    static string Spell(TrackCue cue, string variable, string begin, string end) =>
        $"new Sequence({variable}).Rest({cue.Start}f).Call(() => {begin}).Rest({cue.Length}f).Call(() => {end});";

    static string Later(float seconds, string variable, string call) =>
        $"Tween.Rest({variable}, {seconds}f).Then(() => {call});";
}
