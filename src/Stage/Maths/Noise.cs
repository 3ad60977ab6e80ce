namespace Corvanta.Stage;

/// <summary>
/// Perlin noise: hills and hollows without end, a unit or two from one to the next. The same everywhere, whatever the
/// machine or the theatre's seed.
/// </summary>
public static class Noise
{
    /// <summary>From 0 to 1, and 0.5 at whole numbers. Each seed is another landscape.</summary>
    public static float At(float x, float y = 0, int seed = 0)
    {
        var (left, bottom) = (MathF.Floor(x), MathF.Floor(y));
        var (u, v) = (x - left, y - bottom);
        var (column, row) = ((int)left, (int)bottom);
        var low = float.Lerp(Slope(column, row, u, v), Slope(column + 1, row, u - 1, v), Smooth(u));
        var high = float.Lerp(Slope(column, row + 1, u, v - 1), Slope(column + 1, row + 1, u - 1, v - 1), Smooth(u));
        return Math.Clamp(0.5f + 0.5f * float.Lerp(low, high, Smooth(v)), 0, 1);

        float Slope(int atColumn, int atRow, float right, float up) =>
            (Scramble(atColumn, atRow, seed) & 7) switch
            {
                0 => right + up,
                1 => right - up,
                2 => up - right,
                3 => -right - up,
                4 => Diagonal * right,
                5 => -Diagonal * right,
                6 => Diagonal * up,
                _ => -Diagonal * up,
            };
    }

    const float Diagonal = 1.4142135f;

    static float Smooth(float share) => share * share * share * (share * (share * 6 - 15) + 10);

    static uint Scramble(int column, int row, int seed)
    {
        var mixed = (uint)column * 0x9E3779B1 ^ (uint)row * 0x85EBCA77 ^ (uint)seed * 0xC2B2AE3D;
        mixed = (mixed ^ mixed >> 15) * 0x2C1B3C6D;
        mixed = (mixed ^ mixed >> 12) * 0x297A2D39;
        return mixed ^ mixed >> 15;
    }
}
