using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>It says what it wants to eat, as often as it is asked, and looks after whatever the child picks up.</summary>
sealed class Parrot(Puppet puppet) : InteractableObject
{
    public const int Order = 5;

    readonly Actor paper = new(puppet) { Order = Order };
    StandardCurriculumData? wish;
    Routine? asking;
    int bites;

    public event Action<Parrot>? Touched;

    /// <summary>Its wish is being said.</summary>
    public event Action? Asked;

    /// <summary>What it does when it is touched, if it does not simply say its wish.</summary>
    public Func<Beat>? Answers { get; set; }

    /// <summary>Where food belongs.</summary>
    public StageObject Beak { get; private set; } = null!;

    public Vector2 Mouth => Beak.Position.AsVector2();

    public Beat Play(string motion) => paper.Play(motion);

    public bool IsDoing(string motion) => paper.Doing == motion;

    public void LookAt(Vector2 place) => paper.LookAt(place);

    public void LookAhead() => paper.Gaze = default;

    public void TurnRound() => paper.FacesLeft = !paper.FacesLeft;

    /// <summary>With its wings, to a place where it can stand.</summary>
    public Story FlyTo(Vector2 place, float size, float seconds = 1.1f)
    {
        Sounds.PollyHopIn.Play();
        paper.FacesLeft = false;
        Play("flap");
        Object.ScaleTo(size, seconds);
        yield return this.JumpTo(place, 1.6f, seconds).Eased(Ease.InOutSine);
        Play("idle");
    }

    /// <summary>It says its wish so many times. Whoever acts meanwhile has heard enough.</summary>
    public Beat Ask(StandardCurriculumData wanted, int times = 1)
    {
        wish = wanted;
        asking?.Stop();
        return asking = StartRoutine(Asking(wanted, times));
    }

    /// <summary>If it has a wish. If not, it wonders.</summary>
    public Beat AskAgain() => wish != null ? Ask(wish) : Wonder();

    public Beat Wonder()
    {
        Sounds.PollyInterested.Play();
        return Play("wonder");
    }

    /// <summary>Its beak is open: something is coming.</summary>
    public void Welcome()
    {
        Sounds.PollyInterested.Play();
        StopAsking();
        Play("gape");
    }

    public bool IsAsking => asking is { IsRunning: true };

    public void StopAsking() => asking?.Stop();

    /// <summary>Its wish has come true. Until the next, a touch only makes it wonder.</summary>
    public void StopWishing()
    {
        StopAsking();
        wish = null;
    }

    public bool IsAt(Vector2 place) => Object.EnsureCollider() is { } body && body.Contains(place);

    public void Swallow()
    {
        bites++;
        paper.Wear(ParrotPuppet.Belly(bites));
    }

    /// <summary>Slim again.</summary>
    public void Digest()
    {
        bites = 0;
        paper.Wear(ParrotPuppet.Belly(bites));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper);
        paper.SpeaksAs(AudioHandler.CurriculumSpeaker);
        Beak = paper.Pin("mouth");
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Tap.Play();
        // It is being fed, and says nothing with its mouth full.
        if (IsBroughtSomething)
            return;
        Touched?.Invoke(this);
        (Answers ?? AskAgain)();
    }

    Story Asking(StandardCurriculumData wanted, int times)
    {
        for (var time = 0; time < times; time++)
        {
            Sounds.PollyRepeatLetter.Play();
            Play("ask");
            var said = wanted.Audio.PlayInTurn();
            Asked?.Invoke();
            yield return said;
        }
    }
}
