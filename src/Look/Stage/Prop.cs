using System.Numerics;

namespace Corvanta.Look.Stage;

/// <summary>A single baked picture standing on the stage; it can be nudged.</summary>
public sealed class Prop(Sheet sheet, string name, float x, float y, float scale = 1) : IThing
{
    readonly Sprite image = sheet[name];
    public Vector2 Pos = new(x, y);
    public float Scale = scale;
    public float Turn;
    public float Wide = 1;
    public float Skew;
    float speed;
    float shake;
    public bool Visible = true;
    Matrix3x2 Place =>
        new Matrix3x2(Wide, Skew, 0, 1, 0, 0)
        * Matrix3x2.CreateScale(Scale)
        * Matrix3x2.CreateRotation((Turn + shake) * MathF.PI / 180)
        * Matrix3x2.CreateTranslation(Pos);

    /// <summary>Makes it wobble.</summary>
    public void Nudge(float push = 90) => speed += push;

    /// <summary>Moves on by dt seconds.</summary>
    public void Update(float dt)
    {
        speed += (-220 * shake - 7 * speed) * dt;
        shake += speed * dt;
    }

    /// <summary>Draws it.</summary>
    public void Draw(Batch b)
    {
        if (Visible)
            b.Part(sheet, image, Place, image.Lift * Scale);
    }

    /// <summary>Is there paper of it at this point?</summary>
    public bool Hit(Vector2 p) =>
        Visible && Matrix3x2.Invert(Place, out var back) && sheet.Solid(image, Vector2.Transform(p, back));
}
