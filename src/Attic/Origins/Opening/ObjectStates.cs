/*
 * Steps that change what is on the stage: objects, transforms, pictures, texts and particles, and
 * a few components that set up a scene without being steps. Nearly all the steps finish within
 * Execute, so several in a row prepare a scene one after another. ZoreCollectionEventState is the
 * exception, as it stays open until its handler calls back. The components derived from Component
 * directly are not found by a StateFlowController; they act on their first frame or when called.
 */
using Corvanta.ProgressionSystem.Impl;

namespace Corvanta.Zadarid.Platform.OX;

public enum TransformType
{
    Position,
    Scale,

    /// <summary>In degrees about the three axes.</summary>
    Rotation,
}

public sealed class EnableObjectState(params StageObject[] objects) : InstantState
{
    protected override void Do() => Array.ForEach(objects, each => each.IsOn = true);
}

public sealed class DisableObjectState(params StageObject[] objects) : InstantState
{
    protected override void Do() => Array.ForEach(objects, each => each.IsOn = false);
}

public sealed class ChangeTransformState(TransformType type, params (StageObject Thing, Vector3 Value)[] changes)
    : InstantState
{
    protected override void Do()
    {
        foreach (var (thing, value) in changes)
            if (type == TransformType.Position)
                thing.Position = value;
            else if (type == TransformType.Scale)
                thing.LocalScale = value;
            else
                thing.Rotation = Quaternion.CreateFromYawPitchRoll(
                    Radians(value.Y),
                    Radians(value.X),
                    Radians(value.Z)
                );
    }

    static float Radians(float degrees) => float.DegreesToRadians(degrees);
}

public sealed class AssignSpriteFromRendererToRendererState(
    SpriteRenderer takeSpriteFrom,
    SpriteRenderer assignSpriteTo
) : InstantState
{
    /// <summary>
    /// Copied once, when the step runs; a later change of the first renderer is not followed.
    /// </summary>
    protected override void Do() => assignSpriteTo.Sprite = takeSpriteFrom.Sprite;
}

public sealed class AssignTextFromMeshToMeshState(TextRenderer takeTextFrom, TextRenderer assignTextTo) : InstantState
{
    protected override void Do() => assignTextTo.Text = takeTextFrom.Text;
}

public sealed class PlayParticleSystemState(params Particles[] particleSystems) : InstantState
{
    protected override void Do() => Array.ForEach(particleSystems, each => each.Play());
}

public sealed class ActivateZoreState(EffectType effectType, params ApplyZorePFXToSprite[] zore) : InstantState
{
    protected override void Do()
    {
        foreach (var each in zore)
        {
            // The type is set first, so that Initialize already runs with it.
            each.SetEffectType(effectType);
            each.Initialize();
        }
    }
}

public sealed class BlowOffZoreState(params ApplyZorePFXToSprite[] zore) : InstantState
{
    protected override void Do() => Array.ForEach(zore, each => each.BlowAway());
}

/// <summary>The child has found something out. Over when it has seen what that has earned.</summary>
public sealed class ZoreCollectionEventState(string factoidName, ZoreCollectionEventInWorldHandler handler) : FlowState
{
    public override void Execute()
    {
        ActivityProgressRecorder.RecordFactoidCompletion(factoidName);
        // Exit is handed over as the callback. Until the handler calls it, IsDone stays false and
        // the story stands still.
        handler.ShowZoreCollectionOnWorld(Exit);
    }
}

/// <summary>Writes the child's name wherever a scene has room for it.</summary>
public sealed class AssignChildNameToTextObject(params TextRenderer[] texts) : Component
{
    protected override void OnFirstFrame()
    {
        // Needs a current child by the first frame, since a null one would throw here. The name is
        // read once and not refreshed.
        var name = ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!.name;
        Array.ForEach(texts, text => text.Text = name);
    }
}

/// <summary>Puts all pictures of an object into one layer.</summary>
public sealed class SetSortingLayerToAllTheSpritesInObject(SortingLayer? layer = null, int order = 0) : Component
{
    /// <summary>
    /// Reaches the renderers found on the first frame. They all get the same order, so differences
    /// in order among them are lost.
    /// </summary>
    protected override void OnFirstFrame() =>
        Object
            .AllInChildren<SpriteRenderer>()
            .ForEach(each => (each.SortingLayer, each.Order) = (layer ?? SortingLayer.Default, order));
}

public sealed class MaskInteractionModifier(SpriteRenderer sprite, Masking interaction) : Component
{
    public void SetMaskInteraction() => sprite.Masking = interaction;
}
