namespace Corvanta.Games.Travels.WordRace;

/// <summary>
/// A picture or a word over its lane. It hangs on a thread until the gate comes, and stays over its opening from then on.
/// </summary>
sealed class Card(Road road, Gate gate, int lane, Item means, bool isForReading) : Steering(road), IChoice
{
    const float Size = 1.55f;
    const float Hidden = 7;

    static readonly float hanging = Screen.Spot(0, 205).Y;

    readonly Springy spring = new();
    StageObject thread = null!;
    StageObject shown = null!;
    StageObject lit = null!;
    float height = Hidden;
    bool hasCome;
    bool isLeaving;

    public Item Means => means;

    public int Lane => lane;

    /// <summary>Down on its thread.</summary>
    public Tween Come()
    {
        (height, hasCome) = (Hidden, false);
        return Tween
            .Over(this, 0.7f, share => height = float.Lerp(Hidden, hanging, share))
            .Eased(Ease.OutBack)
            .Then(() => hasCome = true);
    }

    /// <summary>The picture makes room for its word.</summary>
    public void Open()
    {
        lit.IsOn = true;
        if (!isForReading)
        {
            shown.Destroy();
            shown = Show(new Item(means.Text, null, null, null));
        }
        this.PunchScale(0.3f, 0.6f, vibrato: 4);
    }

    /// <summary>The child's racer has called.</summary>
    public void Answer() => StartRoutine(Nod());

    /// <summary>For good, once it is out of sight. A finger that came down on it steers until it is lifted.</summary>
    public void Leave() => isLeaving = true;

    public void Shake() => Object.ShakeTurn(14, 0.8f);

    void IChoice.Show(Help help)
    {
        lit.IsOn = help == Help.PointOut;
        Object.LocalScale = help == Help.StepBack ? new Vector3(0.8f, 0.8f, 1) : Vector3.One;
    }

    // While it comes down, nobody has looked at it yet.
    protected override bool IsReady => base.IsReady && hasCome;

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Course.Card });
        Object.Add(new BoxCollider { Size = new(2.5f) });
        Object.Add(spring);
        thread = Object.Put("Thread", new SpriteRenderer(RaceParts.Thread)).Object;
        lit = Object.Put("Lit", new SpriteRenderer(RaceParts.Lit) { Order = 1 }).Object;
        lit.IsOn = false;
        Object.Put("Plate", new SpriteRenderer(RaceParts.Plate) { Order = 2 });
        shown = Show(isForReading ? new Item(means.Text, null, null, null) : means);
        Place();
    }

    protected override void LateUpdate()
    {
        base.LateUpdate();
        if (!isLeaving)
            Place();
        else if (!Road.IsHeld)
            Object.Destroy();
    }

    protected override void OnTouched() => spring.Nudge(60);

    Story Nod()
    {
        yield return Wait.Seconds(0.15f * (lane + 1));
        spring.Nudge(150);
    }

    StageObject Show(Item item)
    {
        var holder = new StageObject("Shown", Object);
        holder.PutItem(item, Size, 3);
        return holder;
    }

    void Place()
    {
        var over = gate.Object.Position.Y + Gate.CardHeight;
        thread.IsOn = height <= over;
        Object.Position = new Vector3(Course.MiddleOf(lane), Math.Min(height, over), 0);
    }
}
