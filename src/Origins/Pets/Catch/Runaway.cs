namespace Corvanta.CatchThePet;

/// <summary>The bunny that does not want to be caught too soon.</summary>
sealed class Runaway(Actor actor) : InteractableObject
{
    // How far its feet are below the edge of a hiding place.
    const float OutOfSight = 3.2f;
    const float UpToItsEars = 1.7f;
    const float UpToItsPaws = 0.5f;

    readonly SortingGroup window = new();
    readonly BoxCollider body = new() { Size = new(2.1f, 2.6f), Offset = new(0, 1.2f) };
    readonly SpriteRenderer disguise = new(RunawayPuppets.Disguise) { Enabled = false };
    readonly Cue call = Cue.Hint();
    HidingPlace? place;

    /// <summary>It lets a child that waits see where it is.</summary>
    public bool IsCalling
    {
        set => call.Enabled = value;
    }

    public Actor Actor => actor;

    /// <summary>What it does about a finger.</summary>
    public Action? Touched { get; set; }

    /// <summary>Leaves and a flower make a bush of it.</summary>
    public bool IsDisguised
    {
        set => disguise.Enabled = value;
    }

    public Vector2 Nose => actor.PlaceOf("nose");

    /// <summary>Something of it shows there.</summary>
    public bool LooksOutOf(HidingPlace other) => place == other && body.Enabled;

    /// <summary>Only its ears stick out, and give it away.</summary>
    public void Lurk(HidingPlace home)
    {
        Enter(home);
        actor.Object.LocalPosition = new Vector3(0, -OutOfSight, 0);
        body.Enabled = true;
        actor.Play("prick");
        actor.MoveYTo(-UpToItsEars, 0.35f, local: true).Eased(Ease.OutBack);
    }

    /// <summary>Up out of its hiding place, as far as its paws.</summary>
    public void PopUp(float seconds)
    {
        place?.Lift(isUp: true, seconds);
        actor.Play("idle");
        actor.MoveYTo(-UpToItsPaws, seconds, local: true).Eased(Ease.OutBack);
    }

    /// <summary>Out of sight. Until then a quick finger still gets it.</summary>
    public Beat Duck(float seconds)
    {
        place?.Lift(isUp: false, seconds);
        return actor.MoveYTo(-OutOfSight, seconds, local: true).Eased(Ease.InSine).Then(() => body.Enabled = false);
    }

    /// <summary>Through the air, and head first into another place.</summary>
    public Beat LeapInto(HidingPlace home, float seconds)
    {
        StepOut(KitchenGarden.InFront);
        place?.Lift(isUp: false, seconds / 2);
        Object.ScaleTo(home.Object.LocalScale, seconds);
        actor.FacesLeft = home.Lip.X < Object.Position.X;
        actor.TurnBy(actor.FacesLeft ? 360 : -360, seconds).Eased(Ease.InOutSine);
        return Object
            .JumpTo(home.Lip, 2.2f, seconds)
            .Eased(Ease.Linear)
            .Then(() =>
            {
                Enter(home);
                Duck(0.2f);
            });
    }

    /// <summary>It jumps out and stands on top, so that nobody can miss it.</summary>
    public Beat StandOn(HidingPlace home)
    {
        Enter(home);
        StepOut(KitchenGarden.InFront);
        return Object.JumpTo(home.Lip + new Vector2(0, 0.5f), 1.2f, 0.5f);
    }

    /// <summary>Right up to the child.</summary>
    public Beat JumpTo(Vector2 spot, float size, float seconds)
    {
        place?.Lift(isUp: false, seconds / 2);
        StepOut(KitchenGarden.InFront + 10);
        Object.ScaleTo(size, seconds).Eased(Ease.InSine);
        return Object.JumpTo(spot, 3.4f, seconds).Eased(Ease.Linear);
    }

    /// <summary>It flies away over the child's head.</summary>
    public void LoseDisguise()
    {
        disguise.Object.SetParent(null);
        disguise.Order = KitchenGarden.InFront + 20;
        disguise.TurnBy(500, 1.2f);
        disguise.JumpTo(new Vector2(5, 9), 2, 1.2f).Then(disguise.Object.Destroy);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(window);
        Object.Add(body);
        Object.Add(call).Enabled = false;
        Object.Put("Bunny", actor);
        actor.Pin("head").Put("Disguise", disguise, new(0, 1));
        StepOut(KitchenGarden.InFront);
    }

    protected override void OnStartPointerDown() => Touched?.Invoke();

    void Enter(HidingPlace home)
    {
        place = home;
        Tweens.Of(Object).Kill();
        // It may still be ducking, and would then be out of reach in plain sight.
        Tweens.Of(actor.Object).Kill();
        Object.Position = new Vector3(home.Lip, Object.Position.Z);
        Object.LocalScale = home.Object.LocalScale;
        (actor.Object.LocalAngle, actor.FacesLeft) = (0, false);
        (window.Order, window.Clip) = (home.Order, new Box(new(-3, 0), new(3, 6)));
    }

    void StepOut(int order)
    {
        Tweens.Of(Object).Kill();
        Tweens.Of(actor.Object).Kill();
        Object.Position += new Vector3(0, actor.Object.LocalPosition.Y * Object.LocalScale.Y, 0);
        (actor.Object.LocalPosition, actor.Object.LocalAngle) = (default, 0);
        (window.Order, window.Clip, body.Enabled) = (order, null, true);
    }
}
