namespace Corvanta.Dovodizudud;

// A colour with one channel changed.
public static partial class PrimitiveExtensions
{
    extension(Rgba colour)
    {
        public Rgba Red(float value) => colour with { R = value };

        public Rgba Green(float value) => colour with { G = value };

        public Rgba Blue(float value) => colour with { B = value };

        public Rgba Alpha(float value) => colour with { A = value };

        public Rgba RedMultiplied(float factor) => colour.Red(colour.R * factor);

        public Rgba GreenMultiplied(float factor) => colour.Green(colour.G * factor);

        public Rgba BlueMultiplied(float factor) => colour.Blue(colour.B * factor);

        public Rgba AlphaMultiplied(float factor) => colour.Alpha(colour.A * factor);
    }
}
