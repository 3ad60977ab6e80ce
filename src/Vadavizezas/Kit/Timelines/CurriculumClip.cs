namespace Corvanta.Dovodizudud;

/// <summary>Clips that share one present the same item.</summary>
public sealed class CurriculumPointer
{
    public IPlayableCurriculum? PlayableCurriculum { get; set; }
}

/// <summary>Sets off the item that a game has chosen in play. The timeline neither waits for it nor stops it.</summary>
public sealed class CurriculumClip(float start) : TrackCue(start)
{
    /// <summary>Without one, each player's copy gets its own with its first item.</summary>
    public CurriculumPointer? CurriculumPointer { get; set; }

    public bool Highlight { get; set; } = true;

    public bool Scale { get; set; } = true;

    public bool PlayAudio { get; set; } = true;

    protected override float NaturalLength => Item?.GetCurriculumDuration() ?? 0;

    IPlayableCurriculum? Item => CurriculumPointer?.PlayableCurriculum is { } item && item.NotNull() ? item : null;

    public void UpdateCurriculum(IPlayableCurriculum item) => (CurriculumPointer ??= new()).PlayableCurriculum = item;

    protected override void OnEntered(float time) => Item?.PlayCurriculum(Highlight, Scale, PlayAudio, Length).Start();
}
