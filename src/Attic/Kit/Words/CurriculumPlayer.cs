namespace Corvanta.Dovodizudud;

/// <summary>Says letters and words on the curriculum's voice. On stage, it adds one more source to be stopped with it.</summary>
public sealed class CurriculumPlayer(SoundSource? curriculumSource = null) : Component
{
    static State Registered => Theatre.Keep<State>();

    /// <inheritdoc cref="AudioHandler.PlayCurriculum"/>
    public static float PlayCurriculum(SoundClip? clip) => clip.PlayCurriculum();

    public static void StopCurriculum()
    {
        Registered.Source.OrNone()?.Stop();
        AudioHandler.StopCurriculum();
    }

    protected override void OnCreated()
    {
        if (Registered.Source.IsAlive())
            Object.Destroy();
        else
            Registered.Source = curriculumSource;
    }

    protected override void OnDestroyed()
    {
        if (Registered.Source == curriculumSource)
            Registered.Source = null;
    }

    sealed class State
    {
        public SoundSource? Source { get; set; }
    }
}
