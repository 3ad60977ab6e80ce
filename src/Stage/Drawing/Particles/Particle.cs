/*
 * Draws its random values once, in the constructor, then moves by Fly and works out its transform
 * in Place from age, position and velocity. Fly changes the struct itself, so it must be called on
 * the stored element and not on a copy; once it returns false the bit should be dropped.
 */
namespace Corvanta.Stage;

/// <summary>One bit of paper in the air, in the world's space.</summary>
struct Particle
{
    const float PopsInFor = 0.12f;
    const float ShrinksFor = 0.35f;

    public readonly Sprite Shape;
    public readonly Rgba Colour;

    readonly ParticleKind kind;
    readonly float scale;
    readonly float size;
    readonly float lifetime;
    readonly float spin;
    readonly float phase;
    Vector2 position;
    Vector2 velocity;
    float age;

    /// <param name="source">Its scale counts for all lengths, so that a kind looks right in any space.</param>
    public Particle(ParticleKind kind, Matrix3x2 source, Random dice)
    {
        this.kind = kind;
        (Shape, Colour) = (kind.Shapes[dice.Next(kind.Shapes.Count)], kind.Colours[dice.Next(kind.Colours.Count)]);
        // The determinant is an area, so its root is a length: doubling both axes gives 4, and a
        // scale of 2.
        scale = MathF.Sqrt(Math.Abs(source.GetDeterminant()));
        (size, lifetime) = (Within(kind.Size) * scale, Within(kind.Lifetime));
        (spin, phase) = (Within((-kind.Spin, kind.Spin)), dice.NextSingle());
        position = Vector2.Transform(kind.Area * new Vector2(Within((-0.5f, 0.5f)), Within((-0.5f, 0.5f))), source);
        velocity = Vector2.TransformNormal(Angles.Direction(Within(kind.Direction)) * Within(kind.Speed), source);

        float Within((float Least, float Most) range) => float.Lerp(range.Least, range.Most, dice.NextSingle());
    }

    /// <summary>
    /// Position leaves out the sway, which reaches as far to either side, hence twice.
    /// </summary>
    public readonly Box Bounds => Box.Around(position, new Vector2(size + 2 * kind.Sway * scale));

    public readonly Matrix3x2 Place
    {
        get
        {
            // Paper does not fade: it pops up and shrinks away.
            var grown = Math.Min(1, Math.Min(age / PopsInFor, (lifetime - age) / ShrinksFor));
            // Eases out: halfway grown already shows three quarters of the size.
            var across = size * grown * (2 - grown);
            var wave = (age * (0.8f + phase * 0.6f) + phase) * MathF.Tau;
            // Falling straight down gives 0, so a trailing shape is upright then.
            var angle =
                kind.Trails ? MathF.Atan2(velocity.X, -velocity.Y)
                : kind.Spin == 0 ? 0
                : phase * MathF.Tau + float.DegreesToRadians(spin * age);
            // Scaling comes before turning, so a tumbling bit flattens along its own height.
            var place =
                Matrix3x2.CreateScale(across, kind.Tumbles ? across * MathF.Cos(wave) : across)
                * Matrix3x2.CreateRotation(angle);
            // The sway builds up over the first second, so bits start where they were thrown.
            place.Translation =
                position + new Vector2(MathF.Sin(wave * 0.7f) * kind.Sway * scale * Math.Min(1, age), 0);
            return place;
        }
    }

    /// <summary>False when its time is over.</summary>
    public bool Fly(float seconds)
    {
        velocity.Y -= kind.Gravity * scale * seconds;
        // Dividing cannot turn the velocity round, however long the frame, as multiplying by 1 -
        // drag * seconds could.
        velocity /= 1 + kind.Drag * seconds;
        position += velocity * seconds;
        age += seconds;
        return age < lifetime;
    }
}
