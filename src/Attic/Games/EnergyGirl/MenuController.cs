/*
 * Sets both toggles from the current curriculum once, at creation; SetCurriculum writes the
 * setting but does not touch the toggles.
 */
namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Two toggles that show the mode of the game, and can set it.</summary>
public sealed class MenuController(Toggle phonemeToggle, Toggle blendsToggle) : Component
{
    public Toggle PhonemeToggle => phonemeToggle;

    public Toggle BlendsToggle => blendsToggle;

#pragma warning disable CA1822 // Calls by name need somebody to call.
    /// <summary>
    /// The number is cast straight to Curriculums, so the caller must pass the value of a member.
    /// </summary>
    [Operation]
    public void SetCurriculum(int value) => GameSettings.Curriculum = (Curriculums)value;
#pragma warning restore CA1822

    protected override void OnCreated()
    {
        // Any mode other than these two leaves both toggles off.
        PhonemeToggle.IsOn = GameSettings.Curriculum == Curriculums.Phoneme;
        BlendsToggle.IsOn = GameSettings.Curriculum == Curriculums.Blends;
    }
}
