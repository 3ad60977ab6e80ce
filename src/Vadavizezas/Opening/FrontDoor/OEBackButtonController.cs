namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The family sign in the corner of the opening's scenes: back to the choice of children, whatever is going on.</summary>
/// <param name="story">Tells the scene's story. It stops, lest it lead elsewhere behind the closing cover.</param>
public sealed class OEBackButtonController(Component story) : Component
{
    public static void Await(Button sign, Component story)
    {
        sign.TakesEscape = true;
        sign.Clicked.Add(story.Object.Add(new OEBackButtonController(story)).OnBackButtonTapped);
    }

    [Operation]
    public void OnBackButtonTapped()
    {
        story.StopAllRoutines();
        OriginsTransitions.BeginTransitionToProfileSelection();
    }
}
