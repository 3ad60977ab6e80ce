namespace Corvanta.Dovodizudud;

/// <summary>Places for what is being learnt: <c>{ start, "Word" }</c>, with a length for as long as it has no item.</summary>
public sealed class CurriculumTrack(string name) : Track(name)
{
    public void Add(float start, string clipName) => Add(new CurriculumClip(start) { Name = clipName });

    public void Add(float start, string clipName, float seconds) =>
        Add(new CurriculumClip(start) { Name = clipName, Length = seconds });
}
