namespace Corvanta.ArtApp;

/// <summary>What one finger does on a picture, from its touch to its release. Places are the picture's pixels.</summary>
public abstract class Stroke
{
    /// <summary>It only plays with what is there, so that nothing has to be taken back.</summary>
    public virtual bool IsPlay => false;

    /// <summary>Called for each place at which the finger has been.</summary>
    public virtual void MoveTo(Vector2 place) { }

    /// <summary>At the end of a frame, while the finger is still down.</summary>
    public virtual void Rest() { }

    public virtual void End(Vector2 place) { }
}
