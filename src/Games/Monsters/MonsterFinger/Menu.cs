namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>For testers: where it is put on the stage, the hands wait to be told how many sounds a word shall have.</summary>
sealed class Menu(MonsterFinger game, Toggle threePhonemes, Toggle fourPhonemes) : Component
{
    public void StartGame()
    {
        game.Keep(
            threePhonemes.IsOn ? 3
            : fourPhonemes.IsOn ? 4
            : 2
        );
        Object.IsOn = false;
    }
}
