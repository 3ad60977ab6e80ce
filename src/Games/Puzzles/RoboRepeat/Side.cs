using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>One half of the stage: those who wait there, and their one place on the platform.</summary>
sealed class Side(Platform platform, LetterColours colours, bool isLeft) : Component
{
    readonly List<Chatterer> chatterers = [];

    public IReadOnlyList<Chatterer> Chatterers => chatterers;

    public Side Other { get; set; } = null!;

    public bool IsLeft => isLeft;

    public LetterColours Colours => colours;

    /// <summary>Where its chosen one stands.</summary>
    public StageObject Stand => platform.StandOf(this);

    /// <summary>The same place once the platform is up: a quick child is there before it.</summary>
    public Vector2 Landing => Places.Platform + Stand.LocalPosition.AsVector2();

    /// <summary>The one on the platform, or on its way there.</summary>
    public Chatterer? Placed => chatterers.Find(each => each.IsAboard);

    public IEnumerable<Chatterer> Waiting => chatterers.Where(each => !each.IsAboard && !each.IsAway);

    public Chatterer TwinOf(Chatterer other) => chatterers.Find(each => each.SaysTheSameAs(other))!;

    /// <summary>New ones, out of sight.</summary>
    public void Fill(IReadOnlyList<Question> round, Look look)
    {
        platform.Prepare(this, look);
        var row = UnluckyWords.Avoid(GameUtils.ShuffleList(round), question => question.Wanted.Text);
        foreach (var (i, question) in row.Index())
            chatterers.Add(
                Object.Put(
                    question.Wanted.Text,
                    new Chatterer(question.Wanted, this, look),
                    Places.Waiting(i, round.Count, isLeft)
                )
            );
    }

    /// <summary>Where the one place is taken, the others talk, but stay where they are.</summary>
    public void Refresh()
    {
        foreach (var each in chatterers.Concat(Other.chatterers))
            each.Rest(each.Side.Placed != null && !each.IsAboard);
    }

    /// <summary>Where its chosen one belongs.</summary>
    public void Flash()
    {
        Particles.Burst(ParticleKind.Sparkles, Stand.Position.AsVector2() + Places.Chest);
        Stand.PunchScale(0.12f, 0.5f, vibrato: 3);
    }

    /// <summary>One of them is being carried.</summary>
    public void Point(Chatterer at)
    {
        Flash();
        foreach (var each in Waiting.Concat(Other.Waiting).Where(each => each != at))
            each.Fade(true);
    }

    public void SendAway(Chatterer except)
    {
        foreach (var each in Waiting.Where(each => each != except).ToList())
            each.Leave();
    }

    public void CallBack()
    {
        foreach (var each in chatterers.Where(each => each.IsAway))
            each.Return();
    }

    /// <summary>Those who rode away.</summary>
    public void Forget()
    {
        var gone = Placed!;
        chatterers.Remove(gone);
        gone.Object.Destroy();
        Refresh();
    }

    /// <summary>The empty place was tapped: whoever could stand there shows itself.</summary>
    public void Call()
    {
        Sounds.SFX_Tap.Play();
        foreach (var (i, each) in Waiting.Index())
            each.Pulse().After(i * 0.15f);
    }

    protected override void OnCreated() => platform.Add(this);
}
