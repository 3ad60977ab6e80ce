using Corvanta.Look;

namespace Corvanta.Dovodizudud.BotReward;

/// <summary>Dresses a bot for a game.</summary>
public interface IBotRewardTransformation
{
    void TransformBot(string? gameName);
}

/// <summary>One dressing of one bot. What it wore before is taken off; a game without a costume changes nothing.</summary>
public sealed class BotTransformation(BotRewardDataContainer data, StageObject bot) : IBotRewardTransformation
{
    const string Accessory = "Accessory";

    // From the shoulder, along the hanging arm, to just beyond the hand.
    static readonly Vector2 inHand = new(0, -.52f);

    readonly Actor figure = bot.GetInChildren<Actor>(includeInactive: true)!;

    public void TransformBot(string? gameName)
    {
        if (data.CostumeOf(gameName) is not { } costume)
            return;
        Paint(data.PrimaryColorSpriteRendererNameList, costume.primaryColor);
        Paint(data.SecondaryColorSpriteRendererNameList, costume.secondaryColor);
        Paint(data.TertiaryColorSpriteRendererNameList, costume.tertiaryColor);
        figure.Effect = costume.bodyMaterial ?? figure.Effect;
        Hang(costume.hatAccessorySprite, data.BotParentBoneObjName, Vector2.Zero);
        Hang(costume.leftAccessorySprite, "armL", inHand)?.Add(new Upright());
        Hang(costume.rightAccessorySprite, "armR", inHand)?.Add(new Upright());
    }

    void Paint(string[] parts, string colour) => Array.ForEach(parts, part => figure.Wear(colour, on: part));

    StageObject? Hang(Sprite? picture, string bone, Vector2 at)
    {
        if (!figure.Puppet.Has(bone))
            return null;
        var pin = figure.Pin(bone);
        pin.Child(Accessory)?.DestroyNow();
        return picture == null ? null : pin.Put(Accessory, new SpriteRenderer(picture), at).Object;
    }

    /// <summary>A keepsake stays the right way up however the arm swings.</summary>
    sealed class Upright : Component
    {
        protected override void LateUpdate() => Object.LocalAngle = -Object.Parent!.LocalAngle;
    }
}
