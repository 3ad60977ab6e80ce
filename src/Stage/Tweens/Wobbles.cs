/*
 * Works out the swings of punches and shakes and wraps them in tweens of an object's local
 * position, scale or rotation. Punches or Shakes makes an array of peak offsets, and OfPlace,
 * OfScale or OfTurn hands it to a Wobble with the ways to read, write, shift and settle the value.
 * Wobble spreads the peaks evenly over the time and adds a last leg back to zero, so the arrays
 * leave out the return.
 */
namespace Corvanta.Stage;

/// <summary>
/// Punches swing out by an amount and die away; shakes rattle. Vibrato is swings a second. Elasticity is how far a
/// punch swings to the other side, randomness by how many degrees a shake strays from going to and fro.
/// </summary>
public static class Wobbles
{
    extension(IPlaced thing)
    {
        public Tween Punch(Vector2 amount, float seconds, int vibrato = 10, float elasticity = 1) =>
            OfPlace(thing.Object, Punches(new Vector3(amount, 0), seconds, vibrato, elasticity), seconds);

        /// <summary>The amount is a share of its size: 0.2 swells it by a fifth.</summary>
        public Tween PunchScale(float amount, float seconds, int vibrato = 10, float elasticity = 1) =>
            thing.PunchScale(new Vector2(amount), seconds, vibrato, elasticity);

        public Tween PunchScale(Vector2 amount, float seconds, int vibrato = 10, float elasticity = 1) =>
            OfScale(thing.Object, Punches(new Vector3(amount, 0), seconds, vibrato, elasticity), seconds);

        public Tween PunchTurn(float degrees, float seconds, int vibrato = 10, float elasticity = 1) =>
            OfTurn(thing.Object, Punches(new Vector3(degrees, 0, 0), seconds, vibrato, elasticity), seconds);

        public Tween Shake(float strength, float seconds, int vibrato = 10, float randomness = 90, bool fades = true) =>
            thing.Shake(new Vector2(strength), seconds, vibrato, randomness, fades);

        public Tween Shake(
            Vector2 strength,
            float seconds,
            int vibrato = 10,
            float randomness = 90,
            bool fades = true
        ) => OfPlace(thing.Object, Shakes(strength, seconds, vibrato, randomness, fades), seconds);

        /// <summary>The strength is a share of its size.</summary>
        public Tween ShakeScale(
            Vector2 strength,
            float seconds,
            int vibrato = 10,
            float randomness = 90,
            bool fades = true
        ) => OfScale(thing.Object, Shakes(strength, seconds, vibrato, randomness, fades), seconds);

        public Tween ShakeTurn(
            float degrees,
            float seconds,
            int vibrato = 10,
            float randomness = 90,
            bool fades = true
        ) => OfTurn(thing.Object, Shakes(new Vector2(degrees, 0), seconds, vibrato, randomness, fades), seconds);
    }

    static Vector3[] Punches(Vector3 amount, float seconds, int vibrato, float elasticity)
    {
        // The last leg leads home, hence one swing less than vibrato times seconds; the floor of 2
        // leaves at least one. With vibrato 10, 0.5 seconds and elasticity 1 there are 4 swings,
        // at 1, -0.75, 0.5 and -0.25 of the amount, over 5 legs.
        var swings = new Vector3[Math.Max(2, (int)(vibrato * seconds)) - 1];
        for (var swing = 0; swing < swings.Length; swing++)
            swings[swing] = amount * (1 - (float)swing / swings.Length) * (swing % 2 == 0 ? 1 : -elasticity);
        return swings;
    }

    static Vector3[] Shakes(Vector2 strength, float seconds, int vibrato, float randomness, bool fades)
    {
        var dice = Chance.NewGenerator();
        var swings = new Vector3[Math.Max(2, (int)(vibrato * seconds))];
        // Direction and strength are multiplied part by part, so without X strength a swing along
        // X would come to nothing.
        var heading = strength.X == 0 ? 90f : 0;
        for (var swing = 0; swing < swings.Length; swing++)
        {
            // Odd swings point the opposite way, and chance turns each by up to randomness degrees
            // to either side.
            var direction = Angles.Direction(heading + 180 * swing + randomness * (2 * dice.NextSingle() - 1));
            // When it fades, 5 swings have 1, 0.8, 0.6, 0.4 and 0.2 of the strength.
            swings[swing] = new Vector3(direction * strength * (fades ? 1 - (float)swing / swings.Length : 1), 0);
        }
        return swings;
    }

    // A tween of one axis leaves the others as they were shown.
    static Vector3 Settled((Vector3 Now, Vector3 Shown) at, Vector3 rest) =>
        new(
            at.Now.X == at.Shown.X ? rest.X : at.Now.X,
            at.Now.Y == at.Shown.Y ? rest.Y : at.Now.Y,
            at.Now.Z == at.Shown.Z ? rest.Z : at.Now.Z
        );

    static Wobble<Vector3> OfPlace(StageObject thing, Vector3[] swings, float seconds) =>
        new(thing, () => thing.LocalPosition, now => thing.LocalPosition = now, Vector3.Add, Settled, swings, seconds);

    /// <summary>
    /// The offset is multiplied by the resting scale: 2 with an offset of 0.1 shows as 2.2.
    /// </summary>
    static Wobble<Vector3> OfScale(StageObject thing, Vector3[] swings, float seconds) =>
        new(
            thing,
            () => thing.LocalScale,
            now => thing.LocalScale = now,
            (rest, by) => rest + rest * by,
            Settled,
            swings,
            seconds
        );

    /// <summary>
    /// Only the X of a swing counts, in degrees. A quaternion's parts are not separate axes, so a
    /// rotation set meanwhile is kept whole.
    /// </summary>
    static Wobble<Quaternion> OfTurn(StageObject thing, Vector3[] swings, float seconds) =>
        new(
            thing,
            () => thing.LocalRotation,
            now => thing.LocalRotation = now,
            (rest, by) => rest * Angles.Turn(by.X),
            (turn, rest) => turn.Now == turn.Shown ? rest : turn.Now,
            swings,
            seconds
        );
}
