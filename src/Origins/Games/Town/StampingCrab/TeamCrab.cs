namespace Corvanta.Games.Town.StampingCrab;

/// <summary>One of the coach's team. It scuttles in, carries words over its head, and throws them.</summary>
sealed class TeamCrab(int number) : Component
{
    const float Size = 0.52f;
    const float Pace = 8.5f;

    static readonly string[] shells = CrabPuppets.Shells.Split(' ');
    static readonly Vector2 overHead = new(0, 1.78f);

    readonly Actor actor = new(CrabPuppets.Team) { Order = Beach.Team };
    readonly List<BeachWord> carried = [];

    public IReadOnlyList<BeachWord> Carried => carried;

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
        Object.Add(new Toy(() => StampSounds.CrabPoints.Play()));
    }
}
