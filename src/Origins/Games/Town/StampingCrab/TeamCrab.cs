namespace Corvanta.Games.Town.StampingCrab;

/// <summary>One of the coach's team. It scuttles in, carries words over its head, and throws them.</summary>
sealed class TeamCrab(int number) : Component
{
    const float Size = 0.52f;
    const float Pace = 8.5f;

    // What it carries lies on it, when it is flat.
    const float Drop = -0.8f;

    static readonly string[] shells = CrabPuppets.Shells.Split(' ');
    static readonly Vector2 overHead = new(0, 1.78f);

    readonly Actor actor = new(CrabPuppets.Team) { Order = Beach.Team };
    readonly List<BeachWord> carried = [];

    public IReadOnlyList<BeachWord> Carried => carried;

    /// <summary>It carries letters on its belly, for good.</summary>
    public bool IsStamped { get; private set; }

    public Action<TeamCrab>? Touched { get; set; }

    /// <summary>So high is what it carries.</summary>
    public Vector2 Claws => Object.Position.AsVector2() + overHead;

    public Beat Play(string motion) => actor.Play(motion);

    public Tween RunTo(Vector2 place)
    {
        actor.Play("scuttle");
        StampSounds.CrabWalks.Play();
        var way = Vector2.Distance(place, Object.Position.AsVector2());
        return this.MoveTo(place, way / Pace).Eased(Ease.InOutSine).Then(() => actor.Play("idle"));
    }

    /// <summary>Something heavy has come down on it.</summary>
    public void Flatten()
    {
        actor.Play("idle");
        actor.ScaleTo(new Vector2(1.6f, 0.3f) * Size, 0.08f);
        carried.ForEach(word => word.MoveBy(new Vector2(0, Drop), 0.1f, local: true));
    }

    /// <summary>As good as new.</summary>
    public Tween PopUp()
    {
        StampSounds.CrabPoints.Play();
        actor.ScaleTo(Size, 0.3f).Eased(Ease.OutBack);
        carried.ForEach(word => word.MoveBy(new Vector2(0, -Drop), 0.3f, local: true));
        return actor.JumpTo(Vector2.Zero, 1.1f, 0.5f, local: true);
    }

    public void Wear(string letters)
    {
        IsStamped = true;
        var print = new TextRenderer(letters, 0.85f) { Order = Beach.Team + 1, Colour = Colour.Ink };
        actor.Pin("body").Put("Stamped", print, new Vector2(0, 0.1f));
    }

    /// <summary>Off the stage, for good.</summary>
    public Tween RunOff(Vector2 place) => RunTo(place).Then(Object.Destroy);

    public void Carry(BeachWord word)
    {
        word.Object.SetParent(Object);
        word.Object.LocalPosition = new Vector3(overHead + new Vector2(0, 0.35f * carried.Count), 0);
        word.Layer = Beach.Carried + carried.Count;
        carried.Add(word);
    }

    /// <summary>Each to its place, with a little tilt.</summary>
    public Story ThrowAll(IReadOnlyList<Vector2> places)
    {
        actor.Play("throw");
        yield return Wait.Seconds(0.24f);
        StampSounds.CrabThrowsAll.Play();
        foreach (var (word, place) in carried.Zip(places))
        {
            word.Object.SetParent(null);
            word.TurnTo(Chance.Range(-3f, 3f), 0.5f);
            word.JumpTo(place, 1.6f, 0.55f).Then(() => word.Layer = Beach.Words);
            yield return Wait.Seconds(0.1f);
        }
        carried.Clear();
        yield return Wait.Seconds(0.4f);
    }

    protected override void OnCreated()
    {
        Object.Put("Puppet", actor).Sized(Size).Wear(shells[number % shells.Length]);
        Object.Add(new BoxCollider { Size = new(2, 1.3f), Offset = new(0, 0.6f) });
        Object.Add(new Toy(Answer));
    }

    void Answer()
    {
        StampSounds.CrabPoints.Play();
        Touched?.Invoke(this);
    }
}
