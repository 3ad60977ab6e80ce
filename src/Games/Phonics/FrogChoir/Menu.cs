using static Corvanta.Dovodizudud.FrogChoir.FrogChoirManager;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>For testers: where it is put on the stage, the choir waits to be told whether to blend or to count.</summary>
public sealed class Menu(FrogChoirManager game, Toggle phonemes) : Component
{
    public void PressPlay()
    {
        game.Songbook.curriculumType = phonemes.IsOn ? CurriculumType.PHONEMES : CurriculumType.NUMBER;
        Object.IsOn = false;
        game.StartGame();
    }
}
