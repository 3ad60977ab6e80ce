namespace Corvanta;

/// <summary>Single channels of a picture's colour, and the fit over a control.</summary>
public static class SpriteExtensions
{
    extension(Renderer picture)
    {
        public void SetColor(float? red = null, float? green = null, float? blue = null, float? alpha = null)
        {
            var now = picture.Colour;
            picture.Colour = new Rgba(red ?? now.R, green ?? now.G, blue ?? now.B, alpha ?? now.A);
        }

        public void SetRed(float red) => picture.SetColor(red: red);

        public void SetGreen(float green) => picture.SetColor(green: green);

        public void SetBlue(float blue) => picture.SetColor(blue: blue);

        public void SetAlpha(float alpha) => picture.SetColor(alpha: alpha);
    }

    /// <summary>The place in the world and the scale at which it would cover an image on the screen.</summary>
    public static (Vector3 Position, Vector3 Scale) AdaptToUIImage(
        this SpriteRenderer picture,
        Image image,
        Camera? camera = null
    )
    {
        camera ??= Camera.Main;
        var (low, high) = (camera.ToWorld(image.Bounds.Min), camera.ToWorld(image.Bounds.Max));
        var scale = picture.Object.LocalScale.AsVector2() * Vector2.Abs(high - low) / picture.Bounds.Size;
        return (new Vector3((low + high) / 2, picture.Object.Position.Z), new Vector3(scale, 1));
    }
}
