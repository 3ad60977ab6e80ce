namespace Corvanta.Games.Words.Wormy;

/// <summary>Somebody has taken the worm by its ends, and swings it like a rope.</summary>
sealed class SkippingRope(Worm worm) : Component
{
    /// <summary>Of one turn.</summary>
    public const float Seconds = 1.25f;

    // The ants are between the two, and no fold may sink into the ground.
    const int BehindAll = 60;
    const int BeforeAll = 110;
    const float Highest = 3.4f;
    const float Lowest = -1.5f;
    const float SecondsToTakeUp = 0.8f;

    float turned;
    float goal;
    float taken;

    /// <summary>Of the worm's tail and head.</summary>
    public static Vector2 Left => Screen.Spot(330, 820);

    /// <inheritdoc cref="Left"/>
    public static Vector2 Right => Screen.Spot(1590, 820);

    /// <summary>Over the heads of all and, at the end, under their feet again.</summary>
    public Beat Turn()
    {
        goal += 1;
        var mine = goal;
        return Wait.Until(() => turned >= mine);
    }

    protected override void OnCreated() => worm.IsLed = true;

    protected override void Update()
    {
        taken = Math.Min(1, taken + Clock.Delta / SecondsToTakeUp);
        turned = Math.Min(goal, turned + Clock.Delta / Seconds);
        var folds = worm.Folds.Count;
        for (var i = 0; i < folds; i++)
            Place(worm.Folds[i], i, 1 - (i + 1.5f) / (folds + 1));
        Place(worm.Head, -1, 1);
    }

    void Place(Renderer piece, int fold, float share)
    {
        var thing = piece.Object;
        var place = At(share);
        thing.IsOn = true;
        thing.Position = new Vector3(Vector2.Lerp(thing.Position.AsVector2(), place, taken * taken), 0);
        var isBehind = turned % 1 < 0.5f && goal > turned;
        piece.Order = (isBehind ? BehindAll : BeforeAll) - Math.Max(0, fold);
        if (fold >= 0)
            thing.LocalAngle = Worm.AngleOf(At(share + 0.02f) - At(share - 0.02f)) + Worm.Tilt(fold);
    }

    Vector2 At(float share)
    {
        var height = (1 - MathF.Cos(MathF.Tau * turned)) / 2;
        var bow = MathF.Sin(MathF.PI * Math.Clamp(share, 0, 1)) * float.Lerp(Lowest, Highest, height);
        return Vector2.Lerp(Left, Right, share) + new Vector2(0, bow);
    }
}
