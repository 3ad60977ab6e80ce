namespace Corvanta.Dovodizudud;

/// <summary>Ends a game as its back button does.</summary>
public sealed class FinishGameButton(Button FinishButton) : Component
{
    [Operation]
    public static void FinishGame() => Find.First<BackButton>()?.OnBackToMissionArea();

    protected override void OnCreated() => FinishButton.Clicked.Add(FinishGame);
}
