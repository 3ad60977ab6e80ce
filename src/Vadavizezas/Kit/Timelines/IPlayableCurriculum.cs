namespace Corvanta.Dovodizudud;

/// <summary>A letter, word or number that can present itself in the middle of a timeline.</summary>
public interface IPlayableCurriculum
{
    Story PlayCurriculum(bool highlight, bool scale, bool playAudio, float scaleDuration);

    /// <summary>In seconds: usually the length of its clip.</summary>
    float GetCurriculumDuration();
}
