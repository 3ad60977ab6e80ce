namespace Corvanta.Stage;

/// <summary>Follows a goal that may move, as fast as can be without swinging: a critically damped spring.</summary>
public static class Smoothing
{
    /// <summary>One step of <paramref name="delta"/> seconds. The caller keeps the velocity from step to step.</summary>
    /// <param name="lag">About how many seconds it trails behind.</param>
    public static Vector3 Step(Vector3 now, Vector3 goal, ref Vector3 velocity, float lag, float delta)
    {
        var stiffness = 2 / MathF.Max(lag, 0.0001f);
        var decay = MathF.Exp(-stiffness * delta);
        var gap = now - goal;
        var drift = (velocity + stiffness * gap) * delta;
        velocity = (velocity - stiffness * drift) * decay;
        var nextGap = (gap + drift) * decay;
        if (Vector3.Dot(gap, nextGap) >= 0)
            return goal + nextGap;
        velocity = Vector3.Zero;
        return goal;
    }

    /// <inheritdoc cref="Step(Vector3, Vector3, ref Vector3, float, float)"/>
    public static Vector2 Step(Vector2 now, Vector2 goal, ref Vector2 velocity, float lag, float delta)
    {
        var pace = new Vector3(velocity, 0);
        var next = Step(new Vector3(now, 0), new Vector3(goal, 0), ref pace, lag, delta);
        velocity = pace.AsVector2();
        return next.AsVector2();
    }

    /// <inheritdoc cref="Step(Vector3, Vector3, ref Vector3, float, float)"/>
    public static float Step(float now, float goal, ref float velocity, float lag, float delta)
    {
        var pace = new Vector2(velocity, 0);
        var next = Step(new Vector2(now, 0), new Vector2(goal, 0), ref pace, lag, delta);
        velocity = pace.X;
        return next.X;
    }
}
