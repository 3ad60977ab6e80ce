namespace Corvanta.Look;

/// <summary>Coloured paper that looks out behind an actor on all sides, like the border of a sticker.</summary>
public sealed class PaperBorder : Renderer
{
    readonly Actor actor;

    public PaperBorder(Actor actor, Rgba colour)
    {
        this.actor = actor;
        Effect = Effect.Outline;
        Set("_OutlineColor", colour);
        Width = 0;
    }

    /// <summary>In the pixels of the drawing.</summary>
    public float Width
    {
        get;
        set
        {
            field = value;
            Set("_OutlineSize", value);
        }
    }

    public override Box LocalBounds => actor.LocalBounds;

    protected override void Draw(Batch batch)
    {
        if (Width > 0)
            actor.DrawPaper(batch);
    }
}
