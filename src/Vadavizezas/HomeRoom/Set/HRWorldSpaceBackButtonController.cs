namespace Corvanta.Dovodizudud.Homeroom;

/// <summary>In a close-up, the button that leaves the room gives its place to one that only leads back into it.</summary>
public sealed class HRWorldSpaceBackButtonController(Button canvasBackButton, Button worldSpaceBackButton) : Component
{
    public Button canvasBackButton { get; } = canvasBackButton;

    public Button worldSpaceBackButton { get; } = worldSpaceBackButton;

    public void ShowWorldScreenBackButton() => Swap(isCloseUp: true);

    public void HideWorldScreenBackButton() => Swap(isCloseUp: false);

    void Swap(bool isCloseUp) =>
        (canvasBackButton.Object.IsOn, worldSpaceBackButton.Object.IsOn) = (!isCloseUp, isCloseUp);
}
