namespace Corvanta.Accounts;

/// <summary>Turns by as much as it has travelled.</summary>
sealed class Wheel(float radius) : Component
{
    public static Wheel Put(IPlaced vehicle, float x, bool isLarge = false)
    {
        var (sprite, radius) = isLarge
            ? (TrainParts.LargeWheel, TrainParts.LargeRadius)
            : (TrainParts.SmallWheel, TrainParts.SmallRadius);
        return vehicle.PutPicture("Wheel", sprite, at: new(x, radius)).Object.Add(new Wheel(radius));
    }

    protected override void LateUpdate() =>
        Object.LocalAngle = -float.RadiansToDegrees(Object.Position.X / (radius * Math.Max(.5f, Object.Scale.Y)));
}
