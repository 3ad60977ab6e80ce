namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>Writes for testers whether the belt has slowed down for the child, and whether the child may act.</summary>
sealed class StateMonitor(Belt belt) : Component
{
    readonly TextRenderer GameStateText = new("", 0.4f) { Order = 100, Colour = Colour.Cream };

    protected override void OnCreated() => Object.Add(GameStateText);

    protected override void Update() =>
        GameStateText.Text =
            $"Game State : {(belt.IsSlow ? "SLOMO" : "NORMAL")}\n"
            + $"Interaction State : {(InputController.InputAvailable ? "ACTIVE" : "INACTIVE")}";
}
