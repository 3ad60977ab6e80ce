using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>What both games with a hungry parrot share: one of three is chosen, asks, eats, and has enough in the end.</summary>
[Habits(Habit.LeavesLying)]
public abstract class ParrotGame(string paper) : MiniGame(new AudioDB<Sounds>(), paper)
{
    const float MenuSize = 1.35f;
    const float CloseUp = 4.3f;
    const float BeforeBeak = 1.6f;

    static readonly int[] menuColumns = [400, 960, 1520];

    readonly List<Parrot> parrots = [];
    SpriteRenderer pole = null!;
    Parrot? picked;

    private protected Parrot Polly => picked ?? parrots[0];

    /// <summary>It has flown to its place, today or before.</summary>
    private protected bool IsChosen => HasDone(Polly.Object.Name);

    /// <summary>Its place among the three: the food depends on it.</summary>
    private protected int Choice => Math.Max(0, parrots.IndexOf(Polly));

    private protected Camera View { get; private set; } = null!;

    private protected LetterColours Colours { get; } = new();

    private protected abstract Puppet[] Parrots { get; }

    /// <summary>Where the chosen one eats, and how large it is there.</summary>
    private protected abstract (Vector2 Place, float Size) Perch { get; }

    private protected abstract void PutScenery(StageObject stage);

    protected override void Cast()
    {
        View = Put("Camera", new Camera());
        View.Object.Tag = Camera.MainTag;
        var scenery = Put("Scenery");
        scenery.Add(Sparkling(Sounds.Tap));
        PutScenery(scenery);
        pole = Put(
            "Pole",
            new SpriteRenderer(Pole.Picture) { Order = Parrot.Order - 1 },
            Screen.Spot(960, Pole.Height)
        );
        foreach (var (puppet, x) in Parrots.Zip(menuColumns))
            parrots.Add(Put(puppet.Name, new Parrot(puppet), Screen.Spot(x, Pole.Height + 12)).Sized(MenuSize));
        parrots.ForEach(parrot => parrot.Touched += Pick);
    }

    protected override string Mechanic => "drag";

    // Known at once, or not at all.
    protected override int Chances(Question question) => 1;

    protected override void Learn(Lesson lesson)
    {
        Colours.Take(lesson.Colours);
        picked = parrots.Find(parrot => HasDone(parrot.Object.Name));
        if (picked == null)
            return;
        pole.Object.Destroy();
        Others.ForEach(other => other.Object.Destroy());
        picked.Sized(Perch.Size).Object.Position = new Vector3(Perch.Place, 0);
    }

    /// <summary>They call, one after another, until the child has tapped one. That one takes its place.</summary>
    private protected Story Choose()
    {
        Guide.IsHeldBack = true;
        Say(Sounds.MenuPolly);
        yield return LetChoose(Wait.Any([.. parrots.Select(parrot => parrot.Tap())]), Call, () => Hand.Tap(parrots[1]));
        Guide.IsHeldBack = false;

        Note(Polly.Object.Name);
        FallSilent();
        Sounds.PollyPop.Play();
        yield return Polly.Play("hop");
        Sounds.MonstersSlideDown.Play();
        foreach (var other in Others)
            other.MoveYTo(-11, 0.7f).Eased(Ease.InBack).Then(other.Object.Destroy);
        pole.MoveYTo(-8, 0.7f).Eased(Ease.InBack).Then(pole.Object.Destroy);
        yield return Wait.For(Polly.FlyTo(Perch.Place, Perch.Size));
    }

    // The question is its own, and not the guide's.
    protected override Beat? ShowTask() => IsChosen ? null : Say(Sounds.MenuAgain);

    /// <summary>Only as far as the beak, unless the hand has to feed it.</summary>
    private protected Beat ShowFeeding(Treat treat)
    {
        var way = Vector2.Normalize(treat.Home - Polly.Mouth);
        return Hand.Drag(treat, Hand.Acts ? Polly.Mouth : Polly.Mouth + BeforeBeak * way);
    }

    /// <summary>The camera looks closer for a moment.</summary>
    private protected void LookCloser()
    {
        Sounds.SFX_ZoomIn.Play();
        var middle = Polly.Mouth * (1 - CloseUp / Camera.UsualSize);
        View.ZoomTo(CloseUp, 0.5f);
        View.MoveTo(middle, 0.5f);
    }

    private protected void LookBack()
    {
        Sounds.SFX_ZoomOut.Play();
        View.ZoomTo(Camera.UsualSize, 0.5f);
        View.MoveTo(Vector2.Zero, 0.5f);
    }

    /// <summary>Everybody is full: other music.</summary>
    private protected static void Celebrate()
    {
        Sounds.Music.FadeOut(1.5f);
        Sounds.WinMusic.Play();
    }

    // Before they call again, they show themselves.
    protected override Beat? Stir()
    {
        if (!IsChosen)
            StartRoutine(Showing());
        return base.Stir();
    }

    List<Parrot> Others => parrots.FindAll(parrot => parrot != Polly);

    void Pick(Parrot parrot)
    {
        Sounds.SFX_DogSelect.Play();
        picked ??= parrot;
    }

    Routine Call() => StartRoutine(Calling());

    Story Calling()
    {
        Say(Sounds.MenuPolly);
        yield return Wait.For(Showing());
    }

    Story Showing()
    {
        foreach (var parrot in parrots)
        {
            Sounds.MenuScaleUp.Play();
            parrot.Play("ask");
            yield return parrot.PunchScale(0.1f, 0.4f, vibrato: 1);
        }
    }
}
