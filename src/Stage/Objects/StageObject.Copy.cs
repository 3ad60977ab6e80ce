namespace Corvanta.Stage;

// Copies of what is already on the stage.
public sealed partial class StageObject
{
    /// <summary>
    /// Another one like it, just as it is at this moment, with all below it: a dancing puppet dances on. It stands in
    /// its place until the caller moves it. What goes on with the original, as routines, tweens, sounds and touches, goes
    /// on there alone.
    /// </summary>
    /// <remarks>
    /// The copies of its components hear of their creation and first frame like new ones. What holds on to one of the
    /// family holds on to its copy; all else is shared, unless it is a collection or <see cref="IOwnState"/>.
    /// </remarks>
    public StageObject Copy(StageObject? parent = null)
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        return Assemble(Name + "(Clone)", parent ?? Parent, copy => new Copier().Fill(copy, this));
    }

    /// <summary>Everything but its components and children.</summary>
    internal void TakeAfter(StageObject original)
    {
        (Tag, Layer, IsOn) = (original.Tag, original.Layer, original.IsOn);
        (LocalPosition, LocalRotation) = (original.LocalPosition, original.LocalRotation);
        LocalScale = original.LocalScale;
        original.held?.ForEach(Hold);
    }

    /// <summary>Adds a component that is whole already.</summary>
    internal void Attach(Component component)
    {
        component.AttachTo(this);
        components = [.. components, component];
        Theatre.Director.Rearranged();
    }
}
