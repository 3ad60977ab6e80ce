namespace Corvanta.Accounts;

/// <summary>A whole screen that slides in over the scene. Nothing behind it can be touched until it has gone.</summary>
public sealed class Flat : Component
{
    StageObject shield = null!;

    public SlidingPage Page { get; private set; } = null!;

    /// <summary>It waits for the server, or is leaving: nothing on it can be touched either.</summary>
    public bool IsBlocked
    {
        get => shield.IsOn;
        set => shield.IsOn = value;
    }

    /// <summary>Gives an object a canvas, with an empty page that is on its way in.</summary>
    public static Flat On(StageObject holder, int order)
    {
        holder.Add(new Canvas { Order = order });
        var flat = holder.Add(new Flat());
        flat.PutShield();
        flat.Page = SlidingPage.Put(holder, "Page", SlidingPage.Right);
        flat.shield = flat.PutShield();
        flat.IsBlocked = false;
        flat.Page.TransitIn();
        return flat;
    }

    /// <summary>Slides out, back to the right unless told, and destroys its object.</summary>
    public void Leave(Vector2? to = null)
    {
        if (!Page.IsIn)
            return;
        IsBlocked = true;
        Page.TransitOut(to).Then(Object.Destroy);
    }

    StageObject PutShield() => Object.Put("Shield", Panel.Whole(), new Image { Colour = default }).Object;
}
