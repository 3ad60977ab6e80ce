namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Turns while the row travels on its belt.</summary>
sealed class BeltWheel(FrogChoirManager game) : Component
{
    // Slower than the belt, or its teeth would seem to run backwards.
    const float DegreesPerUnit = -45;

    float way;

    // By the difference, as it also gives way to a finger.
    protected override void LateUpdate()
    {
        Object.LocalAngle += DegreesPerUnit * (game.Choir.Object.Position.X - way);
        way = game.Choir.Object.Position.X;
    }
}
