namespace Corvanta.Core;

/// <summary>Pellix pops up before a robot game to say what to do. The game brings the figure and its sounds.</summary>
public sealed class PellixPopupHandler : Component
{
    public required Animator PellixFinch { get; init; }

    public required Animator PellixFinchMouth { get; init; }

    public required StageObject PellixCamera { get; init; }

    public required SpriteRenderer PellixDarkBackground { get; init; }

    /// <summary>Plays an entry of the game's sound table, by its name.</summary>
    public required Func<string, Beat> Play { get; init; }

    public Story ShowPellixPopup()
    {
        PellixCamera.IsOn = PellixFinch.Object.IsOn = true;
        PellixDarkBackground.FadeTo(0.85f, 0.5f);
        Play("SFX_PellixFUEPopUp");
        yield return Wait.Seconds(0.5f);

        PellixFinchMouth.Set("HappyTalk", true);
        PellixFinchMouth.Set("Talking", 1f);
        yield return Play("Dialogue_PellixFUE");

        PellixFinchMouth.Set("HappyTalk", false);
        PellixFinch.Set("PellixAnimType", 10);
        PellixFinch.Fire("PopDown");
        Play("SFX_PellixFUEPopDown");
        yield return Wait.Seconds(0.75f);

        PellixDarkBackground.FadeTo(0, 0.5f);
        yield return Wait.Seconds(1);
        PellixCamera.IsOn = PellixFinch.Object.IsOn = false;
    }
}
