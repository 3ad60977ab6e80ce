namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Turns as far as the row travels on its belt.</summary>
sealed class BeltWheel(FrogChoirManager game) : Component
{
    // Half a unit of belt is a good part of a turn: the wheels are small.
    const float DegreesPerUnit = -110;

    protected override void LateUpdate() => Object.LocalAngle = DegreesPerUnit * game.Choir.Object.Position.X;
}
